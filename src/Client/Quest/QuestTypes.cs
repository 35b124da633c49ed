namespace VEM.Quest;

/// <summary>The sub-screens of the quest scene.</summary>
public enum QuestSubPresenterType
{
    None = -1,
    Top = 0,
    MainStageList = 1,
    SearchQuestTopList = 2,
    SearchQuestTypeList = 3,
    SearchQuestStageList = 4,
    TeamTop = 5,
    SelectUnit = 6,
    SelectSister = 7,
    Detail = 8,
    StrengthenChara = 9,
    ExSkill = 10,
    LimitRelease = 11,
    LimitBreak = 12,
    Equip = 13,
    Love = 14,
    FinisGate = 15,
    Finis = 16,
    EventList = 17,
    SubdueEventTop = 18,
    PvPTop = 19,
    StoryEventTop = 20,
    Camp = 21,
    BoxGacha = 22,
    BoxGachaResult = 23,
    BossRushEventTop = 24,
    MiniCollectionEventTop = 25,
    ThemeEventTop = 26,
    SisterDetail = 27,
    WorldRaidEventTop = 28,
    WorldRaidEventBossSelect = 29,
    SoloRaidEventTop = 30,
    DamageChallenge = 31,
    StampedeEventTop = 32,

    /// <summary>The details of a character that can be won in a stage or an event.</summary>
    RewardDetail = 33,
    Max = 34,
}

/// <summary>The kinds of quests, with the numbers that the server uses.</summary>
public enum QuestCategory
{
    Main = 1,
    Search = 2,
    Camp = 3,
    Finis = 4,
    Event = 5,
    SubdueEvent = 6,
    PVPEvent = 7,
    StoryEvent = 8,
    BoxGacha = 9,
    BossRush = 10,
    FinisEvent = 11,
    MiniCollectionEvent = 12,
    ThemeEvent = 13,
    WorldRaidEvent = 14,
    SoloRaidEvent = 15,
    DamageChallenge = 16,
    StampedeEvent = 17,
    Max = 18,
}

/// <summary>The kinds of quests, as the buttons on the quests' main screen distinguish them.</summary>
public enum QuestType
{
    Main = 0,
    Patrol = 1,
    Camp = 2,
    Finis = 3,
    Event = 4,
    Practice = 5,
    Max = 6,
    Weekly = 7,
}

/// <summary>The towers, with the numbers that the server uses.</summary>
public enum eFinisGateType
{
    Normal = 400,
    Flame = 401,
    Water = 402,
    Thunder = 403,
    Light = 404,
    Dark = 405,
    Extra = 406,
}

/// <summary>The kinds of patrol (2xx) and practice (7xx), with the numbers that the server uses.</summary>
public enum SearchQuestType
{
    Money = 201,
    Exp = 203,
    PatrolSkip = 299,
    Limit = 700,
    Skil = 701,
    Equep = 702,
    Enchant = 703,
    PracticeSkip = 799,
}

/// <summary>What the daily count of a patrol or a practice limits: all runs, or only those with increased rewards.</summary>
public enum SearchQuestCountType
{
    Challenge = 1,
    Rewardup = 2,
}

/// <summary>The popup that opens again when the player returns to the list of patrols or practices.</summary>
public enum QuestTopStartPopupType
{
    None = 0,
    SisterSelect = 1,
}

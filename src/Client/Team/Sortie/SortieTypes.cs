namespace VEM.Team;

/// <summary>The layouts of the sortie screen.</summary>
public enum eTeamScreenType
{
    /// <summary>The team menu, which has no stage.</summary>
    Chara = 0,
    NormalQuest = 1,
    NormalFinis = 2,
    AttrFinis = 3,
    Story = 4,
    StoryEvent = 5,
    SubjugationEvent = 6,
    PvpEvent = 7,
    Camp = 8,
    Patrol = 9,
    ThemeEvent = 10,
    WorldRaid = 11,
    SoloRaidEvent = 12,
    ChallengeQuest = 13,
    EnchantQuest = 14,
    ChallengeBossRush = 15,
    ChallengeSubjugationEvent = 16,
    ChallengeThemeEvent = 17,
    StampedeEvent = 18,
}

/// <summary>The sortie screen's buttons. All kinds of quests share the start button and the skip button.</summary>
public enum TeamTopButtonType
{
    Name = 0,
    Copy = 1,
    Auto = 2,
    Status = 3,
    Skip = 4,
    Right = 5,
    Left = 6,
    Start = 7,
    Boost = 8,
    CampRelese = 11,
    MockBattle = 12,
    StageLeft = 13,
    StageRight = 14,
    ThemeChara = 15,
    SisterDetail = 16,
    ExFinisTeam = 17,
    SoloRaidRetire = 19,
    SoloRaidClearTeam = 20,
    SoloRaidRanking = 21,
    FieldEffect = 22,
    SoloRaidScoreChange = 23,
    DamageRewards = 24,
}

/// <summary>The rows of buttons beside the start button.</summary>
public enum TeamTopLowerButtonType
{
    Nomal = 0,
    Event = 1,
    Camp = 2,
}

/// <summary>
/// The parts of the screen that a layout shows or hides. Templates mark their objects with <see cref="SortiePartMark"/>; a template needn't
/// have all parts.
/// </summary>
public enum SortiePart
{
    Members = 1,
    Stage = 2,
    Tabs = 3,
    StoryTeam = 4,
    Power = 5,
    RecommendedPower = 6,
    Copy = 7,
    SpecialAttack = 8,
    SkipItem = 9,
    AutoSale = 10,
    Boost = 11,
    NormalRow = 12,
    EventRow = 13,
    CampRow = 14,
    MenuButtons = 15,
    StaminaCost = 16,
    CountCost = 17,
    BossUnlock = 18,
    MockBattle = 19,
    Conditions = 20,
    StageArrows = 21,
    EffectChara = 22,
    EffectBonus = 23,
    ExFinisTeam = 24,
    CostArea = 25,
    RaidSkip = 26,
    RaidPanel = 27,
    ClearTeam = 28,
    Retire = 29,
    Ranking = 30,
    FieldEffects = 31,
    ChallengeItem = 32,
}

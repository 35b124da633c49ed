namespace VEM.Network.Domain;

/// <summary>The server's endpoints. Names and values are fixed: the response cache and stored logs use them.</summary>
public enum ApiName
{
    /// <summary>No endpoint: the cache slot of the latest answer's envelope.</summary>
    Common = 0,

    [Path("/api/userauth/signup")]
    SignUp = 1,

    [Path("/api/userauth/getClientGameToken")]
    ClientGameToken = 2,

    [Path("/api/userauth/clientCheckLogin")]
    ClientCheckLogin = 3,

    [Path("/api/userauth/getGameToken")]
    GameToke = 4,

    [Path("/api/home/homeData")]
    HomeData = 5,

    [Path("/api/home/unlockVoice")]
    HomeUnlockVoice = 6,

    [Path("/api/home/infoNewCheck")]
    InfoNewCheck = 7,

    [Path("/api/home/readadv")]
    ReadAdv = 8,

    [Path("/api/quest/top")]
    QuestTop = 9,

    [Path("/api/quest/main/questList")]
    MainChapterList = 10,

    [Path("/api/quest/main/stageList")]
    MainStageList = 11,

    [Path("/api/quest/main/stageDetail")]
    MainStageDetail = 12,

    [Path("/api/preparation/top")]
    PreparationTop = 13,

    [Path("/api/unit/list")]
    UnitList = 14,

    [Path("/api/unit/detail")]
    UnitDetail = 15,

    [Path("/api/unit/lvStrengthenData")]
    UnitStrengthenDetail = 16,

    [Path("/api/unit/lvStrengthenExec")]
    UnitStrengthenExec = 17,

    [Path("/api/team/list")]
    TeamList = 18,

    [Path("/api/team/unitList")]
    TeamUnitList = 19,

    [Path("/api/team/update")]
    TeamUpdate = 20,

    [Path("/api/team/load")]
    TeamLoad = 21,

    [Path("/api/team/save")]
    TeamSave = 22,

    [Path("/api/team/auto")]
    TeamAuto = 23,

    [Path("/api/team/nameChange")]
    TeamNameChange = 24,

    [Path("/api/quest/tower/teamNameChange")]
    TeamNameChage_Tower = 25,

    [Path("/api/battle/start")]
    BattleStart = 26,

    [Path("/api/battle/end")]
    BattleEnd = 27,

    [Path("/api/battle/mockBattleStart")]
    MockBattleStart = 28,

    [Path("/api/battle/mockBattleEnd")]
    MockBattleEnd = 29,

    [Path("/api/gacha/list")]
    GachaList = 30,

    [Path("/api/gacha/updateNoticeFlg")]
    GachaNotice = 31,

    [Path("/api/gacha/unitDetail")]
    GachaUnitDetail = 32,

    [Path("/api/gacha/rate")]
    GachaRate = 33,

    [Path("/api/gacha/gachaDetail")]
    GachaDetail = 34,

    [Path("/api/gacha/exec")]
    GachaExecution = 35,

    [Path("/api/gacha/gachaHistory")]
    GachaHistory = 36,

    [Path("/api/quest/search/stageList")]
    PatrolQuestList = 37,

    [Path("/api/quest/search/stageDetail")]
    SearchQuestStageDetail = 38,

    [Path("/api/quest/search/countRecovery")]
    SearchQuestRecovery = 39,

    [Path("/api/unit/exSkillStrengthenData")]
    ExSkillStrengthenData = 40,

    [Path("/api/unit/exSkillStrengthenExec")]
    ExSkillStrengthenExec = 41,

    [Path("/api/unit/lvLimitData")]
    LvLimitData = 42,

    [Path("/api/unit/lvLimitExec")]
    LvLimitExec = 43,

    [Path("/api/unit/rarityUpData")]
    RarityUp = 44,

    [Path("/api/unit/rarityUpExec")]
    RarityUpExec = 45,

    [Path("/api/equip/list")]
    EquipList = 46,

    [Path("/api/equip/lock")]
    EquipProtection = 47,

    [Path("/api/equip/expand")]
    EquipPossessionExpand = 48,

    [Path("/api/equip/sell")]
    EquipSell = 49,

    [Path("/api/equip/lvStrengthenData")]
    EquipStrengData = 50,

    [Path("/api/equip/lvStrengthenExec")]
    EquipStrengExec = 51,

    [Path("/api/equip/limitBreakData")]
    EquipLimitBreakData = 52,

    [Path("/api/equip/limitBreakExec")]
    EquipLimitBreakExec = 53,

    [Path("/api/equip/equipAwakeData")]
    EquipAwakeData = 54,

    [Path("/api/equip/equipAwakeExec")]
    EquipAwakeExec = 55,

    [Path("/api/equip/equipResonanceData")]
    EquipResonanceData = 56,

    [Path("/api/equip/equipResonanceExec")]
    EquipResonanceExec = 57,

    [Path("/api/equip/lotteryEnchantEffectData")]
    EquipEnchantData = 58,

    [Path("/api/equip/lotteryEnchantEffectExec")]
    EquipEnchantExec = 59,

    [Path("/api/equip/fixLotteryEnchantEffectResult")]
    EquipEnchantFix = 60,

    [Path("/api/equip/getLotteryEnchantEffectResult")]
    EquipEnchantRecovery = 61,

    [Path("/api/equip/deleteLotteryEnchantEffectResult")]
    EquipEnchantDelete = 62,

    [Path("/api/unit/loveLvStrengthenData")]
    LoveLevelData = 63,

    [Path("/api/unit/loveLvStrengthenExec")]
    LoveLevelExec = 64,

    [Path("/api/shop/shopList")]
    ShopList = 65,

    [Path("/api/shop/shopCheck")]
    ShopCheck = 66,

    [Path("/api/shop/getProduct")]
    ShopGetProduct = 67,

    [Path("/api/unit/changeEquip")]
    CharaChangeEquip = 68,

    [Path("/api/unit/removeEquip")]
    CharaRemoveEquip = 69,

    [Path("/api/shop/stoneDetail")]
    StoneDetail = 70,

    [Path("/api/unit/autoEquip")]
    CharaAutoEquip = 71,

    [Path("/api/story/mainList")]
    StoryMainList = 72,

    [Path("/api/story/eventList")]
    StoryEventList = 73,

    [Path("/api/story/charaList")]
    StoryUnitList = 74,

    [Path("/api/story/play")]
    PlayStory = 75,

    [Path("/api/story/partUnlockView")]
    MainPartUnlock = 76,

    [Path("/api/present/list")]
    PresentBoxReciveList = 77,

    [Path("/api/present/history")]
    PresentBoxHistoryList = 78,

    [Path("/api/present/receive")]
    PresentBoxRecive = 79,

    [Path("/api/home/homeUnitOnly")]
    HomeUnitOnly = 80,

    [Path("/api/home/unitList")]
    HomeUnitList = 81,

    [Path("/api/home/unitChange")]
    HomeUnitChange = 82,

    [Path("/api/profile/profileData")]
    ProfileData = 83,

    [Path("/api/profile/profileUnitList")]
    ProfileCharaList = 84,

    [Path("/api/profile/profileUnitChange")]
    ProfileCharaChange = 85,

    [Path("/api/profile/rentalUnitList")]
    ProfileRentalCharaList = 86,

    [Path("/api/profile/rentalUnitChange")]
    ProfileRentalCharaChange = 87,

    [Path("/api/profile/profileUnitDetail")]
    ProfileCharaDetail = 88,

    [Path("/api/profile/inputBirthday")]
    ProfileSettingBirthday = 89,

    [Path("/api/profile/nameValidation")]
    ProfileNameCheck = 90,

    [Path("/api/profile/nameChange")]
    ProfileNameChange = 91,

    [Path("/api/profile/commentValidation")]
    ProfileCommentCheck = 92,

    [Path("/api/profile/commentChange")]
    ProfileCommentChange = 93,

    [Path("/api/quest/tower/normalStageList")]
    FinisStageList = 94,

    [Path("/api/quest/tower/attrStageList")]
    FinisAttributeStageList = 95,

    [Path("/api/quest/tower/countRecovery")]
    FinisRecovery = 96,

    [Path("/api/quest/extraTower/stageList")]
    ExtraFinisStageList = 97,

    [Path("/api/quest/extraTower/stageDetail")]
    ExtraFinisStageDetail = 98,

    [Path("/api/team/stageClearTeamList")]
    StageClearTeamList = 99,

    [Path("/api/friend/followList")]
    FriendFollowList = 100,

    [Path("/api/friend/followerList")]
    FriendFollowerList = 101,

    [Path("/api/friend/candidateList")]
    FriendRecommend = 102,

    [Path("/api/friend/search")]
    FriendSearch = 103,

    [Path("/api/friend/follow")]
    FriendFollow = 104,

    [Path("/api/friend/unfollow")]
    FriendUnFollow = 105,

    [Path("/api/friend/unfollower")]
    FriendUnFollower = 106,

    [Path("/api/quest/tower/stageDetail")]
    FinisStageDetail = 107,

    [Path("/api/home/report")]
    HomeReport = 108,

    [Path("/api/mission/list")]
    MissionList = 109,

    [Path("/api/mission/receive")]
    MissionRecive = 110,

    [Path("/api/home/staminaData")]
    HomeStaminaData = 111,

    [Path("/api/home/staminaRecovery")]
    HomeStaminaRecovery = 112,

    [Path("/api/book/list")]
    PictureBookList = 113,

    [Path("/api/story/getStageId")]
    StoryGetStageId = 114,

    [Path("/api/warehouse/list")]
    WarehouseList = 115,

    [Path("/api/book/equipCheck")]
    PictureBookEquipNotice = 116,

    [Path("/api/loginBonus/list")]
    LoginBonusList = 117,

    [Path("/api/book/unitCheck")]
    PictureBookUnitNotice = 118,

    [Path("/api/book/albumCheck")]
    PictureBookAlbumNotice = 119,

    [Path("/api/story/top")]
    StoryTop = 120,

    [Path("/api/shop/unitDetail")]
    ShopUnitDetail = 121,

    [Path("/api/music/list")]
    JukeboxMusicList = 122,

    [Path("/api/music/change")]
    JukeboxRequest = 123,

    [Path("/api/unit/rewardUnitDetail")]
    QuestRewardChara = 124,

    [Page("/api/info/index")]
    WebViewPath = 125,

    [Page("/api/info/clientIndex?game_token=")]
    WebViewExePath = 126,

    [Page("/api/help/index")]
    HelpViewPath = 127,

    [Page("/api/help/clientIndex")]
    HelpViewExePath = 128,

    [Path("/api/quest/practice/stageList")]
    PracticeQuestList = 129,

    [Path("/api/quest/practice/stageDetail")]
    PracticeQuestStageDetail = 130,

    [Path("/api/quest/practice/countRecovery")]
    PracticeQuestRecovery = 131,

    [Path("/api/title/termAgree")]
    TitleTermAgree = 132,

    [Page("/api/title/privacyPolicy")]
    TitlePrivacyPolicy = 133,

    [Page("/api/title/termsOfService")]
    TitleTermsOfService = 134,

    [Path("/api/quest/subjugationEvent/top")]
    SubdueEventTop = 135,

    [Path("/api/quest/subjugationEvent/stageDetail")]
    SubdueEventStageDetail = 136,

    [Path("/api/quest/event/list")]
    QuestEventList = 137,

    [Path("/api/subTutorial/subTutorialData")]
    SubTutorialDataList = 138,

    [Path("/api/shop/shopTop")]
    ShopTop = 139,

    [Path("/api/announcementPopup/disable")]
    StartupNotification = 140,

    [Path("/api/serialCode/inputCode")]
    Serialcode = 141,

    [Path("/api/dataLink/setPassword")]
    DataLinkSetPass = 142,

    [Path("/api/dataLink/getUser")]
    DataLinkGetUser = 143,

    [Path("/api/dataLink/exec")]
    DataLinkExec = 144,

    [Path("/api/battle/skip")]
    BattleSkip = 145,

    [Path("/api/quest/storyEvent/top")]
    StoryEventTop = 146,

    [Path("/api/quest/storyEvent/normalStageList")]
    StoryEventNomalList = 147,

    [Path("/api/quest/storyEvent/bossStageList")]
    StoryEventBossList = 148,

    [Path("/api/quest/storyEvent/stageDetail")]
    StoryEventStageDetail = 149,

    [Path("/api/quest/storyEvent/missionList")]
    StoryEventMissionList = 150,

    [Path("/api/quest/storyEvent/missionReceive")]
    StoryEventMissionRecive = 151,

    [Path("/api/title/login")]
    TitleLogin = 152,

    [Path("/api/tutorial/saveProgress")]
    TutorialUpdate = 157,

    [Path("/api/tutorial/teamData")]
    TutorialTeam = 158,

    [Path("/api/tutorial/stageDetail")]
    TutorialStageDetail = 159,

    [Path("/api/tutorial/execTutorialGacha")]
    TutorialGachaExec = 160,

    [Path("/api/tutorial/fixTutorialGacha")]
    TutorialGachaFix = 161,

    [Path("/api/tutorial/getTutorialGachaResult")]
    TutorialGachaGet = 162,

    [Path("/api/quest/tower/towerList")]
    FinisTowerList = 163,

    [Path("/api/quest/tower/teamUnitList")]
    AttributeTowerTeamUnitList = 164,

    [Path("/api/quest/tower/teamList")]
    AttributeTowerTeamList = 165,

    [Path("/api/quest/tower/teamUpdate")]
    AttributeTowerTeamUpdate = 166,

    [Path("/api/quest/tower/teamAuto")]
    AttributeTowerTeamAuto = 167,

    [Path("/api/quest/camp/top")]
    CampTop = 168,

    [Path("/api/quest/camp/missionList")]
    CampMissionList = 169,

    [Path("/api/quest/camp/missionReceive")]
    CampMissinoRecive = 170,

    [Path("/api/quest/camp/stageUnlock")]
    CampStageUnlock = 171,

    [Path("/api/quest/camp/stageRetire")]
    CampStageRetire = 172,

    [Path("/api/quest/camp/stageDetail")]
    CampStageDetail = 173,

    [Path("/api/quest/camp/teamList")]
    CampTeamList = 174,

    [Path("/api/quest/camp/teamUnitList")]
    CampTeamCharaList = 175,

    [Path("/api/quest/camp/teamUpdate")]
    CampTeamUpdate = 176,

    [Path("/api/quest/camp/teamNameChange")]
    CampNameChange = 177,

    [Path("/api/quest/camp/teamAuto")]
    CampAutoTeamUpdate = 178,

    [Path("/api/team/eventTeamAuto")]
    EventTeamAutoUpdate = 179,

    [Path("/api/recommend/confirmed")]
    RecommendConfirmed = 180,

    [Path("/api/recommend/shopProductList")]
    RecommendShopProductList = 181,

    [Path("/api/groupItem/itemDetailList")]
    GetGroupItemDetail = 182,

    [Path("/api/groupItem/itemUse")]
    UseGroupItem = 183,

    [Path("/api/groupItem/selectItemFix")]
    FixSelectGroupItem = 184,

    [Path("/api/quest/event/teamList")]
    EventQuestTeamList = 185,

    [Path("/api/quest/event/teamUnitList")]
    EventQuestCharaList = 186,

    [Path("/api/quest/subjugationEvent/missionList")]
    SubdueEventMissionList = 187,

    [Path("/api/quest/subjugationEvent/missionReceive")]
    SubdueEventMissionRecive = 188,

    [Path("/api/quest/boxGachaEvent/top")]
    BoxGachaEventTop = 189,

    [Path("/api/quest/boxGachaEvent/exec")]
    BoxGachaEventExec = 190,

    [Path("/api/quest/boxGachaEvent/update")]
    BoxGachaEventUpdate = 191,

    [Path("/api/quest/bossRushEvent/top")]
    BossRushEventTop = 192,

    [Path("/api/quest/bossRushEvent/missionList")]
    BossRushEventMissionList = 193,

    [Path("/api/quest/bossRushEvent/missionReceive")]
    BossRushEventMissionRecive = 194,

    [Path("/api/quest/bossRushEvent/stageDetail")]
    BossRushEventStageDetail = 195,

    [Path("/api/equip/rewardEquipDetail")]
    EquipDetail = 196,

    [Path("/api/userauth/getNativeGameToken")]
    GetNativeGameToken = 197,

    [Page("/contact?user_id={0}&app_ver={1}&os_ver={2}&device={3}")]
    SupportURL = 207,

    [Page("/specifiedCommercialTransactionLaw")]
    specifiedCommercial = 208,

    [Page("/fundSettlementLaw")]
    fundSettlement = 209,

    [Path("/api/dataDelete/exec")]
    AccountDelete = 210,

    [Path("/api/story/saveData")]
    StoryDataSave = 211,

    [Path("/api/quest/itemEvent/top")]
    MiniCollectionEventTop = 212,

    [Path("/api/quest/themeEvent/top")]
    ThemeEventTop = 213,

    [Path("/api/quest/themeEvent/missionList")]
    ThemeEventMissionList = 214,

    [Path("/api/quest/themeEvent/missionReceive")]
    ThemeEventMissionRecive = 215,

    [Path("/api/quest/themeEvent/stageDetail")]
    ThemeEventStageDetail = 216,

    [Path("/api/unit/sisterList")]
    SisterList = 217,

    [Path("/api/unit/sisterStrengthenExec")]
    SisterStrengthenExec = 218,

    [Path("/api/unit/rewardSisterDetail")]
    RewardSisterDetail = 219,

    [Path("/api/story/unlockEventStory")]
    UnlockEventStory = 220,

    [Path("/api/quest/multiFormEvent/top")]
    SoloRaidEventTop = 221,

    [Path("/api/quest/multiFormEvent/stageRetire")]
    SoloRaidEventStageRetire = 222,

    [Path("/api/quest/multiFormEvent/stageDetail")]
    SoloRaidEventStageDetail = 223,

    [Path("/api/quest/multiFormEvent/missionList")]
    SoloRaidEventMissionList = 224,

    [Path("/api/quest/multiFormEvent/missionReceive")]
    SoloRaidEventMissionRecive = 225,

    [Path("/api/quest/multiFormEvent/rankingList")]
    SoloRaidEventRanking = 226,

    [Path("/api/quest/multiFormEvent/teamUpdate")]
    SoloRaidEventTeamUpdate = 227,

    [Path("/api/quest/multiFormEvent/stageUnlock")]
    SoloRaidEventStageUnlock = 228,

    [Path("/api/popularityVote/top")]
    PopuplarityTop = 229,

    [Path("/api/popularityVote/vote")]
    PopuplarityExec = 230,

    [Path("/api/popularityVote/resultTop")]
    PopuplarityResult = 231,

    [Path("/api/popularityVote/resultCheck")]
    PopuplarityResultCheck = 232,

    [Path("/api/mission/special/list")]
    SpecialMissionList = 233,

    [Path("/api/mission/special/receive")]
    SpecialMissionRecive = 234,

    [Path("/api/mission/special/completeRewardReceive")]
    SpecialMissionCompleteReceive = 235,

    [Path("/api/quest/worldRaid/top")]
    WorldRaidEventTop = 236,

    [Path("/api/quest/worldRaid/selectBoss")]
    WorldRaidEventSelectBoss = 237,

    [Path("/api/quest/worldRaid/stageList")]
    WorldRaidEventStageList = 238,

    [Path("/api/quest/worldRaid/stageRetire")]
    WorldRaidEventStageRetire = 239,

    [Path("/api/quest/worldRaid/stageDetail")]
    WorldRaidEventStageDetail = 240,

    [Path("/api/quest/worldRaid/stageUnlock")]
    WorldRaidEventStageUnlock = 241,

    [Path("/api/quest/worldRaid/teamUpdate")]
    WorldRaidEventTeamUpdate = 242,

    [Path("/api/friend/rentalUnitList")]
    RentalUnitList = 243,

    [Path("/api/friend/rentalUnitListUpdate")]
    RentalUnitListUpdate = 244,

    [Path("/api/friend/rentalUnitRewardReceive")]
    RentalRewardReceive = 245,

    [Path("/api/seasonPass/top")]
    SeasonPassTop = 246,

    [Path("/api/seasonPass/receive")]
    SeasonPassGet = 247,

    [Path("/api/trophy/top")]
    TrophyTop = 248,

    [Path("/api/trophy/detail")]
    TrophyDetail = 249,

    [Path("/api/gacha/selectUnitList")]
    GachaSelectUnitList = 250,

    [Path("/api/gacha/selectUnitSave")]
    GachaSelectUnitSave = 251,

    [Path("/api/profile/iconFrameDetail")]
    IconFrameDetail = 252,

    [Path("/api/profile/changeIconFrame")]
    ChangeIconFrame = 253,

    [Path("/api/quest/damageChallenge/top")]
    EnchantQuestTop = 254,

    [Path("/api/quest/damageChallenge/stageDetail")]
    EnchantQuestStageDetail = 255,

    [Path("/api/quest/damageChallenge/teamList")]
    EnchantQuestTeamList = 256,

    [Path("/api/quest/damageChallenge/teamUnitList")]
    EnchantQuestTeamUnitList = 257,

    [Path("/api/quest/damageChallenge/teamUpdate")]
    EnchantQuestTeamUpdate = 258,

    [Path("/api/quest/damageChallenge/teamAuto")]
    EnchantQuestAutoTeam = 259,

    [Path("/api/quest/weeklyEnchant/countRecovery")]
    EnchantQuestRecoverChallengeCount = 260,

    [Path("/api/quest/damageChallenge/missionList")]
    EnchantQuestMissionList = 261,

    [Path("/api/quest/damageChallenge/missionReceive")]
    EnchantQuestMissionReceive = 262,

    [Path("/api/quest/stampedeEvent/top")]
    StampedeEventTop = 263,

    [Path("/api/quest/stampedeEvent/stageDetail")]
    StampedeEventStageDetail = 264,

    [Path("/api/quest/stampedeEvent/missionList")]
    StampedeEventMissionList = 265,

    [Path("/api/quest/stampedeEvent/missionReceive")]
    StampedeEventMissionReceive = 266,

    [Path("/api/quest/stampedeEvent/sharedRewardList")]
    StampedeEventSharedRewardList = 267,

    [Path("/api/quest/stampedeEvent/sharedRewardReceive")]
    StampedeEventSharedRewardReceive = 268,

    [Path("/api/quest/stampedeEvent/sharing")]
    StampedeEventSharing = 269,

    [Path("/api/quest/dailyQuestAllSkip/dailyQuestAllSkipData")]
    DailySkipData = 270,

    [Path("/api/quest/dailyQuestAllSkip/dailyQuestAllSkip")]
    DailySkipExec = 271,

    [Path("/api/quest/dailyQuestAllSkip/saveDailyQuestAllSkipSister")]
    DailySkipSisterSave = 272,

    [Path("/api/questionnaire/questionnaireData")]
    QuestionnaireData = 273,

    [Path("/api/questionnaire/saveQuestionnaireAnswer")]
    SaveQuestionnaireData = 274,

    [Path("/api/moviePlay/list")]
    AppealMovieData = 275,

    [Path("/api/moviePlay/play")]
    AppealMoviePlay = 276,

    [Path("/api/quest/worldRaid/ticketRecoveryInfo")]
    WorldRaidTicketRecoveryInfo = 277,

    [Path("/api/quest/worldRaid/missionList")]
    WorldRaidMissionList = 278,

    [Path("/api/quest/worldRaid/missionReceive")]
    WorldRaidMissionReceive = 279,

    [Path("/api/debug/gachaUnitList")]
    DebugGachaUnitList = 280,

    [Path("/api/debug/gachaExec")]
    DebugGachaExec = 281,

    [Path("/api/debug/grantAllUnit")]
    GrantAllUnit = 282,
    Max = 283,

    [Path("/api/debug/carbonChange")]
    DebugCarbonChange = 284,

    [Path("/api/debug/resetCarbonChange")]
    DebugResetCarbonChange = 285,

    [Path("/api/debug/unitList")]
    DebugUnitList = 286,

    [Path("/api/debug/unitInfoChange")]
    DebugUnitInfoChange = 287,

    [Path("/api/debug/grantUnit")]
    DebugGrantUnit = 288,

    [Path("/api/debug/deleteUnit")]
    DebugDeleteUnit = 289,

    [Path("/api/debug/itemList")]
    DebugItemList = 290,

    [Path("/api/debug/itemCountChange")]
    DebugItemCountChange = 291,

    [Path("/api/debug/currencyCountChange")]
    DebugCurrencyCountChange = 292,

    [Path("/api/debug/sendPresentBoxFreeStone")]
    DebugSendFreeStone = 293,

    [Path("/api/debug/mainQuestStageList")]
    DebugMainQuestStageList = 294,

    [Path("/api/debug/mainQuestStageClear")]
    DebugMainQuestStageClear = 295,

    [Path("/api/debug/resetMainQuestStage")]
    DebugResetMainQuestStage = 296,

    [Path("/api/debug/eventList")]
    DebugEventList = 297,

    [Path("/api/debug/eventStageList")]
    DebugEventStageList = 298,

    [Path("/api/debug/eventStageClear")]
    DebugEventStageClear = 299,

    [Path("/api/debug/resetEventData")]
    DebugResetEventData = 300,

    [Path("/api/debug/changeAchievedValue")]
    DebugChangeAchievedValue = 301,

    [Path("/api/debug/equipList")]
    DebugEquipList = 302,

    [Path("/api/debug/addEquipment")]
    DebugAddEquipment = 303,

    [Path("/api/debug/resetEquipment")]
    DebugResetEquipment = 304,

    [Path("/api/debug/userEquipList")]
    DebugUserEquipList = 305,

    [Path("/api/debug/equipLvChange")]
    DebugEquipLvChange = 306,

    [Path("/api/debug/campList")]
    DebugCampList = 307,

    [Path("/api/debug/campUnlock")]
    DebugCampUnlock = 308,

    [Path("/api/debug/campReset")]
    DebugCampReset = 309,

    [Path("/api/debug/towerList")]
    DebugTowerList = 310,

    [Path("/api/debug/towerDailyReset")]
    DebugTowerDailyReset = 311,

    [Path("/api/debug/towerClear")]
    DebugTowerClear = 312,

    [Path("/api/debug/towerReset")]
    DebugTowerReset = 313,

    [Path("/api/debug/extraTowerClear")]
    DebugExtraTowerClear = 314,

    [Path("/api/debug/grantSisterUnit")]
    DebugGrantSisterUnit = 315,

    [Path("/api/debug/sisterUnitInfoChange")]
    DebugSisterUnitInfoChange = 316,

    [Path("/api/debug/sisterUnitList")]
    DebugSisterUnitList = 317,

    [Path("/api/debug/eventTopUnitList")]
    DebugEventTopUnitList = 318,
}

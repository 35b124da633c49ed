/*
 * Gives each server endpoint a fixed number and ties it to a path and, for JSON calls, to its
 * record types. ApiDictionary reads the public fields of this enum once by reflection, takes the
 * Path or Page attribute of each and keeps it in a dictionary under the enum value; GetApiPath,
 * IsPage and All answer from there. A member with neither attribute stays out of the dictionary,
 * so its path is null. Numbers have to be unique, because two members with one number would share
 * a key and one path would overwrite the other.
 */
namespace VEM.Network.Domain;

/// <summary>The server's endpoints. Names and values are fixed: the response cache and stored logs use them.</summary>
public enum ApiName
{
    /// <summary>No endpoint: the cache slot of the latest answer's envelope.</summary>
    Common = 0,

    /// <summary>
    /// A single type in Records is the answer, so this call has no request record. ReadPaths
    /// doesn't look at Records at all: a member gets its address from the path attribute alone,
    /// whatever record types stand beside it.
    /// </summary>
    [Path("/api/userauth/signup"), Records<SignupRepository>]
    SignUp = 1,

    /// <summary>
    /// With two types, the request comes first and the answer second. UnitDetail shows the rule:
    /// its first type is an IRequest of its second, and its second implements IResult.
    /// </summary>
    [Path("/api/userauth/getClientGameToken"), Records<ClientGameTokenRequest, ClientGameTokenRepository>]
    ClientGameToken = 2,

    [Path("/api/userauth/clientCheckLogin"), Records<ClientCheckLoginRequest, ClientCheckLoginRepository>]
    ClientCheckLogin = 3,

    /// <summary>
    /// The member name and the end of the path differ, and this attribute is their only link. A
    /// search by name needs GameToke, a search by address getGameToken.
    /// </summary>
    [Path("/api/userauth/getGameToken"), Records<GameTokenRequest, GameTokenRepository>]
    GameToke = 4,

    [Path("/api/home/homeData"), Records<HomeDataRepository>]
    HomeData = 5,

    [Path("/api/home/unlockVoice"), Records<HomeUnlockVoiceRequestEntity, HomeUnlockVoiceRepository>]
    HomeUnlockVoice = 6,

    [Path("/api/home/infoNewCheck"), Records<InfoNewCheckRepository>]
    InfoNewCheck = 7,

    /// <summary>
    /// EmptyRepository is also the answer type of calls as different as TeamLoad, TitleTermAgree
    /// and AppealMoviePlay, so a field added to it would turn up in all of them. An endpoint that
    /// starts to return data needs a type of its own here instead.
    /// </summary>
    [Path("/api/home/readadv"), Records<EmptyRepository>]
    ReadAdv = 8,

    [Path("/api/quest/top"), Records<QuestTopRepository>]
    QuestTop = 9,

    [Path("/api/quest/main/questList"), Records<EmptyRepository>]
    MainChapterList = 10,

    [Path("/api/quest/main/stageList"), Records<QuestStageListRepository>]
    MainStageList = 11,

    /// <summary>
    /// This request type serves the stage details of thirteen endpoints. Eight of them also share
    /// this answer: main, search, tower, extra tower, practice, story event, tutorial and stampede.
    /// The subdue, camp, boss rush, theme and enchant details take the same request but answer with
    /// their own types, so a field added to QuestStageDetailRepository doesn't reach those five.
    /// </summary>
    [Path("/api/quest/main/stageDetail"), Records<QuestStageDetailRequestEntity, QuestStageDetailRepository>]
    MainStageDetail = 12,

    [Path("/api/preparation/top"), Records<PreparationTopRepository>]
    PreparationTop = 13,

    /// <summary>
    /// No request record goes with this call. The characters arrive as UnitEntity records in
    /// result.unit_list, the same type that UnitDetail returns singly, so a field added to
    /// UnitEntity affects both answers.
    /// </summary>
    [Path("/api/unit/list"), Records<UnitListRepository>]
    UnitList = 14,

    /// <summary>
    /// The request inherits its unit_id from UnitIdRequest, and the answer holds one UnitEntity
    /// directly in result. ShopUnitDetail and QuestRewardChara send the same request shape but
    /// answer with a detail_unit_list, so code that reads this answer doesn't fit theirs.
    /// </summary>
    [Path("/api/unit/detail"), Records<UnitDetailRequestEntity, UnitDetailRepository>]
    UnitDetail = 15,

    /// <summary>
    /// Many growth calls come in pairs whose paths end in Data and Exec. Here the Data half is
    /// named Detail. Each half has its own request and answer types, so a change to the records of
    /// one leaves the other as it was.
    /// </summary>
    [Path("/api/unit/lvStrengthenData"), Records<LvStrengthenRequestEntity, UnitLvStrengthenRepository>]
    UnitStrengthenDetail = 16,

    [Path("/api/unit/lvStrengthenExec"), Records<LvStrengthenExecRequestEntity, UnitLvStrengthenExecRepository>]
    UnitStrengthenExec = 17,

    /// <summary>
    /// TeamListRepository is also the answer for the tutorial, attribute tower, camp, event and
    /// enchant team lists, so a change to it reaches six endpoints. Of these, only the camp and
    /// enchant lists take this request type as well.
    /// </summary>
    [Path("/api/team/list"), Records<TeamListRequest, TeamListRepository>]
    TeamList = 18,

    /// <summary>
    /// There is no request record here, nor for EnchantQuestTeamUnitList. The camp, event and
    /// attribute tower versions return the same answer type but do take a request, so a shared
    /// caller has to allow for both forms.
    /// </summary>
    [Path("/api/team/unitList"), Records<TeamUnitListRepository>]
    TeamUnitList = 19,

    /// <summary>
    /// The camp and enchant updates use this same pair of types. The attribute tower, solo raid and
    /// world raid updates have request types of their own and share only the answer, so a new
    /// request field for all teams has to be added in four types.
    /// </summary>
    [Path("/api/team/update"), Records<TeamUpdateRequestEntity, TeamUpdateRepository>]
    TeamUpdate = 20,

    [Path("/api/team/load"), Records<EmptyRepository>]
    TeamLoad = 21,

    [Path("/api/team/save"), Records<TeamSaveEntity, TeamSaveRepository>]
    TeamSave = 22,

    /// <summary>
    /// Five endpoints return TeamAutoRepository, but the requests differ: this one, the event one
    /// and the attribute tower one each have their own type, while camp and enchant share
    /// CampTeamAutoRequestEntity.
    /// </summary>
    [Path("/api/team/auto"), Records<TeamAutoRequestEntity, TeamAutoRepository>]
    TeamAuto = 23,

    [Path("/api/team/nameChange"), Records<ChangeTeamNameEntity, ChangeTeamNameRepository>]
    TeamNameChange = 24,

    /// <summary>
    /// The types equal those of TeamNameChange and CampNameChange, so the compiler can't catch a
    /// call sent under the wrong one of the three names. Only the path decides which kind of team
    /// is renamed.
    /// </summary>
    [Path("/api/quest/tower/teamNameChange"), Records<ChangeTeamNameEntity, ChangeTeamNameRepository>]
    TeamNameChage_Tower = 25,

    [Path("/api/battle/start"), Records<BattleStartRequestEntity, BattleStartRepository>]
    BattleStart = 26,

    [Path("/api/battle/end"), Records<BattleEndRequestEntity, BattleEndRepository>]
    BattleEnd = 27,

    /// <summary>
    /// Mock battles use the same request and answer types as real ones, here and in MockBattleEnd.
    /// Code that goes by the record type can't tell the two apart; it needs the ApiName.
    /// </summary>
    [Path("/api/battle/mockBattleStart"), Records<BattleStartRequestEntity, BattleStartRepository>]
    MockBattleStart = 28,

    [Path("/api/battle/mockBattleEnd"), Records<BattleEndRequestEntity, BattleEndRepository>]
    MockBattleEnd = 29,

    [Path("/api/gacha/list"), Records<GachaListRepository>]
    GachaList = 30,

    [Path("/api/gacha/updateNoticeFlg"), Records<GachaUpdateNoticeRequestEntity, GachaUpdateNoticeRepository>]
    GachaNotice = 31,

    [Path("/api/gacha/unitDetail"), Records<GachaUnitDetailRequestEntity, GachaUnitDetailListRepository>]
    GachaUnitDetail = 32,

    [Path("/api/gacha/rate"), Records<GachaRateRequestEntity, GachaRateRepository>]
    GachaRate = 33,

    [Path("/api/gacha/gachaDetail"), Records<GachaDetailRequestEntity, GachaDetailRepository>]
    GachaDetail = 34,

    /// <summary>
    /// The answer type is shared with TutorialGachaExec, TutorialGachaGet and DebugGachaExec, so
    /// one reader can handle the results of all four. Their requests differ, and the two tutorial
    /// calls have none.
    /// </summary>
    [Path("/api/gacha/exec"), Records<GachaExecutionRequestEntity, GachaExecutionRepository>]
    GachaExecution = 35,

    [Path("/api/gacha/gachaHistory"), Records<GachaHistoryRepository>]
    GachaHistory = 36,

    /// <summary>
    /// The name says patrol while the path and the answer type say search; the two members after
    /// this one use search in their names too. PracticeQuestList returns the same answer type from
    /// a path of its own.
    /// </summary>
    [Path("/api/quest/search/stageList"), Records<SearchQuestListRepository>]
    PatrolQuestList = 37,

    [Path("/api/quest/search/stageDetail"), Records<QuestStageDetailRequestEntity, QuestStageDetailRepository>]
    SearchQuestStageDetail = 38,

    /// <summary>
    /// PracticeQuestRecovery uses the same two types. The other paths that end in countRecovery,
    /// FinisRecovery and EnchantQuestRecoverChallengeCount, have no request record and answer with
    /// EmptyRepository, so a recovery helper can't treat all four alike.
    /// </summary>
    [Path("/api/quest/search/countRecovery"), Records<SearchQuestRecoveryRequestEntity, SearchQuestRecoveryRepository>]
    SearchQuestRecovery = 39,

    [Path("/api/unit/exSkillStrengthenData"), Records<ExSkillStrengthenDataRequestEntity, ExSkillStrengthenDataResultRepository>]
    ExSkillStrengthenData = 40,

    [Path("/api/unit/exSkillStrengthenExec"), Records<ExSkillStrengthenExecRequestEntity, ExSkillStrengthenExecResultRepository>]
    ExSkillStrengthenExec = 41,

    [Path("/api/unit/lvLimitData"), Records<LvLimitDataRequestEntity, LvLimitDataResultRepository>]
    LvLimitData = 42,

    [Path("/api/unit/lvLimitExec"), Records<LevelLimitExecRequestEntity, LevelLimitExecResultRepository>]
    LvLimitExec = 43,

    /// <summary>
    /// This is the Data half of the pair, although the name lacks the suffix that LvLimitData and
    /// ExSkillStrengthenData have. The call that ends in Exec is RarityUpExec.
    /// </summary>
    [Path("/api/unit/rarityUpData"), Records<RarityUpDataRequestEntity, RarityUpDataResultRepository>]
    RarityUp = 44,

    [Path("/api/unit/rarityUpExec"), Records<RarityUpExecRequestEntity, RarityUpExecResultRepository>]
    RarityUpExec = 45,

    [Path("/api/equip/list"), Records<EquipListRepository>]
    EquipList = 46,

    [Path("/api/equip/lock"), Records<EquipProtectionRequest, EquipProtectionRepository>]
    EquipProtection = 47,

    [Path("/api/equip/expand"), Records<EquipPossessionExpansionRequest, EquipPossessionExpansionRepository>]
    EquipPossessionExpand = 48,

    [Path("/api/equip/sell"), Records<EquipSellRequest, EquipSellRepository>]
    EquipSell = 49,

    [Path("/api/equip/lvStrengthenData"), Records<EquipStrengthenDataRequest, EquipStrengthenDataRepository>]
    EquipStrengData = 50,

    [Path("/api/equip/lvStrengthenExec"), Records<EquipStrengthenExecRequest, EquipStrengthenExecRepository>]
    EquipStrengExec = 51,

    [Path("/api/equip/limitBreakData"), Records<EquipBreakLimitDataRequest, EquipBreakLimitDataRepository>]
    EquipLimitBreakData = 52,

    [Path("/api/equip/limitBreakExec"), Records<EquipBreakLimitExecRequest, EquipBreakLimitExecRepository>]
    EquipLimitBreakExec = 53,

    [Path("/api/equip/equipAwakeData"), Records<EquipAwakeDataRequest, EquipAwakeDataRepository>]
    EquipAwakeData = 54,

    [Path("/api/equip/equipAwakeExec"), Records<EquipAwakeExecRequest, EquipAwakeExecRepository>]
    EquipAwakeExec = 55,

    [Path("/api/equip/equipResonanceData"), Records<EquipResonanceDataRequest, EquipResonanceDataRepository>]
    EquipResonanceData = 56,

    [Path("/api/equip/equipResonanceExec"), Records<EquipResonanceExecRequest, EquipResonanceExecRepository>]
    EquipResonanceExec = 57,

    [Path("/api/equip/lotteryEnchantEffectData"), Records<EquipEnchantDataRequest, EquipEnchantDataRepository>]
    EquipEnchantData = 58,

    [Path("/api/equip/lotteryEnchantEffectExec"), Records<EquipEnchantExecRequest, EquipEnchantExecRepository>]
    EquipEnchantExec = 59,

    [Path("/api/equip/fixLotteryEnchantEffectResult"), Records<EquipEnchantFixRequest, EquipEnchantFixRepository>]
    EquipEnchantFix = 60,

    /// <summary>
    /// The name speaks of recovery where the path says to get the lottery result. Exec, Fix,
    /// Recovery and Delete all have different paths and separate record types, so swapping two of
    /// them shows up as a type error wherever the records are typed.
    /// </summary>
    [Path("/api/equip/getLotteryEnchantEffectResult"), Records<EquipEnchantRecoveryRequest, EquipEnchantRecoveryRepository>]
    EquipEnchantRecovery = 61,

    [Path("/api/equip/deleteLotteryEnchantEffectResult"), Records<EquipEnchantDeleteRequest, EquipEnchantDeleteRepository>]
    EquipEnchantDelete = 62,

    [Path("/api/unit/loveLvStrengthenData"), Records<LoveLvUpDataRequestEntity, LoveLvUpDataResultRepository>]
    LoveLevelData = 63,

    [Path("/api/unit/loveLvStrengthenExec"), Records<LoveLvUpExecRequestEntity, LoveLvUpExecResultRepository>]
    LoveLevelExec = 64,

    [Path("/api/shop/shopList"), Records<ShopListRequestEntity, ShopListRepository>]
    ShopList = 65,

    [Path("/api/shop/shopCheck"), Records<ShopCheckRequestEntity, ShopCheckRepository>]
    ShopCheck = 66,

    [Path("/api/shop/getProduct"), Records<GetProductRequestEntity, GetProductRepository>]
    ShopGetProduct = 67,

    [Path("/api/unit/changeEquip"), Records<CharaDetailChangeEquipRequestEntity, CharaDetailChangeEquipResultRepository>]
    CharaChangeEquip = 68,

    [Path("/api/unit/removeEquip"), Records<CharaDetailRemoveEquipRequestEntity, CharaDetailRemoveEquipResultRepository>]
    CharaRemoveEquip = 69,

    [Path("/api/shop/stoneDetail"), Records<StoneDetailRepository>]
    StoneDetail = 70,

    [Path("/api/unit/autoEquip"), Records<UnitAutoEquipRequestEntity, UnitAutoEquipRepository>]
    CharaAutoEquip = 71,

    [Path("/api/story/mainList"), Records<MainStoryListRepository>]
    StoryMainList = 72,

    [Path("/api/story/eventList"), Records<EventStoryListRepository>]
    StoryEventList = 73,

    [Path("/api/story/charaList"), Records<UnitStoryListRepository>]
    StoryUnitList = 74,

    [Path("/api/story/play"), Records<PlayStoryRequestEntity, PlayStoryRepository>]
    PlayStory = 75,

    [Path("/api/story/partUnlockView"), Records<MainStoryPartUnlockViewRequestEntity, MainStoryPartUnlockViewRepository>]
    MainPartUnlock = 76,

    [Path("/api/present/list"), Records<PresentBoxReciveItemRequest, PresentBoxReciveListRepository>]
    PresentBoxReciveList = 77,

    [Path("/api/present/history"), Records<PresentBoxHistoryListRepository>]
    PresentBoxHistoryList = 78,

    [Path("/api/present/receive"), Records<PresentBoxReciveRequeset, PresentBoxReciveRepository>]
    PresentBoxRecive = 79,

    [Path("/api/home/homeUnitOnly"), Records<HomeUnitOnlyRepository>]
    HomeUnitOnly = 80,

    [Path("/api/home/unitList"), Records<HomeUnitListRepository>]
    HomeUnitList = 81,

    [Path("/api/home/unitChange"), Records<HomeUnitChangeRequestEntity, HomeUnitChangeRepository>]
    HomeUnitChange = 82,

    /// <summary>
    /// The one endpoint with two Records: it can be called with a ProfileDataRequest or without any
    /// request record, and the answer type is the same both times. Code that reads Records has to
    /// expect both forms here, and a change to the answer affects both.
    /// </summary>
    [Path("/api/profile/profileData"), Records<ProfileDataRequest, ProfileDataRepository>, Records<ProfileDataRepository>]
    ProfileData = 83,

    [Path("/api/profile/profileUnitList"), Records<ProfileCharaListRepository>]
    ProfileCharaList = 84,

    [Path("/api/profile/profileUnitChange"), Records<ProfileChangeCharaRequest, ProfileChangeCharaRepository>]
    ProfileCharaChange = 85,

    [Path("/api/profile/rentalUnitList"), Records<ProfileRentalUnitListRepository>]
    ProfileRentalCharaList = 86,

    [Path("/api/profile/rentalUnitChange"), Records<ProfileChangeRentalUnitRequest, ProfileChangeRentalUnitRepository>]
    ProfileRentalCharaChange = 87,

    [Path("/api/profile/profileUnitDetail"), Records<ProfileUnitDetailRequest, ProfileUnitDetailRepository>]
    ProfileCharaDetail = 88,

    [Path("/api/profile/inputBirthday"), Records<ProfileSettingBirthdayRequest, ProfileSettingBirthdayRepository>]
    ProfileSettingBirthday = 89,

    [Path("/api/profile/nameValidation"), Records<ProfilePlayerNameCheckRequest, ProfilePlayerNameCheckRepository>]
    ProfileNameCheck = 90,

    [Path("/api/profile/nameChange"), Records<ProfilePlayerNameChangeRequest, ProfilePlayerNameChangeRepository>]
    ProfileNameChange = 91,

    [Path("/api/profile/commentValidation"), Records<ProfileCommentCheckRequest, ProfileCommentCheckRepository>]
    ProfileCommentCheck = 92,

    [Path("/api/profile/commentChange"), Records<ProfileCommentChangeRequest, ProfileCommentChangeRepository>]
    ProfileCommentChange = 93,

    /// <summary>
    /// Finis in a member name stands beside tower in the path, and ExtraFinis beside extraTower.
    /// The normal, attribute and extra lists share this answer type; they differ in the request,
    /// which is absent here and has its own type in the other two.
    /// </summary>
    [Path("/api/quest/tower/normalStageList"), Records<FinisQuestStageListRepository>]
    FinisStageList = 94,

    [Path("/api/quest/tower/attrStageList"), Records<FinisAttributeTowerListRequestEntity, FinisQuestStageListRepository>]
    FinisAttributeStageList = 95,

    [Path("/api/quest/tower/countRecovery"), Records<EmptyRepository>]
    FinisRecovery = 96,

    [Path("/api/quest/extraTower/stageList"), Records<ExtraFinisStageListRequestEntity, FinisQuestStageListRepository>]
    ExtraFinisStageList = 97,

    [Path("/api/quest/extraTower/stageDetail"), Records<QuestStageDetailRequestEntity, QuestStageDetailRepository>]
    ExtraFinisStageDetail = 98,

    [Path("/api/team/stageClearTeamList"), Records<StageClearTeamListRequestEntity, StageClearTeamListRepository>]
    StageClearTeamList = 99,

    /// <summary>
    /// The follow, follower and candidate lists have the same answer type and no request record, so
    /// the path alone determines which list comes back.
    /// </summary>
    [Path("/api/friend/followList"), Records<FriendListRepository>]
    FriendFollowList = 100,

    [Path("/api/friend/followerList"), Records<FriendListRepository>]
    FriendFollowerList = 101,

    [Path("/api/friend/candidateList"), Records<FriendListRepository>]
    FriendRecommend = 102,

    /// <summary>
    /// Search, follow, unfollow and unfollower all share one request and one answer type. A search
    /// sent under the wrong name would still compile and be sent, but it would reach an endpoint
    /// that changes who follows whom.
    /// </summary>
    [Path("/api/friend/search"), Records<FriendSettingRequest, FriendSettingRepository>]
    FriendSearch = 103,

    [Path("/api/friend/follow"), Records<FriendSettingRequest, FriendSettingRepository>]
    FriendFollow = 104,

    [Path("/api/friend/unfollow"), Records<FriendSettingRequest, FriendSettingRepository>]
    FriendUnFollow = 105,

    /// <summary>
    /// The path differs from that of FriendUnFollow only in its last two letters, and the types are
    /// equal, so neither the compiler nor the shape of the answer reveals a mix-up between the two.
    /// </summary>
    [Path("/api/friend/unfollower"), Records<FriendSettingRequest, FriendSettingRepository>]
    FriendUnFollower = 106,

    /// <summary>
    /// Numbers don't group endpoints by topic. Tower paths are found at 25, 94 to 96, here and at
    /// 163 to 167, so a change to all tower calls can't be made over one range of values; the path
    /// prefix is the better guide.
    /// </summary>
    [Path("/api/quest/tower/stageDetail"), Records<QuestStageDetailRequestEntity, QuestStageDetailRepository>]
    FinisStageDetail = 107,

    [Path("/api/home/report"), Records<HomeReportRepository>]
    HomeReport = 108,

    [Path("/api/mission/list"), Records<MissionListRepository>]
    MissionList = 109,

    [Path("/api/mission/receive"), Records<MissionReciveRequest, MissionReceiveRepository>]
    MissionRecive = 110,

    [Path("/api/home/staminaData"), Records<HomeStaminaDataRepository>]
    HomeStaminaData = 111,

    [Path("/api/home/staminaRecovery"), Records<HomeStaminaRecoveryRequestEntity, HomeStaminaRecoveryRepository>]
    HomeStaminaRecovery = 112,

    [Path("/api/book/list"), Records<PictureBookListRepository>]
    PictureBookList = 113,

    [Path("/api/story/getStageId"), Records<StoryGetStageRequest, StoryGetStageRepository>]
    StoryGetStageId = 114,

    [Path("/api/warehouse/list"), Records<WarehouseRepository>]
    WarehouseList = 115,

    /// <summary>
    /// This check has no request record, unlike the unit and album checks further down, so code
    /// that handles the three together can't assume that there is always a request to fill.
    /// </summary>
    [Path("/api/book/equipCheck"), Records<PictureBookEquipNoticeRepository>]
    PictureBookEquipNotice = 116,

    [Path("/api/loginBonus/list"), Records<LoginBonusListRepository>]
    LoginBonusList = 117,

    [Path("/api/book/unitCheck"), Records<PictureBookUnitNoticeRequest, PictureBookUnitNoticeRepository>]
    PictureBookUnitNotice = 118,

    [Path("/api/book/albumCheck"), Records<PictureBookAlubumNoticeRequest, PictureBookAlbumNoticeRepository>]
    PictureBookAlbumNotice = 119,

    [Path("/api/story/top"), Records<StoryTopRepository>]
    StoryTop = 120,

    /// <summary>
    /// Each character takes two places in result.detail_unit_list, as obtained and then at maximum
    /// growth. Three characters give six entries, and the character at index 2, counted from 0, has
    /// entries 4 and 5. Looping over the array one entry at a time would show every character
    /// twice.
    /// </summary>
    [Path("/api/shop/unitDetail"), Records<ShopUnitDetailRequestEntity, ShopUnitDetailRepository>]
    ShopUnitDetail = 121,

    [Path("/api/music/list"), Records<JukeboxMusicListRepository>]
    JukeboxMusicList = 122,

    /// <summary>
    /// The member has the same name as its request type. Inside Records a type is expected, so
    /// JukeboxRequest means the class there; in an expression, ApiName.JukeboxRequest is the
    /// endpoint.
    /// </summary>
    [Path("/api/music/change"), Records<JukeboxRequest, JukeboxRequestRepository>]
    JukeboxRequest = 123,

    /// <summary>
    /// The answer has the same paired layout as that of ShopUnitDetail, because both results derive
    /// from DetailUnitListEntity. A change to that base class alters both endpoints, while
    /// UnitDetail, which returns a single record, is unaffected.
    /// </summary>
    [Path("/api/unit/rewardUnitDetail"), Records<QuestRewardCharaDataRequest, QuestRewardCharaDataRepository>]
    QuestRewardChara = 124,

    /// <summary>
    /// Page derives from Path, so the lookup in ReadPaths finds it as well and IsPage can then test
    /// for the derived type. A member must have just one of the two: with both, GetCustomAttribute
    /// would find two matches and throw, and ApiDictionary could not be initialised. Pages have no
    /// Records, since no JSON body comes back.
    /// </summary>
    [Page("/api/info/index")]
    WebViewPath = 125,

    /// <summary>
    /// The path stops at the equals sign and GetApiPath returns it as it stands, so the value has
    /// to be appended last: a token abc gives an address that ends in game_token=abc. Anything
    /// placed in between would become part of the token.
    /// </summary>
    [Page("/api/info/clientIndex?game_token=")]
    WebViewExePath = 126,

    [Page("/api/help/index")]
    HelpViewPath = 127,

    /// <summary>
    /// Unlike WebViewExePath, this page has no open query at its end. A value appended in the same
    /// way would run into the word clientIndex and produce a different path.
    /// </summary>
    [Page("/api/help/clientIndex")]
    HelpViewExePath = 128,

    [Path("/api/quest/practice/stageList"), Records<SearchQuestListRepository>]
    PracticeQuestList = 129,

    [Path("/api/quest/practice/stageDetail"), Records<QuestStageDetailRequestEntity, QuestStageDetailRepository>]
    PracticeQuestStageDetail = 130,

    [Path("/api/quest/practice/countRecovery"), Records<SearchQuestRecoveryRequestEntity, SearchQuestRecoveryRepository>]
    PracticeQuestRecovery = 131,

    /// <summary>
    /// A JSON call with the same /api/title/ prefix as the two pages below. The prefix therefore
    /// can't tell a page from a call; IsPage goes by the attribute type.
    /// </summary>
    [Path("/api/title/termAgree"), Records<EmptyRepository>]
    TitleTermAgree = 132,

    [Page("/api/title/privacyPolicy")]
    TitlePrivacyPolicy = 133,

    [Page("/api/title/termsOfService")]
    TitleTermsOfService = 134,

    /// <summary>
    /// Subdue in the member names is subjugationEvent in the paths. SubdueEventRequest is also used
    /// by SubdueEventMissionList and SoloRaidEventTop, so a field added for this event would be
    /// part of the solo raid request too.
    /// </summary>
    [Path("/api/quest/subjugationEvent/top"), Records<SubdueEventRequest, SubdueEventTopRepository>]
    SubdueEventTop = 135,

    [Path("/api/quest/subjugationEvent/stageDetail"), Records<QuestStageDetailRequestEntity, SubdueEventStageDetailRepository>]
    SubdueEventStageDetail = 136,

    [Path("/api/quest/event/list"), Records<QuestEventListRepository>]
    QuestEventList = 137,

    [Path("/api/subTutorial/subTutorialData"), Records<SubTutorialDataListRequest, SubTutorialDataListRepository>]
    SubTutorialDataList = 138,

    [Path("/api/shop/shopTop"), Records<ShopTopRepository>]
    ShopTop = 139,

    [Path("/api/announcementPopup/disable"), Records<StartupNotificationRequest, StartupNotificationRepository>]
    StartupNotification = 140,

    [Path("/api/serialCode/inputCode"), Records<SerialcodeRequest, SerialcodeRepository>]
    Serialcode = 141,

    [Path("/api/dataLink/setPassword"), Records<DataLinkSetPassRequest, DataLinkSetPassRepository>]
    DataLinkSetPass = 142,

    /// <summary>
    /// The request type is the one that DataLinkExec uses, so the same record can serve both calls.
    /// Only the path and the answer type separate looking up the user from carrying out the link.
    /// </summary>
    [Path("/api/dataLink/getUser"), Records<DataLinkRequest, DataLinkGatUserRepository>]
    DataLinkGetUser = 143,

    [Path("/api/dataLink/exec"), Records<DataLinkRequest, DataLinkExecRepository>]
    DataLinkExec = 144,

    /// <summary>
    /// The answer type is shared with DailySkipExec, so a single skip and the daily skip can be
    /// read by the same code, although their requests differ.
    /// </summary>
    [Path("/api/battle/skip"), Records<BattleSkipRequestEntity, BattleSkipRepository>]
    BattleSkip = 145,

    [Path("/api/quest/storyEvent/top"), Records<StoryEventRequest, StoryEventTopRepository>]
    StoryEventTop = 146,

    /// <summary>
    /// The two stage lists of the story event have no request record, while the top and the mission
    /// list take a StoryEventRequest. There is thus no typed field in which these two could name an
    /// event.
    /// </summary>
    [Path("/api/quest/storyEvent/normalStageList"), Records<StoryEventNomalStageListRepository>]
    StoryEventNomalList = 147,

    [Path("/api/quest/storyEvent/bossStageList"), Records<StoryEventBossStageListRepository>]
    StoryEventBossList = 148,

    [Path("/api/quest/storyEvent/stageDetail"), Records<QuestStageDetailRequestEntity, QuestStageDetailRepository>]
    StoryEventStageDetail = 149,

    /// <summary>
    /// Nine mission lists return this answer type: story, camp, subdue, boss rush, theme, solo
    /// raid, enchant, stampede and world raid. Their requests vary by event, so code for a mission
    /// screen can share the reading but not the sending.
    /// </summary>
    [Path("/api/quest/storyEvent/missionList"), Records<StoryEventRequest, EventQuestMissionListRepository>]
    StoryEventMissionList = 150,

    /// <summary>
    /// The same nine events also share this answer for receiving rewards. Eight of them take this
    /// request type too; only the camp call has its own, so a field added to
    /// EventQuestMissionReciveRequest would not reach the camp.
    /// </summary>
    [Path("/api/quest/storyEvent/missionReceive"), Records<EventQuestMissionReciveRequest, EventQuestMissionReciveRepository>]
    StoryEventMissionRecive = 151,

    [Path("/api/title/login"), Records<TitleLoginRepository>]
    TitleLogin = 152,

    /// <summary>
    /// The explicit number matters here. The member before it is 152, so without "= 157" the
    /// compiler would assign 153 and shift what follows up to the next explicit value. Nothing is
    /// defined for 153 to 156, and a cast of one of these gives a value without a path.
    /// </summary>
    [Path("/api/tutorial/saveProgress"), Records<TutorialUpdateRequest, TutorialUpdateRepository>]
    TutorialUpdate = 157,

    [Path("/api/tutorial/teamData"), Records<TutorialTeamListRequestEntity, TeamListRepository>]
    TutorialTeam = 158,

    [Path("/api/tutorial/stageDetail"), Records<QuestStageDetailRequestEntity, QuestStageDetailRepository>]
    TutorialStageDetail = 159,

    [Path("/api/tutorial/execTutorialGacha"), Records<GachaExecutionRepository>]
    TutorialGachaExec = 160,

    [Path("/api/tutorial/fixTutorialGacha"), Records<TutorialGachaFixRepository>]
    TutorialGachaFix = 161,

    /// <summary>
    /// Fetching the result returns the same type as TutorialGachaExec, so a draw can be shown by
    /// the same code whether it was just made or fetched later. TutorialGachaFix, between the two,
    /// has an answer type of its own.
    /// </summary>
    [Path("/api/tutorial/getTutorialGachaResult"), Records<GachaExecutionRepository>]
    TutorialGachaGet = 162,

    [Path("/api/quest/tower/towerList"), Records<FinisTowerListRepository>]
    FinisTowerList = 163,

    /// <summary>
    /// The unit list and the team list of the attribute tower take the same request, but their
    /// answers are those of the ordinary team screens. Updates and automatic teams for this tower
    /// have separate request types.
    /// </summary>
    [Path("/api/quest/tower/teamUnitList"), Records<AttributeFinisTeamListRequestEntity, TeamUnitListRepository>]
    AttributeTowerTeamUnitList = 164,

    [Path("/api/quest/tower/teamList"), Records<AttributeFinisTeamListRequestEntity, TeamListRepository>]
    AttributeTowerTeamList = 165,

    [Path("/api/quest/tower/teamUpdate"), Records<AttributeFinisTeamUpdateRequestEntity, TeamUpdateRepository>]
    AttributeTowerTeamUpdate = 166,

    [Path("/api/quest/tower/teamAuto"), Records<AttributeTowerTeamAutoRequestEntity, TeamAutoRepository>]
    AttributeTowerTeamAuto = 167,

    [Path("/api/quest/camp/top"), Records<QuestCampTopRepository>]
    CampTop = 168,

    [Path("/api/quest/camp/missionList"), Records<QuestCampMissionListRequest, EventQuestMissionListRepository>]
    CampMissionList = 169,

    [Path("/api/quest/camp/missionReceive"), Records<QuestCampMissionReceiveRequset, EventQuestMissionReciveRepository>]
    CampMissinoRecive = 170,

    [Path("/api/quest/camp/stageUnlock"), Records<QuestCampStageUnlockRequest, QuestCampStageUnlockRepository>]
    CampStageUnlock = 171,

    /// <summary>
    /// The answer is the same type as that of CampTop, so whatever reads the top can also read the
    /// state returned after a retreat. No request record says which stage is given up.
    /// </summary>
    [Path("/api/quest/camp/stageRetire"), Records<QuestCampTopRepository>]
    CampStageRetire = 172,

    [Path("/api/quest/camp/stageDetail"), Records<QuestStageDetailRequestEntity, QuestCampStageDetailRepostiry>]
    CampStageDetail = 173,

    [Path("/api/quest/camp/teamList"), Records<TeamListRequest, TeamListRepository>]
    CampTeamList = 174,

    [Path("/api/quest/camp/teamUnitList"), Records<TeamListRequest, TeamUnitListRepository>]
    CampTeamCharaList = 175,

    [Path("/api/quest/camp/teamUpdate"), Records<TeamUpdateRequestEntity, TeamUpdateRepository>]
    CampTeamUpdate = 176,

    [Path("/api/quest/camp/teamNameChange"), Records<ChangeTeamNameEntity, ChangeTeamNameRepository>]
    CampNameChange = 177,

    /// <summary>
    /// EnchantQuestAutoTeam sends this same request type, so a field meant only for the camp would
    /// also appear in the enchant call.
    /// </summary>
    [Path("/api/quest/camp/teamAuto"), Records<CampTeamAutoRequestEntity, TeamAutoRepository>]
    CampAutoTeamUpdate = 178,

    /// <summary>
    /// This path lies under /api/team/, whereas the event's team list and unit list lie under
    /// /api/quest/event/. A filter by path prefix that is meant to cover the event's team calls has
    /// to include both.
    /// </summary>
    [Path("/api/team/eventTeamAuto"), Records<EventTeamAutoRequestEntity, TeamAutoRepository>]
    EventTeamAutoUpdate = 179,

    [Path("/api/recommend/confirmed"), Records<RecommendConfirmedRequestEntity, RecommendConfirmedRepository>]
    RecommendConfirmed = 180,

    [Path("/api/recommend/shopProductList"), Records<RecommendShopProductListRepository>]
    RecommendShopProductList = 181,

    [Path("/api/groupItem/itemDetailList"), Records<GroupItemDetailRequest, GroupItemDetailRepository>]
    GetGroupItemDetail = 182,

    [Path("/api/groupItem/itemUse"), Records<UseGroupItemRequest, UseGroupItemRepository>]
    UseGroupItem = 183,

    [Path("/api/groupItem/selectItemFix"), Records<FixSelectGroupItemRequest, FixSelectGroupItemRepository>]
    FixSelectGroupItem = 184,

    [Path("/api/quest/event/teamList"), Records<QuestEventTeamListRequest, TeamListRepository>]
    EventQuestTeamList = 185,

    [Path("/api/quest/event/teamUnitList"), Records<QuestEventTeamListRequest, TeamUnitListRepository>]
    EventQuestCharaList = 186,

    [Path("/api/quest/subjugationEvent/missionList"), Records<SubdueEventRequest, EventQuestMissionListRepository>]
    SubdueEventMissionList = 187,

    [Path("/api/quest/subjugationEvent/missionReceive"), Records<EventQuestMissionReciveRequest, EventQuestMissionReciveRepository>]
    SubdueEventMissionRecive = 188,

    [Path("/api/quest/boxGachaEvent/top"), Records<BoxGachaEventRequestEntity, BoxGachaEventTopRepository>]
    BoxGachaEventTop = 189,

    [Path("/api/quest/boxGachaEvent/exec"), Records<BoxGachaEventExecRequest, BoxGachaEventExecRepository>]
    BoxGachaEventExec = 190,

    /// <summary>
    /// Request and answer types are the same as for BoxGachaEventTop, so the two calls can share
    /// their code, but exchanging the two names would go unnoticed by the compiler.
    /// </summary>
    [Path("/api/quest/boxGachaEvent/update"), Records<BoxGachaEventRequestEntity, BoxGachaEventTopRepository>]
    BoxGachaEventUpdate = 191,

    [Path("/api/quest/bossRushEvent/top"), Records<BossRushEventRequest, BossRushEventTopRepository>]
    BossRushEventTop = 192,

    [Path("/api/quest/bossRushEvent/missionList"), Records<BossRushEventRequest, EventQuestMissionListRepository>]
    BossRushEventMissionList = 193,

    [Path("/api/quest/bossRushEvent/missionReceive"), Records<EventQuestMissionReciveRequest, EventQuestMissionReciveRepository>]
    BossRushEventMissionRecive = 194,

    [Path("/api/quest/bossRushEvent/stageDetail"), Records<QuestStageDetailRequestEntity, BossRushQuestStageDetailRepository>]
    BossRushEventStageDetail = 195,

    [Path("/api/equip/rewardEquipDetail"), Records<EquipDetailRequest, EquipDetailRepository>]
    EquipDetail = 196,

    [Path("/api/userauth/getNativeGameToken"), Records<NativeGameTokenRequest, NativeGameTokenRepository>]
    GetNativeGameToken = 197,

    /// <summary>
    /// The path is a format string, and GetApiPath returns it with the placeholders still in it. It
    /// needs four values in this order: user id, app version, system version and device. With 42 as
    /// the first, it begins /contact?user_id=42. Fewer than four arguments make string.Format
    /// throw, and it doesn't escape them, so a value with a space or an ampersand has to be encoded
    /// beforehand. The jump from 197 to 207 leaves 198 to 206 without members.
    /// </summary>
    [Page("/contact?user_id={0}&app_ver={1}&os_ver={2}&device={3}")]
    SupportURL = 207,

    /// <summary>
    /// This page, the one before it and the one after it have no /api/ at the front of their paths,
    /// so code can't recognise the server's endpoints by that prefix.
    /// </summary>
    [Page("/specifiedCommercialTransactionLaw")]
    specifiedCommercial = 208,

    [Page("/fundSettlementLaw")]
    fundSettlement = 209,

    [Path("/api/dataDelete/exec"), Records<AccountDeleteRequest, AccountDeleteRepository>]
    AccountDelete = 210,

    [Path("/api/story/saveData"), Records<StorySaveDataRequest, StorySaveDataRepository>]
    StoryDataSave = 211,

    /// <summary>
    /// The name and the path have no word in common except Event and top: a search for the address
    /// has to look for itemEvent.
    /// </summary>
    [Path("/api/quest/itemEvent/top"), Records<MiniCollectionEventRequest, MiniCollectionEventRepository>]
    MiniCollectionEventTop = 212,

    [Path("/api/quest/themeEvent/top"), Records<ThemeEventRequest, ThemeEventTopRepository>]
    ThemeEventTop = 213,

    [Path("/api/quest/themeEvent/missionList"), Records<ThemeEventRequest, EventQuestMissionListRepository>]
    ThemeEventMissionList = 214,

    [Path("/api/quest/themeEvent/missionReceive"), Records<EventQuestMissionReciveRequest, EventQuestMissionReciveRepository>]
    ThemeEventMissionRecive = 215,

    [Path("/api/quest/themeEvent/stageDetail"), Records<QuestStageDetailRequestEntity, ThemeEventStageDetailRepository>]
    ThemeEventStageDetail = 216,

    [Path("/api/unit/sisterList"), Records<SisterListRepository>]
    SisterList = 217,

    [Path("/api/unit/sisterStrengthenExec"), Records<SisterStrengthenExecRequestEntity, SisterStrengthenExecRepository>]
    SisterStrengthenExec = 218,

    [Path("/api/unit/rewardSisterDetail"), Records<RewardSisterDetailRequestEntity, RewardSisterDetailRepository>]
    RewardSisterDetail = 219,

    /// <summary>
    /// Unlocking returns the same type as StoryEventList, so the list can be rebuilt from this
    /// answer by the code that reads the list itself.
    /// </summary>
    [Path("/api/story/unlockEventStory"), Records<UnlockEventStoryRequest, EventStoryListRepository>]
    UnlockEventStory = 220,

    /// <summary>
    /// Solo raid members use multiFormEvent in their paths. The top takes the SubdueEventRequest of
    /// another event, while the mission list further down takes a SoloRaidEventRequest, so the two
    /// requests can't be exchanged.
    /// </summary>
    [Path("/api/quest/multiFormEvent/top"), Records<SubdueEventRequest, SoloRaidEventTopRepository>]
    SoloRaidEventTop = 221,

    /// <summary>
    /// Returns the same type as SoloRaidEventTop, as the camp's retreat does with its top. Unlike
    /// the camp call, this one does have a request record.
    /// </summary>
    [Path("/api/quest/multiFormEvent/stageRetire"), Records<SoloRaidEventStageRetireRequest, SoloRaidEventTopRepository>]
    SoloRaidEventStageRetire = 222,

    [Path("/api/quest/multiFormEvent/stageDetail"), Records<SoloRaidStageDetailRequestEntity, SoloRaidStageDetailRepository>]
    SoloRaidEventStageDetail = 223,

    [Path("/api/quest/multiFormEvent/missionList"), Records<SoloRaidEventRequest, EventQuestMissionListRepository>]
    SoloRaidEventMissionList = 224,

    [Path("/api/quest/multiFormEvent/missionReceive"), Records<EventQuestMissionReciveRequest, EventQuestMissionReciveRepository>]
    SoloRaidEventMissionRecive = 225,

    [Path("/api/quest/multiFormEvent/rankingList"), Records<SoloRaidEventRankingRequest, SoloRaidEventRankingRepository>]
    SoloRaidEventRanking = 226,

    [Path("/api/quest/multiFormEvent/teamUpdate"), Records<SoloRaidTeamUpdateRequestEntity, TeamUpdateRepository>]
    SoloRaidEventTeamUpdate = 227,

    [Path("/api/quest/multiFormEvent/stageUnlock"), Records<SoloRaidStageUnlockRequestEntity, SoloRaidStageUnlockRepository>]
    SoloRaidEventStageUnlock = 228,

    [Path("/api/popularityVote/top"), Records<PopuplarityTopRepository>]
    PopuplarityTop = 229,

    [Path("/api/popularityVote/vote"), Records<PopuplarityVoteExecRequest, PopuplarityVoteExecRepository>]
    PopuplarityExec = 230,

    [Path("/api/popularityVote/resultTop"), Records<PopuplarityVoteResultRepository>]
    PopuplarityResult = 231,

    [Path("/api/popularityVote/resultCheck"), Records<PopuplarityVoteResultCheckRepository>]
    PopuplarityResultCheck = 232,

    [Path("/api/mission/special/list"), Records<SpecialMissionRequestEntity, SpecialMissionListRepository>]
    SpecialMissionList = 233,

    [Path("/api/mission/special/receive"), Records<SpecialMissionReceiveRequest, SpecialMissionReceiveRepository>]
    SpecialMissionRecive = 234,

    /// <summary>
    /// The answer type is the one that SpecialMissionRecive uses, but the request type differs, so
    /// the two calls can share how rewards are read and not how they are asked for.
    /// </summary>
    [Path("/api/mission/special/completeRewardReceive"), Records<SpecialMissionCompleteReceiveRequest, SpecialMissionReceiveRepository>]
    SpecialMissionCompleteReceive = 235,

    [Path("/api/quest/worldRaid/top"), Records<WorldRaidEventRequest, WorldRaidEventTopRepository>]
    WorldRaidEventTop = 236,

    [Path("/api/quest/worldRaid/selectBoss"), Records<WorldRaidEventSelectBossRequest, WorldRaidEventSelectBossRepository>]
    WorldRaidEventSelectBoss = 237,

    [Path("/api/quest/worldRaid/stageList"), Records<WorldRaidEventStageListRequest, WorldRaidEventStageListRepository>]
    WorldRaidEventStageList = 238,

    /// <summary>
    /// The answer is a stage list, the same type as for WorldRaidEventStageList, and not the
    /// event's top as in the solo raid and the camp. Code shared between the retreats has to take
    /// this into account.
    /// </summary>
    [Path("/api/quest/worldRaid/stageRetire"), Records<WorldRaidEventStageRetireRequest, WorldRaidEventStageListRepository>]
    WorldRaidEventStageRetire = 239,

    [Path("/api/quest/worldRaid/stageDetail"), Records<WorldRaidEventStageDetailRequest, WorldRaidEventStageDetailRepository>]
    WorldRaidEventStageDetail = 240,

    /// <summary>
    /// Both types come from the camp's stage unlock, so a change made there for the camp also
    /// alters this call. The solo raid has its own pair for the same step.
    /// </summary>
    [Path("/api/quest/worldRaid/stageUnlock"), Records<QuestCampStageUnlockRequest, QuestCampStageUnlockRepository>]
    WorldRaidEventStageUnlock = 241,

    [Path("/api/quest/worldRaid/teamUpdate"), Records<WorldRaidTeamUpdateRequestEntity, TeamUpdateRepository>]
    WorldRaidEventTeamUpdate = 242,

    [Path("/api/friend/rentalUnitList"), Records<RentalUnitListRequestEntity, RentalUnitListRepository>]
    RentalUnitList = 243,

    [Path("/api/friend/rentalUnitListUpdate"), Records<RentalUnitListUpdateRequestEntity, RentalUnitListUpdateRepository>]
    RentalUnitListUpdate = 244,

    [Path("/api/friend/rentalUnitRewardReceive"), Records<RentalUnitRewardReceiveRequestEntity, RentalUnitRewardReceiveEntityRepository>]
    RentalRewardReceive = 245,

    [Path("/api/seasonPass/top"), Records<SeasonPassRequest, SeasonPassTopRepository>]
    SeasonPassTop = 246,

    [Path("/api/seasonPass/receive"), Records<SeasonPassGetRequest, SeasonPassGetRepository>]
    SeasonPassGet = 247,

    [Path("/api/trophy/top"), Records<TrophyTopRequest, TrophyTopRepository>]
    TrophyTop = 248,

    [Path("/api/trophy/detail"), Records<TrophyDetailRequest, TrophyDetailRepository>]
    TrophyDetail = 249,

    [Path("/api/gacha/selectUnitList"), Records<GachaRequest, GachaSelectUnitListRepository>]
    GachaSelectUnitList = 250,

    [Path("/api/gacha/selectUnitSave"), Records<GachaSelectSaveRequest, GachaSelectUnitSaveRepository>]
    GachaSelectUnitSave = 251,

    [Path("/api/profile/iconFrameDetail"), Records<ProfileIconFrameDetailRequest, ProfileIconFrameDetailRepository>]
    IconFrameDetail = 252,

    [Path("/api/profile/changeIconFrame"), Records<ProfileChangeIconFrameRequest, ProfileChangeIconFrameRepository>]
    ChangeIconFrame = 253,

    /// <summary>
    /// EnchantQuest in the names is damageChallenge in the paths, for every member of the group
    /// except EnchantQuestRecoverChallengeCount, whose path lies under weeklyEnchant. A search for
    /// either path alone therefore misses part of the group.
    /// </summary>
    [Path("/api/quest/damageChallenge/top"), Records<QuestEventRequest, EnchantQuestTopRepository>]
    EnchantQuestTop = 254,

    [Path("/api/quest/damageChallenge/stageDetail"), Records<QuestStageDetailRequestEntity, EnchantQuestStageDetailRepository>]
    EnchantQuestStageDetail = 255,

    [Path("/api/quest/damageChallenge/teamList"), Records<TeamListRequest, TeamListRepository>]
    EnchantQuestTeamList = 256,

    [Path("/api/quest/damageChallenge/teamUnitList"), Records<TeamUnitListRepository>]
    EnchantQuestTeamUnitList = 257,

    [Path("/api/quest/damageChallenge/teamUpdate"), Records<TeamUpdateRequestEntity, TeamUpdateRepository>]
    EnchantQuestTeamUpdate = 258,

    [Path("/api/quest/damageChallenge/teamAuto"), Records<CampTeamAutoRequestEntity, TeamAutoRepository>]
    EnchantQuestAutoTeam = 259,

    [Path("/api/quest/weeklyEnchant/countRecovery"), Records<EmptyRepository>]
    EnchantQuestRecoverChallengeCount = 260,

    /// <summary>
    /// The list takes the camp's request type, while the matching receive call takes the general
    /// EventQuestMissionReciveRequest. A change to the camp's list request reaches this endpoint,
    /// but one to the camp's receive request doesn't.
    /// </summary>
    [Path("/api/quest/damageChallenge/missionList"), Records<QuestCampMissionListRequest, EventQuestMissionListRepository>]
    EnchantQuestMissionList = 261,

    [Path("/api/quest/damageChallenge/missionReceive"), Records<EventQuestMissionReciveRequest, EventQuestMissionReciveRepository>]
    EnchantQuestMissionReceive = 262,

    [Path("/api/quest/stampedeEvent/top"), Records<StampedeEventRequest, StampedeEventTopRepository>]
    StampedeEventTop = 263,

    [Path("/api/quest/stampedeEvent/stageDetail"), Records<QuestStageDetailRequestEntity, QuestStageDetailRepository>]
    StampedeEventStageDetail = 264,

    [Path("/api/quest/stampedeEvent/missionList"), Records<StampedeEventRequest, EventQuestMissionListRepository>]
    StampedeEventMissionList = 265,

    [Path("/api/quest/stampedeEvent/missionReceive"), Records<EventQuestMissionReciveRequest, EventQuestMissionReciveRepository>]
    StampedeEventMissionReceive = 266,

    [Path("/api/quest/stampedeEvent/sharedRewardList"), Records<EmptyRepository>]
    StampedeEventSharedRewardList = 267,

    [Path("/api/quest/stampedeEvent/sharedRewardReceive"), Records<EmptyRepository>]
    StampedeEventSharedRewardReceive = 268,

    [Path("/api/quest/stampedeEvent/sharing"), Records<EmptyRepository>]
    StampedeEventSharing = 269,

    [Path("/api/quest/dailyQuestAllSkip/dailyQuestAllSkipData"), Records<QuestDailySkipDataRequest, QuestDailySkipDataRepository>]
    DailySkipData = 270,

    /// <summary>
    /// The answer type is that of BattleSkip, so a change to it for the daily skip also changes the
    /// answer for a single skipped battle.
    /// </summary>
    [Path("/api/quest/dailyQuestAllSkip/dailyQuestAllSkip"), Records<QuestDailySkipExecRequest, BattleSkipRepository>]
    DailySkipExec = 271,

    [Path("/api/quest/dailyQuestAllSkip/saveDailyQuestAllSkipSister"), Records<DailySkipSisterSaveRequest, EmptyRepository>]
    DailySkipSisterSave = 272,

    [Path("/api/questionnaire/questionnaireData"), Records<QuestionnaireDataRquest, QuestionnaireDataRepository>]
    QuestionnaireData = 273,

    [Path("/api/questionnaire/saveQuestionnaireAnswer"), Records<SaveQuestionnaireAnswerRquest, SaveQuestionnaireAnswerRepository>]
    SaveQuestionnaireData = 274,

    [Path("/api/moviePlay/list"), Records<AppealMovieRepository>]
    AppealMovieData = 275,

    [Path("/api/moviePlay/play"), Records<AppealMoviePlayRequest, EmptyRepository>]
    AppealMoviePlay = 276,

    [
        Path("/api/quest/worldRaid/ticketRecoveryInfo"),
        Records<WorldRaidEventTicketRecoveryInfoRequest, WorldRaidEventTicketRecoveryInfoRepository>
    ]
    WorldRaidTicketRecoveryInfo = 277,

    /// <summary>
    /// The world raid's mission calls are numbered apart from its other members at 236 to 242. This
    /// list has a request type that no other mission list uses, although the answer is the common
    /// one.
    /// </summary>
    [Path("/api/quest/worldRaid/missionList"), Records<EventQuestMissionListRequest, EventQuestMissionListRepository>]
    WorldRaidMissionList = 278,

    [Path("/api/quest/worldRaid/missionReceive"), Records<EventQuestMissionReciveRequest, EventQuestMissionReciveRepository>]
    WorldRaidMissionReceive = 279,

    /// <summary>
    /// From here on, all paths begin with /api/debug/. Without the DEBUG symbol, IsAllowed rejects
    /// them, so GetApiPath returns null and All omits them, while the enum members still exist and
    /// compile. The comparison is exact and starts at the first character: a debug path with
    /// another prefix or other capitals would remain known in players' builds.
    /// </summary>
    [Path("/api/debug/gachaUnitList"), Records<GachaDebugUnitListRepository>]
    DebugGachaUnitList = 280,

    [Path("/api/debug/gachaExec"), Records<GachaDebugExecutionRequestEntity, GachaExecutionRepository>]
    DebugGachaExec = 281,

    /// <summary>
    /// In Records, GrantAllUnit is the class that contains the nested types Request and Repository,
    /// not this enum member, because only a type can stand in that place. Renaming the class or the
    /// member leaves the other unchanged.
    /// </summary>
    [Path("/api/debug/grantAllUnit"), Records<GrantAllUnit.Request, GrantAllUnit.Repository>]
    GrantAllUnit = 282,
    /// <summary>
    /// Not the upper bound of the enum: the members after it run from 284 to 318. A loop from 0 to
    /// Max would miss these and would also meet numbers without a member, such as 153. To visit
    /// every endpoint with a path, use ApiDictionary.All. The number 283 is taken and can't be
    /// given to an endpoint.
    /// </summary>
    Max = 283,

    [Path("/api/debug/carbonChange"), Records<DebugCarbonChangeRequest, DebugCarbonChangeRepository>]
    DebugCarbonChange = 284,

    /// <summary>
    /// Like the resets for the main quest and for equipment, this one has no request record. The
    /// resets for event data, camps and towers do take one, so they can be limited to what the
    /// request names.
    /// </summary>
    [Path("/api/debug/resetCarbonChange"), Records<DebugResetCarbonChangeRepository>]
    DebugResetCarbonChange = 285,

    [Path("/api/debug/unitList"), Records<DebugUnitListRepository>]
    DebugUnitList = 286,

    [Path("/api/debug/unitInfoChange"), Records<DebugUnitInfoChangeRequest, DebugUnitInfoChangeRepository>]
    DebugUnitInfoChange = 287,

    [Path("/api/debug/grantUnit"), Records<DebugGrantUnitRequest, DebugGrantUnitRepository>]
    DebugGrantUnit = 288,

    [Path("/api/debug/deleteUnit"), Records<DebugDeleteUnitRequest, DebugDeleteUnitRepository>]
    DebugDeleteUnit = 289,

    [Path("/api/debug/itemList"), Records<DebugItemListRepository>]
    DebugItemList = 290,

    [Path("/api/debug/itemCountChange"), Records<DebugItemCountChangeRequest, DebugItemCountChangeRepository>]
    DebugItemCountChange = 291,

    [Path("/api/debug/currencyCountChange"), Records<DebugCurrencyCountChangeRequest, DebugCurrencyCountChangeRepository>]
    DebugCurrencyCountChange = 292,

    /// <summary>
    /// The member name leaves out the present box that the path and both record types mention, so a
    /// search for it by PresentBox finds the types but not the name.
    /// </summary>
    [Path("/api/debug/sendPresentBoxFreeStone"), Records<DebugSendPresentBoxFreeStoneRequest, DebugSendPresentBoxFreeStoneRepository>]
    DebugSendFreeStone = 293,

    [Path("/api/debug/mainQuestStageList"), Records<DebugMainQuestStageListRepository>]
    DebugMainQuestStageList = 294,

    [Path("/api/debug/mainQuestStageClear"), Records<DebugMainQuestStageClearRequest, DebugMainQuestStageClearRepository>]
    DebugMainQuestStageClear = 295,

    [Path("/api/debug/resetMainQuestStage"), Records<DebugResetMainQuestRepository>]
    DebugResetMainQuestStage = 296,

    [Path("/api/debug/eventList"), Records<DebugEventListRepository>]
    DebugEventList = 297,

    [Path("/api/debug/eventStageList"), Records<DebugEventStageListRequest, DebugEventStageListRepository>]
    DebugEventStageList = 298,

    [Path("/api/debug/eventStageClear"), Records<DebugEventStageClearRequest, DebugEventStageClearRepository>]
    DebugEventStageClear = 299,

    [Path("/api/debug/resetEventData"), Records<DebugResetEventDataRequest, DebugResetEventDataRepository>]
    DebugResetEventData = 300,

    [Path("/api/debug/changeAchievedValue"), Records<DebugChangeAchievedValueRequest, DebugChangeAchievedValueRepository>]
    DebugChangeAchievedValue = 301,

    [Path("/api/debug/equipList"), Records<DebugEquipListRepository>]
    DebugEquipList = 302,

    [Path("/api/debug/addEquipment"), Records<DebugAddEquipmentRequest, DebugAddEquipmentRepository>]
    DebugAddEquipment = 303,

    /// <summary>
    /// The answer is all that is typed here, so no record can limit the reset to particular pieces
    /// of equipment.
    /// </summary>
    [Path("/api/debug/resetEquipment"), Records<DebugResetEquipmentRepository>]
    DebugResetEquipment = 304,

    [Path("/api/debug/userEquipList"), Records<DebugUserEquipListRepository>]
    DebugUserEquipList = 305,

    [Path("/api/debug/equipLvChange"), Records<DebugEquipLvChangeRequest, DebugEquipLvChangeRepository>]
    DebugEquipLvChange = 306,

    [Path("/api/debug/campList"), Records<DebugCampListRepository>]
    DebugCampList = 307,

    [Path("/api/debug/campUnlock"), Records<DebugCampUnlockRequest, DebugCampUnlockRepository>]
    DebugCampUnlock = 308,

    [Path("/api/debug/campReset"), Records<DebugCampResetRequest, DebugCampResetRepository>]
    DebugCampReset = 309,

    [Path("/api/debug/towerList"), Records<DebugTowerListRepository>]
    DebugTowerList = 310,

    [Path("/api/debug/towerDailyReset"), Records<DebugTowerDailyResetRequest, DebugTowerDailyResetRepository>]
    DebugTowerDailyReset = 311,

    [Path("/api/debug/towerClear"), Records<DebugTowerClearRequest, DebugTowerClearRepository>]
    DebugTowerClear = 312,

    [Path("/api/debug/towerReset"), Records<DebugTowerResetRequest, DebugTowerResetRepository>]
    DebugTowerReset = 313,

    /// <summary>
    /// Tower and extra tower have separate request types for clearing, so an id record built for
    /// DebugTowerClear can't be passed here by mistake where the records are typed.
    /// </summary>
    [Path("/api/debug/extraTowerClear"), Records<DebugExtraTowerClearRequest, DebugExtraTowerClearRepository>]
    DebugExtraTowerClear = 314,

    [Path("/api/debug/grantSisterUnit"), Records<DebugGrantSisterUnitRequest, DebugGrantSisterUnitRepository>]
    DebugGrantSisterUnit = 315,

    [Path("/api/debug/sisterUnitInfoChange"), Records<DebugSisterUnitInfoChangeRequest, DebugSisterUnitInfoChangeRepository>]
    DebugSisterUnitInfoChange = 316,

    [Path("/api/debug/sisterUnitList"), Records<DebugSisterUnitListRepository>]
    DebugSisterUnitList = 317,

    /// <summary>
    /// The highest number in the enum, so a new endpoint can take 319. An array indexed by the enum
    /// value needs 319 places, for 0 to 318, and not the 283 or 284 that Max might suggest.
    /// </summary>
    [Path("/api/debug/eventTopUnitList"), Records<DebugEventTopUnitListRequest, DebugEventTopUnitListRepository>]
    DebugEventTopUnitList = 318,
}

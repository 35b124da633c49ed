using Xunit;

namespace VEM.Network.Domain.Tests;

public class EndpointTableTests
{
    /// <summary>The endpoints that ask nothing: their request is "{}".</summary>
    static readonly HashSet<ApiName> sentWithoutFields =
    [
        ApiName.SignUp,
        ApiName.HomeData,
        ApiName.InfoNewCheck,
        ApiName.ReadAdv,
        ApiName.QuestTop,
        ApiName.MainChapterList,
        ApiName.MainStageList,
        ApiName.PreparationTop,
        ApiName.UnitList,
        ApiName.TeamUnitList,
        ApiName.TeamLoad,
        ApiName.GachaList,
        ApiName.GachaHistory,
        ApiName.PatrolQuestList,
        ApiName.EquipList,
        ApiName.StoneDetail,
        ApiName.StoryMainList,
        ApiName.StoryEventList,
        ApiName.StoryUnitList,
        ApiName.PresentBoxHistoryList,
        ApiName.HomeUnitOnly,
        ApiName.HomeUnitList,
        ApiName.ProfileCharaList,
        ApiName.ProfileRentalCharaList,
        ApiName.FinisStageList,
        ApiName.FinisRecovery,
        ApiName.FriendFollowList,
        ApiName.FriendFollowerList,
        ApiName.FriendRecommend,
        ApiName.HomeReport,
        ApiName.MissionList,
        ApiName.HomeStaminaData,
        ApiName.PictureBookList,
        ApiName.WarehouseList,
        ApiName.PictureBookEquipNotice,
        ApiName.LoginBonusList,
        ApiName.StoryTop,
        ApiName.JukeboxMusicList,
        ApiName.PracticeQuestList,
        ApiName.TitleTermAgree,
        ApiName.QuestEventList,
        ApiName.ShopTop,
        ApiName.StoryEventNomalList,
        ApiName.StoryEventBossList,
        ApiName.TitleLogin,
        ApiName.TutorialGachaExec,
        ApiName.TutorialGachaFix,
        ApiName.TutorialGachaGet,
        ApiName.FinisTowerList,
        ApiName.CampTop,
        ApiName.CampStageRetire,
        ApiName.RecommendShopProductList,
        ApiName.SisterList,
        ApiName.PopuplarityTop,
        ApiName.PopuplarityResult,
        ApiName.PopuplarityResultCheck,
        ApiName.EnchantQuestTeamUnitList,
        ApiName.EnchantQuestRecoverChallengeCount,
        ApiName.StampedeEventSharedRewardList,
        ApiName.StampedeEventSharedRewardReceive,
        ApiName.StampedeEventSharing,
        ApiName.AppealMovieData,
        ApiName.DebugGachaUnitList,
        ApiName.DebugResetCarbonChange,
        ApiName.DebugUnitList,
        ApiName.DebugItemList,
        ApiName.DebugMainQuestStageList,
        ApiName.DebugResetMainQuestStage,
        ApiName.DebugEventList,
        ApiName.DebugEquipList,
        ApiName.DebugResetEquipment,
        ApiName.DebugUserEquipList,
        ApiName.DebugCampList,
        ApiName.DebugTowerList,
        ApiName.DebugSisterUnitList,
    ];

    static readonly ILookup<ApiName, Type> requests = ByEndpoint(Records.Requests);
    static readonly ILookup<ApiName, Type> answers = ByEndpoint(Records.Answers);

    public static TheoryData<ApiName> Calls => [.. ApiDictionary.All.Where(name => !ApiDictionary.IsPage(name))];

    [Theory]
    [MemberData(nameof(Calls))]
    public void Every_endpoint_has_its_records(ApiName name)
    {
        Assert.NotEmpty(answers[name]);
        Assert.Equal(sentWithoutFields.Contains(name), requests[name].All(record => Records.Fields(record).Length == 0));
    }

    [Fact]
    public void Pages_and_unknown_endpoints_have_no_records()
    {
        Assert.DoesNotContain(Records.Marked.SelectMany(Records.Endpoints), name =>
            ApiDictionary.IsPage(name) || Exists(name) != ApiDictionary.All.Contains(name)
        );
    }

    [Fact]
    public void Every_endpoint_has_a_path_of_its_own()
    {
        var dictionary = new ApiDictionary();
        ApiName[] named = [.. Enum.GetValues<ApiName>().Where(Exists)];
        Assert.Equal(named.Order(), ApiDictionary.All.Order());
        Assert.Equal(named.Length, named.Select(dictionary.GetApiPath).Distinct().Count());
        Assert.Equal("/api/battle/end", dictionary.GetApiPath(ApiName.BattleEnd));
        Assert.Null(dictionary.GetApiPath(ApiName.Common));
    }

#if DEBUG
    static bool Exists(ApiName name) => name is not (ApiName.Common or ApiName.Max);
#else
    // The calls for development are in development builds alone.
    static bool Exists(ApiName name) => name is > ApiName.Common and < ApiName.DebugGachaUnitList;
#endif

    static ILookup<ApiName, Type> ByEndpoint(IEnumerable<Type> records) =>
        records
            .SelectMany(record => Records.Endpoints(record).Select(name => (name, record)))
            .ToLookup(pair => pair.name, pair => pair.record);
}

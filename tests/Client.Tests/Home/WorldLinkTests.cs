/*
 * Collects the links that the game's data offers on a given day, follows each one and checks the
 * screen it ends on. OpenEverything has to run first, because locked stages or guides would get in
 * the way of a link. Links gathers the targets, SceneTransition turns each into a screen, and
 * HasArrived compares the link with the history entry from WayBack. Failures are collected in a
 * list, so that one run names all the links that went astray.
 */
using System.Reflection;
using VEM.Server;

namespace VEM.Tests;

/// <summary>Tests that the game's links lead to the right screens.</summary>
public sealed class WorldLinkTests : IDisposable
{
    readonly PlayHost play = new();

    public void Dispose() => play.Dispose();

    /// <summary>Together, these days cover every event's exchange, both during the event and after it.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(5)]
    [InlineData(9)]
    public void Every_link_lands_where_it_says(int daysLater)
    {
        // The clock has to move before OpenEverything, which records the greeting for the current
        // day.
        play.Time.Advance(TimeSpan.FromDays(daysLater));
        OpenEverything();
        var astray = new List<string>();
        foreach (Link link in Links(withLasting: daysLater == 0).Distinct())
        {
            // Each link is resolved as if it were followed from the title screen, whatever screen
            // the previous link has left open.
            PresenterModel next = SceneTransition.GetSceneTransition(Presenter.Title, (int)link.Move, link.Id, link.Stage, link.Kind, 0);
            play.GoTo(next.Presenter, next.PresenterElementsModel);
            // An open dialog counts as a failure even on the right screen.
            if (!HasArrived(link) || play.Find<PopupDialogView>() is not null)
                astray.Add($"{link} led to {WayBack()?.PresenterElementsModel}. {play.Describe()}");
        }
        Assert.True(astray.Count == 0, string.Join('\n', astray));
    }

    void OpenEverything()
    {
        // The guides are marked as seen twice, in the client's flags and in the player's data on
        // the server.
        SubTutorialSceneType[] guides = Enum.GetValues<SubTutorialSceneType>();
        foreach (SubTutorialSceneType pages in guides)
            GameManager.Instance.SetSubTutorialFlgs(pages, true);
        play.Arrange(call =>
        {
            call.Player.Get<GuideBook>().Ids.UnionWith(guides.Cast<int>());
            call.Player.Get<GreetingBook>().Daily.Add(call.Today);
            // Chapter and number make up the stage id: chapter 2, number 3 gives 10000100 + 2000 +
            // 3 = 10002103. The chapters are cleared in ascending order.
            foreach (
                int stage in from chapter in Enumerable.Range(1, 4)
                from no in Enumerable.Range(1, 5)
                select 10000100 + chapter * 1000 + no
            )
                call.Clear(call.WinOf(MainQuestTable.Find(stage)!, rank: 1));
        });
    }

    /// <param name="withLasting">Whether to include the links that are the same on every day.</param>
    IEnumerable<Link> Links(bool withLasting)
    {
        HomeDataResultEntity home = play.Host.Await(RepositoryClient.Get<RequestBase, HomeDataRepository>(ApiName.HomeData, new()))!.result;
        // A shop is kept through its last day, and dropped on the day after.
        Storefront[] shops = play.Arrange(call => ShopTable.All.Where(shop => !(shop.LastDay(call) < call.Today)).ToArray());
        GameEvent[] events = play.Arrange(call => EventTable.All.Where(each => call.IsRunning(each.Period)).ToArray());
        // The query is lazy, but the home data, the shops and the events above are already
        // fetched, so following a link does not change them. Mission lists with a quest are
        // included on each of the tested days, the others only with the lasting links.
        IEnumerable<Link> links =
        [
            .. home.banner_list.Select(banner => new Link((MoveType)banner.move_type, banner.move_value, Kind: banner.move_value_2)),
            .. home.campaign_list.Select(campaign => new Link((MoveType)campaign.move_type, campaign.move_value)),
            .. shops.Select(shop => shop.Link),
            .. events.Where(each => each.Shop > 0).Select(each => new Link(MoveType.Exchange, each.Shop)),
            .. events.Where(each => each.Gacha > 0).Select(each => new Link(MoveType.Gacha, each.Gacha)),
            .. MissionTable
                .All.Where(list => withLasting || list.Quest > 0)
                .SelectMany(list => list.Missions)
                .Select(mission => mission.Link),
            .. MissionTable.All.Where(list => withLasting && list.Shop > 0).Select(list => new Link(MoveType.Purchase, list.Shop)),
            .. Unlocks.All.Where(_ => withLasting).Select(unlock => unlock.Link ?? Link.None),
        ];
        // Leave out questionnaires: they open a popup on the home screen instead of another screen.
        return links.Where(link => link.Move is not (MoveType.None or MoveType.Questionnaire));
    }

    /// <summary>
    /// The arms with a discard need only the screen or a view. The others also need a history entry
    /// of the named type, so a missing or different entry falls through to false. For gacha and
    /// quest links, the id 0 accepts any gacha or stage. Mission links count their tabs from one
    /// and the screen from zero, so link 3 must show tab 2. An event's type is its id divided by
    /// 100 without the remainder: 1203 belongs to type 12.
    /// </summary>
    bool HasArrived(Link link) =>
        (link.Move, WayBack()?.PresenterElementsModel) switch
        {
            (MoveType.Home, _) => play.Screen == Presenter.Home,
            (MoveType.Preaparation, _) => play.Screen == Presenter.Preaparation,
            (MoveType.Story, _) => play.Screen == Presenter.Story,
            (MoveType.Shop, _) => play.Screen == Presenter.Shop,
            (MoveType.CharaList, _) => play.Screen == Presenter.Chara,
            (MoveType.Equip, _) => play.Screen == Presenter.Equip,
            (MoveType.Friend, _) => play.Screen == Presenter.Friend,
            (MoveType.QuestTop, _) => play.Find<QuestTopView>() is not null,
            (MoveType.Gacha, GachaPresenterElementModel at) => link.Id == 0 || at.GachaId == link.Id,
            (MoveType.Purchase, ShopPresenterElementModel at) => (at.ShopType, at.ShopId) == (ShopType.Purchase, link.Id),
            (MoveType.Exchange, ShopPresenterElementModel at) => (at.ShopType, at.ShopId) == (ShopType.Exchange, link.Id),
            (MoveType.Mission, MissionPresenterElementModel at) => at.TabId == link.Id - 1,
            (MoveType.SeasonPass, SeasonPassPresenterElementsModel at) => at.SeasonPassId == link.Id,
            (MoveType.Quest, QuestMainPresenterElementsModel at) => at.QuestType == QuestSubPresenterType.MainStageList
                && (link.Id == 0 || (at.QuestId, at.SelectDifficultyType) == (link.Id, link.Kind)),
            (MoveType.Patrol, QuestMainPresenterElementsModel at) => at.RootQuestType == QuestType.Patrol,
            (MoveType.Practice, QuestMainPresenterElementsModel at) => at.RootQuestType == QuestType.Practice,
            (MoveType.Camp, QuestMainPresenterElementsModel at) => at.QuestType == QuestSubPresenterType.Camp,
            (MoveType.Fines, QuestMainPresenterElementsModel at) => at.QuestType == QuestSubPresenterType.FinisGate,
            (MoveType.Event, QuestEventPresenterElementsModel at) => at.QuestId == link.Id
                && at.QuestType == ((QuestEventType)(link.Id / 100)).Screen()?.Top,
            _ => false,
        };

    /// <summary>
    /// Returns the history entry that the current screen would leave. It contains the tab, the shop or the event that is really shown.
    /// </summary>
    static HistoryModel? WayBack()
    {
        // Both members are non-public and are looked up by name. If either is renamed, this still
        // compiles but fails at run time with a NullReferenceException.
        const BindingFlags Hidden = BindingFlags.NonPublic | BindingFlags.Static | BindingFlags.Instance;
        object front = typeof(SceneController).GetProperty("Front", Hidden)!.GetValue(null)!;
        return (HistoryModel?)typeof(PresenterBase).GetMethod("CreateHeaderHistoryModel", Hidden)!.Invoke(front, null);
    }
}

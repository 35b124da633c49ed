using VEM.Server;

namespace VEM.Tests;

public sealed class MissionRoadTests : MissionScreenTestBase
{
    const int Beginner = 1,
        Daily = 2,
        Achievements = 4,
        BeginnerCampaign = 21,
        ComebackCampaign = 23;

    /// <summary>Two groups of missions: the first is open to everybody, and the second needs a key.</summary>
    const int Reports = 11,
        Analyses = 12;

    static readonly string login = NameOf(201),
        chapter = NameOf(108);

    static int Place(Mission mission, RewardKind kind) => Array.FindIndex(mission.Rewards, reward => reward.Kind == kind);

    static Mission FindIn(int list, Func<Mission, bool> test) => ListOf(list).Missions.First(test);

    void Open(MissionTabType tab) => Open(Presenter.Mission, new MissionPresenterElementModel((int)tab));

    void OpenCampaign(int tab, SpecialMissionType type, int id) =>
        Open(Presenter.SpecialMission, new SpecialMissionPresenterElementModel(tab, type, id));

    [Fact]
    public void One_mission_is_received_and_sorted_down_then_all()
    {
        Achieve(Daily, 201);
        Open(MissionTabType.Daily);
        Reward first = FindIn(Daily, mission => mission.Name == login).Rewards[0];
        int before = Held(first.Id);
        Tap("受け取り", near: login);
        AssertSees("受取完了", ItemTable.Get(first.Id).Name);
        play.ClosePopups();
        Assert.Equal((before + first.Count, FindIn(Daily, mission => mission.Name != login).Name), (Held(first.Id), Rows[0]));
        Assert.Equal([true, false, false, true, true], Badges);

        Tap("一括受取");
        AssertSees("受取完了");
        play.ClosePopups();
        Assert.DoesNotContain(true, Badges);
        Assert.False(CanPress("一括受取"));
    }

    [Fact]
    public void Stamina_that_is_refilled_over_its_own_mission_achieves_that_at_once()
    {
        Mission refill = FindIn(BeginnerCampaign, mission => mission.Deed == DeedKind.StaminaRefilled);
        play.Arrange(call => call.Player.Get<ProfileBook>().FirstDay = call.Today.AddDays(1 - refill.Day));
        OpenCampaign(refill.Day - 1, SpecialMissionType.Beginner, BeginnerCampaign);
        Assert.False(play.Sees("受け取り"));
        Tap("staminaBtn");
        Tap("使う", near: ItemTable.Get(10002).Name);
        Tap("使う");
        AssertSees("スタミナを回復しました");
        play.ClosePopups();
        play.Settle();
        Tap("受け取り", near: refill.Name);
        AssertSees("受取完了");
    }

    [Fact]
    public void Points_that_reach_a_row_of_the_season_pass_light_its_badge()
    {
        Achieve(Daily, 201);
        play.Arrange(call =>
        {
            Pass pass = PassTable.Featured;
            call.Grant(Reward.Item(pass.Point, pass.Step - call.Held(pass.Point) % pass.Step - 1));
        });
        Open(Presenter.SeasonPass, new SeasonPassPresenterElementsModel(PassTable.Featured.Id, SeasonPassType.Type1));
        Tap("一括受取");
        play.ClosePopups();
        Open(MissionTabType.Daily);
        Assert.False(IsPassLit());
        Tap("受け取り", near: login);
        play.ClosePopups();
        Assert.True(IsPassLit());

        bool IsPassLit() => play.Find<MissionTopView>()!.Object.GetInChildren<HomeSeasonPassIconView>()!.Object.Child("isBadge")!.IsActive;
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    public void A_reward_opens_its_detail_and_back_returns(int place)
    {
        Achieve(Beginner, 101);
        play.Arrange(call => call.Player.Get<MissionBook>().Sheets[Beginner].Value.Received.UnionWith([102, 104, 105, 110]));
        Open(MissionTabType.Beginner);
        TapReward(chapter, place);
        Assert.Equal((Presenter.Mission, true), (play.Screen, PopupController.GetPopupLength() > 0));
        play.Back();
        play.WaitFor(chapter);
    }

    [Fact]
    public void A_sister_and_equipment_open_their_details_from_a_campaign_on_the_same_day()
    {
        Mission sister = FindIn(BeginnerCampaign, mission => Place(mission, RewardKind.Sister) >= 0);
        Mission equipment = FindIn(BeginnerCampaign, mission => Place(mission, RewardKind.Equipment) >= 0);
        // Remove the sister first: a player who owns her would see a substitute.
        play.Arrange(call =>
            call.Player.Get<SisterBook>().Sisters.RemoveAll(her => sister.Rewards.Any(reward => reward == Reward.Sister(her.Id)))
        );
        OpenCampaign(sister.Day - 1, SpecialMissionType.Beginner, BeginnerCampaign);
        TapReward(sister.Name, Place(sister, RewardKind.Sister));
        Assert.Equal(Presenter.SisterDetail, play.Screen);
        play.ClosePopups();
        play.Back();
        play.WaitFor(sister.Name);
        Tap($"{equipment.Day}日目");
        TapReward(equipment.Name, Place(equipment, RewardKind.Equipment));
        Assert.NotNull(play.Find<PopupEquipDetailView>());
    }

    [Fact]
    public void A_reward_of_an_unknown_kind_gets_no_row() =>
        Assert.Single(
            new PopupMissionReceiveCheckModel([new() { reward_type = 9 }, new() { reward_type = 1 }], praise: null).ListModel.ListItems
        );

    [Fact]
    public void A_challenge_leaves_and_back_finds_the_same_tab()
    {
        string training = FindIn(Daily, mission => mission.Deed == DeedKind.EquipmentStrengthened).Name;
        Open(MissionTabType.Beginner);
        Tap(ListOf(Daily).Name);
        Tap("挑戦", near: training);
        Assert.Equal(Presenter.Equip, play.Screen);
        play.ClosePopups();
        play.Back();
        play.WaitFor(training);
    }

    [Fact]
    public void A_challenge_whose_stage_is_locked_says_so()
    {
        // Complete all other missions, so that this one comes first.
        Mission locked = FindIn(Achievements, mission => mission.Id == 413);
        play.Arrange(call =>
            call.Player.Get<MissionBook>()
                .Sheets[Achievements]
                .Value.Received.UnionWith(ListOf(Achievements).Missions.Except([locked]).Select(mission => mission.Id))
        );
        Open(MissionTabType.Achievement);
        Tap("挑戦", near: locked.Name);
        Assert.Equal(Presenter.Mission, play.Screen);
        Assert.Contains(play.Texts, text => text.EndsWith("をクリアすると解放されます。"));
    }

    [Fact]
    public void The_beginner_tab_goes_and_the_others_keep_rows_and_badges()
    {
        Achieve(Beginner);
        Achieve(Daily, 201);
        play.Arrange(call => call.Player.Get<MissionBook>().Sheets[Beginner].Value.Received.UnionWith([102, 104, 105, 106, 107, 109, 110]));
        Open(MissionTabType.Beginner);
        Tap("受け取り", near: chapter);
        play.ClosePopups();
        Assert.Equal([true, false, true, true], Badges);
        Assert.Equal(login, Rows[0]);
        Tap(ListOf(Achievements).Name);
        Assert.Equal(NameOf(402), Rows[0]);
    }

    [Theory]
    [InlineData(false, "※所持上限を超えた分は、プレゼントボックスへ付与されました。")]
    [InlineData(true, "受け取り結果")]
    public void What_exceeds_the_limit_goes_to_the_present_box(bool isWholly, string told)
    {
        Achieve(Daily, 201);
        Reward[] rewards = FindIn(Daily, mission => mission.Name == login).Rewards;
        int[] full = [.. rewards.Take(isWholly ? rewards.Length : 1).Select(reward => reward.Id)];
        play.Arrange(call => call.Grant(full.Select(item => Reward.Item(item, ItemTable.Get(item).Limit - call.Held(item)))));
        Open(MissionTabType.Daily);
        Tap("受け取り", near: login);
        AssertSees(told);
        play.ClosePopups();
        Assert.False(play.Sees("受け取り"));
        Assert.Contains(play.Arrange(call => call.Player.Get<PresentBook>().Waiting), present => present.Reward == rewards[0]);
    }

    [Fact]
    public void A_row_of_yesterday_is_refused_and_renewed()
    {
        Achieve(Daily, 202);
        Open(MissionTabType.Daily);
        play.Arrange(call => call.Player.Get<MissionBook>().Sheets.Remove(Daily));
        play.Tap("受け取り");
        play.WaitFor("受け取れるミッション報酬がありません。\n終了したミッションの報酬は、プレゼントボックスに届きます。");
        play.Back();
        play.Settle();
        Assert.False(play.Sees("受け取り"));
    }

    [Theory]
    [InlineData(false, Presenter.SpecialMission)]
    [InlineData(true, Presenter.Home)]
    public void A_refused_receive_renews_a_campaign_or_leaves_one_that_is_over(bool isOver, Presenter screen)
    {
        OpenCampaign(0, SpecialMissionType.ComeBack, ComebackCampaign);
        play.Arrange(call =>
        {
            var book = call.Player.Get<MissionBook>();
            book.Sheets.Remove(ComebackCampaign);
            book.Return = isOver ? null : book.Return;
        });
        Tap("一括受取");
        play.ClosePopups();
        Assert.Equal(screen, play.Screen);
        Assert.True(isOver || !CanPress("一括受取"));
    }

    [Fact]
    public void Groups_fold_and_a_locked_one_is_opened_by_its_key()
    {
        Open(MissionTabType.Special);
        Tap(ListOf(Reports).Name);
        Tap("受け取り");
        play.ClosePopups();
        AssertSees(ListOf(Reports).Missions[0].Name);
        Tap(ListOf(Reports).Name);
        Assert.False(play.Sees(ListOf(Reports).Missions[0].Name));

        Tap("購入", near: ListOf(Analyses).Name);
        play.ClosePopups();
        AssertSees(ItemTable.Get(ListOf(Analyses).Key).Name, ItemTable.Get(ListOf(13).Key).Name);
        play.Arrange(call => call.Grant(Reward.Item(ListOf(Analyses).Key)));
        play.Back();
        Tap(ListOf(Analyses).Name);
        AssertSees(ListOf(Analyses).Missions[0].Name, "受け取り");
    }

    [Fact]
    public void Coins_light_the_completion_reward_which_is_taken_once()
    {
        play.Arrange(call => call.Player.Get<MissionBook>().Return = call.Today.AddDays(-2));
        Achieve(ComebackCampaign);
        OpenCampaign(-1, SpecialMissionType.ComeBack, ComebackCampaign);
        Assert.Equal((FindIn(ComebackCampaign, mission => mission.Day == 3).Name, false), (Rows[0], CanPress("報酬を受け取る")));
        Tap("一括受取");
        play.ClosePopups();
        MissionList list = ListOf(ComebackCampaign);
        AssertSees($"{list.Missions.Length}/{list.Campaign!.Coins.Count}");
        int before = Held(ItemTable.Stone);
        Tap("報酬を受け取る");
        play.ClosePopups();
        Assert.Equal((before + list.Campaign.Reward.Count, false), (Held(ItemTable.Stone), CanPress("報酬を受け取る")));
    }

    [Fact]
    public void A_grey_day_can_be_looked_at_and_a_mission_explains_itself()
    {
        OpenCampaign(99, SpecialMissionType.Beginner, BeginnerCampaign);
        Mission first = FindIn(BeginnerCampaign, mission => mission.Day == 7);
        Assert.Equal(first.Name, Rows[0]);
        TapReward(first.Name, Place(first, RewardKind.Frame));
        Assert.Equal(0, PopupController.GetPopupLength());
        Tap("1日目");
        Tap("infomationBtn", near: NameOf(2112));
        Assert.Contains(play.Texts, text => text.StartsWith("「クエスト」の「メインクエスト」"));
    }

    [Theory]
    [InlineData(Presenter.Mission, ApiName.MissionList)]
    [InlineData(Presenter.SpecialMission, ApiName.SpecialMissionList)]
    public void A_refused_list_leads_home(Presenter screen, ApiName list)
    {
        Open(Presenter.Home);
        Refused = list;
        play.Tap(screen == Presenter.Mission ? "ミッション" : "beginnerMissionBtn");
        play.Host.Run(3);
        play.Back();
        play.WaitFor("questBtn");
    }

    [Fact]
    public void No_row_of_taps_leaves_a_dead_screen() => new Walk(play, Presenter.Mission).Take(taps: 400, proof: () =>
        {
            play.Tap("スペシャル");
            play.WaitFor(ListOf(Reports).Name);
        });
}

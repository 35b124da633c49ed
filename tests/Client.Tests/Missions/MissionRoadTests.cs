using VEM.Server;

namespace VEM.Tests;

public sealed class MissionRoadTests : MissionScreenTest
{
    const string Login = "今日も旅団に顔を出そう";
    const string Chapter = "ノーマル 1-5をクリアしよう";

    void Open(MissionTabType tab) => Open(Presenter.Mission, new MissionPresenterElementModel((int)tab));

    void OpenCampaign(int tab, SpecialMissionType type, int id) =>
        Open(Presenter.SpecialMission, new SpecialMissionPresenterElementModel(tab, type, id));

    [Fact]
    public void One_mission_is_received_and_sorted_down_then_all()
    {
        Achieve(2, 201);
        Open(MissionTabType.Daily);
        int before = Held(10001);
        Tap("受け取り", near: Login);
        AssertSees("受取完了", "朝つゆの小びん");
        ClosePopups();
        Assert.Equal((before + 1, "クエストを3回クリアしよう"), (Held(10001), Rows[0]));
        Assert.Equal([true, false, false, true, true], Badges);

        Tap("一括受取");
        AssertSees("受取完了");
        ClosePopups();
        Assert.DoesNotContain(true, Badges);
        Assert.False(CanPress("一括受取"));
    }

    [Fact]
    public void Stamina_that_is_refilled_over_its_own_mission_achieves_that_at_once()
    {
        play.Arrange(call => call.Player.Get<ProfileBook>().FirstDay = call.Today.AddDays(-3));
        OpenCampaign(3, SpecialMissionType.Beginner, 21);
        Assert.False(play.Sees("受け取り"));
        Tap("staminaBtn");
        Tap("使う", near: "旅団印の元気水");
        Tap("使う");
        AssertSees("スタミナを回復しました");
        ClosePopups();
        play.Settle();
        Tap("受け取り", near: "スタミナを回復しよう");
        AssertSees("受取完了");
    }

    [Fact]
    public void Points_that_reach_a_row_of_the_season_pass_light_its_badge()
    {
        Achieve(2, 201);
        play.Arrange(call =>
        {
            Pass pass = PassTable.Featured;
            call.Grant(Reward.Item(pass.Point, pass.Step - call.Held(pass.Point) % pass.Step - 1));
        });
        Open(Presenter.SeasonPass, new SeasonPassPresenterElementsModel(PassTable.Featured.Id, SeasonPassType.Type1));
        Tap("一括受取");
        ClosePopups();
        Open(MissionTabType.Daily);
        Assert.False(IsPassLit());
        Tap("受け取り", near: Login);
        ClosePopups();
        Assert.True(IsPassLit());

        bool IsPassLit() => play.Find<MissionTopView>()!.Object.GetInChildren<HomeSeasonPassIconView>()!.Object.Child("isBadge")!.IsActive;
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    public void A_reward_opens_its_detail_and_back_returns(int place)
    {
        Achieve(1, 101);
        play.Arrange(call => call.Player.Get<MissionBook>().Sheets[1].Value.Received.UnionWith([102, 104, 105, 110]));
        Open(MissionTabType.Beginner);
        TapReward(Chapter, place);
        Assert.Equal((Presenter.Mission, true), (play.Screen, PopupController.GetPopupLength() > 0));
        play.Back();
        play.WaitFor(Chapter);
    }

    [Fact]
    public void A_sister_and_equipment_open_their_details_from_a_campaign_on_the_same_day()
    {
        OpenCampaign(6, SpecialMissionType.Beginner, 21);
        TapReward("仲間を8人にしよう", place: 1);
        Assert.Equal(Presenter.SisterDetail, play.Screen);
        ClosePopups();
        play.Back();
        play.WaitFor("仲間を8人にしよう");
        Tap("3日目");
        TapReward("装備のレベルを5上げよう", place: 1);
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
        Open(MissionTabType.Beginner);
        Tap("デイリー");
        Tap("挑戦", near: "キャラを1回強化しよう");
        Assert.Equal(Presenter.Chara, play.Screen);
        ClosePopups();
        play.Back();
        play.WaitFor("キャラを1回強化しよう");
    }

    [Fact]
    public void A_challenge_whose_stage_is_locked_says_so()
    {
        Open(MissionTabType.Achievement);
        Tap("挑戦", near: "ノーマル 2-5をクリアしよう");
        Assert.Equal(Presenter.Mission, play.Screen);
        Assert.Contains(play.Texts, text => text.EndsWith("をクリアすると解放されます。"));
    }

    [Fact]
    public void The_beginner_tab_goes_and_the_others_keep_rows_and_badges()
    {
        Achieve(1);
        Achieve(2, 201);
        play.Arrange(call => call.Player.Get<MissionBook>().Sheets[1].Value.Received.UnionWith([102, 104, 105, 106, 107, 109, 110]));
        Open(MissionTabType.Beginner);
        Tap("受け取り", near: Chapter);
        ClosePopups();
        Assert.Equal([true, false, true, true], Badges);
        Assert.Equal(Login, Rows[0]);
        Tap("実績");
        Assert.Equal("ランク10になろう", Rows[0]);
    }

    [Theory]
    [InlineData(false, "※所持上限を超えた分は、プレゼントボックスへ付与されました。")]
    [InlineData(true, "受け取り結果")]
    public void What_exceeds_the_limit_goes_to_the_present_box(bool isWholly, string told)
    {
        Achieve(2, 201);
        int[] full = isWholly ? [10001, 27100, 27101] : [10001];
        play.Arrange(call => call.Grant(full.Select(item => Reward.Item(item, ItemTable.Get(item).Limit - call.Held(item)))));
        Open(MissionTabType.Daily);
        Tap("受け取り", near: Login);
        AssertSees(told);
        ClosePopups();
        Assert.False(play.Sees("受け取り"));
        Assert.Contains(play.Arrange(call => call.Player.Get<PresentBook>().Waiting), present => present.Reward == Reward.Item(10001));
    }

    [Fact]
    public void A_row_of_yesterday_is_refused_and_renewed()
    {
        Achieve(2, 202);
        Open(MissionTabType.Daily);
        play.Arrange(call => call.Player.Get<MissionBook>().Sheets.Remove(2));
        play.Tap("受け取り");
        play.WaitFor("受け取れるミッション報酬がありません。");
        play.Back();
        play.Settle();
        Assert.False(play.Sees("受け取り"));
    }

    [Theory]
    [InlineData(false, Presenter.SpecialMission)]
    [InlineData(true, Presenter.Home)]
    public void A_refused_receive_renews_a_campaign_or_leaves_one_that_is_over(bool isOver, Presenter screen)
    {
        OpenCampaign(0, SpecialMissionType.ComeBack, 23);
        play.Arrange(call =>
        {
            var book = call.Player.Get<MissionBook>();
            book.Sheets.Remove(23);
            book.Return = isOver ? null : book.Return;
        });
        Tap("一括受取");
        ClosePopups();
        Assert.Equal(screen, play.Screen);
        Assert.True(isOver || !CanPress("一括受取"));
    }

    [Fact]
    public void Groups_fold_and_a_locked_one_is_opened_by_its_key()
    {
        Open(MissionTabType.Special);
        Tap("今月の観測レポート");
        Tap("受け取り");
        ClosePopups();
        AssertSees("ログインスタンプを3個集めよう");
        Tap("今月の観測レポート");
        Assert.False(play.Sees("ログインスタンプを3個集めよう"));

        Tap("購入", near: "分析官の特別課題");
        ClosePopups();
        AssertSees("研究室の鍵", "雪あかりの鍵");
        play.Arrange(call => call.Grant(Reward.Item(27011)));
        play.Back();
        Tap("分析官の特別課題");
        AssertSees("特別課題：ランク10に到達", "受け取り");
    }

    [Fact]
    public void Coins_light_the_completion_reward_which_is_taken_once()
    {
        play.Arrange(call => call.Player.Get<MissionBook>().Return = call.Today.AddDays(-2));
        Achieve(23);
        OpenCampaign(0, SpecialMissionType.ComeBack, 23);
        Assert.Equal(("新しい仲間に会いにいこう", false), (Rows[0], CanPress("報酬を受け取る")));
        Tap("一括受取");
        ClosePopups();
        MissionList list = MissionTable.All.Single(each => each.Id == 23);
        AssertSees($"{list.Missions.Length}/{list.Campaign!.Coins.Count}");
        int before = Held(ItemTable.Stone);
        Tap("報酬を受け取る");
        ClosePopups();
        Assert.Equal((before + list.Campaign.Reward.Count, false), (Held(ItemTable.Stone), CanPress("報酬を受け取る")));
    }

    [Fact]
    public void A_grey_day_can_be_looked_at_and_a_mission_explains_itself()
    {
        OpenCampaign(99, SpecialMissionType.Beginner, 21);
        Assert.Equal("ノーマル 2-3をクリアしよう", Rows[0]);
        TapReward(Rows[0], place: 1);
        Assert.Equal(0, PopupController.GetPopupLength());
        Tap("1日目");
        Tap("infomationBtn", near: "ノーマル 1-2をクリアしよう");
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
            play.WaitFor("今月の観測レポート");
        });
}

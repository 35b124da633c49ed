using VEM.Server;

namespace VEM.Tests;

public sealed class CampTests : SortieSceneTestBase
{
    const int Proof = 26031;
    static string NoTicket => $"「{ItemTable.Get(CampRules.Values.Ticket).Name}」が足りません\n開催中は毎日とどきます";

    const string Easy = "こそどろ アライグ";
    const string Hard = "からくり大将 ダルマル";
    const string Greeting = "手配モンスターを倒して、\n討伐の証を獲得しましょう";

    public CampTests()
    {
        play.Time.Advance(play.Arrange(call => call.RunOf("camp-humans").Next().FirstMinute - call.Now.DateTime));
        ClearChapter(3);
        GameManager.Instance.SetSubTutorialFlgs(SubTutorialSceneType.CanpQuest, true);
        HearAllNews();
        play.GoTo(Presenter.Quest);
        Press("種族交流会");
    }

    CampBook Book => play.Arrange(call => call.Player.Get<CampBook>());

    void Press(params string[] buttons)
    {
        foreach (string button in buttons)
        {
            play.WaitFor(button);
            play.Tap(button);
            play.Host.Run(1);
        }
    }

    void TapThroughRewards()
    {
        for (int taps = 0; taps < 100 && (taps < 4 || play.Find<StageSkipRewardView>() is not null); taps++)
        {
            play.Host.Tap(new Vector2(0, -352));
            play.Host.Run(0.5);
        }
        play.Settle();
    }

    [Fact]
    public void A_lost_battle_leads_straight_back_and_the_third_boss_given_up_is_insured()
    {
        play.Arrange(call => call.Player.Get<CampBook>().Insurance = CampRules.Values.InsuredAt - 1);
        play.Arrange(call => call.Player.Get<TeamBook>().Teams["camp 1"] = new([Ruri], []));
        Press(Hard);
        FightAndReturn(isPractice: true);
        Press("CampRelese", "解放する");
        FightAndReturn();
        Assert.True(Book.Tries == CampRules.Values.Tries - 1 && play.Sees("Start") && !play.Sees("CampRelese"), play.Describe());
        play.Back();
        play.WaitFor("ほかのボスを解放中です");
        Press("retireBtn", TextManager.GetText(TextType.YES));
        Assert.Contains("保険機能を使用し報酬を獲得しました", play.Texts);
        Press("閉じる");
        TapThroughRewards();
        Assert.Contains($"0 / {CampRules.Values.Tries}", play.Texts);
        play.Back();
        Assert.NotNull(play.Find<QuestTopView>());
    }

    [Fact]
    public void Its_team_has_a_name_of_its_own_and_can_be_that_of_another_player()
    {
        Press(Hard, "Name", "input");
        play.Host.Loop.Input.TextTarget!.Type("夜組");
        Press("決定", "クリア編成");
        play.Tap("使用", near: "item0");
        Press("変更する");
        Assert.Contains("チーム1夜組", play.Texts);
        Assert.NotEmpty(play.Arrange(call => call.Player.Get<TeamBook>().Teams["camp 1"].Characters));
        play.Back();
        Press(Hard);
        Assert.Contains("チーム1夜組", play.Texts);
    }

    [Fact]
    public void A_beaten_boss_is_skipped_from_the_top_and_the_exchange_leads_back()
    {
        Press(Easy, "おまかせ編成", "決定", "CampRelese", "解放する");
        FightAndReturn();
        Press(Easy, "最大");
        play.Tap("スキップ", near: "キャンセル");
        TapThroughRewards();
        Assert.Equal(0, play.Arrange(call => call.Held(CampRules.Values.Ticket)));
        Press("exchangeBtn");
        Assert.Equal(Presenter.Shop, play.Screen);
        PopupController.RemoveAll();
        play.Settle();
        play.Back();
        play.WaitFor(Greeting);
        Press(Easy, "キャンセル");
        Press("CampRelese");
        play.WaitFor(NoTicket);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Midnight_on_the_sortie_screen_or_in_a_battle_leads_to_the_next_days_camp(bool isInBattle)
    {
        Press(Easy, "おまかせ編成", "決定", "CampRelese", "解放する");
        if (isInBattle)
        {
            LoseAndPress("編成を変える", meanwhile: () => play.Time.Advance(TimeSpan.FromDays(1)));
        }
        else
        {
            play.Time.Advance(TimeSpan.FromDays(1));
            Press("Start");
        }
        for (int backs = 0; backs < 6 && !play.Sees("exchangeBtn"); backs++)
            play.Back();
        Assert.True(play.Texts.Contains($"1 / {CampRules.Values.Tries}") && !play.Sees(Easy), play.Describe());
    }

    [Fact]
    public void The_sortie_screen_skips_a_beaten_boss_too_and_its_mission_is_received()
    {
        Press(Easy, "おまかせ編成", "決定", "CampRelese", "解放する");
        FightAndReturn();
        Press(Easy, "キャンセル", "Skip", "最大");
        play.Tap("スキップ", near: "キャンセル");
        TapThroughRewards();
        Press("CampRelese");
        play.WaitFor(NoTicket);
        play.Back();
        int proofs = play.Held(Proof);
        Press("missionBtn", "一括受取");
        int received = play.Arrange(call =>
            MissionTable
                .All.Where(list => call.Player.Get<MissionBook>().Sheets.ContainsKey(list.Id))
                .SelectMany(list =>
                    list.Missions.Where(mission => call.Player.Get<MissionBook>().Sheets[list.Id].Value.Received.Contains(mission.Id))
                )
                .SelectMany(mission => mission.Rewards)
                .Where(reward => reward.Id == Proof)
                .Sum(reward => reward.Count)
        );
        Assert.True(received > 0);
        Assert.Equal(proofs + received, play.Held(Proof));
    }

    [Theory]
    [InlineData(ApiName.CampStageRetire)]
    [InlineData(ApiName.CampMissionList)]
    public void After_a_refusal_the_top_answers_again(ApiName refused)
    {
        Press(Easy, "CampRelese", "解放する");
        play.Back();
        play.Refuse(refused, "いまは入れません");
        Press(refused == ApiName.CampStageRetire ? ["retireBtn", TextManager.GetText(TextType.YES)] : ["missionBtn"]);
        play.WaitFor("いまは入れません");
        play.Back();
        Press(Easy);
        play.WaitFor("Start");
    }

    [Fact]
    public void No_row_of_taps_leaves_a_dead_screen()
    {
        var top = new QuestMainPresenterElementsModel { QuestType = QuestSubPresenterType.Camp, QuestCategory = QuestCategory.Camp };
        new Walk(play, Presenter.Quest) { Elements = () => top }.Take(taps: 300, proof: () =>
        {
            play.GoTo(Presenter.Home);
            play.GoTo(Presenter.Quest, top);
            play.WaitFor("exchangeBtn");
        });
    }
}

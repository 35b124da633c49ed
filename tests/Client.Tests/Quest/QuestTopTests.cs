using VEM.Server;

namespace VEM.Tests;

public sealed class QuestTopTests : QuestSceneTestBase
{
    const string Greeting = "クエストには様々な種類がありますよ！";

    QuestTopButtonView ButtonOf(QuestType family) => play.Find<QuestTopView>()![family];

    bool IsChained(QuestType family) => ButtonOf(family).Object.GetAllInChildren<Burst>()[0].Object.Parent!.Parent!.IsActive;

    [Theory]
    [InlineData("questBtn")]
    [InlineData("クエスト")]
    public void Home_leads_to_the_guide_and_her_six_buttons(string button)
    {
        HearAllNews();
        play.GoTo(Presenter.Home);
        PopupController.RemoveAll();
        play.Settle();
        play.Tap(button);
        play.WaitFor(Greeting);
        Assert.Equal((Presenter.Quest, "BGM_H005"), (play.Screen, FooterController.GetCurrentBgmId()));
        Assert.Equal(6, play.Find<QuestTopView>()!.Object.GetAllInChildren<QuestTopButtonView>().Count());
        play.Back();
        Assert.True(play.Sees(Greeting));
    }

    [Fact]
    public void A_held_button_is_explained_and_a_locked_one_takes_no_tap()
    {
        HearAllNews();
        play.GoTo(Presenter.Quest);
        Place tower = ButtonOf(QuestType.Finis).Place;
        Vector2 middle = tower.ToWorld(tower.Rect.Center);
        play.Host.Loop.Input.Report(0, TouchPhase.Down, middle);
        play.Host.Run(1);
        Assert.True(play.Sees("強敵が待ち受ける星の塔を踏破しましょう"));
        play.Host.Loop.Input.Report(0, TouchPhase.Up, middle);
        play.Settle();
        Assert.True(play.Sees(Greeting));

        using IDisposable camp = TestQuestPresenter.StandIn(play, QuestSubPresenterType.Camp);
        Assert.Contains(play.Texts, text => text.Contains("第3任務"));
        play.Host.Tap(ButtonOf(QuestType.Camp).Object);
        play.Settle();
        Assert.NotNull(play.Find<QuestTopView>());
    }

    [Fact]
    public void A_lock_breaks_once_after_the_guides_pages_and_then_its_button_works()
    {
        using IDisposable practices = TestQuestPresenter.StandIn(play, QuestSubPresenterType.SearchQuestTopList);
        GameManager.Instance.SetSubTutorialFlgs(SubTutorialSceneType.QuestTop, false);
        play.GoTo(Presenter.Quest);
        play.Host.Run(3);
        Assert.True(IsChained(QuestType.Practice));
        PopupController.RemoveAll();
        play.Host.Run(3);
        Assert.Equal((false, true), (IsChained(QuestType.Practice), IsChained(QuestType.Patrol)));
        play.Tap("合同演習");
        Assert.True(play.Sees("SearchQuestTopList Practice 0 0 False"));

        play.GoTo(Presenter.Quest);
        Assert.False(IsChained(QuestType.Practice));
    }

    [Fact]
    public void A_tap_too_early_leaves_the_guide_open_and_the_first_one_after_it_counts()
    {
        GameManager.Instance.SetSubTutorialFlgs(SubTutorialSceneType.QuestTop, false);
        play.GoTo(Presenter.Home);
        PopupController.RemoveAll();
        play.Settle();
        play.Tap("クエスト");
        Assert.True(play.Host.RunUntil(() => play.Sees("閉じる")));
        Vector2 tower = StageSearch.MiddleOf(ButtonOf(QuestType.Finis).Object);
        play.Host.Tap(tower);
        play.Host.Run(1);
        Assert.True(play.Sees("閉じる"));
        play.Host.Tap(StageSearch.MiddleOf(play.Find("閉じる")!));
        play.Host.Run(0.3);
        play.Host.Tap(tower);
        Assert.True(play.Host.RunUntil(() => play.Find<QuestTopView>() is null, seconds: 2), play.Describe());
    }

    [Fact]
    public void An_unlock_that_was_told_to_the_stage_list_breaks_on_the_top_of_a_later_visit()
    {
        play.GoTo(Presenter.Quest, Link());
        for (int popups = 0; popups < 2; popups++)
        {
            PopupController.RemoveAll();
            play.Host.Run(1);
        }
        play.GoTo(Presenter.Home);
        PopupController.RemoveAll();
        play.Settle();
        play.Host.Tap(play.Find("questBtn")!);
        play.Host.RunUntil(() => play.Find<QuestTopView>() is not null);
        Assert.True(IsChained(QuestType.Practice));
        play.Host.Run(3);
        Assert.False(IsChained(QuestType.Practice));
    }

    [Fact]
    public void A_locked_campaign_tells_its_condition_and_an_open_one_leads_to_its_family()
    {
        HearAllNews();
        play.GoTo(Presenter.Quest);
        play.Tap("campaignBtn");
        Campaign[] campaigns = play.Arrange(call => call.RunningCampaigns().ToArray());
        int conditions = play.Texts.Count(text => text.Contains("第2任務"));
        play.Tap(campaigns.First(campaign => campaign.Quest == QuestKind.Patrol).Name);
        Assert.Equal(conditions + 1, play.Texts.Count(text => text.Contains("第2任務")));
        play.Host.Run(3);
        play.Tap(campaigns.First(campaign => campaign.Quest == QuestKind.Main).Detail);
        Assert.True(play.Sees("第 2 任務"));
    }

    [Theory]
    [InlineData(1, "開催期間", "A B A", "A B A B")]
    [InlineData(2, "報酬受取期間", "A", "A A A A")]
    public void The_event_button_tells_its_period_and_turns_its_campaigns(int status, string title, string names, string shown)
    {
        HearAllNews();
        play.GoTo(Presenter.Quest);
        var events = new QuestEventContentEntity
        {
            is_unlock = 1,
            event_status = status,
            end_date_text = "4/8 23:59まで",
            campaign_list = [.. names.Split(' ').Select(name => new QuestCampaignEntity { name = name })],
        };
        ButtonOf(QuestType.Event).UpdateView(new QuestTopButtonModel(QuestType.Event, events));
        Assert.True(play.Sees(title) && play.Sees("4/8 23:59まで"));
        play.Host.Run(1);
        foreach (string caption in shown.Split(' '))
        {
            Assert.Equal(caption, play.Texts.Single(text => text is "A" or "B"));
            play.Host.Run(3);
        }
    }

    [Fact]
    public void A_refused_list_leads_back_to_the_top_and_a_refused_top_leads_home()
    {
        HearAllNews();
        play.GoTo(Presenter.Quest);
        Refuse(ApiName.MainStageList);
        play.Tap("Main");
        play.Tap("閉じる");
        play.WaitFor(Greeting);

        Refuse(ApiName.QuestTop);
        play.Tap("ホーム");
        PopupController.RemoveAll();
        play.Settle();
        play.Host.Tap(play.Find("questBtn")!);
        play.Host.RunUntil(() => play.Sees("閉じる"));
        play.Host.Run(1);
        play.Tap("閉じる");
        Assert.Equal(Presenter.Home, play.Screen);
    }

    [Theory]
    [InlineData(null, false)]
    [InlineData(QuestSubPresenterType.MainStageList, false)]
    [InlineData(QuestSubPresenterType.TeamTop, true)]
    public void During_the_tutorial_only_the_sortie_screen_opens(QuestSubPresenterType? target, bool stays)
    {
        using IDisposable sortie = TestQuestPresenter.StandIn(play, QuestSubPresenterType.TeamTop);
        GameManager.Instance.TutorialManager.InjectProgress(6);
        QuestMainPresenterElementsModel? way = target is { } type ? new() { QuestType = type, QuestCategory = QuestCategory.Main } : null;
        play.Host.Await(SceneController.OnEnd(new SceneModel(new PresenterModel(Presenter.Quest, way), null, isRelease: true)));
        Assert.Equal(stays, !play.Host.RunUntil(() => play.Screen == Presenter.TutorialCheck, seconds: 3));
    }
}

using VEM.Server;
using VEM.Story;
using VEM.Title;
using VEM.Vote;

namespace VEM.Tests;

/// <summary>Windows and bars that appear under her hand.</summary>
public sealed class WindowHandTests : HandTestBase
{
    const int Medals = 2001;
    const int Medal = 19002;
    const int Moon = 200001;

    /// <summary>The "+" of the window lies where she taps. It counts when she can have seen it, and buys nothing.</summary>
    [Theory]
    [MemberData(nameof(QuickHands))]
    public void From_a_product_to_its_count(string hand)
    {
        play.SetHeld(Reward.Item(Medal, 9000));
        play.GoTo(Presenter.Shop, new ShopPresenterElementModel(ShopType.Exchange, Medals));
        play.Host.Tap(play.Find("productList")!.Get<ListView>()!.GetItemViews().First().Object);
        play.Settle();
        Vector2 plus = StageSearch.MiddleOf(Count()!.Object.GetAllInChildren<ButtonWrapper>()[(int)StepCountBtn.PlusBtn].Object);
        play.Back();
        play.Host.Run(2);
        Go(hand, plus, () =>
            Count()?.Object.GetAllInChildren<VEMTextLabel>().Any(label => int.TryParse(label.Text, out int count) && count > 1) == true
        );
        AssertRead("交換する");
        Assert.Equal(9000, play.Held(Medal));

        StepCountView? Count() => play.Find<StepCountView>();
    }

    /// <summary>The close buttons of both windows lie in the same place.</summary>
    [Theory]
    [MemberData(nameof(Hands))]
    public void From_one_gift_to_the_next(string hand)
    {
        play.GoTo(Presenter.Warehouse);
        using var greeter = new Greeter();
        greeter.Give("はじめの贈り物", "つぎの贈り物").Forget();
        Assert.True(play.Host.RunUntil(() => play.Sees("閉じる") && !play.IsBusy));
        Go(hand, StageSearch.MiddleOf(play.Find("閉じる")!), () => HasSeen("つぎの贈り物") && !play.Sees("つぎの贈り物"));
        AssertRead("つぎの贈り物");
    }

    /// <summary>They open by themselves, and she has already been tapping where their close button appears.</summary>
    [Theory]
    [InlineData("notices", 0.5)]
    [InlineData("notices", 0.6)]
    [InlineData("a dialog", 0.35)]
    [InlineData("news", 0.25)]
    [InlineData("news", 0.5)]
    [InlineData("expiring items", 0.25)]
    [InlineData("expiring items", 0.5)]
    [InlineData("a story's reward", 0.5)]
    [InlineData("rewards for votes", 0.5)]
    [InlineData("an activity report", 0.5)]
    [InlineData("a new link password", 0.5)]
    [InlineData("the picture quality", 0.5)]
    public void Steady_taps_close_what_opens_by_itself_but_not_unread(string window, double pause)
    {
        play.GoTo(Presenter.Home);
        // Some close buttons lie above the footer.
        play.Host.Await(FooterController.Hide());
        using var greeter = new Greeter();
        greeter.Tell(window).Forget();
        Vector2 close = FindClose();
        play.Back();
        play.Host.Run(1);
        play.Host.Loop.Input.Press(close).Forget();
        play.Host.Run(pause);
        greeter.Tell(window).Forget();
        Assert.InRange(SecondsUnderTaps(close, pause), 1.2, 4);
    }

    /// <summary>On a guide's last page, where the arrow was is beside the window, so that she closes it.</summary>
    [Theory]
    [InlineData("a guide", 3, 0.15)]
    [InlineData("a guide", 3, 0.35)]
    [InlineData("a guide", 3, 0.6)]
    [InlineData("notices", 1, 0.5)]
    public void Steady_taps_on_an_arrow_leave_each_page_when_it_can_be_read(string window, int pages, double pause)
    {
        play.GoTo(Presenter.Home);
        using var greeter = new Greeter();
        greeter.Tell(window).Forget();
        FindClose();
        Vector2 arrow = StageSearch.MiddleOf(play.Find("RightArrow")!);
        for (int page = 0; page < pages; page++)
        {
            double start = Clock.RealNow;
            TapUntil(() => Page() != page, arrow, pause);
            Assert.InRange(Clock.RealNow - start, 1.2, 2.3);
        }
    }

    /// <summary>She has asked for the guide, and looks for one of its last pages.</summary>
    [Theory]
    [InlineData(0.25)]
    [InlineData(0.4)]
    public void Quick_taps_on_an_arrow_turn_the_pages_of_a_help_without_waiting(double pause)
    {
        play.GoTo(Presenter.Home);
        using var greeter = new Greeter();
        greeter.Tell("a help").Forget();
        FindClose();
        play.Host.Run(1);
        double start = Clock.RealNow;
        TapUntil(() => Page() == 2, StageSearch.MiddleOf(play.Find("RightArrow")!), pause);
        Assert.InRange(Clock.RealNow - start, 0, 1);
    }

    /// <summary>Returns the index of the page that a window shows; null if there is no window with pages.</summary>
    int? Page() => play.Find<CarouselIndicator>()?.Object.Children.ToList().FindIndex(dot => dot.Child("on")!.ActiveSelf);

    /// <summary>Her own characters, who answer each tap, stand behind the dialog.</summary>
    [Theory]
    [InlineData(0.15)]
    [InlineData(0.45)]
    [InlineData(0.6)]
    public void Taps_on_a_close_button_reach_what_is_behind_it_only_when_she_can_have_seen_it(double pause)
    {
        play.GoTo(Presenter.Home);
        double answered = 0;
        HomeView home = play.Find<HomeView>()!;
        home.OnClickChara.AsUnitObservable().Merge(home.OnClickBackground).Take(1).Subscribe(_ => answered = Clock.RealNow);
        using var greeter = new Greeter();
        greeter.Tell("a dialog").Forget();
        Vector2 close = FindClose();
        play.Host.Run(2);
        double start = Clock.RealNow;
        TapUntil(() => answered > 0, close, pause);
        Assert.InRange(answered - start, 1, 1.6);
    }

    /// <summary>Their close buttons lie in the same place.</summary>
    [Theory]
    [InlineData(0.15)]
    [InlineData(0.5)]
    [InlineData(0.6)]
    public void Steady_taps_that_close_a_window_do_not_close_the_one_behind_it_at_once(double pause)
    {
        play.GoTo(Presenter.Home);
        using var greeter = new Greeter();
        using var second = new Greeter();
        greeter.Tell("a dialog").Forget();
        FindClose();
        second.Tell("a dialog").Forget();
        Assert.True(play.Host.RunUntil(() => Popups == 2 && !PopupController.IsOpeningPopup));
        play.Host.Run(2);
        Vector2 close = FindClose();
        TapUntil(() => Popups == 1, close, pause);
        double start = Clock.RealNow;
        TapUntil(() => Popups == 0, close, pause);
        Assert.InRange(Clock.RealNow - start, 0.8, 2);
    }

    /// <summary>She still taps on the last button of a battle's result, where an entry of the footer appears.</summary>
    [Theory]
    [InlineData(0.35)]
    [InlineData(0.5)]
    public void Steady_taps_reach_the_footer_only_when_she_can_have_noticed_it(double pause)
    {
        play.GoTo(Presenter.Home);
        Vector2 quest = StageSearch.MiddleOf(play.Find("FooterQuest")!);
        play.Host.Await(FooterController.Hide());
        play.Host.Loop.Input.Press(quest).Forget();
        play.Host.Run(pause);
        double start = Clock.RealNow;
        FooterController.Show(forced: true).Forget();
        TapUntil(() => play.Screen != Presenter.Home || LoadingController.MustPlayerWait, quest, pause);
        Assert.InRange(Clock.RealNow - start, 0.8, 1.5);
    }

    /// <summary>What spends something must not follow from the taps that were meant for the window in front of it.</summary>
    [Theory]
    [InlineData(0.35)]
    [InlineData(0.5)]
    [InlineData(0.6)]
    public void Steady_taps_that_close_a_window_do_not_answer_the_question_behind_it(double pause)
    {
        play.GoTo(Presenter.Home);
        using var greeter = new Greeter();
        using var second = new Greeter();
        greeter.Tell("a question").Forget();
        FindClose();
        Vector2 yes = StageSearch.MiddleOf(play.Find("はい")!);
        second.Tell("a dialog").Forget();
        Assert.True(play.Host.RunUntil(() => Popups == 2 && !PopupController.IsOpeningPopup));
        play.Host.Run(2);
        Vector2 both = (StageSearch.MiddleOf(play.Find("閉じる")!) + yes) / 2;
        TapUntil(() => Popups == 1, both, pause);
        play.Host.Click([1.0 / 30], [.. Enumerable.Range(0, 9).Select(i => (both, i * pause))]);
        Assert.Equal(1, Popups);
        play.Host.Run(1);
        play.Host.Tap(both);
        play.Settle();
        Assert.Equal(0, Popups);
    }

    /// <summary>She has opened it by mistake, and taps on in the same place, beside its window.</summary>
    [Theory]
    [InlineData("staminaBtn", 0.15)]
    [InlineData("staminaBtn", 0.35)]
    [InlineData("お知らせ", 0.35)]
    public void Who_goes_on_tapping_where_she_has_opened_a_window_soon_closes_it(string button, double pause)
    {
        play.GoTo(Presenter.Home);
        Assert.InRange(SecondsUnderTaps(StageSearch.MiddleOf(play.Find(button)!), pause), 0.7, 1.2);
    }

    /// <summary>Its button for "no" lies where she has opened it. Her taps are as fast as double clicks.</summary>
    [Theory]
    [InlineData(0.15)]
    [InlineData(0.25)]
    public void Fast_taps_on_a_close_button_count_as_soon_as_those_beside_the_window(double pause)
    {
        play.GoTo(Presenter.Home);
        using var greeter = new Greeter();
        greeter.Tell("a question").Forget();
        FindClose();
        Vector2 no = StageSearch.MiddleOf(play.Find("いいえ")!);
        play.Back();
        play.Host.Run(1);
        play.Host.Loop.Input.Press(no).Forget();
        play.Host.Run(0.1);
        greeter.Tell("a question").Forget();
        Assert.InRange(SecondsUnderTaps(no, pause), 0.7, 1.4);
    }

    /// <summary>On the first visit, the picture covers the event's screen. She taps on from the list of events.</summary>
    [Theory]
    [InlineData(0.25)]
    [InlineData(0.5)]
    public void Steady_taps_close_an_events_picture_but_not_at_once(double pause)
    {
        OpenEvents();
        Assert.InRange(SecondsUnderTaps(StageSearch.MiddleOf(play.Find($"Event{Moon}")!), pause), 1.2, 3);
    }

    /// <summary>A button of the event's screen lies behind the picture.</summary>
    [Theory]
    [InlineData(0.15)]
    [InlineData(0.25)]
    public void A_double_click_on_an_events_picture_only_closes_it(double pause)
    {
        OpenEvents();
        play.Host.Tap(play.Find($"Event{Moon}")!);
        Assert.True(play.Host.RunUntil(() => play.Find<PopupEventKeyVisualView>() is not null));
        play.Host.Run(1);
        var exchange = new Vector2(-330, -298);
        play.Host.Click([1.0 / 30], (exchange, 0), (exchange, pause));
        play.Settle();
        Assert.True(play.Sees("exchangeBtn"), play.Describe());
    }

    void OpenEvents()
    {
        while (!play.Arrange(call => call.VisitEvent(Moon).IsRunning))
            play.Time.Advance(TimeSpan.FromDays(1));
        play.GoTo(Presenter.Quest, new QuestEventListPresenterElementsModel { QuestType = QuestSubPresenterType.EventList });
    }

    /// <summary>She closes the first window, and already taps a button of the screen when the second one opens.</summary>
    [Fact]
    public void Steady_taps_on_the_screen_do_not_close_the_next_window_unread()
    {
        play.GoTo(Presenter.Home);
        Vector2 quest = StageSearch.MiddleOf(play.Find("FooterQuest")!);
        using var greeter = new Greeter();
        greeter.Tell("news", "notices").Forget();
        Vector2 close = FindClose();
        play.Host.Run(1);
        play.Host.Loop.Input.Press(close).Forget();
        Assert.True(play.Host.RunUntil(() => Popups == 0 || PopupController.IsOpeningPopup));
        Assert.InRange(SecondsUnderTaps(quest, 0.5), 1.2, 4);
    }

    Vector2 FindClose()
    {
        Assert.True(play.Host.RunUntil(() => Popups > 0 && !PopupController.IsOpeningPopup));
        return StageSearch.MiddleOf(play.Find<PopupViewBase>()!.btns[^1].Object);
    }

    sealed class Greeter : ActionPresenter
    {
        const string Picture = "item_0010001";

        public async Task Tell(params string[] windows)
        {
            foreach (string window in windows)
                await Open(window);
        }

        async Task Open(string window)
        {
            switch (window)
            {
                case "notices":
                    var notices = new PopupStartupNotificationModel(PopupLayer.First, [new(0, Se.Select)], autoHide: true);
                    notices.SetImageNames(["notice_0001", "notice_0002"]);
                    notices.SetSchedules(["", ""]);
                    await Ask<PopupStartupNotificationPresenter>(notices);
                    return;
                case "a guide" or "a help":
                    var help = new HelpPages(this);
                    await help.Show((await help.Fetch(SubTutorialSceneType.Home))!, isHelp: window == "a help");
                    return;
                case "a dialog":
                    await OpenDialogPopup("確認", "しばらくお待ちください");
                    return;
                case "a question":
                    await CheckDialogPopup("確認", "続けますか？");
                    return;
                case "the picture quality":
                    await Ask<PopupQualitySelectPresenter>(
                        new PopupQualitySelectModel(PopupLayer.First, [new(0, Se.Decide)], autoHide: true)
                    );
                    return;
                case "news":
                    var news = new PopupInformationModel(PopupLayer.First, PopupButtons.Cross, autoHide: true);
                    await Ask<PopupInformationPresenter>(news, immediately: true);
                    return;
                case "expiring items":
                    var item = new RewardDetail(RewardType.Item, Medal) { IllustId = Picture };
                    await Ask<PopupItemExpirationWarningPresenter>(
                        new PopupItemExpirationWarningModel([new ItemExpirationWarningListItemModel(item, "今日まで")])
                    );
                    return;
                case "a new link password":
                    var account = new PopupDataLinkPassCheckModel(PopupLayer.First, PopupButtons.CrossAndClose, autoHide: true);
                    await Ask<PopupDataLinkPassCheckPresenter>(account);
                    return;
                case "an activity report":
                    await Ask<PopupReportPresenter>(new PopupReportModel(PopupLayer.First, autoHide: true));
                    return;
                case "rewards for votes":
                    await Ask<PopupVoteRewardPresenter>(new PopupVoteRewardModel("獲得報酬", [], 10) { IsGiven = true });
                    return;
                default:
                    var reward = new StoryRewardListEntity { reward_illust_id = Picture };
                    await Ask<PopupStoryReciveRewardPresenter>(new PopupStoryReciveRewardModel(reward));
                    return;
            }
        }

        public async Task Give(params string[] titles)
        {
            foreach (string title in titles)
            {
                var gift = new PopupRewardListModel();
                gift.SetText(title, "");
                gift.SetListItem([
                    new RewardItemEntity
                    {
                        reward_type = (int)RewardType.Item,
                        reward_id = Medal,
                        reward_count = 1,
                        reward_illust_id = Picture,
                    },
                ]);
                await Ask<PopupRewardListPresenter>(gift);
            }
        }
    }

    [Fact]
    public void Three_steady_taps_on_a_guides_close_button_press_nothing_in_the_footer()
    {
        GameManager.Instance.SetSubTutorialFlgs(SubTutorialSceneType.QuestTop, false);
        play.GoTo(Presenter.Quest);
        play.Host.Run(2);
        Vector2 close = StageSearch.MiddleOf(play.Find("閉じる")!);
        play.Host.Click([1.0 / 30], (close, 0), (close, 0.5), (close, 1));
        play.Settle();
        Assert.Equal((Presenter.Quest, 0), (play.Screen, Popups));
    }

    /// <summary>The first click only closes the popup that covers the footer's button.</summary>
    [Theory]
    [InlineData(0.2, Presenter.Home)]
    [InlineData(0.28, Presenter.Home)]
    [InlineData(0.5, Presenter.Quest)]
    public void Who_clicks_a_covered_button_of_the_footer_needs_only_one_more_click(double pause, Presenter end)
    {
        play.GoTo(Presenter.Home);
        play.Tap("staminaBtn");
        play.Host.Run(2);
        Vector2 quest = StageSearch.MiddleOf(play.Find("FooterQuest")!);
        play.Host.Click([1.0 / 30], (quest, 0), (quest, pause));
        play.Settle();
        Assert.Equal((end, 0), (play.Screen, Popups));
    }

    /// <summary>Her first tap may still fall into the closing window. It must not make the button deaf to the next one.</summary>
    [Theory]
    [InlineData(0.2)]
    [InlineData(0.25)]
    [InlineData(0.3)]
    [InlineData(0.35)]
    [InlineData(0.4)]
    public void Who_closes_a_window_and_taps_what_was_behind_it_waits_for_one_more_tap_at_most(double pause)
    {
        play.GoTo(Presenter.Quest);
        play.ClosePopups();
        Vector2 quest = StageSearch.MiddleOf(play.Find("メインクエスト")!) + new Vector2(90, 0);
        play.Tap("staminaBtn");
        play.Host.Run(2);
        play.Host.Click([1.0 / 30], (FindClose(), 0), (quest, pause), (quest, pause + 0.35));
        play.Settle();
        Assert.True(play.Sees("ノーマル"), play.Describe());
    }

    /// <summary>The same is true of what lies in a sub-screen, such as the events among the kinds of quests.</summary>
    [Fact]
    public void Who_clicks_a_covered_kind_of_quests_needs_only_one_more_click()
    {
        const string Events = "期間限定のイベントを攻略できます";
        play.GoTo(Presenter.Quest);
        play.ClosePopups();
        Vector2 events = StageSearch.MiddleOf(play.Find("イベント")!) + new Vector2(90, 0);
        play.Tap("staminaBtn");
        play.Host.Run(2);
        play.Host.Click([1.0 / 30], (events, 0), (events, 0.5));
        play.Settle();
        Assert.True(play.Sees(Events), play.Describe());
    }

    /// <summary>The header, whose button leads to her profile, comes back where the close button was.</summary>
    [Fact]
    public void Six_quick_clicks_on_a_portraits_close_button_only_close_it()
    {
        play.GoTo(
            Presenter.Chara,
            new PreparetionDetailPresenterElementsModel((int)CharaSubPresenterType.Detail, Akari, [Akari], UnitType.Chara)
        );
        play.Tap("拡大");
        Vector2 close = StageSearch.MiddleOf(play.Find("maximizeCloseButton")!);
        play.Host.Click([1.0 / 30], [.. Enumerable.Range(0, 6).Select(i => (close, i * 0.25))]);
        play.Settle();
        Assert.Equal((Presenter.Chara, true), (play.Screen, play.Sees("拡大")));
    }

    /// <summary>The header appears again on each screen, with the button where she has just clicked.</summary>
    [Fact]
    public void Each_click_on_the_back_button_counts_as_soon_as_a_screen_is_there()
    {
        play.GoTo(Presenter.Profile);
        play.GoTo(Presenter.Warehouse, from: Presenter.Profile);
        Vector2 back = StageSearch.MiddleOf(play.Find("backBtn")!);
        foreach (Presenter next in (Presenter[])[Presenter.Profile, Presenter.Home])
        {
            play.Host.Tap(back);
            Assert.True(play.Host.RunUntil(() => play.Screen == next && !play.IsBusy, 3), play.Describe());
            play.Host.Run(0.1);
        }
    }

    [Theory]
    [InlineData(0.2)]
    [InlineData(0.28)]
    public void A_double_click_beside_the_list_of_banners_only_closes_it(double pause)
    {
        play.GoTo(Presenter.Gacha, new GachaPresenterElementModel(1));
        Vector2 draw = StageSearch.MiddleOf(play.Find("10回引く")!);
        play.Tap("一覧");
        play.Host.Click([1.0 / 30], (draw, 0), (draw, pause));
        play.Settle();
        Assert.Equal((false, 0), (play.Find<GachaListView>()!.IsOpen, Popups));
    }

    /// <summary>The list of events appears at once when she has seen it before, and an event lies where she clicks.</summary>
    [Fact]
    public void A_double_click_on_the_events_opens_none_of_them()
    {
        play.GoTo(Presenter.Quest);
        play.Tap("イベント");
        play.Back();
        Vector2 place = StageSearch.MiddleOf(play.Find("イベント")!);
        play.Host.Click([1.0 / 30], (place, 0), (place, 0.25));
        play.Settle();
        Assert.True(play.Sees("期間限定のイベントを攻略できます"), play.Describe());
    }

    /// <summary>A slot for a sister lies behind the guide's close button.</summary>
    [Fact]
    public void Three_steady_taps_on_a_guides_close_button_press_nothing_behind_it()
    {
        play.GoTo(Presenter.Preaparation);
        GameManager.Instance.SetSubTutorialFlgs(SubTutorialSceneType.Team, false);
        play.Tap("チーム編成");
        play.WaitFor("閉じる");
        play.Host.Run(2);
        Vector2 close = StageSearch.MiddleOf(play.Find("閉じる")!);
        play.Host.Click([1.0 / 30], (close, 0), (close, 0.5), (close, 1));
        play.Settle();
        Assert.True(play.Sees("おまかせ編成"), play.Describe());
    }
}

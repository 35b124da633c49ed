namespace VEM.Tests;

public sealed class PopupServiceTests : PopupTestBase
{
    [Fact]
    public void An_answer_comes_from_the_pressed_button_after_the_popup_has_closed()
    {
        int left = -1;
        Opened popup = new(
            Host.Await(PopupController.Show<TestPopup>(new TestModel(PopupLayer.First, true)))
                .Do(_ => left = PopupController.GetPopupLength())
        );
        Read();
        Press(2);
        Assert.Equal((0, 12, 0), (popup.Answer.Idx, popup.Button, left));
    }

    [Fact]
    public void A_popup_that_stays_answers_again_when_asked()
    {
        Opened first = Open(autoHide: false);
        Press(1);
        Press(2);
        Assert.Equal(11, first.Button);
        Opened second = new(PopupController.Resubscribe(first.Answer));
        Press(2);
        Assert.Equal(12, second.Button);
    }

    [Fact]
    public void A_hidden_popup_opens_again_with_living_buttons_and_back_key()
    {
        Opened first = Open(autoHide: false);
        Press(1);
        Host.Await(PopupController.Hide(first.Answer, dispose: false));
        Assert.Empty(BackKeys);
        Assert.Null(HitTest.Find(Host.Loop.Stage, new Vector2(600, 300)));
        Opened second = new(Host.Await(PopupController.Show(0))!);
        Read();
        Press(2);
        Assert.Equal(12, second.Button);
        Host.Await(PopupController.Hide(first.Answer, dispose: false));
        Opened third = new(Host.Await(PopupController.Show(0))!);
        Back();
        Assert.Equal(-1, third.Button);
    }

    /// <summary>Popups can be closed in any order. Here the lower one is closed first.</summary>
    [Fact]
    public void Each_answer_reaches_the_caller_that_opened_its_popup()
    {
        Opened lower = Open(layer: PopupLayer.First);
        Opened upper = Open(layer: PopupLayer.Second);
        PopupController.Remove(0);
        Host.Run(0.1);
        Assert.Equal((0, -1), (lower.Answer.Idx, lower.Button));
        Assert.Empty(upper.Answers);
        Press(1);
        Assert.Equal((1, 11), (upper.Answer.Idx, upper.Button));
    }

    [Fact]
    public void A_popup_opened_from_an_answer_has_its_own()
    {
        Opened? second = null;
        Host.Await(PopupController.Show<TestPopup>(new TestModel(PopupLayer.First, true))).Subscribe(_ => OpenNext().Forget());
        Read();
        Press(0);
        Assert.Empty(second!.Answers);
        Press(1);
        Assert.Equal(11, second.Button);

        async Task OpenNext() => second = new Opened(await PopupController.Show<TestPopup>(new TestModel(PopupLayer.First, true)));
    }

    [Fact]
    public void Hiding_all_popups_answers_their_callers_and_keeps_new_popups()
    {
        Opened[] popups = [Open(autoHide: false), Open(layer: PopupLayer.Second), Open(layer: PopupLayer.Third)];
        Task hidden = PopupController.HideAll();
        Task<Observable<IPopupData>> opening = PopupController.Show<TestPopup>(new TestModel(PopupLayer.Second, true));
        Host.Await(hidden);
        Opened next = new(Host.Await(opening));
        Host.Run(0.1);
        Assert.All(popups, popup => Assert.Equal(-1, popup.Button));
        Assert.Empty(next.Answers);
        Assert.Equal((1, 1), (PopupController.GetPopupLength(), BackKeys.Count));

        // If a caller hides its popup too late, a new popup may already use the same slot. The new one must stay open.
        Opened heir = Open(layer: PopupLayer.Third);
        Host.Await(PopupController.Hide(popups[0].Answer));
        Press(1);
        Assert.Equal((0, 11), (heir.Answer.Idx, heir.Button));
    }

    [Fact]
    public void Taking_popups_away_leaves_the_back_key_to_the_screen()
    {
        Open();
        Open(layer: PopupLayer.Second);
        PopupController.RemoveAll();
        Assert.Empty(BackKeys);
    }

    [Fact]
    public void Hiding_all_while_a_popup_is_closing_or_loading_loses_no_answer()
    {
        Opened closing = Open();
        Host.Tap(Vector2.Zero);
        Task<Observable<IPopupData>> loading = PopupController.Show<SlowPopup>(new TestModel(PopupLayer.First, true));
        Host.Await(PopupController.HideAll());
        SlowPopup.Loaded.SetResult();
        Opened loaded = new(Host.Await(loading));
        Host.Run(0.1);
        Assert.Equal((11, -1), (closing.Button, loaded.Button));
        Assert.Equal((0, false), (PopupController.GetPopupLength(), PopupController.IsOpeningPopup));
        Assert.Empty(PopupController.GetLayer(PopupLayer.First)!.Children);
    }

    sealed class SlowPopup : TestPopup
    {
        public static TaskCompletionSource Loaded { get; } = new();

        protected override async Task<bool> Build(int idx, SceneObject parent)
        {
            await Loaded.Task;
            return await base.Build(idx, parent);
        }
    }

    [Fact]
    public void A_popup_that_can_not_be_shown_answers_and_leaves_nothing()
    {
        var model = new TestModel(PopupLayer.First, true);
        Assert.Equal(-1, Open<MissingPopup>(model).Button);
        Assert.Equal((0, false, true), (PopupController.GetPopupLength(), PopupController.IsOpeningPopup, model.IsDisposed));
        Opened next = Open();
        Press(0);
        Assert.Equal(10, next.Button);
    }

    sealed class MissingPopup : TestPopup
    {
        protected override string Template => "Test/There is none";
    }

    /// <summary>
    /// A popup may have to wait for a dialog, for example if its assets fail to load, and the dialog asks whether to try again.
    /// </summary>
    [Fact]
    public void A_dialog_answers_while_the_popup_below_waits_for_it()
    {
        Task<Observable<IPopupData>> outer = PopupController.Show<AskingPopup>(new TestModel(PopupLayer.First, true));
        Host.Run(1);
        Press(1);
        Opened popup = new(Host.Await(outer));
        Press(2);
        Assert.Equal(12, popup.Button);
    }

    sealed class AskingPopup : TestPopup
    {
        protected override async Task<bool> Build(int idx, SceneObject parent)
        {
            Observable<IPopupData> question = await PopupController.Show<TestPopup>(new TestModel(PopupLayer.Second, true));
            await question.FirstAsync();
            return await base.Build(idx, parent);
        }
    }

    [Fact]
    public void Popups_take_no_press_while_another_opens()
    {
        Opened lower = Open();
        PopupController.Show<TestPopup>(new TestModel(PopupLayer.First, true)).Forget();
        Press(1);
        Assert.Empty(lower.Answers);
    }

    [Fact]
    public void Ten_popups_fit_and_the_first_free_slot_is_taken()
    {
        Opened[] popups = [.. Enumerable.Range(0, 10).Select(_ => Open())];
        Assert.Equal("over range popup cache", Assert.Throws<InvalidOperationException>(() => Open()).Message);
        Assert.Equal(10, PopupController.GetPopupLength());
        PopupController.Remove(4);
        Opened next = Open();
        Press(0);
        Assert.Equal(4, next.Answer.Idx);
        Assert.All(popups.Where((_, slot) => slot != 4), popup => Assert.Empty(popup.Answers));
    }

    [Fact]
    public void An_empty_slot_can_neither_be_hidden_nor_heard()
    {
        Assert.Equal(
            "popup cache not found",
            Assert.Throws<InvalidOperationException>(() => Host.Await(PopupController.Hide(new PopupData(3, 0)))).Message
        );
        Assert.Throws<InvalidOperationException>(() => PopupController.Resubscribe(new PopupData(3, 0)));
        Assert.Null(Host.Await(PopupController.Hide(null)));
        Assert.Null(Host.Await(PopupController.Show(3)));
    }

    [Fact]
    public void A_popup_that_finishes_its_work_is_ended_afterwards()
    {
        Opened popup = Open<BusyPopup>(new TestModel(PopupLayer.First, false));
        Press(0);
        Task hidden = PopupController.Hide(popup.Answer);
        Host.Run(1);
        Assert.Equal((false, 1), (hidden.IsCompleted, PopupController.GetPopupLength()));
        BusyPopup.Latest.IsWait = false;
        Host.Await(hidden);
        Assert.Equal(0, PopupController.GetPopupLength());
    }

    sealed class BusyPopup : TestPopup
    {
        public static BusyPopup Latest { get; private set; } = null!;

        public BusyPopup()
        {
            Latest = this;
            IsWait = true;
        }
    }

    /// <summary>A battle's menu pauses the game. When the menu closes, the game must continue at its previous speed.</summary>
    [Fact]
    public void Popups_work_over_a_game_that_stands_still()
    {
        Clock.Scale = 1.5f;
        var model = new TestModel(PopupLayer.First, false);
        Opened menu = new(
            Host.Await(
                PopupController.ShowBattle<TestPopup>(model, ignoreTimescale: true, OpenedCallBack: () => GameManager.Instance.Pause(true))
            )
        );
        Opened question = Open(layer: PopupLayer.Second);
        PressBeside();
        Assert.Equal(-1, question.Button);
        Press(1);
        Assert.Equal((11, 0), (menu.Button, Clock.Scale));
        Host.Await(PopupController.HideBattle(menu.Answer, ignoreTimescale: true));
        Assert.Equal((1.5f, 0), (Clock.Scale, PopupController.GetPopupLength()));
    }

    [Fact]
    public void The_back_key_closes_the_newest_popup_alone()
    {
        Opened lower = Open();
        Opened upper = Open(layer: PopupLayer.Second);
        Back();
        Assert.Equal(-1, upper.Button);
        Assert.Empty(lower.Answers);
        Back();
        Assert.Equal(-1, lower.Button);
    }

    static List<int> BackKeys => GameManager.Instance.AndroidController.PopupIndexList;
}

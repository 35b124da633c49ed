using VEM.Server;

namespace VEM.Tests;

/// <summary>What she draws. The button that draws lies where the results appear.</summary>
public sealed class DrawHandTests : HandTestBase
{
    [Theory]
    [MemberData(nameof(Hands))]
    public void From_a_free_draw_to_its_result(string hand) => Draw(hand, "1日1回", "1回引く", -40);

    [Theory]
    [MemberData(nameof(QuickHands))]
    public void From_ten_draws_to_their_result(string hand) => Draw(hand, "★2以上 1人確定", "10回引く", 0);

    void Draw(string hand, string topic, string name, float beside)
    {
        Ask(topic, name);
        Vector2 place = StageSearch.MiddleOf(play.Find("ガチャを引く")!) + new Vector2(beside, 0);
        Go(hand, place, () => play.Sees("ガチャトップへ"));
    }

    void Ask(string topic, string name)
    {
        play.GoTo(Presenter.Gacha, new GachaPresenterElementModel(1));
        play.Tap(name, near: topic);
    }

    /// <summary>Each tap ends a part of the new companion's entrance.</summary>
    [Theory]
    [InlineData(0.35)]
    [InlineData(0.5)]
    [InlineData(0.6)]
    public void Steady_taps_leave_time_to_read_who_has_come(double pause)
    {
        const float Visible = 0.8f;
        Ask("1日1回", "1回引く");
        play.Tap("ガチャを引く");
        double seconds = 0;
        TapUntil(
            () =>
            {
                if (play.Find("names")?.Get<TimelinePlayer>()?.Time >= Visible)
                    seconds += play.Host.FrameTime;
                return play.Sees("ガチャトップへ");
            },
            Vector2.Zero,
            pause
        );
        Assert.InRange(seconds, 0.8, 2);
    }

    /// <summary>
    /// She closes the stamp card, or the list of extra gifts, with a tap beside it. At the same place, the result below has the button that
    /// leaves it.
    /// </summary>
    [Theory]
    [InlineData(1, true, 0.25)]
    [InlineData(1, true, 0.5)]
    [InlineData(2, false, 0.5)]
    public void Steady_taps_beside_a_popup_leave_time_to_read_the_result_below(int gacha, bool hasStampCard, double pause)
    {
        GachaTrade ten = hasStampCard ? Trades.TenForPaidStones(gacha) : Trades.TenForStones(gacha);
        play.SetHeld(ten.Price);
        play.GoTo(Presenter.Gacha, new GachaPresenterElementModel(gacha));
        play.Tap(ten.Name);
        play.Tap("ガチャを引く");
        play.WaitFor("SKIP ▶▶");
        TapUntil(() => Popups > 0, StageSearch.MiddleOf(play.Find("SKIP ▶▶")!), 0.6);
        double seconds = 0;
        TapUntil(
            () =>
            {
                if (Popups == 0)
                    seconds += play.Host.FrameTime;
                return play.Sees("一覧");
            },
            new Vector2(310, -328),
            pause
        );
        Assert.InRange(seconds, 1.3, 2.5);
    }

    /// <summary>She taps through the entrances where the button that leaves the result appears.</summary>
    [Theory]
    [MemberData(nameof(QuickHands))]
    public void From_a_draw_through_its_result_and_back(string hand)
    {
        Ask("1日1回", "1回引く");
        play.Tap("ガチャを引く");
        Go(hand, new Vector2(286, -290), () => HasSeen("ガチャトップへ") && play.Sees("一覧"));
        AssertRead("ガチャトップへ");
    }

    [Theory]
    [MemberData(nameof(QuickHands))]
    public void From_a_box_to_its_prizes(string hand)
    {
        OpenBox();
        Go(hand, StageSearch.MiddleOf(play.Find("pullMultipleBtn")!), () => play.Sees("トップへ戻る"));
    }

    /// <summary>She taps where the button that leaves the prizes appears.</summary>
    [Theory]
    [MemberData(nameof(QuickHands))]
    public void From_a_box_through_its_prizes_and_back(string hand)
    {
        OpenBox();
        play.Tap("pullMultipleBtn");
        Go(hand, new Vector2(-465, -308), () => HasSeen("トップへ戻る") && !play.Sees("トップへ戻る"));
        AssertRead("トップへ戻る");
    }

    /// <summary>She has opened the event where the button lies that spends her keys.</summary>
    [Theory]
    [InlineData(0.25)]
    [InlineData(0.5)]
    [InlineData(0.6)]
    public void Steady_taps_into_a_box_pull_nothing(double pause)
    {
        bool isTapping = true;
        var place = new Vector2(422, -292);
        int key = play.Arrange(call => call.MainQuestBox()!.Items[0]);
        int held = play.Held(key);
        TapOn().Forget();
        OpenBox();
        play.Host.Run(3);
        Assert.Equal(held, play.Held(key));
        isTapping = false;
        play.Host.Run(1);
        play.Host.Tap(place);
        play.WaitFor("トップへ戻る");
        Assert.True(play.Held(key) < held);

        async Task TapOn()
        {
            for (; isTapping; await Clock.DelayReal(TimeSpan.FromSeconds(pause)))
                play.Host.Loop.Input.Press(place).Forget();
        }
    }

    /// <summary>She closes each window where a button lies that spends her keys: the last one by tapping beside it.</summary>
    [Theory]
    [InlineData("helpBtn", 50, 0.35)]
    [InlineData("effectCharaBtn", 50, 0.6)]
    [InlineData("recommendViews", 422, 0.5)]
    public void Steady_taps_that_close_a_window_over_a_box_pull_nothing(string window, float x, double pause)
    {
        var place = new Vector2(x, -285);
        OpenBox();
        int key = play.Arrange(call => call.MainQuestBox()!.Items[0]);
        int held = play.Held(key);
        play.Tap(window);
        play.Host.Run(2);
        TapUntil(() => Popups == 0, place, pause);
        for (double end = Clock.RealNow + 4; Clock.RealNow < end; play.Host.Run(pause))
            play.Host.Loop.Input.Press(place).Forget();
        Assert.Equal(held, play.Held(key));
        play.Host.Run(1);
        play.Host.Tap(place);
        play.WaitFor("トップへ戻る");
        Assert.True(play.Held(key) < held);
    }

    /// <summary>She looks at one prize after another, and closes each by tapping on the next.</summary>
    [Fact]
    public void Who_closes_the_details_of_a_prize_on_the_next_one_needs_only_one_more_tap()
    {
        OpenBox();
        play.Tap("pullMultipleBtn");
        play.WaitFor("skipBtn");
        play.Tap("skipBtn");
        play.WaitFor("トップへ戻る");
        play.Host.Run(1);
        Vector2[] prizes =
        [
            .. play.Find<BoxPrizeGridView>()!
                .Object.GetAllInChildren<BoxGachaResultIconView>()
                .Select(icon => StageSearch.MiddleOf(icon.Object)),
        ];
        play.Host.Tap(prizes[0]);
        play.Settle();
        play.Host.Run(1);
        play.Host.Click([1.0 / 30], (prizes[^1], 0), (prizes[^1], 0.5));
        play.Settle();
        Assert.Equal(1, Popups);
    }

    void OpenBox()
    {
        int running = play.Arrange(call => call.MainQuestBox()!.Id);
        play.Arrange(call => call.VisitEvent(running).Know());
        play.OpenEvent(running);
    }
}

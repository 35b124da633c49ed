/*
 * Follows a gacha draw from its confirmation through the movie and the result to the next draw,
 * the shop or the gacha's top. Tests usually call Draw, which confirms the purchase, and then
 * HurryTo, which skips ahead until a button of the result is there. A bonus or stamp card may
 * still lie over that button, so several tests run the host and go back before they tap it. What
 * the player can afford is set in the constructor, and the tests for repeats and the shop depend
 * on it.
 */
using VEM.Server;

namespace VEM.Tests;

public sealed class DrawPresentationTests : IDisposable
{
    const int Standard = 1;
    const int StepUp = 2;
    const int PaidOnly = 5;
    const string Again = "もう一度引く";
    const string ToTop = "ガチャトップへ";

    /// <summary>
    /// Besides being bought, this trade serves as a landmark: when its name appears, the top of the
    /// standard gacha is open again.
    /// </summary>
    static readonly GachaTrade ten = Trades.TenForStones(Standard);

    /// <summary>
    /// This option alone doesn't show the debug button. The client has a switch of its own in
    /// ClientSettings, which the tester's test turns on.
    /// </summary>
    readonly PlayHost play = new(options: usual => usual with { AllowsDebugDraw = true });

    public DrawPresentationTests()
    {
        GameManager.Instance.SetSubTutorialFlgs(SubTutorialSceneType.Gacha, true);
        // Give the player free stones for several draws, but paid stones for only one.
        play.SetHeld(Reward.Stones(10 * ten.Price.Count), Trades.TenForPaidStones(PaidOnly).Price);
    }

    public void Dispose() => play.Dispose();

    [Fact]
    public void A_draw_can_be_repeated_from_its_result_and_leads_back_to_the_top()
    {
        int before = play.Held(ItemTable.Stone);
        Draw(Standard, ten);
        Assert.NotNull(play.Find<GachaVideoPlayerView>());
        HurryTo(Again);
        // Counts only the cards that are running, so cards that exist but are switched off don't
        // matter.
        Assert.Equal(10, play.Find<GachaResultView>()!.Object.GetAllInChildren<GachaResultIconView>().Count(card => card.IsRunning));
        play.Tap("drawn");
        play.WaitFor("★5最大育成");
        play.Back();
        Assert.Contains($"{ItemTable.Get(ItemTable.Stone).Name}×{ten.Price.Count}", play.Texts);
        play.Tap(Again);
        Confirm();
        HurryTo(Again);
        // The draw and its repeat each cost the price once; looking at a character in between
        // costs nothing.
        Assert.Equal(before - 2 * ten.Price.Count, play.Held(ItemTable.Stone));
        play.Tap(ToTop);
        play.WaitFor(ten.Name);
    }

    [Fact]
    public void No_missions_banner_gives_a_result_away()
    {
        const string Mission = "仲間をふやそう";
        MissionProgressDataEntity[] progress =
        [
            new()
            {
                title = Mission,
                now_progress = 8,
                max_progress = 12,
            },
        ];
        // The progress arrives with the answer to the draw, before the movie has ended. A banner
        // at that moment would reveal what was drawn.
        play.Server.Interfere = name =>
            name == ApiName.GachaExecution ? new Interference { Envelope = envelope => envelope.mission_data = progress } : null;
        Draw(Standard, ten);
        // No banner may appear during the first seconds. Once the result has been reached, it must
        // come within 2 seconds.
        Assert.False(play.Host.RunUntil(() => play.Texts.Contains(Mission), seconds: 5));
        HurryTo(Again);
        Assert.True(play.Host.RunUntil(() => play.Texts.Contains(Mission), seconds: 2));
    }

    [Fact]
    public void A_step_up_gives_each_bonus_and_ends_after_its_last_step()
    {
        Draw(StepUp, Trades.TenForStones(StepUp));
        for (int step = 1; step <= 3; step++)
        {
            // Waits for the way to the top, because the button for another draw is missing after
            // the third step.
            HurryTo(ToTop);
            Assert.NotEmpty(GameManager.Instance.AndroidController.PopupIndexList);
            // At first, the popup ignores the back key and taps, because they may be meant for what was there before.
            play.Back();
            Assert.NotEmpty(GameManager.Instance.AndroidController.PopupIndexList);
            play.Host.Run(1);
            play.Back();
            Assert.Equal(step < 3, play.Sees(Again));
            // There is nothing left to repeat after the last step, so the test ends before the tap
            // below.
            if (step == 3)
                return;
            play.Tap(Again);
            Confirm();
        }
    }

    [Fact]
    public void A_paid_draw_pushes_a_stamp_before_its_buttons_answer()
    {
        Draw(Standard, Trades.TenForPaidStones(Standard));
        HurryTo(ToTop);
        Assert.NotNull(play.Find<PopupGachaStampCardView>());
        // Leaves time for the stamp to be pushed, so that the step back is accepted and closes the
        // card.
        play.Host.Run(3);
        play.Back();
        Assert.False(play.Sees(Again));
        play.Tap(ToTop);
        play.WaitFor(ten.Name);
    }

    [Fact]
    public void The_bonus_opens_over_the_stamp_card_and_a_character_on_that_leads_back_to_it()
    {
        // The character is on the stamp card only as long as this variable lives; it is disposed
        // at the end of the test.
        using var guest = Trades.InviteToCard(Yoru);
        GachaTrade paid = Trades.TenForPaidStones(PaidOnly);
        Draw(PaidOnly, paid);
        HurryTo(ToTop);
        play.Host.Run(3);
        Assert.Contains($"残り{paid.Stock - 1}回", play.Texts);
        // The stamp card and the bonus are both open, and the first step back removes only the
        // upper one.
        Assert.Equal(2, GameManager.Instance.AndroidController.PopupIndexList.Count);
        play.Back();
        play.TapStamp(RewardKind.Character);
        Assert.True(play.Host.RunUntil(() => play.Find<CharaDetailView>() is not null, seconds: 3), play.Describe());
        play.Settle();
        // Leaves the character's details. The card must still be there, and needs a step back of
        // its own.
        play.Back();
        Assert.NotNull(play.Find<PopupGachaStampCardView>());
        play.Back();
        play.Tap(ToTop);
        play.WaitFor(Trades.TenForPaidStones(PaidOnly).Name);
    }

    [Fact]
    public void A_refused_repeat_costs_nothing_and_returns_to_the_top()
    {
        Draw(Standard, ten);
        HurryTo(Again);
        play.Tap(Again);
        // The stones vanish after the repeat has been offered but before it is confirmed. The
        // client thus asks for a draw that the server has to refuse.
        play.Arrange(call => call.Pay(Reward.Stones(call.Stones())));
        Confirm();
        play.Back();
        play.WaitFor(ten.Name);
    }

    [Fact]
    public void Who_leaves_the_result_for_a_top_that_cannot_open_is_taken_home()
    {
        Draw(Standard, ten);
        HurryTo(ToTop);
        // The refusal is set only now, so the draw itself succeeds and just the return to the top
        // fails.
        play.Refuse(ApiName.GachaList, "いまはできません");
        play.Tap(ToTop);
        play.Back();
        play.Settle();
        Assert.True(play.Host.RunUntil(() => play.Screen == Presenter.Home, seconds: 5), play.Describe());
        play.WaitFor("クエスト");
    }

    [Fact]
    public void Who_cannot_pay_a_repeat_goes_to_the_shop_and_comes_back_to_the_same_gacha()
    {
        Draw(PaidOnly, Trades.TenForPaidStones(PaidOnly));
        HurryTo(ToTop);
        play.Host.Run(3);
        play.ClosePopups();
        // The constructor gave paid stones for a single draw of this gacha, so the repeat leads to
        // the shop instead of a confirmation.
        play.Tap(Again);
        play.Tap("ショップへ");
        Assert.Equal(Presenter.Shop, play.Screen);
        play.ClosePopups();
        play.WaitFor("ホーム");
        play.Back();
        // The remaining number, one lower than the stock, shows that the player is back at this
        // gacha and that only the first draw counted.
        play.WaitFor($"残り{Trades.TenForPaidStones(PaidOnly).Stock - 1}回");
    }

    [Fact]
    public void A_tester_draws_named_characters_and_an_empty_choice_is_refused()
    {
        play.GoTo(Presenter.Gacha);
        Assert.False(play.Sees("デバッグ"));
        ClientSettings.Current = ClientSettings.Current with { AllowsDebugDraw = true };
        // The screen is opened again so that it is built with the changed setting.
        play.GoTo(Presenter.Gacha);
        play.Tap("デバッグ");
        // Nothing has been chosen yet, so this draw must end in the message about the characters.
        play.Tap("引く");
        play.WaitFor("キャラクターの指定が正しくありません。");
        play.Back();
        play.Tap("デバッグ");
        play.Tap("drops");
        var first = CharacterTable.All.First();
        play.Tap($"{first.Name} : {first.Id}");
        play.Host.Tap(play.Find("引く")!);
        play.Host.Run(2);
        HurryTo(ToTop);
        Assert.Equal(
            first.Id,
            Assert.Single(((GachaExecutionRepository)RepositoryClient.Get(ApiName.DebugGachaExec)!).result.emission_list).unit_id
        );
        Assert.False(play.Sees(Again));
        play.Tap(ToTop);
        play.WaitFor(ten.Name);
    }

    [Fact]
    public void No_row_of_taps_during_a_draw_leaves_a_dead_screen()
    {
        // Plenty of stones keep the walk from running dry, as every draw costs some.
        play.Arrange(call => call.Grant(Reward.Stones(1000000), Reward.PaidStones(1000)));
        new Walk(play, Presenter.Gacha).Take(taps: 400, proof: () =>
        {
            // The taps may stop in the middle of a draw. That draw is brought to its end first,
            // because Draw starts from the gacha's top.
            if (play.Find<GachaExecutionView>() is not null)
            {
                HurryTo(ToTop);
                play.Host.Run(3);
                play.ClosePopups();
                play.Tap(ToTop);
            }
            Draw(Standard, ten);
        });
    }

    [Theory]
    [InlineData(GachaCutInPattern.None, "cut3_1.mp4", true)]
    [InlineData(GachaCutInPattern.Single, "cut3_2.mp4", true)]
    [InlineData(GachaCutInPattern.All, "cut3_3.mp4", true)]
    [InlineData(GachaCutInPattern.All, "lost.mp4", false)]
    public void A_movie_ends_by_itself_and_one_with_a_cut_missing_is_left_out(GachaCutInPattern pattern, string lastCut, bool plays)
    {
        var view = SourceContent
            .Template(play.Host, GachaExecutionView.Template)!
            .Instantiate<GachaExecutionView>(play.Host.Loop.Stage.Root);
        (bool hasBegun, bool hasCutIn) = (false, false);
        // One missing cut is enough to leave out the whole movie: it never begins, yet its task
        // still completes without an error.
        var movie = new GachaMovieData(["cut1.mp4", "cut2_1.mp4", lastCut], pattern);
        Task run = view.playerView.MoviePlay(movie, () => hasBegun = true, () => Task.CompletedTask, view.Gone);
        play.Host.RunUntil(() =>
        {
            // The cut-in may be gone again when the movie ends, so each pass of the loop looks for
            // it and a single sighting counts.
            hasCutIn |= play.Find<GachaCutinAnim>() is not null;
            return run.IsCompleted;
        });
        Assert.True(run.IsCompletedSuccessfully);
        Assert.Equal((plays, plays && pattern != GachaCutInPattern.None), (hasBegun, hasCutIn));
    }

    [Fact]
    public void The_tutorials_draw_is_redrawn_met_again_and_owned_once_it_is_fixed()
    {
        // The server's book and the client's manager each hold the tutorial's progress, so both
        // are set to the same step.
        play.Arrange(call => call.Player.Get<TutorialBook>().TutorialStep = (int)ITutorialManageModel.Progress.Mypage);
        TutorialManager.Instance.InjectProgress((int)ITutorialManageModel.Progress.Mypage);
        var waiting = play.Host.Await(RepositoryClient.Get<RequestBase, GachaExecutionRepository>(ApiName.TutorialGachaExec, new()))!;
        play.GoTo(Presenter.Gacha, new TutorialGachaResultElementsModel(waiting));
        Assert.True(play.Host.RunUntil(() => play.Sees("引き直す"), seconds: 2));
        play.Settle();
        play.Tap("引き直す");
        Confirm();
        HurryTo("確定");
        play.Tap("確定");
        // Steps back from the question whether to keep the result. The draw may be fixed only
        // after "はい".
        play.Back();
        Assert.False(play.Arrange(call => call.Player.Get<TutorialDrawBook>().IsFixed));
        play.Tap("確定");
        play.Tap("はい");
        play.Host.Run(2);
        Assert.True(play.Arrange(call => call.Player.Get<TutorialDrawBook>().IsFixed));
        Assert.True(TutorialManager.Instance.GetCurrentProgress() >= (int)ITutorialManageModel.Progress.Gacha);
        Assert.Equal(1, GameManager.Instance.SaveManager.GetValue(SaveManager.Key.SelectTeamId));
    }

    /// <summary>
    /// Returns soon after the confirmation, while the movie may still be running. Callers that need
    /// the result go on with HurryTo.
    /// </summary>
    void Draw(int gacha, GachaTrade trade)
    {
        play.GoTo(Presenter.Gacha, new GachaPresenterElementModel(gacha));
        play.Tap(trade.Name);
        Confirm();
    }

    /// <summary>
    /// Doesn't check that a draw has begun, so it also serves for the repeat that the server
    /// refuses.
    /// </summary>
    void Confirm()
    {
        play.Host.Tap(play.Find("ガチャを引く")!);
        play.Host.Run(2);
    }

    /// <summary>Skips the movie and the entrances of the characters, until this button of the result appears.</summary>
    void HurryTo(string button)
    {
        // Taps the skip button or, where there is none, the draw's view itself. The loop stops as
        // soon as the result exists and makes at most 400 taps; if the result is already there,
        // only the wait for the button remains.
        for (int tap = 0; tap < 400 && play.Find<GachaResultView>() is null; tap++)
        {
            play.Host.Tap(play.Find("SKIP ▶▶") ?? play.Find<GachaExecutionView>()!.Object);
            play.Host.Run(0.4);
        }
        play.WaitFor(button);
    }
}

using VEM.Battle;
using VEM.Novel;
using VEM.Rules.Battle;
using VEM.Server;
using VEM.Story;
using static VEM.Tutorial.ITutorialManageModel;

namespace VEM.Tests;

/// <summary>What comes after a fight.</summary>
public sealed class FightHandTests : HandTestBase
{
    const int Starfall = 300001;
    const int Ticket = 26301;

    /// <summary>Opens the sortie screen of the event's fight, and returns the place of its start button.</summary>
    Vector2 PrepareStarfall()
    {
        DateTime start = play.Arrange(call => call.RunOf(EventTable.Get(Starfall).Period).Next().FirstMinute);
        play.Time.Advance(start.AddHours(12) - play.Arrange(call => call.Now));
        play.Arrange(call => call.VisitEvent(Starfall).Know());
        play.OpenEvent(Starfall);
        play.Tap("challengeBtn");
        play.Host.Run(1);
        return StageSearch.MiddleOf(play.Find("Start")!);
    }

    void Win()
    {
        play.Host.FrameTime = 1.0 / 10;
        Assert.True(play.Host.RunUntil(() => play.Sees("VICTORY"), 3600), play.Describe());
        play.Host.FrameTime = 1.0 / 30;
    }

    [Theory]
    [MemberData(nameof(QuickHands))]
    public void From_a_lesson_into_its_story(string hand)
    {
        TutorialManager guide = GameManager.Instance.TutorialManager;
        play.Player.Get<TutorialBook>().TutorialStep = (int)Progress.Prologue_1;
        guide.InjectProgress((int)Progress.Prologue_1);
        var order = new BattleStartRequestEntity { stage_id = guide.GetBattleData(0).StageId, team_id = guide.GetBattleData(0).TeamId };
        BattleStage stage = play.Fight(
            new BattlePresenterElementsModel(play.Arrange(call => call.BeginBattle(order, isPractice: true))) { IsMockBattle = true }
        );
        play.ReadsScenarios = true;
        Assert.True(
            play.Host.RunUntil(
                () =>
                {
                    play.TapAny("eventView", "AttackButton");
                    return stage.Main.EndStatus != BattleEndStatus.None;
                },
                600
            )
        );
        HashSet<ScenarioCommand> pages = [];
        Go(hand, Vector2.Zero, () =>
        {
            if (AdventureController.View?.AdvEngine.Player is { IsPlaying: true, Current: { Kind: WaitKind.Text } page })
                pages.Add(page);
            return pages.Count > 2;
        });
    }

    /// <summary>The ring appears while she still taps on the button that has started the fight.</summary>
    [Theory]
    [InlineData(0.12)]
    [InlineData(0.25)]
    [InlineData(0.5)]
    [InlineData(0.6)]
    public void Steady_taps_neither_spend_the_ring_nor_hit_it_by_chance(double pause)
    {
        ZORBattleQTE ring = play.Fight("forest-3").battleQTE;
        Assert.True(play.Host.RunUntil(() => !ring.IsMoving));
        var start = new Vector2(542, -264);
        play.Host.Loop.Input.Press(start).Forget();
        play.Host.Run(pause);
        ring.Play(_ => { });
        TapUntil(() => !ring.IsMoving, start, pause);
        Assert.Equal(TimingTap.EndScale, ring.RingScale);
    }

    /// <summary>She knows where the start button will be, and taps there while the screen loads.</summary>
    [Theory]
    [InlineData(0.25)]
    [InlineData(0.35)]
    [InlineData(0.6)]
    public void Quick_taps_start_a_fight_without_a_pause(double pause)
    {
        Open(1, 1);
        Vector2 start = StageSearch.MiddleOf(play.Find("Start")!);
        play.GoTo(Presenter.Quest, Link(ChapterId(1)));
        play.Host.Tap(play.Find("ステージ 1")!);
        play.Host.Run(0.1);
        TapUntil(() => play.Sees("Start"), start, pause);
        double seen = Clock.RealNow;
        TapUntil(() => FadeManager.Instance.IsFading, start, pause);
        Assert.InRange(Clock.RealNow - seen, 0, 1);
    }

    /// <summary>The screen fades out before it changes, and she already taps on.</summary>
    [Theory]
    [InlineData(0.25)]
    [InlineData(0.4)]
    public void Quick_taps_start_an_events_fight_without_a_pause(double pause)
    {
        Vector2 place = PrepareStarfall();
        play.Back();
        play.WaitFor("challengeBtn");
        play.Host.Run(1);
        play.Host.Tap(play.Find("challengeBtn")!);
        play.Host.Run(0.1);
        TapUntil(() => play.Sees("Start"), place, pause);
        double seen = Clock.RealNow;
        TapUntil(() => FadeManager.Instance.IsFading, place, pause);
        Assert.InRange(Clock.RealNow - seen, 0, 1);
    }

    [Theory]
    [MemberData(nameof(QuickHands))]
    public void From_an_events_fight_to_its_top(string hand)
    {
        Vector2 place = PrepareStarfall();
        play.Tap("Start");
        Win();
        int tickets = play.Held(Ticket);
        bool hasArrived = false;
        Go(hand, place, () =>
        {
            hasArrived |= play.Sees("challengeBtn") && !play.IsBusy && Popups == 0 && HasSeen("討伐報酬獲得");
            // She may go on to the next fight's team, but not start it.
            return hasArrived && play.Screen == Presenter.Quest;
        });
        AssertRead("獲得報酬");
        AssertRead("討伐報酬獲得");
        Assert.Equal(tickets, play.Held(Ticket));
    }

    [Theory]
    [MemberData(nameof(QuickHands))]
    public void From_a_quests_fight_to_its_last_choice(string hand)
    {
        Open(2, 1);
        play.Tap("Start");
        Win();
        int stamina = Stamina;
        Go(hand, new Vector2(0, 350), () => play.Sees("goToHomeNext"));
        AssertRead("獲得報酬");
        Assert.Equal(stamina, Stamina);
    }

    /// <summary>The button that starts the next fight lies where she taps through the rewards.</summary>
    [Theory]
    [MemberData(nameof(QuickHands))]
    public void From_a_skipped_fight_to_the_next(string hand)
    {
        Open(1, 1);
        Vector2 place = StageSearch.MiddleOf(play.Find("Start")!);
        play.Tap("スキップ");
        play.Tap("スキップ", near: "キャンセル");
        Go(hand, place, () => HasSeen("タップして閉じる") && play.Find<StageSkipRewardView>() is null && play.Screen == Presenter.Quest);
        AssertRead("獲得報酬");
    }

    /// <summary>The button that leads on lies where she attacks.</summary>
    [Theory]
    [MemberData(nameof(QuickHands))]
    public void From_a_lost_fight_through_its_hints(string hand)
    {
        play.Fight("shore-1", adjust: setUp => setUp.player_team_hp = 1);
        Go(hand, new Vector2(542, -264), () => play.Screen != Presenter.Battle);
        AssertRead("再挑戦", 1.5);
    }
}

using VEM.Battle;
using VEM.Rules.Battle;
using VEM.Server;
using static VEM.Rules.Battle.TutorialPhase;

namespace VEM.Tests;

public sealed class BattleLessonTests : BattleSceneTestBase
{
    static readonly string[] moves =
    [
        "eventView",
        "TimingTap",
        "Ex1Button",
        "ChargeButton",
        "UnisonButton",
        "AttackButton",
        "Leader1",
        "Target2",
    ];

    [Theory]
    [InlineData(0, 1, 2, Battle_0_Auto)]
    [InlineData(1, 5, 6, Battle_1_End)]
    [InlineData(2, 6, 7, Battle_2_End)]
    [InlineData(3, 7, 8, Battle_3_End)]
    public void Who_does_what_is_allowed_hears_every_lesson_wins_and_goes_on(int battle, int step, int stepAfterwards, TutorialPhase last)
    {
        TutorialManager guide = GameManager.Instance.TutorialManager;
        play.Player.Get<TutorialBook>().TutorialStep = step;
        guide.InjectProgress(step);
        play.StandInFor(Presenter.TutorialCheck);
        play.Host.FrameTime = 1.0 / 20;
        var order = new BattleStartRequestEntity
        {
            stage_id = guide.GetBattleData(battle).StageId,
            team_id = guide.GetBattleData(battle).TeamId,
        };
        BattleStage stage = play.Fight(
            new BattlePresenterElementsModel(play.Arrange(call => call.BeginBattle(order, isPractice: true))) { IsMockBattle = true }
        );

        double deadline = Clock.RealNow + 150;
        PlayOut(stage, hand: () =>
        {
            play.TapAny(moves);
            Assert.True(Clock.RealNow < deadline, $"It drags on in {stage.Main.Scene}, at {stage.Object.Get<ZORBattleTutorial>()!.Phase}.");
        });
        Assert.Equal((BattleEndStatus.Win, last), (stage.Main.EndStatus, stage.Object.Get<ZORBattleTutorial>()!.PlayedPhase));
        Until(() =>
        {
            play.Host.Tap(Vector2.Zero);
            play.TapAny("goToHomeNext");
            return play.Screen == Presenter.TutorialCheck;
        });
        Assert.Equal(stepAfterwards, play.Player.Get<TutorialBook>().TutorialStep);
    }

    /// <summary>Opens the help menu, and starts the practice battle that explains how to charge.</summary>
    BattleStage Rehearse()
    {
        play.Host.FrameTime = 1.0 / 20;
        play.GoTo(Presenter.Home);
        play.Tap("homeBtns");
        play.Tap("ヘルプ");
        play.Tap("バトルのけいこ");
        play.Tap("チャージ");
        Until(() => play.Find<BattleStage>() is { IsFighting: true });
        return play.Find<BattleStage>()!;
    }

    [Fact]
    public void A_repeated_lesson_can_be_left()
    {
        BattleStage stage = Rehearse();
        Until(() =>
        {
            play.TapAny("eventView", "TimingTap");
            return stage.commandSelect.Step is not null && !play.Sees("eventView");
        });
        play.Host.Tap(stage.systemView.Object.Child("menuButton")!);
        play.Settle();
        play.Tap("リタイア");
        play.Tap("リタイア");
        Until(() => play.Screen == Presenter.Home);
        Assert.Null(GameManager.Instance.TutorialManager.AskedTouch);
    }

    [Fact]
    public void Who_has_skipped_a_lesson_can_take_it_from_the_help()
    {
        BattleStage stage = Rehearse();
        int step = GameManager.Instance.TutorialManager.GetCurrentProgress();
        PlayOut(stage, hand: () => play.TapAny(moves));
        Assert.Equal(Battle_2_End, stage.Object.Get<ZORBattleTutorial>()!.PlayedPhase);
        Until(() =>
        {
            play.Host.Tap(Vector2.Zero);
            return play.Screen == Presenter.Home;
        });
        Assert.Equal(step, GameManager.Instance.TutorialManager.GetCurrentProgress());
    }
}

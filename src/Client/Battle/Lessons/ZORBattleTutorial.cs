using VEM.Rules.Battle;
using static VEM.Tutorial.ITutorialManageModel;

namespace VEM.Battle;

/// <summary>
/// The script of the four tutorial battles. A lesson shows a message, points at something, and waits for the only possible input. The
/// numbers in the lessons are those of the tutorial's messages and cursors.
/// </summary>
public sealed partial class ZORBattleTutorial : BattleView, IBattleTutorial
{
    /// <summary>For each battle: the tutorial step that it completes, and its first lesson.</summary>
    static readonly (Progress Step, TutorialPhase First)[] battles =
    [
        (Progress.DemoBattle, TutorialPhase.Battle_0_Auto),
        (Progress.Battle_1, TutorialPhase.Battle_1_AttackBtn),
        (Progress.Battle_2, TutorialPhase.Battle_2_Qte),
        (Progress.Battle_3, TutorialPhase.Battle_3_Rumble),
    ];

    public TutorialBattle Battle { get; private set; }
    public TutorialPhase Phase { get; private set; }
    public TutorialPhase PlayedPhase { get; private set; }

    /// <summary>The player's next tutorial battle; null after the last one.</summary>
    public static TutorialBattle? Due =>
        Array.FindIndex(battles, battle => Guide.GetCurrentProgress() < (int)battle.Step) is >= 0 and var index
            ? (TutorialBattle)index
            : null;

    static TutorialManager Guide => GameManager.Instance.TutorialManager;

    /// <summary>Saves that a battle is finished, even if its script was not played to the end.</summary>
    /// <returns>False if it could not be saved. The player has been told.</returns>
    public static Task<bool> Complete(TutorialBattle battle) => Guide.UpdateProgress((int)battles[(int)battle].Step);

    public ZORBattleTutorial InitPhase(TutorialBattle battle)
    {
        Battle = battle;
        PlayedPhase = Phase = battles[(int)battle].First;
        Gone.Register(() => GameManager.Existing?.TutorialManager.HideOverlay());
        return this;
    }

    public void RunTutorial(Action onEnd)
    {
        Run().Forget();

        async Task Run()
        {
            do
            {
                PlayedPhase = Phase;
                Screen.commandSelect.Allow();
                await Lesson();
                Guide.HideOverlay();
                Phase++;
            } while (FollowsOn(Phase));
            onEnd();
        }
    }

    /// <summary>Returns whether a lesson starts directly after the previous one, and not at a certain point of the fight.</summary>
    static bool FollowsOn(TutorialPhase phase) =>
        phase
            is TutorialPhase.Battle_1_EnemySelect
                or TutorialPhase.Battle_1_ExEnemySelect
                or TutorialPhase.Battle_1_EXSkillSelect
                or TutorialPhase.Battle_1_EXSkillPush
                or TutorialPhase.Battle_2_QteTouch
                or TutorialPhase.Battle_3_Stan2
                or TutorialPhase.Battle_3_UnisonLeader
                or TutorialPhase.Battle_3_UnisonEnemy;

    Task Tell(params int[] messages) => Guide.Tell(messages, Gone);

    /// <summary>Points at what the player should do, until it has been done.</summary>
    async Task Prompt(int cursor, int? message, Func<bool> isDone)
    {
        await Task.WhenAll(Guide.ShowCursor(cursor), Guide.ShowMessageBox(message ?? cursor));
        await Until(isDone);
    }

    Task Until(Func<bool> test) => Clock.Until(test, Gone);
}

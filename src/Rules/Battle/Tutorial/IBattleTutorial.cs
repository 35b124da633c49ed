namespace VEM.Rules.Battle;

/// <summary>
/// The script of a tutorial battle. The rules call it at each point where a lesson can start. Delaying an animation, the skill picker or
/// the start tap for a lesson is up to the script and the stage.
/// </summary>
public interface IBattleTutorial
{
    TutorialBattle Battle { get; }

    /// <summary>The current or the next lesson.</summary>
    TutorialPhase Phase { get; }

    /// <summary>The lesson that was started last, also if another lesson has started it.</summary>
    TutorialPhase PlayedPhase { get; }

    /// <summary>Plays <see cref="Phase"/> and the lessons that follow directly.</summary>
    void RunTutorial(Action onEnd);
}

namespace VEM.Rules.Battle;

/// <summary>
/// The script of a teaching battle. The rules hand it the word where a lesson may begin; to hold an effect, the picker or the
/// tap for a lesson is between the script and the stage.
/// </summary>
public interface IBattleTutorial
{
    TutorialBattle Battle { get; }

    /// <summary>The lesson that is being played, or comes next.</summary>
    TutorialPhase Phase { get; }

    /// <summary>The lesson that was begun last, also by another lesson.</summary>
    TutorialPhase PlayedPhase { get; }

    /// <summary>Plays <see cref="Phase"/>, and the lessons that it leads to.</summary>
    void RunTutorial(Action onEnd);
}

namespace VEM.Server;

/// <summary>The terms that a player has accepted, and the player's progress in the tutorial.</summary>
[Document("beginning")]
public sealed class TutorialBook
{
    public const int TutorialEnd = 1000;

    /// <summary>The last step that the player has completed.</summary>
    public int TutorialStep { get; set; }
    public bool HasAgreed { get; set; }

    public bool IsInTutorial() => TutorialStep < TutorialEnd;
}

namespace VEM.SceneManagement;

/// <summary>
/// Refuses presses in a sub-screen that has just appeared, if they were meant for what was there before: the second half of a double click
/// would open what lies there now.
/// </summary>
sealed class SubScreenGate : Component, IPressGate
{
    /// <summary>Begins whenever another sub-screen appears, and when its view says that new buttons have appeared in it.</summary>
    public EarlyTapGuard Guard { get; } = new();

    bool IPressGate.Admits(SceneObject hit) => !Guard.IsForBefore;
}

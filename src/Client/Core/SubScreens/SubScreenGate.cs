namespace VEM.SceneManagement;

/// <summary>
/// Refuses presses in a sub-screen that has just appeared, if they were meant for what was there before: the second half of a double click
/// would open what lies there now.
/// </summary>
sealed class SubScreenGate : Component, IPressGate
{
    readonly EarlyTapGuard guard = new();

    /// <summary>Notes that another sub-screen can be seen from now on.</summary>
    public void Appear() => guard.Begin();

    bool IPressGate.Admits(SceneObject hit) => !guard.IsForBefore;
}

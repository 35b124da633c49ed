namespace VEM.SceneManagement;

/// <summary>
/// Refuses presses in a sub-screen that has just appeared, if they continue a series from before: the second half of a double click would open
/// what lies there, and a steady tap on a popup's close button would press what was behind it.
/// </summary>
sealed class SubScreenGate : Component, IPressGate
{
    /// <summary>Begins whenever another sub-screen appears.</summary>
    public EarlyTapGuard Guard { get; } = new();

    bool IPressGate.Admits(SceneObject hit) => !Guard.IsForBefore && !PopupController.IsForWindow;
}

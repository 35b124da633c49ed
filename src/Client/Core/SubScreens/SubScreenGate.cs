namespace VEM.SceneManagement;

/// <summary>
/// Refuses presses in a sub-screen that has just appeared, if they continue a series from before: the second half of a double click would open
/// what lies there, and a steady tap on a popup's close button would press what was behind it.
/// </summary>
sealed class SubScreenGate : Component, IPressGate
{
    readonly EarlyTapGuard guard = new();
    bool isCovered;

    /// <summary>Notes that another sub-screen can be seen from now on.</summary>
    public void Appear() => guard.Begin();

    /// <summary>
    /// Notices when the player has closed the last popup in its window, because the sub-screen appears again then where the window was. Who has
    /// clicked beside the window could see the sub-screen, and means the button that she clicks again.
    /// </summary>
    protected override void Update()
    {
        bool wasCovered = isCovered;
        isCovered = PopupController.GetPopupLength() > 0;
        if (wasCovered && !isCovered && GameLoop.Current.Input.LastPress.IsInSeriesOf(PopupController.PressInside))
            Appear();
    }

    bool IPressGate.Admits(SceneObject hit) => !guard.IsContinued;
}

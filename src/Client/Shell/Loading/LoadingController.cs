namespace VEM.Loading;

/// <summary>
/// The overlay that covers the screen while the client waits. Calls aren't counted: the last one wins, and one <see cref="Hide"/> ends any
/// number of <see cref="Show"/>.
/// </summary>
public static class LoadingController
{
    /// <summary>How long a wait must last before the overlay appears.</summary>
    public static readonly TimeSpan OverlayDelay = TimeSpan.FromSeconds(0.15);

    static LoadingPresenter presenter = new();
    static bool isInitialized;

    /// <returns>False if the overlay's template is missing.</returns>
    public static bool Initialize(SceneObject parent)
    {
        isInitialized = true;
        presenter = new LoadingPresenter();
        return presenter.Initialize(parent);
    }

    /// <summary>Shows the overlay. The task ends when the screen is covered.</summary>
    public static Task Show(ILoading request) => presenter.Show(request);

    public static Task Hide() => presenter.Hide();

    /// <summary>
    /// Shows the overlay while something loads that the player may leave meanwhile, such as a web page. The task ends when the screen is
    /// covered.
    /// </summary>
    /// <returns>A function that hides the overlay, unless it was shown or hidden again meanwhile.</returns>
    public static Task<Func<Task>> Cover(ILoading request) => presenter.Cover(request);

    /// <summary>
    /// Shows the small overlay if the server's answer takes long. Only for code outside of presenters: a presenter's <c>Fetch</c> does this
    /// automatically.
    /// </summary>
    public static async Task CoverLate(CancellationToken answered)
    {
        if (await Clock.DelayReal(OverlayDelay, answered).IsCanceled() || IsCovering)
            return;
        Func<Task> hide = await Cover(new LoadingModel(LoadingType.Simple));
        await Clock.Until(() => answered.IsCancellationRequested, CancellationToken.None);
        await hide();
    }

    /// <summary>Hides the overlay, so that the player can answer a question. The task ends when it has disappeared.</summary>
    /// <returns>
    /// A function that shows the overlay again. It does nothing if the overlay was shown or hidden meanwhile, or if only
    /// <see cref="Cover"/> had shown it.
    /// </returns>
    public static Task<Func<Task>> Interrupt() => presenter.Interrupt();

    /// <summary>Returns whether the overlay is fully shown, from the end of its entrance to the end of its exit.</summary>
    public static bool IsLoadingPlay() => presenter.IsLodingPlay();

    /// <summary>Returns whether the overlay is visible, even if it is just appearing or disappearing.</summary>
    public static bool IsShow() => presenter.IsShow();

    /// <summary>Whether the overlay is shown or appearing. False while it disappears.</summary>
    public static bool IsCovering => presenter.IsCovering;

    /// <summary>Whether the overlay or a fade covers the screen, so that the player can't do anything.</summary>
    public static bool MustPlayerWait => IsShow() || FadeManager.Existing is { IsFade: true };

    /// <summary>Returns the kind of overlay that is shown.</summary>
    public static LoadingType GetLoadingType() => presenter.GetLoadingType();

    public static bool IsInitialized() => isInitialized;

    /// <summary>Returns the parent object of the overlay.</summary>
    public static SceneObject? GetParent() => presenter.GetParent();

    /// <summary>Sets whether the overlay adapts to the shape of the window.</summary>
    public static void EnabledOverlayUIManager(bool isEnabled) => presenter.EnabledOverlayUIManager(isEnabled);
}

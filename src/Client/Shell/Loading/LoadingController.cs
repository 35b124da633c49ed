namespace VEM.Loading;

/// <summary>
/// The overlay that covers the screen while the client waits. Calls aren't counted: the last one wins, and one <see cref="Hide"/> ends any
/// number of <see cref="Show"/>.
/// </summary>
public static class LoadingController
{
    /// <summary>Waits that end sooner show no overlay.</summary>
    public static readonly TimeSpan Patience = TimeSpan.FromSeconds(0.15);

    static LoadingPresenter presenter = new();
    static bool isInitialized;

    /// <returns>False when the overlay's template is missing.</returns>
    public static bool Initialize(SceneObject parent)
    {
        isInitialized = true;
        presenter = new LoadingPresenter();
        return presenter.Initialize(parent);
    }

    /// <summary>Shows the overlay. The task ends when the screen is covered.</summary>
    public static Task Show(ILoading request) => presenter.Show(request);

    public static Task Hide() => presenter.Hide();

    /// <summary>Shows the overlay for something that the player may leave behind. The task ends when the screen is covered.</summary>
    /// <returns>A function that hides it, unless it was shown or hidden meanwhile.</returns>
    public static Task<Func<Task>> Cover(ILoading request) => presenter.Cover(request);

    /// <summary>Shows the small overlay while an answer takes long. For calls outside of presenters, whose <c>Fetch</c> does so by itself.</summary>
    public static async Task CoverLate(CancellationToken answered)
    {
        if (await Clock.DelayReal(Patience, answered).IsCanceled() || IsCovering)
            return;
        Func<Task> hide = await Cover(new LoadingModel(LoadingType.Simple));
        await Clock.Until(() => answered.IsCancellationRequested);
        await hide();
    }

    /// <summary>Hides the overlay for a question to the player. The task ends when it has disappeared.</summary>
    /// <returns>A function that shows it again, unless it was shown or hidden meanwhile, or was only there for <see cref="Cover"/>.</returns>
    public static Task<Func<Task>> Interrupt() => presenter.Interrupt();

    /// <summary>Whether the overlay is fully shown, from the end of its entrance to the end of its exit.</summary>
    public static bool IsLoadingPlay() => presenter.IsLodingPlay();

    /// <summary>Whether the overlay is visible, also during its entrance and exit.</summary>
    public static bool IsShow() => presenter.IsShow();

    /// <summary>Whether the overlay is shown or appearing. False while it disappears.</summary>
    public static bool IsCovering => presenter.IsCovering;

    /// <summary>Whether the overlay or a fade keeps the player from acting.</summary>
    public static bool MustPlayerWait => IsShow() || FadeManager.Existing is { IsFade: true };

    /// <summary>The kind of overlay that is shown.</summary>
    public static LoadingType GetLoadingType() => presenter.GetLoadingType();

    public static bool IsInitialized() => isInitialized;

    /// <summary>The parent object of the overlay.</summary>
    public static SceneObject? GetParent() => presenter.GetParent();

    /// <summary>Whether the overlay adapts to the shape of the window.</summary>
    public static void EnabledOverlayUIManager(bool isEnabled) => presenter.EnabledOverlayUIManager(isEnabled);
}

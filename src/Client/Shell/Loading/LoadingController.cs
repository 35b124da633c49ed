namespace VEM.Loading;

/// <summary>
/// The overlay that covers the screen while the client waits. It doesn't count its callers: the last one who spoke wins,
/// and one <see cref="Hide"/> ends any number of <see cref="Show"/>.
/// </summary>
public static class LoadingController
{
    static LoadingPresenter presenter = new();
    static bool isInitialized;

    /// <returns>False when the overlay's template is missing.</returns>
    public static bool Initialize(SceneObject parent)
    {
        isInitialized = true;
        presenter = new LoadingPresenter();
        return presenter.Initialize(parent);
    }

    /// <summary>Shows the overlay; the task ends when the screen is covered.</summary>
    public static Task Show(ILoading request) => presenter.Show(request);

    public static Task Hide() => presenter.Hide();

    /// <summary>Takes the overlay away for a question to the player; the task ends when it is gone.</summary>
    /// <returns>Brings it back, unless somebody has shown or hidden it meanwhile: then nobody waits under it any more.</returns>
    public static Task<Func<Task>> Interrupt() => presenter.Interrupt();

    /// <summary>Whether the overlay stands, from the end of its entrance to the end of its exit.</summary>
    public static bool IsLoadingPlay() => presenter.IsLodingPlay();

    /// <summary>Whether any of the overlay is on screen, its entrance included.</summary>
    public static bool IsShow() => presenter.IsShow();

    /// <summary>Whether the overlay stands or comes; not while it goes.</summary>
    public static bool IsCovering => presenter.IsCovering;

    /// <summary>Whether the overlay or a fade keeps the player from acting.</summary>
    public static bool MustPlayerWait => IsShow() || FadeManager.Existing is { IsFade: true };

    /// <summary>The kind that stands; none while none does.</summary>
    public static LoadingType GetLoadingType() => presenter.GetLoadingType();

    public static bool IsInitialized() => isInitialized;

    /// <summary>The object that the overlay hangs under.</summary>
    public static SceneObject? GetParent() => presenter.GetParent();

    /// <summary>Whether the overlay follows the window's shape.</summary>
    public static void EnabledOverlayUIManager(bool isEnabled) => presenter.EnabledOverlayUIManager(isEnabled);
}

namespace VEM.Loading;

public enum LoadingType
{
    None = -1,
    Full = 0,
    Simple = 1,
    Max = 2,
}

public interface ILoading
{
    LoadingType Type { get; }
}

public sealed class LoadingModel(LoadingType type) : ILoading
{
    public LoadingType Type => type;
}

public static class LoadingController
{
    static SceneObject? parent;

    public static bool Initialize(SceneObject loadingCanvas) => (parent = loadingCanvas) is not null;

    public static Task Show(ILoading request) => Task.CompletedTask;

    public static Task Hide() => Task.CompletedTask;

    public static bool IsLoadingPlay() => false;

    public static bool IsShow() => false;

    public static bool IsInitialized() => parent is not null;

    public static LoadingType GetLoadingType() => LoadingType.None;

    public static SceneObject? GetParent() => parent;

    public static void EnabledOverlayUIManager(bool isEnabled) { }
}

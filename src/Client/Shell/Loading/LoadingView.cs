namespace VEM.Loading;

/// <summary>One kind of overlay.</summary>
public interface ILoadingBaseSubView
{
    void Initialize();

    /// <summary>Fades it in from its present state.</summary>
    Task Show(CancellationToken stop);
    Task Hide(CancellationToken stop);
}

/// <summary>The overlay. Only one kind is on screen at a time.</summary>
[FromTemplate]
public class LoadingView : Component
{
    /// <summary>One for each <see cref="LoadingType"/>.</summary>
    SceneObject[] subViewObjs = null!;

    [FromTemplate(Optional = true)]
    ZORBattleOverlayUIManager? overlayUIManager;

    ILoadingBaseSubView[] subViews = [];

    /// <summary>The kind on screen, from the start of its entrance to the end of its exit.</summary>
    public LoadingType CurrentLoadingType { get; private set; } = LoadingType.None;

    public void Initialize()
    {
        subViews = [.. subViewObjs.Select(each => each.Get<ILoadingBaseSubView>()!)];
        foreach (ILoadingBaseSubView subView in subViews)
            subView.Initialize();
    }

    public Task Show(LoadingType type, CancellationToken stop)
    {
        CurrentLoadingType = type;
        return type == LoadingType.None ? Task.CompletedTask : subViews[(int)type].Show(stop);
    }

    public async Task Hide(CancellationToken stop)
    {
        if (CurrentLoadingType != LoadingType.None)
            await subViews[(int)CurrentLoadingType].Hide(stop);
        CurrentLoadingType = LoadingType.None;
    }

    public void EnabledOverlayUIManager(bool isEnabled)
    {
        if (overlayUIManager is not null)
            overlayUIManager.Enabled = isEnabled;
    }
}

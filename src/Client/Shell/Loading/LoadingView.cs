namespace VEM.Loading;

/// <summary>One kind of the loading overlay.</summary>
public interface ILoadingBaseSubView
{
    void Initialize();

    /// <summary>Fades the overlay in from its current opacity.</summary>
    Task Show(CancellationToken stop);
    Task Hide(CancellationToken stop);
}

/// <summary>The loading overlay. Only one kind is visible at a time.</summary>
[FromTemplate]
public class LoadingView : Component
{
    /// <summary>One overlay for each <see cref="LoadingType"/>.</summary>
    SceneObject[] subViewObjs = null!;

    [FromTemplate(Optional = true)]
    ZORBattleOverlayUIManager? overlayUIManager;

    ILoadingBaseSubView[] subViews = [];

    /// <summary>The kind that is visible, from the start of its entrance to the end of its exit.</summary>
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

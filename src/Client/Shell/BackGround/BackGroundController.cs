namespace VEM.BackGround;

/// <summary>
/// The background of the screens outside battle. A screen chooses it by the screen's kind, or by the name or the path of a picture. The old
/// picture stays until the new one has loaded.
/// </summary>
public static class BackGroundController
{
    static BackGroundPresenter? presenter;

    /// <summary>The kind of screen whose picture was set last; None after a picture was chosen by its name.</summary>
    public static BackGroundType CurrentType { get; private set; }

    /// <returns>False if the background's template is missing.</returns>
    public static Task<bool> Initialize(SceneObject parent)
    {
        presenter?.Destroy();
        presenter = new BackGroundPresenter();
        CurrentType = BackGroundType.None;
        return presenter.Initialize(parent);
    }

    public static Task UpdateBackGround(BackGroundType type)
    {
        CurrentType = type;
        return presenter?.UpdateBackGround(type) ?? Task.CompletedTask;
    }

    /// <summary>Shows a background by its name.</summary>
    public static Task UpdateBackGround(string name)
    {
        CurrentType = BackGroundType.None;
        return presenter?.UpdateBackGround(name) ?? Task.CompletedTask;
    }

    /// <summary>Shows the picture with this path. <see cref="CurrentType"/> doesn't change.</summary>
    public static Task UpdateBackGround_FullPath(string? path) => presenter?.UpdateBackGround_FullPath(path ?? "") ?? Task.CompletedTask;

    public static void SetBackGroundType(BackGroundType backGroundType) => CurrentType = backGroundType;

    public static void Show() => presenter?.Show();

    public static void Hide() => presenter?.Hide();

    /// <summary>Stores the pictures that the server has chosen for each kind of screen.</summary>
    public static void InjectData(BgEntity[] bgList) => presenter?.InjectData(bgList);

    public static void SetBgPath(BackGroundType type, string path) => presenter?.SetBgPath(type, path);

    public static SceneObject? GetParent() => presenter?.GetParent();
}

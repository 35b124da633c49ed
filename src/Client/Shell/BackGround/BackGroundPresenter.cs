namespace VEM.BackGround;

/// <summary>Connects the background's model with its view.</summary>
public class BackGroundPresenter
{
    readonly BackGroundModel model = new();
    BackGroundView? view;

    public Task<bool> Initialize(SceneObject parent)
    {
        if (Templates.Get("Prefab/View/BackGround/BackGroundView") is not { } template)
            return Task.FromResult(false);
        view = template.Instantiate<BackGroundView>(parent);
        return Task.FromResult(true);
    }

    public void Destroy() => view?.Object.Destroy();

    /// <summary>Shows the background for a kind of screen. If there is none, the previous picture stays.</summary>
    public Task UpdateBackGround(BackGroundType type)
    {
        string name = model.GetBgPath(type);
        if (name.Length > 0)
            return UpdateBackGround(name);
        Show();
        return Task.CompletedTask;
    }

    public Task UpdateBackGround(string name) => view?.UpdateBackGround(name) ?? Task.CompletedTask;

    public Task UpdateBackGround_FullPath(string path) => view?.UpdateBackGround_FullPath(path) ?? Task.CompletedTask;

    public void Show() => view?.Show();

    public void Hide() => view?.Hide();

    public void InjectData(BgEntity[] bgList)
    {
        foreach (BgEntity background in bgList)
            SetBgPath((BackGroundType)background.screen_type, background.bg_id);
    }

    public void SetBgPath(BackGroundType type, string path) => model.SetBgPath(type, path);

    public SceneObject? GetParent() => view?.Object.Parent;
}

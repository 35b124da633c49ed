namespace VEM.Home;

/// <summary>The background of one place: what lies behind the characters, what lies before, and what moves between.</summary>
public sealed class HomeBackgroundElementView : Component, IDisposable
{
    /// <summary>Back and front.</summary>
    [FromTemplate]
    SpriteView[] background = null!;

    [FromTemplate]
    SceneObject backgroundEffectRoot = null!;

    SceneObject? effect;
    string? loadObjectPath;

    /// <param name="path">The pictures behind and before.</param>
    public async Task UpdateBackground(string[] path)
    {
        Task[] pictures = [.. path.Select((each, i) => background[i].UpdateRender(each))];
        await UpdateEffect(EffectOf(path[0]));
        await Task.WhenAll(pictures);
    }

    /// <summary>Each picture has an effect of the same name.</summary>
    static string EffectOf(string back) =>
        back.Replace("Assets/AssetBundles/Sprites/Bg/Home/", "Assets/AssetBundles/Prefab/Home/")
            .Replace("home_bg", "HomeEffBack")
            .Replace("_back.png", "") + ".prefab";

    async Task UpdateEffect(string path)
    {
        if (path == loadObjectPath)
            return;
        ReleaseEffect();
        loadObjectPath = path;
        if (AssetManager.AssetExists(path) && await AssetWrapper<Template>.Load(path, Gone) is { } loaded && !IsDestroyed)
            effect = loaded.Value.Instantiate(backgroundEffectRoot);
    }

    void ReleaseEffect()
    {
        if (loadObjectPath is null)
            return;
        effect?.Destroy();
        AssetWrapper<Template>.ReleaseCache(loadObjectPath);
        loadObjectPath = null;
    }

    public void Dispose()
    {
        foreach (SpriteView picture in background)
            picture.Dispose();
        ReleaseEffect();
    }
}

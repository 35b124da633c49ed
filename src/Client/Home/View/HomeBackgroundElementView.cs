namespace VEM.Home;

/// <summary>The background of one place: what lies behind the characters, what lies before, and what moves between.</summary>
[FromTemplate]
public sealed class HomeBackgroundElementView : Component
{
    /// <summary>Back and front.</summary>
    SpriteView[] background = null!;

    SceneObject backgroundEffectRoot = null!;

    /// <summary>Fills the place, once.</summary>
    /// <param name="path">The pictures behind and before.</param>
    public Task UpdateBackground(string[] path) =>
        Task.WhenAll([.. path.Select((each, i) => background[i].UpdateRender(each)), ShowEffect(EffectOf(path[0]))]);

    /// <summary>Each picture has an effect of the same name.</summary>
    static string EffectOf(string back) =>
        back.Replace("Assets/AssetBundles/Sprites/Bg/Home/", "Assets/AssetBundles/Prefab/Home/")
            .Replace("home_bg", "HomeEffBack")
            .Replace("_back.png", "") + ".prefab";

    async Task ShowEffect(string path)
    {
        if (AssetManager.AssetExists(path) && await AssetWrapper<Template>.Hold(path, Gone) is { } effect)
            effect.Instantiate(backgroundEffectRoot);
    }
}

namespace VEM.Home;

/// <summary>The background of one position: a picture with an effect behind the characters, and a picture in front of them.</summary>
[FromTemplate]
public sealed class HomeBackgroundElementView : Component
{
    /// <summary>The pictures behind the characters and in front of them.</summary>
    SpriteView[] background = null!;

    SceneObject backgroundEffectRoot = null!;

    /// <summary>Loads the pictures and the effect. Call it only once.</summary>
    /// <param name="path">The paths of the pictures behind the characters and in front of them.</param>
    public Task UpdateBackground(string[] path) =>
        Task.WhenAll([.. path.Select((each, i) => background[i].UpdateRender(each)), ShowEffect(EffectOf(path[0]))]);

    /// <summary>Returns the path of the effect that belongs to a background picture.</summary>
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

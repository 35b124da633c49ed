namespace VEM.SceneManagement;

/// <summary>The scenes that are loaded beside the main one, such as the battle. Each is a template.</summary>
public static class GameScenes
{
    static readonly Dictionary<string, SceneObject> loaded = [];

    public static string KeyOf(string name) => $"Assets/Scenes/{name}.prefab";

    /// <summary>Loads a scene and adds it to the stage. Returns false if there is no such scene.</summary>
    public static async Task<bool> Load(string name)
    {
        if (await AssetWrapper<Template>.Load(KeyOf(name)) is not { } template)
            return false;
        loaded[name] = template.Value.Instantiate(GameLoop.Current.Stage.Root);
        return true;
    }

    public static async Task Unload(string name)
    {
        if (!loaded.Remove(name, out SceneObject? scene))
            return;
        scene.DestroyNow();
        AssetWrapper<Template>.ReleaseCache(KeyOf(name));
        await Clock.NextFrame();
    }
}

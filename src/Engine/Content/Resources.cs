namespace VEM.Engine;

/// <summary>The game's built-in resources, which work before any download.</summary>
public static class Resources
{
    /// <summary>Set once, by the program.</summary>
    public static ResourcePack? Pack { get; set; }

    /// <param name="path">The path without extension, such as <c>Prefab/Presenter/PreStart</c>.</param>
    /// <returns>Null if there is no such resource.</returns>
    public static T? Load<T>(string path)
        where T : class => Pack?.Load<T>(path);
}

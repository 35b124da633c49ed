using System.Numerics;
using VEM.Core;
using VEM.Engine;
using VEM.Loading;

namespace VEM.Desktop;

/// <summary>What a player could touch just now.</summary>
static class Touchable
{
    public static bool IsCovered => LoadingController.IsShow() || FadeManager.Existing is { IsFade: true };

    /// <returns>The middle of an object with that name or text over which nothing else lies; none while there is none.</returns>
    public static Vector2? Find(Stage stage, string nameOrText)
    {
        if (IsCovered)
            return null;
        foreach (SceneObject scene in Named(stage.Root, nameOrText))
        {
            Vector2 middle = scene.Place.ToWorld(scene.Place.Rect.Center);
            if (HitTest.Find(stage, middle) is { } hit && (hit == scene || hit.IsBelow(scene) || scene.IsBelow(hit)))
                return middle;
        }
        return null;
    }

    /// <summary>The active objects with a name or a text.</summary>
    public static IEnumerable<SceneObject> Named(SceneObject scene, string nameOrText)
    {
        if (!scene.IsActive)
            return [];
        IEnumerable<SceneObject> below = scene.Children.SelectMany(child => Named(child, nameOrText));
        bool fits = scene.Name == nameOrText || scene.Name == nameOrText + "(Clone)" || scene.Get<Label>()?.Text == nameOrText;
        return fits ? below.Prepend(scene) : below;
    }
}

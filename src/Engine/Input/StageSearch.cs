using System.Numerics;
using System.Text.RegularExpressions;

namespace VEM.Engine;

/// <summary>Finds on the stage what a player sees and can touch, for whatever plays in a player's place.</summary>
public static partial class StageSearch
{
    /// <summary>As it is drawn: from back to front.</summary>
    public static IEnumerable<SceneObject> Visible(this Stage stage) =>
        Below(stage.Root, 0).OrderBy(each => each.Layer).Select(each => each.Scene);

    /// <summary>The visible objects with a name or a text, from back to front.</summary>
    public static IEnumerable<SceneObject> Named(this Stage stage, string nameOrText) =>
        stage.Visible().Where(scene => scene.Name == nameOrText || scene.Name == $"{nameOrText}(Clone)" || TextOf(scene) == nameOrText);

    /// <summary>All visible texts, from back to front, without their tags.</summary>
    public static IEnumerable<string> Texts(this Stage stage) =>
        stage.Visible().Select(TextOf).OfType<string>().Where(text => text.Length > 0);

    /// <summary>Whether a touch on an object's middle reaches it, a part of it, or the button that it stands on.</summary>
    public static bool TakesTouch(this Stage stage, SceneObject scene)
    {
        Vector2 middle = MiddleOf(scene);
        return Math.Abs(middle.X) <= Stage.Size.X / 2
            && Math.Abs(middle.Y) <= Stage.Size.Y / 2
            && HitTest.Find(stage, middle) is { } hit
            && (hit == scene || hit.IsBelow(scene) || scene.IsBelow(hit));
    }

    public static Vector2 MiddleOf(SceneObject scene) => scene.Place.ToWorld(scene.Place.Rect.Center);

    public static string? TextOf(SceneObject scene) =>
        scene.Get<Label>() is { } label ? Tag().Replace(label.Text ?? "", "") : scene.Get<PageLines>()?.Text;

    static IEnumerable<(SceneObject Scene, int Layer)> Below(SceneObject scene, int layer)
    {
        if (!scene.IsActive || scene.Get<CanvasGroup>() is { Alpha: 0 } || scene.Place.LocalScale.X == 0)
            return [];
        if (scene.Get<Canvas>() is { Order: not 0 } canvas)
            layer = canvas.Order;
        return scene.Children.SelectMany(child => Below(child, layer)).Prepend((scene, layer));
    }

    [GeneratedRegex("<[^<>]+>")]
    private static partial Regex Tag();
}

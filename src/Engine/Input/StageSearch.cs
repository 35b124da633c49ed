using System.Numerics;
using System.Text.RegularExpressions;

namespace VEM.Engine;

/// <summary>Finds what a player can see and touch on the stage, for code that plays instead of a player.</summary>
public static partial class StageSearch
{
    /// <summary>The visible objects from back to front, in the order in which they are drawn.</summary>
    public static IEnumerable<SceneObject> Visible(this Stage stage) =>
        Below(stage.Root, 0).OrderBy(each => each.Layer).Select(each => each.Scene);

    /// <summary>The visible objects with this name or text, from back to front.</summary>
    public static IEnumerable<SceneObject> Named(this Stage stage, string nameOrText) =>
        stage.Visible().Where(scene => scene.Name == nameOrText || scene.Name == $"{nameOrText}(Clone)" || TextOf(scene) == nameOrText);

    /// <summary>All visible texts, from back to front, without their tags.</summary>
    public static IEnumerable<string> Texts(this Stage stage) =>
        stage.Visible().Select(TextOf).OfType<string>().Where(text => text.Length > 0);

    /// <summary>Whether a touch in the middle of an object reaches it, one of its parts, or the button that contains it.</summary>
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

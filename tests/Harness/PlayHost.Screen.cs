using System.Numerics;
using System.Text.RegularExpressions;
using VEM.Engine;

namespace VEM.Harness;

// What is on screen, and tapping it.
public sealed partial class PlayHost
{
    /// <summary>All texts on screen, from back to front, without their tags.</summary>
    public IReadOnlyList<string> Texts => [.. Visible().Select(TextOf).OfType<string>().Where(text => text.Length > 0)];

    /// <summary>Whether a text is on screen, or an object of that name.</summary>
    public bool Sees(string nameOrText) => Find(nameOrText) is not null;

    /// <summary>Waits until a text, or an object of that name, is on screen and stands still.</summary>
    public void WaitFor(string nameOrText)
    {
        Until(() => Sees(nameOrText), $"\"{nameOrText}\"");
        Settle();
    }

    /// <summary>Taps an object by its name or by its label's text, waits until it shows effect, and fails when something covers it.</summary>
    /// <param name="near">Of several with the same name or text, the one nearest to this: a button of a row, by the row's text.</param>
    public void Tap(string nameOrText, string? near = null)
    {
        SceneObject scene = Get(nameOrText, near is null ? null : Get(near));
        Vector2 place = MiddleOf(scene);
        SceneObject? hit = HitTest.Find(Host.Loop.Stage, place);
        if (hit is null || !(hit == scene || hit.IsBelow(scene) || scene.IsBelow(hit)))
            throw new InvalidOperationException($"\"{nameOrText}\" takes no taps: {hit?.Name ?? "nothing"} lies there.");
        Host.Tap(place);
        Settle();
    }

    SceneObject Get(string nameOrText, SceneObject? near = null) =>
        Find(nameOrText, near) ?? throw new InvalidOperationException($"There is no \"{nameOrText}\". On screen: {Describe()}");

    /// <summary>The object on screen with a name or a text: the topmost one, or the one nearest to another.</summary>
    public SceneObject? Find(string nameOrText, SceneObject? near = null)
    {
        IEnumerable<SceneObject> found = Visible().Where(scene => scene.Name == nameOrText || TextOf(scene) == nameOrText);
        return near is null ? found.LastOrDefault() : found.MinBy(scene => Vector2.Distance(MiddleOf(scene), MiddleOf(near)));
    }

    static Vector2 MiddleOf(SceneObject scene) => scene.Place.ToWorld(scene.Place.Rect.Center);

    /// <summary>The topmost component of a kind on screen.</summary>
    public T? Find<T>()
        where T : Component => Visible().Select(scene => scene.Get<T>()).LastOrDefault(found => found is not null);

    public string Describe() => $"{Screen}: {string.Join(" | ", Texts)}";

    /// <summary>As it is drawn: from back to front.</summary>
    IEnumerable<SceneObject> Visible() => Below(Host.Loop.Stage.Root, 0).OrderBy(each => each.Layer).Select(each => each.Scene);

    static IEnumerable<(SceneObject Scene, int Layer)> Below(SceneObject scene, int layer)
    {
        if (!scene.IsActive || scene.Get<CanvasGroup>() is { Alpha: 0 } || scene.Place.LocalScale.X == 0)
            return [];
        if (scene.Get<Canvas>() is { Order: not 0 } canvas)
            layer = canvas.Order;
        return scene.Children.SelectMany(child => Below(child, layer)).Prepend((scene, layer));
    }

    static string? TextOf(SceneObject scene) =>
        scene.Get<Label>() is { } label ? Tag().Replace(label.Text ?? "", "") : scene.Get<PageLines>()?.Text;

    [GeneratedRegex("<[^<>]+>")]
    private static partial Regex Tag();
}

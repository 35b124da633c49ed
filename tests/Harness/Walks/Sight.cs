using System.Numerics;
using VEM.Engine;
using VEM.Popup;
using VEM.SceneManagement;
using VEM.Widgets;

namespace VEM.Harness;

enum Gesture
{
    Tap,
    Drag,
    Back,
}

/// <summary>A touch that is possible on the screen.</summary>
/// <param name="Kind">The gesture and the object. All rows of a list have the same kind.</param>
/// <param name="Number">The touch's number among those of the same kind.</param>
sealed record Handle(string Kind, int Number, Gesture Gesture, Vector2 Point)
{
    public string Name { get; } = $"{Kind}#{Number}";
}

/// <summary>What is on the stage at one moment: the open views, and what can be touched.</summary>
sealed class Sight
{
    readonly Stage stage;
    readonly Random random;
    readonly Dictionary<string, int> counts = [];

    public Sight(Stage stage, Random random)
    {
        (this.stage, this.random) = (stage, random);
        foreach (SceneObject scene in stage.Visible())
        {
            if (ViewOf(scene) is { } view)
                Views.Add(view);
            if (TakesTaps(scene) && scene.Get<VEMButton>() is not { interactable: false })
                Offer(scene, Gesture.Tap, TakesTaps);
            if (TakesDrags(scene))
                Offer(scene, Gesture.Drag, TakesDrags);
        }
    }

    /// <summary>The open sub-screens and popups, from back to front.</summary>
    public List<Component> Views { get; } = [];
    public List<Handle> Handles { get; } = [];

    /// <summary>
    /// Returns the name of a view's class, and in brackets the name of its object if it differs. A dialog is named after its first two
    /// texts.
    /// </summary>
    public static string NameOf(Component view) =>
        view is PopupDialogView
            ? $"Dialog({string.Concat(view.Object.GetAllInChildren<Label>(activeOnly: true).Take(2).SelectMany(Words))})"
        : view.Object.Name.Replace("(Clone)", "") is var name && name != view.GetType().Name ? $"{view.GetType().Name}({name})"
        : name;

    static IEnumerable<char> Words(Label label) => (StageSearch.TextOf(label.Object) ?? "").Where(char.IsLetter).Take(8);

    static Component? ViewOf(SceneObject scene) => scene.Get<PopupViewBase>() ?? scene.Get<IBaseSubView>() as Component;

    static bool TakesTaps(SceneObject scene) => scene.Get<IPointerClick>() is not null || scene.Get<IPointerDown>() is not null;

    static bool TakesDrags(SceneObject scene) => scene.Get<IDrag>() is not null;

    void Offer(SceneObject scene, Gesture gesture, Func<SceneObject, bool> takes)
    {
        // Something else may cover the middle, so also try another point.
        Vector2 aside = new Vector2(random.NextSingle() - 0.5f, random.NextSingle() - 0.5f) * scene.Place.Rect.Size;
        foreach (Vector2 point in (Vector2[])[StageSearch.MiddleOf(scene), scene.Place.ToWorld(scene.Place.Rect.Center + aside)])
        {
            if (Receiver(point, takes) != scene)
                continue;
            string kind = $"{gesture} {PathOf(scene)}";
            int number = counts[kind] = counts.GetValueOrDefault(kind) + 1;
            // The buttons of a menu can have the same name, like the rows of a list. But each of them leads somewhere else, so each is a
            // kind of its own.
            bool isOwnKind = scene.Get<VEMButton>() is not null && scene.GetInParents<ScrollArea>() is null;
            Handles.Add(new Handle(isOwnKind && number > 1 ? $"{kind}{number}" : kind, number, gesture, point));
            return;
        }
    }

    SceneObject? Receiver(Vector2 point, Func<SceneObject, bool> takes)
    {
        if (Math.Abs(point.X) > Stage.Size.X / 2 || Math.Abs(point.Y) > Stage.Size.Y / 2)
            return null;
        SceneObject? hit = HitTest.Find(stage, point);
        while (hit is not null && !takes(hit))
            hit = hit.Parent;
        return hit;
    }

    static string PathOf(SceneObject scene) =>
        ViewOf(scene) is { } view ? NameOf(view)
        : scene.Parent is { } parent ? $"{PathOf(parent)}/{scene.Name}"
        : "";
}

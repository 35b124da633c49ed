using System.Numerics;
using VEM.Engine;
using VEM.Footer;
using VEM.Header;
using VEM.Widgets;
using Stage = VEM.Engine.Stage;

namespace VEM.Automation;

/// <summary>
/// Finds texts that overlap each other, and buttons that lose touches at an edge to something invisible, the header or the footer. A popup
/// may overlap the screen behind it.
/// </summary>
public static class Overlaps
{
    /// <summary>
    /// Objects whose texts cover other texts on purpose: the veils of locks, stamps, a member's figures, ranks, the button that unlocks a
    /// stage, and a battle's announcements.
    /// </summary>
    static readonly string[] covers =
    [
        "lockIcon",
        "lockObj",
        "stampRoot",
        "MemberFigures",
        "rankBase",
        "CampRelese",
        "nextIcon",
        "finishEffect",
        "battleQTE",
    ];

    /// <summary>The length by which two texts may overlap, in the stage's units.</summary>
    const float Tolerance = 3;

    /// <summary>The width of a button's rim that isn't tested. It can be a shadow.</summary>
    const float Rim = 6;

    static readonly Vector2[] edges = [Vector2.UnitX, -Vector2.UnitX, Vector2.UnitY, -Vector2.UnitY];

    sealed record Seen(SceneObject Scene, string Text, SceneObject View, Vector2 Min, Vector2 Max);

    public static IEnumerable<string> On(Stage stage) => Texts(stage).Concat(Buttons(stage));

    /// <summary>Finds the buttons that take touches in their middle, but not at every edge.</summary>
    static IEnumerable<string> Buttons(Stage stage) =>
        from button in stage.Visible()
        // The rows of a list can be cut off.
        where button.Get<VEMButton>() is { interactable: true } && button.GetInParents<ScrollArea>() is null && stage.TakesTouch(button)
        from edge in edges
        let point = button.Place.Rect.Center + edge * (button.Place.Rect.Size / 2 - new Vector2(Rim))
        let hit = HitTest.Find(stage, button.Place.ToWorld(point))
        where hit is not null && hit != button && !hit.IsBelow(button) && (hit.Get<TouchArea>() is not null || IsInBar(hit))
        select $"{button} lies under {hit}";

    static bool IsInBar(SceneObject scene) => scene.GetInParents<HeaderView>() is not null || scene.GetInParents<FooterView>() is not null;

    static IEnumerable<string> Texts(Stage stage)
    {
        Seen[] texts = [.. stage.Visible().Select(See).OfType<Seen>()];
        for (int i = 0; i < texts.Length; i++)
        {
            for (int k = i + 1; k < texts.Length; k++)
            {
                if (texts[i].View == texts[k].View && Overlap(texts[i], texts[k]) && !IsCover(texts[k].Scene))
                    yield return $"\"{texts[i].Text}\" lies under \"{texts[k].Text}\" ({texts[i].Scene} {texts[k].Scene})";
            }
        }
    }

    static bool IsCover(SceneObject? scene) => scene is not null && (covers.Contains(scene.Name) || IsCover(scene.Parent));

    static Seen? See(SceneObject scene)
    {
        if (scene.Get<Label>() is not { Alpha: > 0.3f, VisibleLength: < 0 } label || string.IsNullOrWhiteSpace(label.Text))
            return null;
        Box letters = label.Letters;
        var (min, max) = Bounds(scene, letters);
        SceneObject view = scene;
        for (SceneObject? above = scene; above is not null; above = above.Parent)
        {
            if (above.Get<CanvasGroup>() is { Alpha: < 0.3f })
                return null;
            if (above != scene && above.Get<IClip>() is not null)
            {
                var (left, right) = Bounds(above, above.Place.Rect);
                (min, max) = (Vector2.Max(min, left), Vector2.Min(max, right));
            }
            if (above.Parent is not null && view == scene && above.Name.EndsWith("(Clone)", StringComparison.Ordinal))
                view = above;
        }
        return new Seen(scene, StageSearch.TextOf(scene)!, view, min, max);
    }

    static (Vector2 Min, Vector2 Max) Bounds(SceneObject scene, Box area)
    {
        Vector2[] corners =
        [
            scene.Place.ToWorld(area.Min),
            scene.Place.ToWorld(area.Min + area.Size),
            scene.Place.ToWorld(area.Min + area.Size with { X = 0 }),
            scene.Place.ToWorld(area.Min + area.Size with { Y = 0 }),
        ];
        return (corners.Aggregate(Vector2.Min), corners.Aggregate(Vector2.Max));
    }

    static bool Overlap(Seen one, Seen other)
    {
        Vector2 shared = Vector2.Min(one.Max, other.Max) - Vector2.Max(one.Min, other.Min);
        return shared.X > Tolerance && shared.Y > Tolerance;
    }
}

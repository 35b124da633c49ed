using System.Numerics;
using SkiaSharp;

namespace VEM.Engine;

/// <summary>
/// Everything below it is only visible to cameras and can't be touched. The world consists of flat cards that face the camera, drawn from
/// back to front: each child is one, and so is every object below that has its own z or layer.
/// </summary>
public sealed class World : Composer, IHitFilter
{
    /// <summary>The layer of objects that have no other, neither their own nor that of an object above.</summary>
    public const string MainLayer = "World";

    readonly List<Card> cards = [];
    readonly List<(GameCamera.Sight Sight, int Card)> seen = [];

    /// <summary>The opaque objects, each with the card that shows it.</summary>
    readonly List<(Occluder Cover, SceneObject Card)> covers = [];

    /// <summary>For each card that is seen, the pixels that nearer ones hide.</summary>
    readonly List<SKRect> hidden = [];

    readonly record struct Card(SceneObject Scene, Vector3 Position, string Layer, float Alpha, SKColor Tint);

    bool IHitFilter.Accepts(Vector2 point) => false;

    internal static bool BeginsCard(SceneObject scene) => scene.Place.Z != 0 || scene.Layer != SceneObject.NoLayer;

    internal override void DrawChildren(StageRenderer renderer, float alpha, SKColor tint)
    {
        if (renderer.IsHidden)
            return;
        Collect(Object, MainLayer, alpha, tint);
        foreach (Occluder cover in GameLoop.Current.Stage.Covers)
        {
            // A new one may have to wait for the next frame.
            if (cover.Object.WasDrawn && cover.Card is { } card)
                covers.Add((cover, card));
        }
        Matrix3x2 device = renderer.Painter.Device;
        foreach (GameCamera camera in GameLoop.Current.Stage.Cameras)
            Draw(renderer, camera, device);
        renderer.Painter.Device = device;
        cards.Clear();
        covers.Clear();
    }

    void Collect(SceneObject parent, string parentLayer, float alpha, SKColor tint)
    {
        foreach (SceneObject scene in parent.ChildList)
        {
            if (!scene.IsActive)
                continue;
            string layer = scene.Layer == SceneObject.NoLayer ? parentLayer : scene.Layer;
            if (parent == Object || BeginsCard(scene))
                cards.Add(new Card(scene, scene.Place.Position, layer, alpha, tint));
            if (scene.ChildList.Count == 0 || scene.Get<Composer>() is { IsRunning: true })
                continue;
            if (scene.Get<CanvasGroup>() is { IsRunning: true } group)
                Collect(scene, layer, alpha * group.Alpha, Painter.Multiply(tint, group.Tint));
            else
                Collect(scene, layer, alpha, tint);
        }
    }

    void Draw(StageRenderer renderer, GameCamera camera, Matrix3x2 device)
    {
        seen.Clear();
        for (int i = 0; i < cards.Count; i++)
        {
            if (camera.Layers.Contains(cards[i].Layer) && camera.See(cards[i].Position) is { } sight)
                seen.Add((sight, i));
        }
        seen.Sort(static (a, b) => (b.Sight.Distance, a.Card).CompareTo((a.Sight.Distance, b.Card)));
        FindHidden(camera, device);
        for (int i = 0; i < seen.Count; i++)
        {
            Card card = cards[seen[i].Card];
            renderer.Painter.Device = ToPixels(camera, seen[i].Sight, card) * device;
            renderer.DrawCard(card.Scene, card.Alpha, card.Tint, hidden[i]);
        }
    }

    void FindHidden(GameCamera camera, in Matrix3x2 device)
    {
        hidden.Clear();
        SKRect largest = default;
        for (int i = seen.Count - 1; i >= 0; i--)
        {
            hidden.Add(largest);
            Card card = cards[seen[i].Card];
            foreach ((Occluder cover, SceneObject shown) in covers)
            {
                if (shown != card.Scene || card.Alpha < 1)
                    continue;
                SKRect area = cover.Area(ToPixels(camera, seen[i].Sight, card) * device, card.Scene);
                if (area.Width * area.Height > largest.Width * largest.Height)
                    largest = area;
            }
        }
        hidden.Reverse();
    }

    static Matrix3x2 ToPixels(GameCamera camera, GameCamera.Sight sight, Card card)
    {
        Matrix3x2 around = Matrix3x2.CreateTranslation(-card.Position.X, -card.Position.Y) * Matrix3x2.CreateScale(sight.Scale);
        return around * Matrix3x2.CreateRotation(-float.DegreesToRadians(camera.Place.Rotation)) * Matrix3x2.CreateTranslation(sight.Stage);
    }
}

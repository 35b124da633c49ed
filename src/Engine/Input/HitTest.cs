using System.Numerics;

namespace VEM.Engine;

/// <summary>Finds what is at a point: the topmost graphic that catches hits.</summary>
public static class HitTest
{
    /// <returns>Null also for a point beside the stage: what is parked there can't be seen.</returns>
    public static SceneObject? Find(Stage stage, Vector2 point)
    {
        if (Math.Abs(point.X) > Stage.Size.X / 2 || Math.Abs(point.Y) > Stage.Size.Y / 2)
            return null;
        IReadOnlyList<Canvas> layers = stage.Layers.Sorted;
        int next = layers.Count - 1;
        for (; next >= 0 && layers[next].Order > 0; next--)
        {
            if (InLayer(layers[next], point) is { } above)
                return above;
        }
        if (Below(stage.Root, point, null) is { } found)
            return found;
        for (; next >= 0; next--)
        {
            if (InLayer(layers[next], point) is { } below)
                return below;
        }
        return null;
    }

    static SceneObject? InLayer(Canvas layer, Vector2 point)
    {
        for (SceneObject? each = layer.Object.Parent; each is not null; each = each.Parent)
        {
            if (each.Get<CanvasGroup>() is { IsRunning: true, CatchesHits: false })
                return null;
        }
        return Below(layer.Object, point, layer);
    }

    static SceneObject? Below(SceneObject scene, Vector2 point, Canvas? layer)
    {
        if (!scene.IsActive)
            return null;
        List<Component> components = scene.ComponentList;
        Vector2 own = new(float.NaN);
        bool touched = false;
        foreach (Component component in components)
        {
            if (!component.IsRunning)
                continue;
            switch (component)
            {
                case CanvasGroup { CatchesHits: false }:
                case Canvas { Order: not 0 } canvas when canvas != layer:
                    return null;
                case IHitFilter filter when !filter.Accepts(Own()):
                    return null;
                case Graphic { CatchesHits: true } graphic:
                    touched |= graphic.Contains(Own());
                    break;
            }
        }
        for (int i = scene.ChildList.Count - 1; i >= 0; i--)
        {
            if (Below(scene.ChildList[i], point, layer) is { } found)
                return found;
        }
        return touched ? scene : null;

        Vector2 Own() => float.IsNaN(own.X) ? own = scene.Place.ToLocal(point) : own;
    }
}

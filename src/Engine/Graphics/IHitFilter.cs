using System.Numerics;

namespace VEM.Engine;

/// <summary>Narrows where an object and all below it can be touched.</summary>
public interface IHitFilter
{
    bool Accepts(Vector2 point);
}

/// <summary>Confines the drawing of an object's children; the touches with it.</summary>
public interface IClip : IHitFilter
{
    void Clip(Painter painter);

    /// <summary>Paints over the edge of the children, once they are drawn.</summary>
    void PaintEdge(Painter painter) { }
}

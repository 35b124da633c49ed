using System.Numerics;

namespace VEM.Engine;

/// <summary>Limits the area in which an object and everything below it can be touched.</summary>
public interface IHitFilter
{
    bool Accepts(Vector2 point);
}

/// <summary>Limits the area in which an object's children are drawn and can be touched.</summary>
public interface IClip : IHitFilter
{
    void Clip(Painter painter);

    /// <summary>See <see cref="Graphic.Appearance"/>. It must be null while the clip paints an edge.</summary>
    int? Appearance => null;

    /// <summary>Paints over the edge of the children after they have been drawn.</summary>
    void PaintEdge(Painter painter) { }
}

using System.Numerics;
using SkiaSharp;

namespace VEM.Engine;

/// <summary>Its children are updated as usual, but are visible only in an <see cref="OffScreenImage"/>, and can't be touched.</summary>
public sealed class OffScreen : Composer, IHitFilter
{
    bool IHitFilter.Accepts(Vector2 point) => false;

    internal override void DrawChildren(StageRenderer renderer, float alpha, SKColor tint) { }
}

using SkiaSharp;

namespace VEM.Engine;

/// <summary>Replaces the way in which its object's children are drawn.</summary>
public abstract class Composer : Component
{
    /// <param name="alpha">The combined opacity of the groups above, as <paramref name="tint"/> is their combined colour.</param>
    internal abstract void DrawChildren(StageRenderer renderer, float alpha, SKColor tint);
}

using SkiaSharp;

namespace VEM.Engine;

/// <summary>Changes how the children of its object are drawn.</summary>
public abstract class Composer : Component
{
    /// <param name="alpha">The combined opacity of the groups above; <paramref name="tint"/>: their combined colour.</param>
    internal abstract void DrawChildren(StageRenderer renderer, float alpha, SKColor tint);
}

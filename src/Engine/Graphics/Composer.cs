using SkiaSharp;

namespace VEM.Engine;

/// <summary>Draws its object's children in a way of its own.</summary>
public abstract class Composer : Component
{
    /// <param name="alpha">What the groups above leave of their opacity, as <paramref name="tint"/> is the groups' colour.</param>
    internal abstract void DrawChildren(StageRenderer renderer, float alpha, SKColor tint);
}

namespace VEM.Core;

/// <summary>
/// Cuts a star-shaped hole into its object, through which the screen behind can be seen. <see cref="Range"/> sets the size of the hole.
/// </summary>
public sealed class FadeUI : Component, IFade, IClip
{
    const int Corners = 10;

    /// <summary>The distance from the star's centre to its inner corners, divided by the distance to its outer corners.</summary>
    const float Inner = 0.62f;

    /// <summary>The distance from the star's centre to its sides, divided by the distance to its outer corners.</summary>
    static readonly float side = Inner * MathF.Sin(MathF.PI / 5) / MathF.Sqrt(1 + Inner * Inner - 2 * Inner * MathF.Cos(MathF.PI / 5));

    /// <summary>
    /// The triangles of the bright rim: three bands (a soft edge, the rim, another soft edge) with two triangles for each side of the star.
    /// </summary>
    static readonly ushort[] triangles =
    [
        .. from band in Enumerable.Range(0, 3)
        from i in Enumerable.Range(0, Corners)
        let next = (i + 1) % Corners
        from corner in (int[])[i, next, i + Corners, i + Corners, next, next + Corners]
        select (ushort)(band * Corners + corner),
    ];

    readonly SKPoint[] places = new SKPoint[4 * Corners];
    readonly SKColor[] colors = new SKColor[4 * Corners];
    readonly SKPaint paint = new() { Color = SKColors.White };

    public float Range { get; set; }

    /// <summary>The width of the bright rim around the hole.</summary>
    public float Rim { get; set; }

    /// <summary>The colour of the rim.</summary>
    public SKColor Color { get; set; } = SKColors.White;

    /// <summary>
    /// The distance from the star's centre to its outer corners. With a <see cref="Range"/> of 1, even the inner corners are outside the
    /// screen.
    /// </summary>
    float Reach => Stage.Size.Length() / 2 / Inner * 1.02f * Range;

    SKPoint Corner(int i, float reach)
    {
        float radius = i % 2 == 0 ? reach : reach * Inner;
        (float sin, float cos) = MathF.SinCos(MathF.PI * 2 * i / Corners - MathF.PI / 2 + (1 - Range) * 0.8f);
        return new SKPoint(cos * radius, sin * radius);
    }

    /// <summary>Paints the rim. It is a mesh, because anti-aliased lines of this size would be drawn by the CPU.</summary>
    void IClip.PaintEdge(Painter painter)
    {
        if (Rim <= 0 || Range is <= 0 or >= 1)
            return;
        SKColor color = painter.Fade(Color);
        float soft = 1 / painter.PixelScale;
        ReadOnlySpan<float> edges = [-Rim / 2 - soft, -Rim / 2, Rim / 2, Rim / 2 + soft];
        for (int i = 0; i < places.Length; i++)
        {
            int edge = i / Corners;
            places[i] = Corner(i % Corners, Math.Max(Reach + edges[edge] / side, 0));
            colors[i] = edge is 1 or 2 ? color : color.WithAlpha(0);
        }
        using SKVertices rim = SKVertices.CreateCopy(SKVertexMode.Triangles, places, null, colors, triangles);
        painter.Canvas.DrawVertices(rim, SKBlendMode.Modulate, paint);
    }

    int? IClip.Appearance => Range > 0 ? null : 0;

    /// <summary>
    /// Cuts the hole without anti-aliasing, which would need a mask as large as the window, and extra shaders. The rim covers the rough
    /// edge.
    /// </summary>
    void IClip.Clip(Painter painter)
    {
        if (Range <= 0)
            return;
        using var builder = new SKPathBuilder();
        builder.AddPoly([.. Enumerable.Range(0, Corners).Select(i => Corner(i, Reach))], close: true);
        using SKPath hole = builder.Detach();
        painter.Canvas.ClipPath(hole, SKClipOperation.Difference, antialias: false);
    }

    public bool Accepts(Vector2 point) => Range < 1;

    public override void Dispose() => paint.Dispose();
}

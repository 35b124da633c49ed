/*
 * Paint cuts the polygon into a fan of triangles. For each corner, AddTriangle appends a canvas
 * position to places and a picture pixel to pixels, and both lists go to Skia as one mesh. Skia
 * pairs them by index, so they must stay equal in length and order. The lists and the paint
 * outlive a call, so Paint empties the lists before it fills them.
 */
namespace VEM.Widgets;

/// <summary>Draws a distorted picture. Child objects are its corners, so moving them bends the picture.</summary>
[FromTemplate]
public sealed class DeformationImage : Image
{
    readonly SKPaint paint = new() { IsAntialias = true };
    readonly List<SKPoint> places = [];
    readonly List<SKPoint> pixels = [];

    /// <summary>The corners of the polygon, in order.</summary>
    DeformationImageVertex[] vertsNodeList = [];

    public bool IsClose { get; set; } = true;

    protected override SKRect Extent => SKRect.Empty;

    protected override int? Appearance => null;

    protected override void Paint(Painter painter)
    {
        if (Sprite is null || vertsNodeList.Length < 3)
            return;
        places.Clear();
        pixels.Clear();
        // The triangles share corner 0: four corners give (0, 1, 2) and (0, 2, 3).
        for (int i = 0; i < vertsNodeList.Length - 2; i++)
            AddTriangle(0, i + 1, i + 2);
        if (vertsNodeList.Length > 3 && IsClose)
            AddTriangle(0, 1, vertsNodeList.Length - 1);
        using SKShader shader = Sprite.Image.ToShader(
            SKShaderTileMode.Clamp,
            SKShaderTileMode.Clamp,
            new SKSamplingOptions(SKFilterMode.Linear)
        );
        SKColor color = painter.Fade(Tinted(Color));
        using SKColorFilter tint = SKColorFilter.CreateBlendMode(color.WithAlpha(255), SKBlendMode.Modulate);
        paint.Shader = shader;
        paint.ColorFilter = tint;
        // The filter's colour is opaque, so the alpha enters only here and isn't applied twice.
        paint.Color = SKColors.White.WithAlpha(color.Alpha);
        using SKVertices mesh = SKVertices.CreateCopy(SKVertexMode.Triangles, [.. places], [.. pixels], null);
        painter.Canvas.DrawVertices(mesh, SKBlendMode.Modulate, paint);
        // The shader and the filter are disposed when the method returns, so the lasting paint
        // must not keep them.
        paint.Shader = null;
        paint.ColorFilter = null;
    }

    void AddTriangle(int a, int b, int c)
    {
        foreach (int corner in (ReadOnlySpan<int>)[a, b, c])
        {
            Place place = vertsNodeList[corner].Place;
            Vector2 at = vertsNodeList[corner].TextureCoordinate;
            places.Add(new SKPoint(place.LocalPosition.X, -place.LocalPosition.Y));
            // Texture Y counts from the bottom, pixels from the top: with Top 10 and Height 100, Y
            // 1 gives 10 and Y 0 gives 110.
            pixels.Add(
                new SKPoint(Sprite!.Region.Left + at.X * Sprite.Region.Width, Sprite.Region.Top + (1 - at.Y) * Sprite.Region.Height)
            );
        }
    }

    public override void Dispose() => paint.Dispose();
}

/// <summary>A corner of a <see cref="DeformationImage"/>.</summary>
public sealed class DeformationImageVertex : Component
{
    DeformationImage? owner;

    public void Init(DeformationImage di) => owner = di;

    /// <summary>
    /// An owner that Init has already set is kept.
    /// </summary>
    protected override void Awake() => owner ??= Object.GetInParents<DeformationImage>();

    /// <summary>
    /// The point of the picture that is drawn at this corner, from (0, 0) at the lower left to (1, 1) at the upper right.
    /// </summary>
    public Vector2 TextureCoordinate => Place.AnchorMin + Place.AnchoredPosition / owner!.Place.Size;
}

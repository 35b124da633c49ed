/*
 * Draws a banner in layers on a canvas that the caller has already scaled to these units. Paint
 * clips to a rounded shape, draws the cut of the scene, the slanted field and the things, then
 * lifts the clip and adds title and frame. Later steps cover earlier ones, so their order decides
 * what stays visible. All share the canvas, a pencil on it and two colours of the recipe.
 */
namespace VEM.ContentBuilding.Items;

/// <summary>Paints one banner, 420 by 150 units.</summary>
/// <param name="scale">The scale at which the banner is shown. Small banners have a larger tag, so that it stays readable.</param>
sealed class BannerPainter(SKCanvas canvas, BannerRecipe banner, float scale)
{
    public const float Width = 420;
    public const float Height = 150;

    const float SmallestText = 15;
    const float TagSize = 19;
    const float FieldWidth = 262;
    const float Slant = 44;

    static readonly SKColor night = SKColor.Parse("#14183f");

    static readonly ItemTone titleTone = new("#ffffff", "#ffdf8e", "#e8a83c");

    /// <summary>
    /// With a single colour in the list, both ends of the field's gradient are the same; an empty
    /// list throws.
    /// </summary>
    readonly SKColor deep = SKColor.Parse(banner.Colors[0]);
    readonly SKColor bright = SKColor.Parse(banner.Colors[^1]);
    readonly Pencil pencil = new(canvas);

    /// <param name="things">The things beside the title.</param>
    public void Paint(SKImage scene, IReadOnlyList<Recipe> things)
    {
        using var shape = new SKRoundRect(new SKRect(0, 0, Width, Height), 12);
        canvas.Save();
        canvas.ClipRoundRect(shape, antialias: true);
        Scene(scene);
        Field();
        Things(things);
        canvas.Restore();
        Title();
        Frame();
    }

    void Scene(SKImage scene)
    {
        var (left, top, width) = (banner.View[0], banner.View[1], banner.View[2]);
        // The height follows the banner's proportions, so nothing is distorted: a view 840 wide is
        // 300 high.
        var seen = SKRect.Create(left, top, width, width * Height / Width);
        canvas.DrawImage(scene, seen, new SKRect(0, 0, Width, Height), new SKSamplingOptions(SKCubicResampler.Mitchell));
    }

    /// <summary>Mirrors the drawing if the title is on the right.</summary>
    void Mirrored(Action draw) => pencil.At(banner.Mirrored ? Width : 0, 0, draw, scale: banner.Mirrored ? -1 : 1, tall: 1);

    void Field() =>
        Mirrored(() =>
        {
            // The wider shapes come first and the field covers most of them. At the top they end
            // at 269 and 265, the field at 262, which leaves a gold band 4 wide and a dark one 3
            // wide.
            Slanting(FieldWidth + 7, SKColor.Parse("#f6c65a"), 1);
            Slanting(FieldWidth + 3, deep, 1);
            using var shader = SKShader.CreateLinearGradient(
                new SKPoint(0, Height),
                new SKPoint(FieldWidth, 0),
                [deep, ItemTone.Mix(deep, bright, 0.55f), bright],
                SKShaderTileMode.Clamp
            );
            using var paint = new SKPaint { IsAntialias = true, Shader = shader };
            using SKPath field = SKPath.ParseSvgPathData($"M0 0H{FieldWidth}L{FieldWidth - Slant} {Height}H0Z");
            canvas.DrawPath(field, paint);
            pencil.Face($"M0 0H{FieldWidth * 0.62f}L{FieldWidth * 0.62f - Slant * 2.6f} {Height}H0Z", SKColors.White, 0.07f);
            pencil.Face(Outline.Sparkle(FieldWidth - 34, 26, 13), SKColors.White, 0.3f);
            pencil.Face(Outline.Sparkle(FieldWidth - 62, 128, 9), SKColors.White, 0.25f);
            pencil.Face(Outline.Sparkle(FieldWidth - 14, 44, 5), SKColors.White, 0.5f);
        });

    void Slanting(float width, SKColor color, float strength) => pencil.Face($"M0 0H{width}L{width - Slant} {Height}H0Z", color, strength);

    void Things(IReadOnlyList<Recipe> things)
    {
        // A single thing gets one large place. Otherwise three places are filled in order, later
        // things in front; a fourth thing would throw.
        ReadOnlySpan<(float X, float Y, float Turn, float Size)> places =
            things.Count == 1 ? [(344, 76, 4, 1.72f)] : [(309, 88, -9, 1.28f), (372, 66, 10, 1.4f), (352, 116, 2, 0.9f)];
        for (int i = 0; i < things.Count; i++)
        {
            var (x, y, turn, size) = places[i];
            Recipe thing = things[i];
            // Only the place is reflected, 309 becoming 111, so the thing itself isn't drawn back
            // to front.
            x = banner.Mirrored ? Width - x : x;
            pencil.Glow(x, y, 58 * size, SKColor.Parse("#fff2c0"), 0.75f);
            void Draw() => pencil.At(-Pencil.Sheet / 2, -Pencil.Sheet / 2, () => thing.Draw(pencil));
            pencil.At(x, y, Draw, turn, size);
        }
    }

    void Title()
    {
        // Unmirrored, the text may reach from 18 to 218, where the slanted edge meets the bottom
        // (262 - 44). Mirrored, it may reach from 198 to 398.
        float x = banner.Mirrored ? Width - FieldWidth + 40 : 18;
        float room = FieldWidth - 62;
        bool single = banner.Title.Length == 1;
        Tag(x, single ? 48 : 34, room);
        float size = single ? 38 : 34;
        float y = single ? 100 : 78;
        foreach (string line in banner.Title)
        {
            canvas.Write(line, new SKPoint(x, y), size, room, titleTone, ItemTone.Mix(deep, night, 0.6f));
            y += 40;
        }
    }

    void Tag(float x, float y, float room)
    {
        // Keeps the text at least 15 high as shown: a scale of 0.6 needs size 25, while from about
        // 0.79 upwards 19 is enough.
        float size = Math.Max(TagSize, SmallestText / scale);
        // The 20 extra units are a margin of 10 at each end. The text's own limit below is room -
        // 20, so a long tag shrinks to fit this shape.
        float width = Math.Min(room, Lettering.Measure(banner.Tag, size) + 20);
        using var shape = new SKRoundRect(SKRect.Create(x - 4, y - size * 1.13f, width, size * 1.52f), size * 0.76f);
        using var paint = new SKPaint { IsAntialias = true, Color = night.WithAlpha(170) };
        canvas.DrawRoundRect(shape, paint);
        canvas.Write(banner.Tag, new SKPoint(x + 6, y), size, room - 20, ItemTone.White, SKColors.Transparent);
    }

    void Frame()
    {
        // Strokes are centred on their path, so this one covers 0 to 3 from the rim and the gold
        // one 2.7 to 5.3, overlapping without a gap.
        Edge(1.5f, 3, [night, night]);
        Edge(4, 2.6f, [ItemTone.Gold.Light, ItemTone.Gold.Dark]);
    }

    void Edge(float inset, float width, SKColor[] colors)
    {
        using var shader = SKShader.CreateLinearGradient(default, new SKPoint(0, Height), colors, SKShaderTileMode.Clamp);
        using var paint = new SKPaint
        {
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = width,
            Shader = shader,
        };
        canvas.DrawRoundRect(inset, inset, Width - inset * 2, Height - inset * 2, 12 - inset / 2, 12 - inset / 2, paint);
    }
}

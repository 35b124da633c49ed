/*
 * Builds a notice from back to front: gold frame, scene, shading, things, title and lines. Paint
 * is the entry point and sets the clip under which the other methods draw, so nothing they paint
 * covers the frame. Positions are fixed in units of the 960 by 540 picture, and the caller scales
 * the canvas.
 */
namespace VEM.ContentBuilding.Items;

/// <summary>Paints one notice, 960 by 540 units: a title in the sky of its scene, and its lines below.</summary>
sealed class NoticePainter(SKCanvas canvas, NoticeRecipe notice, BannerRecipe banner)
{
    public const float Width = 960;
    public const float Height = 540;

    const float Margin = 52;
    const float LineHeight = 42;
    const float Round = 22;

    static readonly ItemTone titleTone = new("#ffffff", "#ffdf8e", "#e8a83c");

    readonly SKColor deep = ItemTone.Mix(SKColor.Parse(banner.Colors[0]), ItemTone.Ink, 0.35f);
    readonly SKColor bright = SKColor.Parse(banner.Colors[^1]);
    readonly Pencil pencil = new(canvas);

    /// <param name="things">The things that the notice is about.</param>
    public void Paint(SKImage scene, IReadOnlyList<Recipe> things)
    {
        pencil.Face(Outline.Box(0, 0, Width, Height, Round), ItemTone.Gold);
        // The inset of 5 units leaves the gold box visible as a frame around everything that
        // follows.
        using var inside = new SKRoundRect(new SKRect(5, 5, Width - 5, Height - 5), Round - 4);
        canvas.Save();
        canvas.ClipRoundRect(inside, antialias: true);
        canvas.DrawImage(scene, new SKRect(0, 0, Width, Height), new SKSamplingOptions(SKCubicResampler.Mitchell));
        // Darkens towards the left, from nothing at x 691 to 85 percent at the edge, behind the
        // title; the next call does the same towards the bottom, behind the lines.
        Shade(new SKPoint(Width * 0.72f, 0), default, 0.85f);
        Shade(new SKPoint(0, Height * 0.42f), new SKPoint(0, Height), 0.95f);
        Things(things);
        Title();
        Words();
        canvas.Restore();
    }

    /// <summary>Fades the scene into the notice's colour, so that the text is readable.</summary>
    void Shade(SKPoint from, SKPoint to, float strength)
    {
        SKColor[] colors = [deep.WithAlpha(0), deep.WithAlpha((byte)(255 * strength))];
        using var shader = SKShader.CreateLinearGradient(from, to, colors, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        canvas.DrawRect(0, 0, Width, Height, paint);
    }

    void Things(IReadOnlyList<Recipe> things)
    {
        // One thing gets a large place of its own. Otherwise there are three places, filled in
        // order, so a banner can have at most three things; a fourth would run past the end.
        ReadOnlySpan<(float X, float Y, float Turn, float Size)> places =
            things.Count == 1 ? [(740, 206, 6, 5.2f)] : [(660, 236, -10, 3.6f), (810, 176, 9, 4), (760, 300, 2, 2.4f)];
        for (int i = 0; i < things.Count; i++)
        {
            var (x, y, turn, size) = places[i];
            Recipe thing = things[i];
            pencil.Glow(x, y, 52 * size, SKColor.Parse("#fff2c0"), 0.7f);
            // The inner shift puts the middle of the thing's sheet on the origin, so that it turns
            // and grows around its centre. At size 5.2 the sheet of 64 units becomes about 333
            // wide.
            pencil.At(x, y, () => pencil.At(-Pencil.Sheet / 2, -Pencil.Sheet / 2, () => thing.Draw(pencil)), turn, size);
        }
        pencil.Sparkle(590, 92, 15);
        pencil.Sparkle(908, 60, 16);
        pencil.Sparkle(900, 318, 12);
    }

    void Title()
    {
        const float tagSize = 26;
        float length = Lettering.Measure(banner.Tag, tagSize);
        // The box is 44 units longer than the tag and starts 22 before it, which leaves 22 on
        // either side of the text.
        pencil.Form(Outline.Box(Margin - 4, 46, length + 44, 44, 22), ItemTone.Of(bright));
        canvas.Write(banner.Tag, new SKPoint(Margin + 18, 78), tagSize, length, ItemTone.White, deep);
        // A single line stands at 210; two lines stand at 176 and 268, around nearly the same
        // height.
        float y = banner.Title.Length == 1 ? 210 : 176;
        foreach (string line in banner.Title)
        {
            canvas.Write(line, new SKPoint(Margin, y), 76, 520, titleTone, deep);
            y += 92;
        }
    }

    void Words()
    {
        // Counts back from the last baseline at 498, so more lines grow upwards: three stand at
        // 414, 456 and 498.
        float y = Height - 42 - (notice.Lines.Length - 1) * LineHeight;
        pencil.Face(Outline.Box(Margin, y - 54, Width - Margin * 2, 3, 1.5f), ItemTone.Gold);
        foreach (string line in notice.Lines)
        {
            pencil.Face(Outline.Sparkle(Margin + 12, y - 10, 11), ItemTone.Gold);
            canvas.Write(line, new SKPoint(Margin + 36, y), 28, Width - Margin * 2 - 40, ItemTone.White, deep);
            y += LineHeight;
        }
    }
}

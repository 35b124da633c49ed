/*
 * Paints an event's logo or slogan on a canvas that the caller has already scaled from units to
 * pixels. Both pictures are laid down from back to front, so the order of the calls decides what
 * covers what. Their dark and bright tones come from the banner's first and last colours, which
 * may be the same one.
 */
namespace VEM.ContentBuilding.Items;

/// <summary>Paints one picture of an event, of the given size in units.</summary>
sealed class EventPainter(SKCanvas canvas, BannerRecipe banner, float width, float height)
{
    static readonly ItemTone face = new("#ffffff", "#ffe9a8", "#f0b84c");

    readonly Pencil pencil = new(canvas);
    readonly SKColor deep = ItemTone.Mix(SKColor.Parse(banner.Colors[0]), ItemTone.Ink, 0.35f);
    readonly SKColor bright = SKColor.Parse(banner.Colors[^1]);

    /// <summary>The title in large letters, in front of the event's main item.</summary>
    public void Logo(Recipe thing)
    {
        float middle = width / 2;
        // A round glow would be cut off at the top and the bottom.
        canvas.Save();
        // Squeezes the circle around the picture's middle: at 480 by 270 the factor is 0.5625, so
        // the radius of 240 reaches 135 units up and down, just to the edges.
        canvas.Scale(1, height / width, middle, height / 2);
        pencil.Glow(middle, height / 2, width / 2, deep, 0.55f);
        canvas.Restore();
        pencil.Face(Outline.Star(middle, 72, 88, 44, 10), bright, 0.6f);
        pencil.At(middle - 64, 6, () => thing.Draw(pencil), scale: 2);
        float size = banner.Title.Length > 1 ? 62 : 72;
        // Counts back from the last baseline, 16 units above the bottom: at height 270, two lines
        // of size 62 stand at 186 and 254.
        float y = height - 16 - (banner.Title.Length - 1) * (size + 6);
        foreach (string line in banner.Title)
        {
            Centred(line, y, size);
            y += size + 6;
        }
        pencil.Sparkle(34, height - 130, 11);
        pencil.Sparkle(width - 30, height - 44, 13);
    }

    /// <summary>The event's slogan on a ribbon of light.</summary>
    public void Call(string text)
    {
        using var shader = SKShader.CreateLinearGradient(
            default,
            new SKPoint(width, 0),
            [deep.WithAlpha(0), deep, deep, deep.WithAlpha(0)],
            [0, 0.18f, 0.82f, 1],
            SKShaderTileMode.Clamp
        );
        using var paint = new SKPaint { Shader = shader };
        canvas.DrawRect(0, 4, width, height - 8, paint);
        // Caps the length so that 40 units stay free on either side, where the ribbon fades out.
        float length = Math.Min(Lettering.Measure(text, 28), width - 80);
        canvas.Write(text, new SKPoint((width - length) / 2, height / 2 + 10), 28, length, ItemTone.White, deep);
    }

    void Centred(string line, float y, float size)
    {
        const float margin = 30;
        float length = Math.Min(Lettering.Measure(line, size), width - margin * 2);
        var place = new SKPoint((width - length) / 2, y);
        // The white pass must come first, because the coloured letters go over it at the same
        // place.
        canvas.Write(line, place, size, length, new ItemTone(SKColors.White, SKColors.White, SKColors.White), SKColors.White, 0.4f);
        canvas.Write(line, place, size, length, face, deep);
    }
}

/*
 * Paints a page from its frame inwards: the head with icon and title, a row of cards for the
 * steps, then the guide with the hint in a balloon. Paint calls these parts in turn and divides
 * the width among the steps. Pictures come from the shelf, at a resolution that follows the
 * canvas's scale, so the caller must scale the canvas before painting.
 */
namespace VEM.ContentBuilding.Items;

/// <summary>Paints one how-to page, 960 by 540 units.</summary>
sealed class PagePainter(SKCanvas canvas, PageRecipe page, Shelf shelf)
{
    public const float Width = 960;
    public const float Height = 540;

    /// <summary>The picture of the guide, an owl.</summary>
    public const string Guide = "Icon/Guide";

    const float HeadHeight = 84;
    const float CardHeight = 292;
    const float CardTop = 104;

    static readonly ItemTone deep = new("#44549c", "#2b3874", "#1a2350");
    static readonly ItemTone sheet = new("#ffffff", "#f2f5ff", "#dbe2f8");
    static readonly ItemTone inkText = new("#2b3566", "#2b3566", "#2b3566");
    static readonly SKColor tint = SKColor.Parse("#c4d2f8");

    readonly Pencil pencil = new(canvas);

    public void Paint()
    {
        pencil.Face(Outline.Box(0, 0, Width, Height, 22), ItemTone.Gold);
        pencil.Face(Outline.Box(4, 4, Width - 8, Height - 8, 19), sheet);
        Head();
        // Shares the width inside margins of 24 units: three steps get 304 each, of which the card
        // takes 274. Fewer steps make wider cards.
        float pitch = (Width - 48) / page.Steps.Length;
        for (int i = 0; i < page.Steps.Length; i++)
            Step(page.Steps[i], i, 24 + pitch * i, pitch);
        Hint();
    }

    void Head()
    {
        // Only the upper corners are round, to follow the sheet; the lower edge is straight, where
        // the gold line meets it.
        pencil.Face($"M4 23Q4 4 23 4H{Width - 23}Q{Width - 4} 4 {Width - 4} 23V{HeadHeight}H4Z", deep);
        pencil.Face(Outline.Box(4, HeadHeight, Width - 8, 4), ItemTone.Gold);
        Picture(page.Icon, 56, 44, 58);
        canvas.Write(page.Title, new SKPoint(100, 57), 36, 620, ItemTone.White, ItemTone.Ink);
        // The four stars run from right to left, getting smaller and fainter and alternating
        // between heights 39 and 49.
        for (int i = 0; i < 4; i++)
            pencil.Face(Outline.Sparkle(Width - 50 - i * 38, 44 + i % 2 * 10 - 5, 13 - i * 2.4f), ItemTone.Gold.Mid, 0.8f - i * 0.15f);
    }

    void Step(PageStep step, int index, float left, float pitch)
    {
        const float gap = 15;
        float width = pitch - gap * 2;
        float middle = left + pitch / 2;
        // The same box, 5 units lower and faint, makes a shadow; the two boxes after it leave a
        // border of 2.5 units.
        pencil.Face(Outline.Box(left + gap, CardTop + 5, width, CardHeight, 18), deep.Mid, 0.3f);
        pencil.Face(Outline.Box(left + gap, CardTop, width, CardHeight, 18), deep.Light);
        pencil.Face(Outline.Box(left + gap + 2.5f, CardTop + 2.5f, width - 5, CardHeight - 5, 16), ItemTone.White);
        pencil.Glow(middle, CardTop + 104, 100, tint, 0.9f);
        Picture(step.Picture, middle, CardTop + 106, 140);
        // Two lines stand at 228 and 264 below the card's top, evenly around the 246 of a single
        // line.
        float y = CardTop + (step.Text.Length == 1 ? 246 : 228);
        foreach (string line in step.Text)
        {
            Centred(line, middle, y, 25, width - 18);
            y += 36;
        }
        pencil.Form(Outline.Disc(left + gap + 16, CardTop + 14, 20), ItemTone.Gold);
        Centred($"{index + 1}", left + gap + 16, CardTop + 23.5f, 26, 30);
        // The arrow sits in the gap of 30 units before this card, so the first step has none.
        if (index > 0)
            pencil.Form($"M{left - 10} {CardTop + 124}L{left + 13} {CardTop + 142}L{left - 10} {CardTop + 160}Z", ItemTone.Gold);
    }

    void Hint()
    {
        const float top = 420;
        const float height = 90;
        const float left = 134;
        string balloon = Outline.Box(left, top, Width - 28 - left, height, 18);
        string tail = $"M{left + 2} {top + 34}L{left - 22} {top + 50}L{left + 2} {top + 60}Z";
        pencil.Form(balloon, ItemTone.White);
        pencil.Form(tail, ItemTone.White);
        // Paints the balloon's face again to cover the tail's outline where the two meet, so that
        // they look like one shape.
        pencil.Face(balloon, ItemTone.White);
        Picture(Guide, 66, 468, 116);
        // One line stands at 474, two at 458 and 492.
        float y = top + (page.Hint.Length == 1 ? 54 : 38);
        foreach (string line in page.Hint)
        {
            canvas.Write(line, new SKPoint(160, y), 24, Width - 220, inkText, SKColors.Transparent);
            y += 34;
        }
    }

    void Centred(string text, float x, float y, float size, float widest)
    {
        // Without the cap, a text longer than the space would start to the left of it.
        float width = Math.Min(widest, Lettering.Measure(text, size));
        canvas.Write(text, new SKPoint(x - width / 2, y), size, widest, inkText, SKColors.Transparent);
    }

    /// <summary>
    /// Draws a picture centred on a point. It asks the shelf for real pixels, so a side of 140
    /// units on a canvas scaled by 1.5 requests 210.
    /// </summary>
    void Picture(string name, float x, float y, float side)
    {
        using SKImage image = shelf.Draw(name, (int)(side * canvas.TotalMatrix.ScaleX));
        // Fits the longer side and keeps the proportions: an image of 280 by 140 with side 140 is
        // drawn at 140 by 70.
        float scale = side / Math.Max(image.Width, image.Height);
        SKRect area = SKRect.Create(x - image.Width * scale / 2, y - image.Height * scale / 2, image.Width * scale, image.Height * scale);
        canvas.DrawImage(image, area, new SKSamplingOptions(SKCubicResampler.Mitchell));
    }
}

namespace VEM.ContentBuilding.Items;

/// <summary>Paints signs with and without tiles, each on a sheet of 64 by 64 units.</summary>
static class SignPainter
{
    static readonly ItemTone white = new("#ffffff", "#ffffff", "#e4eaff");

    public static ItemTone ToneOf(SignKind kind) =>
        kind switch
        {
            SignKind.Strike => new("#ffb48c", "#ee5a50", "#a82448"),
            SignKind.Push => new("#ffe09a", "#f0943c", "#a84c1c"),
            SignKind.Up => new("#a8dcff", "#3f86e6", "#234a9c"),
            SignKind.Down => new("#d8b0f8", "#8a50c4", "#4a2478"),
            SignKind.Ailment => new("#d4f09c", "#6aa83c", "#2c5a34"),
            SignKind.Heal => new("#c4f8d8", "#3cba88", "#157058"),
            _ => new("#fff2b0", "#f0b43c", "#a86a1c"),
        };

    /// <summary>A tile with its sign, and an arrow if the effect raises or lowers a value.</summary>
    public static void Tile(Pencil pencil, string sign, SignKind kind)
    {
        pencil.Form(Outline.Box(5, 5, 54, 54, 14), ToneOf(kind));
        pencil.Shine("M16 9.5H48", 2.4f, 0.6f);
        pencil.Emblem(
            sign,
            kind is SignKind.Up or SignKind.Down ? 28 : 32,
            31,
            36,
            white,
            ItemTone.Mix(ToneOf(kind).Dark, ItemTone.Ink, 0.4f)
        );
        if (kind is SignKind.Up or SignKind.Down)
            pencil.At(49, 47, () => Arrow(pencil, kind), kind == SignKind.Up ? 0 : 180);
    }

    static void Arrow(Pencil pencil, SignKind kind) =>
        pencil.Form("M0 -11L10 0H4.5V10H-4.5V0H-10Z", kind == SignKind.Up ? ItemTone.Gold : new ItemTone("#ffc0c8", "#f05a70", "#b02448"));

    /// <summary>A skill's sign. The client shows it on the plate of its kind.</summary>
    public static void Skill(Pencil pencil, string sign, SignKind kind)
    {
        ItemTone tone = ToneOf(kind);
        pencil.Glow(32, 32, 31, tone.Light, 0.9f);
        pencil.Face(Outline.Sparkle(32, 32, 31), SKColors.White, 0.35f);
        pencil.Emblem(
            sign,
            32,
            32,
            44,
            new ItemTone(SKColors.White, SKColors.White, tone.Light),
            ItemTone.Mix(tone.Dark, ItemTone.Ink, 0.3f)
        );
    }

    /// <summary>
    /// Draws the icon for an effect of the battlefield. An arrow shows whether it helps or hinders, for players who can't tell by the
    /// colours.
    /// </summary>
    public static void Field(Pencil pencil, string sign, SignKind kind)
    {
        Skill(pencil, sign, kind);
        pencil.At(50, 49, () => Arrow(pencil, kind), kind == SignKind.Up ? 0 : 180);
    }

    /// <summary>The enchantment of a piece of equipment: its sign in a golden setting.</summary>
    public static void Enchantment(Pencil pencil, string sign)
    {
        pencil.Form(Outline.Star(32, 32, 29, 25, 8), ItemTone.Gold);
        pencil.Form(Outline.Disc(32, 32, 20), new ItemTone("#a89cf0", "#5a4ac0", "#32287c"));
        pencil.Emblem(sign, 32, 32, 25, white);
    }

    /// <summary>An awakening: its sign on a rose medal, in a burst of gold.</summary>
    public static void Awakening(Pencil pencil, string sign)
    {
        pencil.Form(Outline.Star(32, 32, 30, 22, 12), ItemTone.Gold);
        pencil.Form(Outline.Disc(32, 32, 20), new ItemTone("#ffb0c8", "#e04884", "#86205c"));
        pencil.Glow(32, 32, 19, SKColors.White, 0.45f);
        pencil.Emblem(sign, 32, 32, 28, white);
    }

    /// <summary>The name of an effect, as it rises above a unit in battle.</summary>
    public static SKImage Title(string name, SignKind kind, float density)
    {
        const float size = 30;
        const float edge = 6;
        float width = Lettering.Measure(name, size) + edge * 2;
        using SKSurface surface = SKSurface.Create(new SKImageInfo((int)(width * density), (int)((size * 1.3f + edge) * density)));
        surface.Canvas.Scale(density);
        ItemTone tone = ToneOf(kind);
        surface.Canvas.Write(
            name,
            new SKPoint(edge, size + edge / 2),
            size,
            width,
            new ItemTone(SKColors.White, tone.Light, tone.Mid),
            tone.Dark
        );
        return surface.Snapshot();
    }
}

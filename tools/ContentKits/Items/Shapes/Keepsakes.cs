/*
 * Draws gifts and found things such as feathers, flowers, a plush toy and a lantern. Each public
 * method paints one item in sheet coordinates from back to front, so a knot, cap or head drawn
 * late hides the joints beneath it. Flower and Bouquet share Blossom, which builds a flower from
 * one turned petal. Leaves and paper use fixed tones, while the rest mostly takes its tones from
 * the look.
 */
namespace VEM.ContentBuilding.Items;

/// <summary>Gifts and finds.</summary>
static class Keepsakes
{
    public static void Feather(Pencil pencil, Look look)
    {
        pencil.Form("M56 5C60 24 50 40 36 46L28 43L30 49L20 50L15 46C12 26 30 8 56 5Z", look.Main);
        pencil.Face("M55 6C58 24 49 39 36 45L28 43L30 49L20 50L17 48C30 36 42 22 55 6Z", look.Second);
        pencil.Line("M8 59C20 46 36 28 53 9", ItemTone.Ink, 4);
        // The same path as the line before, but thinner, so the ink stays visible as a dark rim on
        // both sides. The two paths must change together.
        pencil.Line("M8 59C20 46 36 28 53 9", look.Metal.Light, 1.8f);
        pencil.Shine("M22 36C26 26 34 18 44 13", 1.8f);
    }

    public static void Seed(Pencil pencil, Look look)
    {
        pencil.Rod("M32 38C32 28 32 22 32 18", ItemTone.Leaf, 3);
        pencil.Form("M32 22C20 23 12 17 11 6C22 4 32 10 32 22Z", ItemTone.Leaf);
        pencil.Form("M32 25C32 15 39 8 53 9C54 20 45 27 32 25Z", ItemTone.Leaf);
        // Painted after the sprout because the stem runs down to y 38, inside the seed, whose top
        // is at 32.
        pencil.Form("M32 32C45 30 54 38 53 47C52 56 43 60 32 60C21 60 12 56 11 47C10 38 19 30 32 32Z", look.Main);
        pencil.Emblem(look, 32, 47, 16);
        pencil.Shine("M16 46C17 41 20 38 25 37", 2.6f);
    }

    public static void Flower(Pencil pencil, Look look)
    {
        pencil.Rod("M32 30C31 42 33 50 30 60", ItemTone.Leaf, 3);
        pencil.Form("M31 50C20 51 13 46 12 38C22 36 30 41 31 50Z", ItemTone.Leaf);
        // The blossom comes last and covers the top of the stem, which starts at y 30. Its petal
        // count comes from Pick, so the look decides between 5, 6 and 8.
        Blossom(pencil, 32, 24, 20, look.Main, look.Second, look.Pick(5, 6, 8));
    }

    /// <summary>One blossom with its petals around a golden centre.</summary>
    static void Blossom(Pencil pencil, float x, float y, float size, ItemTone petals, ItemTone heart, int count)
    {
        // The petal is 20 long and grows upward from (0, 0), so size / 20 makes it as long as
        // size: 12 gives a scale of 0.6. Five petals stand 72 degrees apart. With a count of 0 the
        // loop doesn't run and only the heart is drawn.
        for (int petal = 0; petal < count; petal++)
            pencil.At(x, y, () => pencil.Form("M0 0C-10 -6 -8 -19 0 -20C8 -19 10 -6 0 0Z", petals), petal * 360f / count, size / 20);
        pencil.Form(Outline.Disc(x, y, size * 0.27f), heart);
    }

    public static void Bouquet(Pencil pencil, Look look)
    {
        pencil.BothSides(() => pencil.Form("M20 32C6 30 3 20 6 12C16 12 24 20 24 30Z", ItemTone.Leaf));
        pencil.Form("M12 30L52 30L38 60H26Z", ItemTone.White);
        // The blossoms follow the wrapping so that they spill over its upper edge at y 30. The
        // outer pair goes first, and the two in the middle overlap it.
        Blossom(pencil, 18, 22, 12, look.Second, ItemTone.Gold, 5);
        Blossom(pencil, 46, 22, 12, look.Second, ItemTone.Gold, 5);
        Blossom(pencil, 32, 16, 13, look.Main, ItemTone.Gold, 5);
        Blossom(pencil, 32, 31, 12, look.Main, ItemTone.Gold, 5);
        pencil.Face("M15 35L31 42L27 58Z", look.Main.Light, 0.7f);
        pencil.BothSides(() => pencil.Form("M32 47L19 41L20 54Z", look.Metal));
        pencil.Form(Outline.Disc(32, 47, 4), look.Metal);
    }

    public static void MusicBox(Pencil pencil, Look look)
    {
        pencil.Form("M9 26L15 5H49L55 26Z", look.Second);
        pencil.Face("M14 24L19 9H45L50 24Z", SKColor.Parse("#ffe0e8"), 0.8f);
        pencil.Emblem(look.Emblem, 32, 17, 14, look.Main);
        // The box starts at y 26, where the open lid ends, and covers the lid's lower edge.
        pencil.Form(Outline.Box(6, 26, 52, 30, 4), look.Main);
        pencil.Face("M6 31H58V34H6Z", look.Metal);
        pencil.Form(Outline.Disc(32, 44, 8), look.Metal);
        // The note is the same for every look; the look's own sign is on the lid.
        pencil.Emblem("note", 32, 44, 9, look.Second);
        pencil.Rod("M58 42H62V36", look.Metal, 2.4f);
        pencil.Shine("M11 39V50", 2.4f, 0.6f);
    }

    public static void Plush(Pencil pencil, Look look)
    {
        // Ears, arms and feet go first as one mirrored group: the ear at x 15 comes back at 49.
        // The body then covers the inner ends of the limbs, and the head covers the ears and the
        // top of the body.
        pencil.BothSides(() =>
        {
            pencil.Form(Outline.Disc(15, 12, 8), look.Main);
            pencil.Face(Outline.Disc(15, 12, 4), look.Second);
            pencil.Form(Outline.Oval(11, 42, 7, 8), look.Main);
            pencil.Form(Outline.Oval(20, 55, 9, 6), look.Main);
        });
        pencil.Form(Outline.Oval(32, 46, 17, 15), look.Main);
        pencil.Face(Outline.Oval(32, 48, 10, 9), look.Second);
        pencil.Form(Outline.Oval(32, 23, 20, 17), look.Main);
        pencil.Face(Outline.Oval(32, 29, 9, 7), look.Second);
        pencil.BothSides(() => pencil.Face(Outline.Oval(24, 21, 2.2f, 3), ItemTone.Ink));
        pencil.Face(Outline.Oval(32, 26, 3, 2.2f), ItemTone.Ink);
        pencil.BothSides(() => pencil.Form("M32 40L20 35V46Z", look.Metal));
        pencil.Shine("M16 19C17 13 21 9 27 8", 2.4f, 0.6f);
    }

    public static void Lantern(Pencil pencil, Look look)
    {
        // One glow lies behind the lantern and a second, white one goes over the body as the light
        // inside. The bars come after the sign so that it seems to be behind them.
        pencil.Glow(32, 35, 30, look.Main.Light);
        pencil.Rod("M22 16C22 2 42 2 42 16", look.Metal, 2.6f);
        pencil.Form("M16 24H48L51 50H13Z", look.Main);
        pencil.Glow(32, 38, 15, SKColors.White);
        pencil.Emblem(look, 32, 38, 17);
        pencil.Line("M24 24L22 50M40 24L42 50", ItemTone.Ink, 1.8f);
        pencil.Form("M11 24Q20 13 32 13Q44 13 53 24Z", look.Metal);
        pencil.Form(Outline.Box(10, 50, 44, 8, 3), look.Metal);
    }

    public static void Shell(Pencil pencil, Look look)
    {
        pencil.Form(
            "M32 57C20 57 5 40 6 26C10 25 11 19 15 15C20 15 23 9 32 8C41 9 44 15 49 15C53 19 54 25 58 26C59 40 44 57 32 57Z",
            look.Main
        );
        pencil.Line("M32 52V14M28 52L18 20M36 52L46 20M24 50L10 30M40 50L54 30", look.Main.Dark, 2);
        pencil.Form("M22 52H42L38 60H26Z", look.Second);
        // The pearl is painted over the ribs, which would otherwise run across it, and the shine
        // that follows lies on the pearl.
        pencil.Form(Outline.Disc(32, 38, 7.5f), ItemTone.White);
        pencil.Shine("M28.5 36C29 34 30 33 32 33");
    }

    public static void Ribbon(Pencil pencil, Look look)
    {
        // Tail, loop and inner fold are mirrored together, and the knot is drawn once afterwards
        // to hide the place where the loops meet at (32, 28).
        pencil.BothSides(() =>
        {
            pencil.Form("M30 32L14 58L25 54L30 60L36 36Z", look.Second);
            pencil.Form("M32 28C22 12 6 8 5 16C4 26 4 36 8 42C14 46 26 38 32 28Z", look.Main);
            pencil.Face("M30 28C22 20 12 16 10 20C10 26 10 32 12 36C18 36 26 32 30 28Z", look.Main.Dark, 0.45f);
        });
        pencil.Form(Outline.Box(25, 21, 14, 15, 5), look.Main);
        pencil.Emblem(look, 32, 28.5f, 10);
    }
}

/*
 * Draws coins, medals, keys, containers, awards and a few other finds. Each public method paints
 * one complete item from back to front, and no state is kept between calls. The look gives the
 * tones and the sign, and its style or Pick changes the shape of some items. Key is drawn upright
 * around (0, 0) and turned by pencil.At, while the rest are placed straight on the sheet.
 */
namespace VEM.ContentBuilding.Items;

/// <summary>Coins, medals, keys and what they open.</summary>
static class Treasures
{
    public static void Coin(Pencil pencil, Look look)
    {
        if (look.Style == 1)
        {
            // The stack is built from the bottom up, at y 53, 46 and 39, so each coin lies on the
            // one before.
            for (int coin = 0; coin < 3; coin++)
                pencil.Form(Outline.Oval(38, 53 - coin * 7, 20, 7), look.Main);
        }
        // Style 1 makes the front coin smaller and moves it up and left, so the stack stays
        // visible at the lower right.
        var (x, y, radius) = look.Style == 1 ? (26f, 27f, 21f) : (32f, 32f, 27f);
        // The same disc 2 units lower shows as a thin edge under the coin.
        pencil.Form(Outline.Disc(x, y + 2, radius), look.Second);
        pencil.Form(Outline.Disc(x, y, radius), look.Main);
        pencil.Line(Outline.Disc(x, y, radius * 0.76f), look.Main.Dark, 1.8f);
        pencil.Emblem(look.Emblem, x, y, radius * 1.02f, look.Metal);
        // Follows the upper left rim at any coin size. With centre (32, 32) and radius 27 it runs
        // from (9.3, 26.6) to (26.6, 9.3) on an arc of radius 23.8.
        pencil.Shine(
            $"M{x - radius * 0.84f} {y - radius * 0.2f}A{radius * 0.88f} {radius * 0.88f} 0 0 1 {x - radius * 0.2f} {y - radius * 0.84f}",
            2.6f
        );
    }

    public static void Medal(Pencil pencil, Look look)
    {
        pencil.Form("M14 3H30L36 24L24 28Z", look.Second);
        // The second ribbon mirrors the first but has its own tone, so BothSides wouldn't do. It
        // crosses over the first, and the star hides both lower ends.
        pencil.Form("M50 3H34L28 24L40 28Z", look.Main);
        // Style 1 has eight clear points; other styles have fourteen shallow ones, which look like
        // a milled edge.
        pencil.Form(look.Style == 1 ? Outline.Star(32, 40, 22, 17, 8) : Outline.Star(32, 40, 21, 19.4f, 14), look.Metal);
        pencil.Form(Outline.Disc(32, 40, 13.5f), look.Main);
        pencil.Emblem(look, 32, 40, 17);
        pencil.Shine("M15 38C16 32 20 27 25 25", 2);
    }

    public static void Key(Pencil pencil, Look look) =>
        pencil.At(
            32,
            32,
            () =>
            {
                pencil.Rod("M0 -6V26", look.Metal, 5);
                // The bit and the bow are picked in separate calls, each from three outlines, so a
                // new shape needs an entry in both lists.
                pencil.Form(look.Pick("M2 17H12V22H8V27H2Z", "M2 13H11V17H7V20H12V25H2Z", "M2 15L13 13V26L9 23L2 25Z"), look.Metal);
                pencil.Form(
                    look.Pick(
                        Outline.Disc(0, -16, 14),
                        Outline.Star(0, -16, 16, 10, 6),
                        "M0 -5C-10 -11 -16 -17 -14 -23C-12 -30 -3 -31 0 -25C3 -31 12 -30 14 -23C16 -17 10 -11 0 -5Z"
                    ),
                    look.Metal
                );
                pencil.Form(Outline.Disc(0, -17, 7.5f), look.Main);
                pencil.Emblem(look, 0, -17, 10);
                // The collar covers the joint between bow and shaft, so it comes after both.
                pencil.Form(Outline.Box(-5.5f, -3, 11, 4.5f, 2), look.Second);
                pencil.Shine("M-10 -19C-9 -23 -7 -26 -3 -27", 2);
            },
            38,
            1.08f
        );

    public static void GiftBox(Pencil pencil, Look look)
    {
        pencil.Form(Outline.Box(9, 30, 46, 29, 3), look.Main);
        // The ribbon is drawn in two pieces, since the lid covers the top of the box. This one
        // must come before the lid, and the lid then gets its own, 14 wide instead of 12.
        pencil.Face(Outline.Box(26, 30, 12, 29), look.Second);
        pencil.Form(Outline.Box(5, 20, 54, 12, 3), look.Main);
        pencil.Face(Outline.Box(25, 20, 14, 12), look.Second);
        pencil.BothSides(() => pencil.Form("M32 20C23 21 10 19 11 10C12 2 28 5 32 20Z", look.Second));
        // The knot hides the point (32, 20) where the two loops meet.
        pencil.Form(Outline.Disc(32, 18, 5), look.Metal);
        pencil.Emblem(look, 32, 46, 14);
        pencil.Shine("M9 24H20", 2, 0.7f);
    }

    public static void Chest(Pencil pencil, Look look)
    {
        pencil.Form("M6 29C6 15 13 9 20 9H44C51 9 58 15 58 29Z", look.Main);
        pencil.Form(Outline.Box(6, 28, 52, 30, 3), look.Main);
        pencil.Face("M13 11H20V57H13ZM44 11H51V57H44Z", look.Metal);
        // The metal bands run across lid and box and cover the seam at y 28, so the seam is drawn
        // again here along with the edges of the bands.
        pencil.Line("M6 28H58M13 12V57M20 10V57M44 10V57M51 12V57", ItemTone.Ink, 1.8f);
        pencil.Form(Outline.Box(24, 22, 16, 18, 4), look.Metal);
        pencil.Emblem(look.Emblem, 32, 31, 10, look.Second);
        pencil.Shine("M24 13H38", 2, 0.6f);
    }

    public static void Pouch(Pencil pencil, Look look)
    {
        pencil.Form("M22 22C8 30 3 42 7 52C9 58 16 60 32 60C48 60 55 58 57 52C61 42 56 30 42 22Z", look.Main);
        pencil.Form("M17 6Q24 10 32 6Q40 10 47 6L42 22H22Z", look.Main);
        // The cord lies over the seam between neck and body at y 22.
        pencil.Rod("M20 21H44", look.Metal, 3.4f);
        pencil.Emblem(look, 32, 42, 21);
        pencil.Shine("M13 42C14 36 17 32 21 29", 2.8f);
    }

    public static void Trophy(Pencil pencil, Look look)
    {
        // The handles are open strokes and go first, so the cup covers their inner ends.
        pencil.BothSides(() => pencil.Rod("M18 14H8C6 28 13 33 22 33", look.Metal, 3.4f));
        pencil.Form("M28 37H36L38 49H26Z", look.Metal);
        pencil.Form(
            look.Pick("M15 6H49C50 26 44 41 32 41C20 41 14 26 15 6Z", "M14 5Q32 12 50 5C52 22 46 33 41 36L32 42L23 36C18 33 12 22 14 5Z"),
            look.Metal
        );
        // The base starts at 48 and covers the foot of the stem, which ends at 49.
        pencil.Form(Outline.Box(16, 48, 32, 11, 3), look.Main);
        pencil.Line("M23 53.5H41", look.Metal.Light, 2);
        pencil.Form(Outline.Disc(32, 22, 11), look.Main);
        pencil.Emblem(look, 32, 22, 15);
        pencil.Shine("M19 11C19.5 20 21.5 27 25 32", 2.4f);
    }

    public static void Badge(Pencil pencil, Look look)
    {
        pencil.Form("M32 4C40 9 48 11 56 11C58 36 50 51 32 60C14 51 6 36 8 11C16 11 24 9 32 4Z", look.Metal);
        pencil.Form("M32 12C38 15.5 43 17 49 17.5C50 35 44 45 32 52C20 45 14 35 15 17.5C21 17 26 15.5 32 12Z", look.Main);
        // Shades only the half to the right of x 32, and stays a little inside the field so that
        // the field's edge remains visible.
        pencil.Face("M32 13C38 16 43 17.5 48 18C49 35 43 44 32 51Z", look.Main.Dark, 0.4f);
        pencil.Emblem(look, 32, 32, 23);
        pencil.Shine("M12 17C12 27 14 34 17 40");
    }

    /// <summary>A piece of a jigsaw puzzle.</summary>
    public static void Piece(Pencil pencil, Look look)
    {
        pencil.Glow(32, 32, 32, look.Main.Light, 0.6f);
        // One closed outline, split only to keep the line short; the second string goes on from
        // the point (54, 58). Knobs stand out at the top and left, and hollows cut in at the right
        // and bottom.
        pencil.Form(
            "M10 18H23C19 8 26 3 32 3C38 3 45 8 41 18H54V30C46 27 45 33 45 36C45 40 47 44 54 42V58"
                + "H41C44 49 38 48 32 48C26 48 20 49 23 58H10V42C2 45 1 40 1 36C1 32 3 27 10 30Z",
            look.Main
        );
        pencil.Line("M13 28V21H26M51 45V55H45", SKColors.White, 2, 0.75f);
        pencil.Form(Outline.Disc(28, 33, 12.5f), look.Second);
        pencil.Emblem(look, 28, 33, 16);
    }

    public static void Hourglass(Pencil pencil, Look look)
    {
        pencil.Form("M16 10H48C48 22 40 26 36 32C40 38 48 42 48 54H16C16 42 24 38 28 32C24 26 16 22 16 10Z", ItemTone.White);
        // Both heaps of sand are in one path. The upper one ends at (32, 32) and the lower one
        // peaks at 40, so the thin line from 32 to 42 joins them as falling sand.
        pencil.Face("M21 18Q32 15 43 18C41 24 36 26 32 32C28 26 23 24 21 18ZM19 52C20 45 27 43 32 40C37 43 44 45 45 52Z", look.Main);
        pencil.Line("M32 32V42", look.Main.Mid, 2);
        // The two caps come after the glass and cover its ends at y 10 and 54.
        pencil.Form(Outline.Box(10, 4, 44, 8, 3), look.Metal);
        pencil.Form(Outline.Box(10, 52, 44, 8, 3), look.Metal);
        pencil.Shine("M20 15C21 20 24 23 26 26");
        pencil.Sparkle(52, 24, 5);
    }
}

/*
 * Draws weapons from outlines written as path data, coloured by a Look. All but the tome are drawn
 * upright or level around their own origin, then turned, shrunk and placed on the sheet by
 * Pencil.At, so their coordinates can be negative. Later calls cover earlier ones, which is how
 * parts hide each other's ends. The look's style chooses between variants or adds parts.
 */
namespace VEM.ContentBuilding.Items;

/// <summary>The other weapons: bows, staffs, tomes, hammers and guns.</summary>
static class Arms
{
    /// <summary>
    /// The arrow is drawn pointing right and the turn of -45 degrees aims it at the upper right:
    /// its tip at (34, 0) lands near (52, 12) on the sheet.
    /// </summary>
    public static void Bow(Pencil pencil, Look look) =>
        pencil.At(
            30,
            34,
            () =>
            {
                // Ink 3 wide under white 1.2 wide leaves a dark edge of 0.9 on either side of the
                // string. The limbs come later and cover its ends.
                pencil.Line("M-9 -31L-9 31", ItemTone.Ink, 3);
                pencil.Line("M-9 -31L-9 31", SKColors.White, 1.2f);
                string limbs = look.Pick(
                    "M-9 -31C12 -24 14 -10 12 0C14 10 12 24 -9 31",
                    "M-9 -31C2 -32 4 -24 10 -18C15 -12 10 -6 9 0C10 6 15 12 10 18C4 24 2 32 -9 31"
                );
                // From style 2 on, the limbs are metal and the main colour moves to the two blades
                // added below.
                pencil.Rod(limbs, look.Style > 1 ? look.Metal : look.Main, 5);
                if (look.Style > 1)
                {
                    pencil.Form("M12 -14L27 -21L20 -8L13 -4Z", look.Main);
                    pencil.Form("M12 14L27 21L20 8L13 4Z", look.Main);
                }
                pencil.Rod("M11 -5V5", look.Second, 7);
                // Comes after the grip, so that the arrow passes in front of it.
                pencil.Rod("M-20 0H24", ItemTone.Wood, 2.2f);
                pencil.Form("M22 -6L34 0L22 6L25 0Z", look.Metal);
                pencil.Form("M-22 0L-28 -6H-20L-15 0L-20 6H-28Z", look.Main);
            },
            -45,
            0.92f
        );

    /// <summary>
    /// Draws the shaft upright, then one of three heads in the same coordinates. The turn of 40
    /// degrees brings the head's middle from (0, -22) to about (44, 18) on the sheet.
    /// </summary>
    public static void Staff(Pencil pencil, Look look) =>
        pencil.At(
            32,
            32,
            () =>
            {
                pencil.Rod("M0 -6V36", look.Second, 4);
                pencil.Form("M-4 4H4V8H-4ZM-4 26H4V30H-4Z", look.Metal);
                // Must come before the head, so that the light shines from behind it.
                pencil.Glow(0, -22, 20, look.Main.Light);
                // Each head is built around (0, -22), where the glow and the highlight also expect
                // it; keep to that point when adding one.
                look.Pick<Action<Pencil, Look>>(Crook, Ring, Wings)(pencil, look);
                pencil.Face(Outline.Disc(-2.5f, -24, 2), SKColors.White);
            },
            40,
            0.83f
        );

    static void Crook(Pencil pencil, Look look)
    {
        // Starts at (0, -6), exactly where the shaft ends, with the same width and tone, so the
        // two read as one piece of wood.
        pencil.Rod("M0 -6C0 -12 -12 -14 -12 -24C-12 -34 6 -36 11 -27C13 -22 10 -17 6 -17", look.Second, 4);
        pencil.Form(Outline.Disc(0, -22, 6.5f), look.Main);
    }

    static void Ring(Pencil pencil, Look look)
    {
        // Rod strokes the circle instead of filling it, which gives a band 3.4 wide with ink on
        // both its inner and outer edge.
        pencil.Rod(Outline.Disc(0, -22, 13), look.Metal, 3.4f);
        pencil.Form(Outline.Star(0, -22, 10, 4.8f), look.Main);
        pencil.Form("M-6 -9H6L3 -2H-3Z", look.Metal);
    }

    static void Wings(Pencil pencil, Look look)
    {
        // Only the right wing is written down. The gem follows because it has to cover the inner
        // ends of both.
        pencil.BothWays(() => pencil.Form("M3 -8C12 -6 22 -14 22 -32C16 -28 12 -29 10 -26C10 -20 7 -15 3 -15Z", look.Metal));
        pencil.Form("M0 -37L8 -26L5 -13H-5L-8 -26Z", look.Main);
        pencil.Face("M0 -35L-6 -26L0 -23Z", SKColors.White, 0.6f);
    }

    /// <summary>
    /// Uses the sheet's own coordinates, without At. The cover comes first, then the pages on it,
    /// then the emblem and the ribbon. Style 1 adds a glow behind the book, and higher styles also
    /// add two sparks.
    /// </summary>
    public static void Tome(Pencil pencil, Look look)
    {
        if (look.Style > 0)
            pencil.Glow(32, 30, 32, look.Main.Light);
        pencil.Form("M4 19H60V53Q46 50 32 57Q18 50 4 53Z", look.Main);
        pencil.Form("M32 20C25 11 14 10 7 13V47C16 45 26 46 32 52C38 46 48 45 57 47V13C50 10 39 11 32 20Z", ItemTone.Paper);
        pencil.Line("M32 20V51", ItemTone.Paper.Dark, 2);
        pencil.Line("M12 20Q19 19 26 23M12 26Q19 25 26 29M12 32Q19 31 26 35M12 38Q19 37 26 41", ItemTone.Paper.Dark, 1.6f);
        pencil.Emblem(look.Emblem, 44.5f, 30, 19, look.Main);
        pencil.Form("M29 50H35V62L32 59L29 62Z", look.Second);
        if (look.Style > 1)
        {
            pencil.Emblem("spark", 20, 7, 11, look.Metal);
            pencil.Emblem("spark", 45, 6, 9, look.Metal);
        }
    }

    /// <summary>
    /// Stands upright around the origin until the turn of 38 degrees leans its head to the right.
    /// </summary>
    public static void Hammer(Pencil pencil, Look look) =>
        pencil.At(
            32,
            32,
            () =>
            {
                pencil.Rod("M0 -8V35", look.Second, 5);
                pencil.Form("M-4.5 28H4.5V36H-4.5Z", look.Metal);
                string head = look.Pick(
                    "M-19 -29H19V-8H-19Z",
                    "M-20 -28H-13V-26H13V-28H20V-8H13V-10H-13V-8H-20Z",
                    "M-14 -30H14L24 -19L14 -7H-14L-24 -19Z"
                );
                // Style 0 has a silver head whatever the recipe's colours are; other styles take
                // the main colour.
                pencil.Form(head, look.Style == 0 ? ItemTone.Silver : look.Main);
                // The band goes over the head and the top of the shaft, and the emblem in turn
                // goes on the band.
                pencil.Form(Outline.Box(-7, -32, 14, 27, 2), look.Metal);
                pencil.Emblem(look, 0, -18.5f, 12);
                pencil.Shine("M-17 -24H-11");
            },
            38,
            0.88f
        );

    /// <summary>
    /// Points right until the turn of -24 degrees raises the muzzle.
    /// </summary>
    public static void Gun(Pencil pencil, Look look) =>
        pencil.At(
            32,
            32,
            () =>
            {
                pencil.Form("M-24 -2L-10 -4L-12 8L-17 22H-30L-26 8Z", ItemTone.Wood);
                // Drawn before the body, whose lower edge then hides both ends of the loop.
                pencil.Rod("M-10 5C-8 14 2 14 3 4", look.Metal, 2.4f);
                pencil.Form("M-25 -11H30V-2H8L4 4H-14L-24 1Z", look.Main);
                pencil.Form(look.Pick("M22 -14H31V1H22Z", "M18 -13L32 -17V4L18 0Z"), look.Metal);
                pencil.Form("M-25 -11L-29 -17L-19 -15V-11Z", look.Metal);
                pencil.Line("M-12 -6H16", look.Metal.Light, 2.2f);
                pencil.Emblem(look, -18, -4, 10);
                if (look.Style > 0)
                    pencil.Form(Outline.Disc(-4, -12, 5), look.Second);
            },
            -24,
            0.95f
        );

    /// <summary>Draws something on the right of the origin, and its mirror image on the left.</summary>
    public static void BothWays(this Pencil pencil, Action draw)
    {
        // The action runs twice, so it must draw the same thing each time. The mirror line is the
        // current origin, unlike that of Pencil.BothSides: a point at x 22 is repeated at -22.
        draw();
        pencil.At(0, 0, draw, scale: -1, tall: 1);
    }
}

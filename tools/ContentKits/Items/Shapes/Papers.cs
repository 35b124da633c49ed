/*
 * Draws books, scrolls, tickets, letters and maps, mostly on the fixed paper tone with covers,
 * seals and signs from the look. Scroll chooses between a rolled and an open form, and Ticket
 * builds on Card. The rolled scroll and the ticket are drawn level around (0, 0) and turned by
 * pencil.At; the others use sheet coordinates. Covers, rollers and seals are painted after the
 * paper whose edges they hide.
 */
namespace VEM.ContentBuilding.Items;

/// <summary>Books, scrolls, tickets and letters.</summary>
static class Papers
{
    public static void Book(Pencil pencil, Look look)
    {
        pencil.Form("M12 12L44 5L56 10V50L24 59L12 53Z", look.Main);
        pencil.Form("M14 52L24 56.5L54 48V42L24 50L14 46Z", ItemTone.Paper);
        pencil.Line("M17 51L24 54L53 46", ItemTone.Paper.Dark, 1.2f);
        // The front cover goes over the pages and leaves only their lower edge in sight, with the
        // back cover behind it.
        pencil.Form("M12 12L44 5L54 9L54 42L23 50L12 46Z", look.Main);
        pencil.Face("M12 12L23 16V50L12 46Z", look.Main.Dark, 0.55f);
        // Two sets of metal corners: the first has only the outer ones, and the second repeats
        // them and adds two at the spine.
        ReadOnlySpan<string> corners =
        [
            "M45 5.5L54 9V17ZM54 34V42L45 44Z",
            "M23 16L33 14L23 25ZM23 50L33 47.5L23 40ZM45 5.5L54 9V17ZM54 34V42L45 44Z",
        ];
        pencil.Face(look.Pick(corners), look.Metal);
        pencil.Emblem(look, 39, 28, 20);
        // The clasp depends on Grade and not on Style: grade 3 has none, grade 4 has one.
        if (look.Grade > 3)
            pencil.Form("M48 22L59 19V27L48 30Z", look.Metal);
        pencil.Shine("M26 17L42 12.5", 1.8f);
    }

    public static void Scroll(Pencil pencil, Look look)
    {
        // Even styles are rolled and odd ones open, so 0 and 2 share a form and 1 differs.
        if (look.Style % 2 == 0)
            RolledScroll(pencil, look);
        else
            OpenScroll(pencil, look);
    }

    static void RolledScroll(Pencil pencil, Look look) =>
        pencil.At(
            32,
            32,
            () =>
            {
                pencil.Form(Outline.Box(-29, -4, 58, 8, 4), look.Metal);
                pencil.Form(Outline.Box(-23, -15, 46, 30, 6), ItemTone.Paper);
                pencil.Line("M-18 -6H18M-18 6H12", ItemTone.Paper.Dark, 1.4f);
                pencil.Form(Outline.Box(-7, -16, 14, 32, 1), look.Main);
                pencil.Form(Outline.Disc(0, 0, 11), look.Second);
                pencil.Emblem(look, 0, 0, 14);
            },
            -32
        );

    static void OpenScroll(Pencil pencil, Look look)
    {
        pencil.Form("M13 12H51V52H13Z", ItemTone.Paper);
        pencil.Line("M19 44H45M22 48H42", ItemTone.Paper.Dark, 1.8f);
        pencil.Emblem(look.Emblem, 32, 30, 22, look.Main);
        // The rollers at 6 and 50 are 8 high and cover the paper's edges at 12 and 52. The metal
        // bar goes first, 54 wide against 44, so 5 units stick out at each end as knobs.
        foreach (float y in (float[])[6, 50])
        {
            pencil.Form(Outline.Box(5, y + 1.5f, 54, 5, 2.5f), look.Metal);
            pencil.Form(Outline.Box(10, y, 44, 8, 4), look.Main);
            pencil.Shine($"M15 {y + 2.5f}H36", 1.6f, 0.6f);
        }
    }

    public static void Ticket(Pencil pencil, Look look) =>
        pencil.At(
            32,
            32,
            () =>
            {
                // Odd styles get a second card behind the first. Its turn of 12 is given inside
                // the drawing that the outer call turns by -16.
                if (look.Style % 2 == 1)
                    pencil.At(2, -5, () => Card(pencil, look.Second), 12);
                Card(pencil, look.Main);
                pencil.Line("M-22 -11H8M-22 11H8", look.Metal.Light, 1.6f);
                pencil.Line("M14 -13V-9M14 -5V-1M14 3V7M14 11V13", SKColors.White, 2);
                pencil.Emblem(look, -6, 0, 18);
                pencil.Emblem("spark", 20, 0, 9, look.Metal);
            },
            -16
        );

    /// <summary>
    /// The arcs of radius 7 span 14 units, so they are half circles. The sweep flag 0 cuts them
    /// into the card; with 1 they would bulge outward.
    /// </summary>
    static void Card(Pencil pencil, ItemTone tone) => pencil.Form("M-28 -17H28V-7A7 7 0 0 0 28 7V17H-28V7A7 7 0 0 0 -28 -7Z", tone);

    public static void Letter(Pencil pencil, Look look)
    {
        pencil.Form(Outline.Box(6, 15, 52, 37, 3), ItemTone.Paper);
        pencil.Face("M8 51L28 33H36L56 51Z", ItemTone.Paper.Dark, 0.4f);
        pencil.Form("M7 17L32 38L57 17Z", ItemTone.White);
        // Nine points with radii as close as 10 and 8.8 give a wavy, almost round seal, which
        // covers the tip of the flap at (32, 38).
        pencil.Form(Outline.Star(32, 36, 10, 8.8f, 9), look.Main);
        pencil.Emblem(look, 32, 36, 10);
    }

    public static void Map(Pencil pencil, Look look)
    {
        pencil.Form("M6 13L23 7L41 13L58 7V50L41 57L23 50L6 57Z", ItemTone.Paper);
        // Darkening only the middle panel, from x 23 to 41, makes the sheet look folded.
        pencil.Face("M23 7L41 13V57L23 50Z", ItemTone.Paper.Dark, 0.45f);
        pencil.Line("M12 45C16 36 24 45 27 36C30 28 36 33 39 27", look.Main.Mid, 2.8f);
        pencil.Line("M44 19L52 27M52 19L44 27", look.Second.Mid, 3.6f);
        pencil.Emblem(look.Emblem, 16, 22, 11, look.Metal);
    }
}

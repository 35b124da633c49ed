/*
 * Draws swords, daggers and spears onto a pencil, taking tones and shapes from a look. Sword,
 * Dagger and Spear each call pencil.At at (32, 32) and draw upright around (0, 0), while At
 * applies the turn. Sword hands over to one of four private methods, which share Blade, Grip and,
 * for two of them, Jewel. Parts are painted from back to front, so the order of the calls decides
 * what covers what.
 */
namespace VEM.ContentBuilding.Items;

/// <summary>Swords, daggers and spears, drawn upright around (0, 0) and then tilted.</summary>
static class Blades
{
    /// <summary>
    /// In degrees. Upright, the tip of Crystal at -37 would land at 32 - 37 * 1.04 = -6.5, above
    /// the sheet. Turned, it rises only 38.5 * cos 42 = 28.6 and lands near 3.4.
    /// </summary>
    const float Lean = 42;

    static readonly ItemTone steel = new("#ffffff", "#d6def4", "#8f9cc6");

    public static void Sword(Pencil pencil, Look look) =>
        pencil.At(32, 32, () => look.Pick<Action<Pencil, Look>>(Straight, Winged, Sabre, Crystal)(pencil, look), Lean, 1.04f);

    static void Straight(Pencil pencil, Look look)
    {
        Blade(pencil, "M0 -35L6 -27V13H-6V-27Z", "M0 -33L5 -26.5V12H0Z", steel);
        Grip(pencil, look);
        // The guard comes last because it hides two joints: the blade ends at 13 and the rod of
        // the grip starts at 18.
        pencil.Form("M-15 11Q0 15 15 11L16 17Q0 21 -16 17Z", look.Metal);
    }

    static void Winged(Pencil pencil, Look look)
    {
        Blade(pencil, "M0 -36L5 -28L8 -10L6 13H-6L-8 -10L-5 -28Z", "M0 -34L4 -27L6.5 -10L5 12H0Z", steel);
        pencil.Line("M0 -24V8", look.Main.Mid, 2.6f);
        Grip(pencil, look);
        pencil.Form("M0 10C-6 12 -14 9 -21 2C-21 12 -14 19 -6 19H6C14 19 21 12 21 2C14 9 6 12 0 10Z", look.Metal);
        Jewel(pencil, look, 0, 14.5f, 4);
    }

    static void Sabre(Pencil pencil, Look look)
    {
        Blade(pencil, "M9 -35C14 -18 10 0 5 13H-6C0 -2 4 -18 9 -35Z", "M9.5 -32C13 -18 9 -1 4 12H0C5 -2 8 -18 9.5 -32Z", steel);
        Grip(pencil, look);
        // An open path, so it needs Rod and not Form. It runs from the guard to (3, 30), which
        // lies on the pommel disc drawn by Grip.
        pencil.Rod("M-11 14H9C17 16 14 28 3 30", look.Metal, 3);
    }

    static void Crystal(Pencil pencil, Look look)
    {
        pencil.Glow(0, -12, 26, look.Main.Light, 0.7f);
        Blade(pencil, "M0 -37L8 -24L5 -14L9 -4L6 13H-6L-9 -4L-5 -14L-8 -24Z", "M0 -34L6 -23.5L3.5 -14L7 -4L5 12H0Z", look.Main);
        pencil.Shine("M-3 -25L-1 -14L-4 -4V6", 2);
        Grip(pencil, look);
        pencil.Form("M-17 8L-5 12H5L17 8L12 19H-12Z", look.Metal);
        Jewel(pencil, look, 0, 15, 3.6f);
    }

    public static void Dagger(Pencil pencil, Look look) =>
        pencil.At(
            32,
            32,
            () =>
            {
                string blade = look.Pick(
                    "M0 -30L9 -14L6 8H-6L-9 -14Z",
                    "M8 -30C12 -14 11 0 6 8H-6C0 -6 -4 -14 8 -30Z",
                    "M0 -32L6 -20L11 -18L6 -8V8H-6V-8L-11 -18L-6 -20Z"
                );
                pencil.Form(blade, look.Style == 2 ? look.Main : steel);
                // Style 2 gives the blade the main tone, on which a line in Main.Mid would hardly
                // show, so the line turns white.
                pencil.Line("M0 -22V4", look.Style == 2 ? SKColors.White : look.Main.Mid, 2.4f);
                pencil.Rod("M0 14V25", look.Second, 6);
                pencil.Form("M-17 6H17L13 14H-13Z", look.Metal);
                Jewel(pencil, look, 0, 10, 3.4f);
                pencil.Form(Outline.Disc(0, 29, 4.5f), look.Metal);
            },
            Lean
        );

    public static void Spear(Pencil pencil, Look look) =>
        pencil.At(
            32,
            32,
            () =>
            {
                pencil.Rod("M0 -8V37", look.Second, 3.6f);
                pencil.Form("M-4 -10H4V-3H-4ZM-3.5 8H3.5V12H-3.5Z", look.Metal);
                if (look.Style > 0)
                    pencil.BothWays(() => pencil.Form("M3 -14C9 -12 14 -17 14 -26C19 -16 15 -5 3 -6Z", look.Metal));
                string head = look.Pick(
                    "M0 -37L8 -22L4 -9H-4L-8 -22Z",
                    "M0 -39L6 -24L3 -9H-3L-6 -24Z",
                    "M0 -40L7 -30L4 -24L9 -18L4 -8H-4L-9 -18L-4 -24L-7 -30Z"
                );
                pencil.Form(head, look.Style == 2 ? look.Main : steel);
                pencil.Line("M0 -31V-14", look.Style == 2 ? SKColors.White : look.Main.Mid, 2.2f);
                pencil.Form("M3 -3L17 3L13 8L16 15L3 7Z", look.Main);
            },
            Lean
        );

    /// <summary>
    /// The shaded path must lie inside the outline, because nothing here clips it.
    /// </summary>
    static void Blade(Pencil pencil, string outline, string shaded, ItemTone tone)
    {
        pencil.Form(outline, tone);
        pencil.Face(shaded, tone.Dark, 0.5f);
    }

    static void Grip(Pencil pencil, Look look)
    {
        pencil.Rod("M0 18V28", look.Second, 5);
        pencil.Line("M-2.5 21L2.5 23M-2.5 25L2.5 27", look.Metal.Light, 1.2f);
        pencil.Form(Outline.Disc(0, 32, 4.4f), look.Metal);
    }

    static void Jewel(Pencil pencil, Look look, float x, float y, float radius)
    {
        pencil.Form(Outline.Disc(x, y, radius), look.Main);
        // The glint moves up and left by 0.3 of the radius: for (0, 14.5) and radius 4 it sits at
        // (-1.2, 13.3) with radius 1.4, still inside the stone.
        pencil.Face(Outline.Disc(x - radius * 0.3f, y - radius * 0.3f, radius * 0.35f), SKColors.White);
    }
}

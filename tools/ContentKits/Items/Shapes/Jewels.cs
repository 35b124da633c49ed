/*
 * Draws a ring, a necklace and a pair of ear-rings, each with a stone or pendant whose outline
 * comes from look.Pick. Necklace places its beads with OnChain, which computes points on the same
 * curve that the dark cord follows. EarRings draws EarRing twice at shifted places. Metal settings
 * are painted before the stones they hold.
 */
namespace VEM.ContentBuilding.Items;

/// <summary>Rings, necklaces and ear-rings.</summary>
static class Jewels
{
    public static void Ring(Pencil pencil, Look look)
    {
        // Rod strokes the circle and leaves the middle open, where Form would fill it.
        pencil.Rod(Outline.Disc(32, 40, 17), look.Metal, 5);
        pencil.Shine("M18 46A16 16 0 0 0 26 54", 2);
        if (look.Style > 1)
            pencil.BothSides(() => pencil.Form("M24 22C14 24 6 18 5 6C11 8 15 9 17 12C20 10 25 14 27 18Z", look.Metal));
        string stone = look.Pick("M20 12L26 4H38L44 12L32 26Z", Outline.Oval(32, 15, 12, 11), Outline.Star(32, 16, 14, 10, 6));
        pencil.Form("M22 18H42L38 29H26Z", look.Metal);
        pencil.Form(stone, look.Main);
        pencil.Face("M23 11L28 6H34L28 14Z", SKColors.White, 0.7f);
        pencil.Emblem(look, 33, 15, 10);
        pencil.Sparkle(50, 9, 5);
    }

    public static void Necklace(Pencil pencil, Look look)
    {
        pencil.Line("M8 6C8 28 20 38 32 39C44 38 56 28 56 6", ItemTone.Ink, 6.6f);
        // Fifteen beads, from 0 to 14, large metal ones on even numbers and small white ones
        // between. The division needs 14f, since whole numbers would put beads 0 to 13 all at the
        // start.
        for (int bead = 0; bead <= 14; bead++)
        {
            var (x, y) = OnChain(bead / 14f);
            pencil.Face(Outline.Disc(x, y, bead % 2 == 0 ? 2.9f : 2.3f), bead % 2 == 0 ? look.Metal : ItemTone.White);
        }
        if (look.Style > 0)
            pencil.BothSides(() => pencil.Form(Outline.Disc(17, 33, 4.6f), look.Second));
        string pendant = look.Pick(
            "M32 34C38 43 43 46 43 51A11 10 0 0 1 21 51C21 46 26 43 32 34Z",
            Outline.Star(32, 47, 15, 7.4f),
            "M32 60C20 51 17 46 19 41C21 36 29 36 32 42C35 36 43 36 45 41C47 46 44 51 32 60Z"
        );
        // This disc covers bead 7, which sits at (32, 39), and the pendant then hangs over the
        // disc.
        pencil.Form(Outline.Disc(32, 37, 4.4f), look.Metal);
        pencil.Form(pendant, look.Main);
        pencil.Emblem(look, 32, 49, 10);
        pencil.Shine("M25 51C25 48 27 46 28 45");
    }

    /// <summary>A point of the curve M8 6C8 28 20 38 32 39C44 38 56 28 56 6.</summary>
    static (float X, float Y) OnChain(float along)
    {
        // Only the left half is computed, as a cubic curve, and the right half is its mirror
        // image. For 0.25, t is 0.5 and the point is (15.5, 30.4); for 0.75 it is the same height
        // at Sheet - 15.5. Exactly 0.5 counts as left and gives the middle, (32, 39). The numbers
        // repeat the cord's path in Necklace, so both must change together.
        bool right = along > 0.5f;
        float t = right ? (1 - along) * 2 : along * 2;
        float rest = 1 - t;
        float x = rest * rest * rest * 8 + 3 * rest * rest * t * 8 + 3 * rest * t * t * 20 + t * t * t * 32;
        float y = rest * rest * rest * 6 + 3 * rest * rest * t * 28 + 3 * rest * t * t * 38 + t * t * t * 39;
        return (right ? Pencil.Sheet - x : x, y);
    }

    public static void EarRings(Pencil pencil, Look look)
    {
        pencil.At(-4, -3, () => EarRing(pencil, look), scale: 1);
        pencil.At(20, 4, () => EarRing(pencil, look), scale: 1);
    }

    static void EarRing(Pencil pencil, Look look)
    {
        pencil.Rod("M18 14C16 4 28 4 27 12", look.Metal, 2.2f);
        pencil.Form(Outline.Disc(21, 19, 5.5f), look.Second);
        pencil.Rod("M21 25V31", look.Metal, 2);
        pencil.Form(
            look.Pick(
                "M21 30C26 38 30 42 30 47A9 9 0 0 1 12 47C12 42 16 38 21 30Z",
                Outline.Star(21, 43, 12, 6),
                "M21 30L30 42L21 58L12 42Z"
            ),
            look.Main
        );
        pencil.Face(Outline.Disc(17.5f, 43, 2), SKColors.White, 0.9f);
    }
}

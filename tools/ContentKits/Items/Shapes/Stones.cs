/*
 * Draws crystals, gems, ores and glowing stones. Spire is the shared building block: Crystal and
 * Ore place it at different spots, turns and sizes through pencil.At. Gem picks a rough or a set
 * stone and then adds the sign itself, so FoundGem and SetGem leave it out. In each method glows
 * and bases come first, and signs and shines follow the body they lie on.
 */
namespace VEM.ContentBuilding.Items;

/// <summary>Crystals, gems and ores.</summary>
static class Stones
{
    /// <summary>The stone that draws are paid with: a tall crystal, plain or in a golden crown.</summary>
    public static void Crystal(Pencil pencil, Look look)
    {
        // The side spires go first so that the tall one stands in front of them. They are half
        // size, 27 units tall, and lean 28 degrees to either side.
        if (look.Style > 0)
        {
            pencil.At(17, 44, () => Spire(pencil, look.Second), -28, 0.5f);
            pencil.At(47, 44, () => Spire(pencil, look.Second), 28, 0.5f);
        }
        // Alone, the spire reaches from 32 - 27 = 5 to 59. With side spires it shrinks and moves
        // up, from about 4.8 to 51.2, which leaves room for the crown below.
        pencil.At(32, look.Style > 0 ? 28 : 32, () => Spire(pencil, look.Main), 0, look.Style > 0 ? 0.86f : 1);
        if (look.Style > 1)
        {
            pencil.Form("M12 44L22 48L32 43L42 48L52 44L49 57Q32 62 15 57Z", look.Metal);
            pencil.Emblem(look, 32, 52, 11);
        }
        pencil.Sparkle(48, 13, 6);
    }

    /// <summary>One pointed crystal around (0, 0), 54 units tall.</summary>
    static void Spire(Pencil pencil, ItemTone tone)
    {
        // Points must stay centred on (0, 0), because callers turn and scale the spire around that
        // point.
        pencil.Form("M0 -27L17 -14L14 13L0 27L-14 13L-17 -14Z", tone);
        pencil.Face("M0 -27L-17 -14L-6 -10Z", SKColors.White, 0.55f);
        pencil.Face("M0 -27L-6 -10H7Z", SKColors.White, 0.8f);
        pencil.Face("M17 -14L7 -10L8 12L14 13Z", tone.Dark, 0.55f);
        pencil.Face("M-14 13L-6 11H8L14 13L0 27Z", tone.Dark, 0.45f);
        pencil.Shine("M-2.5 -5V5", 2.6f);
    }

    /// <summary>A stone with the sign of its element, either rough or cut and set in gold.</summary>
    public static void Gem(Pencil pencil, Look look)
    {
        // Only style 0 is rough; every other value gives the set stone.
        if (look.Style == 0)
            FoundGem(pencil, look);
        else
            SetGem(pencil, look);
        pencil.Emblem(look, 32, 32, 24);
    }

    static void FoundGem(Pencil pencil, Look look)
    {
        pencil.Form("M31 7L51 15L57 37L43 56L19 55L7 37L13 15Z", look.Main);
        pencil.Face("M31 7L13 15L20 23L32 18Z", SKColors.White, 0.6f);
        pencil.Face("M13 15L7 37L18 40L20 23Z", SKColors.White, 0.25f);
        pencil.Face("M57 37L43 56L40 46L47 36ZM43 56L19 55L24 46H40Z", look.Main.Dark, 0.5f);
        pencil.Shine("M22 17L28 14", 2.4f);
    }

    static void SetGem(Pencil pencil, Look look)
    {
        pencil.Form(Outline.Star(32, 32, 30, 17, 4), look.Metal);
        // The disc covers the middle of the four-pointed star, so only its tips show beyond radius
        // 23.5. The stone on top leaves a metal ring about 4 wide.
        pencil.Form(Outline.Disc(32, 32, 23.5f), look.Metal);
        pencil.Form(Outline.Star(32, 32, 19.5f, 18, 8), look.Main);
        pencil.Face("M32 13L47 20L32 32L17 20Z", SKColors.White, 0.4f);
        pencil.Face("M32 51L47 44L32 32L17 44Z", look.Main.Dark, 0.4f);
        pencil.Shine("M13 27C15 20 19 16 24 14");
    }

    public static void Ore(Pencil pencil, Look look)
    {
        pencil.Form("M7 44L12 26L25 18L41 20L54 30L58 46L49 57H16Z", look.Second);
        pencil.Face("M12 26L25 18L28 32L17 40Z", SKColors.White, 0.28f);
        pencil.Face("M49 57L58 46L45 41L28 57Z", look.Second.Dark, 0.6f);
        // Order matters twice in this list. Pick gives the index to start from, so entries are
        // dropped from the front: 0 keeps four crystals, 1 keeps three and 2 keeps two. Later
        // entries are also painted over earlier ones.
        ReadOnlySpan<(float X, float Y, float Turn, float Size)> crystals =
        [
            (25, 27, -24, 0.46f),
            (43, 27, 22, 0.5f),
            (33, 21, 2, 0.6f),
            (20, 46, -60, 0.3f),
        ];
        // Size is a share of the spire's 54 units, so 0.6 gives a crystal about 32 tall.
        foreach (var (x, y, turn, size) in crystals[look.Pick(0, 1, 2)..])
            pencil.At(x, y, () => Spire(pencil, look.Main), turn, size);
        pencil.Line("M36 46L44 49M14 48L20 52", look.Main.Light, 2.4f);
    }

    /// <summary>A polished stone that gives experience. Higher grades have more rings.</summary>
    public static void Growth(Pencil pencil, Look look)
    {
        pencil.Glow(32, 32, 31, look.Main.Light, 0.5f);
        pencil.Form("M32 5C48 5 58 18 57 34C56 49 46 59 32 59C18 59 8 49 7 34C6 18 16 5 32 5Z", look.Main);
        // Style 0 gives one ring, and each further style adds one up to four at style 3. The rings
        // shrink inward by 3 each, with half widths of 22, 19, 16 and 13; without the cap they
        // would go on shrinking into the sign.
        for (int ring = 0; ring <= Math.Min(look.Style, 3); ring++)
            pencil.Line(Outline.Oval(32, 33, 22 - ring * 3, 23 - ring * 3), look.Metal.Light, 1.5f, 0.85f);
        pencil.Emblem(look, 32, 33, 23);
        pencil.Shine("M14 25C16 17 21 12 28 10", 3.4f);
    }

    /// <summary>A glowing splinter.</summary>
    public static void Shard(Pencil pencil, Look look)
    {
        pencil.Glow(32, 32, 31, look.Main.Light);
        string splinter = look.Pick(
            "M36 4L50 22L43 44L28 60L16 42L20 18Z",
            "M26 5L46 12L54 34L38 59L21 50L11 26Z",
            "M42 5L52 28L38 40L34 60L14 44L24 26L22 12Z"
        );
        pencil.Form(splinter, look.Main);
        // One set of facets serves all three splinters, so moving a facet changes each of them.
        pencil.Face("M36 10L30 32L20 20ZM30 32L43 42L30 55Z", SKColors.White, 0.5f);
        pencil.Face("M30 32L47 22L42 42Z", look.Main.Dark, 0.4f);
        pencil.Emblem(look, 31, 34, 18);
        pencil.Sparkle(12, 14, 6);
        pencil.Sparkle(53, 52, 5);
    }

    /// <summary>A glass ball with a light inside, on a small stand.</summary>
    public static void Orb(Pencil pencil, Look look)
    {
        pencil.Form("M18 50H46L51 60H13Z", look.Metal);
        // The ball reaches down to y 53 and overlaps the stand, which starts at 50, so it seems to
        // rest in it. The white glow has to follow the ball, or the ball would cover it.
        pencil.Form(Outline.Disc(32, 29, 24), look.Main);
        pencil.Glow(32, 34, 20, SKColors.White, 0.75f);
        pencil.Emblem(look, 32, 30, 22);
        pencil.Shine("M14 24C16 16 21 11 28 9", 3.4f);
    }
}

/*
 * Puts a named sign on a thing by looking up its outline, scaling it and drawing a dark edge with
 * a toned face on top. The overload for a look picks the sign and its colours, then hands over to
 * the general one. The outlines are built once and shared by all drawings.
 */
namespace VEM.ContentBuilding.Items;

/// <summary>The signs on things, drawn around (0, 0) and about 20 units wide.</summary>
static class Emblems
{
    /// <summary>
    /// SVG path data, in which y grows downwards, so the flame's tip is at -11. Joined strings make
    /// one sign of several closed parts; each part starts with an absolute M and so doesn't depend
    /// on where the last one ended. The inner part of the lock runs the opposite way to the outer
    /// one, which keeps it a hole under the nonzero fill rule.
    /// </summary>
    static readonly Dictionary<string, string> outlines = new()
    {
        ["star"] = Outline.Star(0, 0.8f, 10, 4.7f),
        ["spark"] = Outline.Sparkle(0, 0, 11),
        ["flame"] = "M0 -11C2 -6 8 -4 8 3C8 8 4 10 0 10C-5 10 -8 7 -8 3C-8 -1 -5 -2 -5 -6C-3 -5 -2 -3 -2 -1C0 -4 1 -7 0 -11Z",
        ["drop"] = "M0 -11C3 -5 8 -1 8 4C8 8 4 10.5 0 10.5C-4 10.5 -8 8 -8 4C-8 -1 -3 -5 0 -11Z",
        ["bolt"] = "M3 -11L-7 2H-1L-4 11L7 -3H1Z",
        ["sun"] = Outline.Star(0, 0, 11, 6.2f, 8),
        ["moon"] = "M4 -10C-3 -11 -9.5 -6 -9.5 1C-9.5 8 -3 11.5 3 10.5C6 10 8 8 9 6C3 7.5 -2 4 -2 -1.5C-2 -5 0 -8 4 -10Z",
        ["heart"] = "M0 10C-7 5 -11 1 -10 -4C-9 -9 -3 -10 0 -5C3 -10 9 -9 10 -4C11 1 7 5 0 10Z",
        ["leaf"] = "M-8 8C-11 -4 -2 -10 10 -10C11 2 4 10 -5 7L-7 10Z",
        ["wing"] = "M-9 -8C-2 -9 6 -7 10 -1C7 -3 5 -3 3 -2C6 -1 8 1 9 4C6 2 4 2 2 3C4 4 5 5 5 8C-2 8 -7 5 -9 -8Z",
        ["crown"] = "M-10 7L-11 -6L-5 -1L0 -9L5 -1L11 -6L10 7Z",
        ["shield"] = "M0 -10C3 -8 6 -7.5 9 -7.5C9.5 1 7 7 0 11C-7 7 -9.5 1 -9 -7.5C-6 -7.5 -3 -8 0 -10Z",
        ["sword"] = "M8 -11L11 -11L11 -8L0 4L2 6L0 8L-3 5L-8 10L-10 8L-5 3L-8 0L-6 -2L-4 0Z",
        ["cross"] = "M-3.5 -10H3.5V-3.5H10V3.5H3.5V10H-3.5V3.5H-10V-3.5H-3.5Z",
        ["note"] = "M-3 -10L8 -12V5A4 3.3 0 1 1 5 2V-6L0 -5V8A4 3.3 0 1 1 -3 5Z",
        ["arrow"] = "M0 -11L9 -1H4V9H-4V-1H-9Z",
        ["anchor"] =
            "M-1.5 -6A3 3 0 1 1 1.5 -6V-4H5V-1H1.5V7C5 7 7 5 8 2L10.5 3C9 8 5 10.5 0 10.5"
            + "C-5 10.5 -9 8 -10.5 3L-8 2C-7 5 -5 7 -1.5 7V-1H-5V-4H-1.5Z",
        ["comet"] = Outline.Star(-4, 4, 7.5f, 3.6f) + "M1 -4L11 -11L4 -1ZM5 2L11 -5L6 6ZM-6 -5L3 -11L-2 -4Z",
        ["mirror"] = "M-10 -9H-5L2 0L-5 9H-10L-3 0ZM10 -9H6L0 -1L2 2L10 -6ZM10 9H6L2 3L4 0L10 6Z",
        ["flag"] = "M-8 -11H-5V11H-8ZM-4 -10C0 -12 3 -8 10 -10L7 -4L10 2C4 4 1 0 -4 2Z",
        ["orb"] = Outline.Disc(0, 0, 6) + "M-11 -2C-8 -9 8 -13 11 -6C7 -9 -4 -8 -11 -2ZM11 2C8 9 -8 13 -11 6C-7 9 4 8 11 2Z",
        ["hourglass"] = "M-8 -11H8V-8H6C6 -3 2 -2 1 0C2 2 6 3 6 8H8V11H-8V8H-6C-6 3 -2 2 -1 0C-2 -2 -6 -3 -6 -8H-8Z",
        ["crack"] = "M-9 -8L-2 -10L-4 -4L1 -2L-3 3L2 5L-1 11L-7 8L-10 0ZM1 -10L9 -8L10 1L6 9L1 10L5 4L1 2L5 -3L0 -5Z",
        ["target"] = "M-1.4 -11H1.4V-7A7 7 0 0 1 7 -1.4H11V1.4H7A7 7 0 0 1 1.4 7V11H-1.4V7A7 7 0 0 1 -7 1.4H-11V-1.4H-7A7 7 0 0 1 -1.4 -7Z",
        ["snow"] = Outline.Star(0, 0, 11, 3, 6),
        ["swirl"] = "M0 0C4 -4 8 1 4 5C-1 9 -9 5 -8 -2C-7 -9 3 -12 9 -7L11 -10V-1L2 -3L6 -5C2 -8 -4 -6 -5 -1C-5 4 1 5 2 3C3 1 1 0 0 0Z",
        ["lock"] = "M-8 -1H-6V-5C-6 -13 6 -13 6 -5V-1H8V10H-8ZM-3 -1H3V-5C3 -9 -3 -9 -3 -5Z",
        ["push"] = "M-10 -9H-7V9H-10ZM-5 -3H2V-9L11 0L2 9V3H-5Z",
        ["move"] = "M0 -11L4 -6H1.5V-1.5H6V-4L11 0L6 4V1.5H1.5V6H4L0 11L-4 6H-1.5V1.5H-6V4L-11 0L-6 -4V-1.5H-1.5V-6H-4Z",
        ["bomb"] = Outline.Disc(-1, 2, 8) + "M2 -9L6 -6L4 -2L0 -5ZM6 -11L11 -11L8 -7Z",
        ["gem"] = "M-6 -9H6L11 -3L0 11L-11 -3Z",
        ["paw"] =
            "M0 -1C4 -1 7 4 6 7C5 10 2 8.5 0 8.5C-2 8.5 -5 10 -6 7C-7 4 -4 -1 0 -1Z"
            + "M-8 -4a2.4 3 0 1 0 .1 0ZM-3 -9a2.4 3 0 1 0 .1 0ZM3 -9a2.4 3 0 1 0 .1 0ZM8 -4a2.4 3 0 1 0 .1 0Z",
    };

    /// <param name="width">The sign's width on the sheet.</param>
    /// <param name="edge">The colour of its outline; null derives it from the tone.</param>
    public static void Emblem(this Pencil pencil, string? name, float x, float y, float width, ItemTone tone, SKColor? edge = null)
    {
        // A thing without a sign is normal, so callers can pass the name on unchecked.
        if (name is null)
            return;
        // A name that isn't in the table throws here, when the picture is drawn.
        string outline = outlines[name];
        // The outlines are about 20 wide, so a width of 30 gives a scale of 1.5, which also widens
        // the edge from 3.6 to 5.4.
        pencil.At(
            x,
            y,
            () =>
            {
                // The edge has to come before the face, which then covers the inner half of the
                // line. Without a given colour, the tone's shade is moved 45% towards ink: gold's
                // (201, 130, 48) becomes (126, 88, 59).
                pencil.Line(outline, edge ?? ItemTone.Mix(tone.Dark, ItemTone.Ink, 0.45f), 3.6f);
                pencil.Face(outline, tone);
            },
            scale: width / 20
        );
    }

    /// <summary>
    /// The face is white down to its shade, which takes the metal's light colour. As no edge is
    /// given, the outline derives from that shade and so matches the metal. A look without a sign
    /// draws nothing.
    /// </summary>
    public static void Emblem(this Pencil pencil, Look look, float x, float y, float width) =>
        pencil.Emblem(look.Emblem, x, y, width, new ItemTone(SKColors.White, SKColors.White, look.Metal.Light));
}

/*
 * Paints named signs, kept as SVG path outlines in a table, onto the pencil's canvas. The overload
 * that takes a name looks the outline up, moves and scales the pencil to the wanted place and
 * width, and draws a dark edge with the face over it. The overload that takes a look passes on the
 * look's emblem with a white tone tinged by its metal, and so ends in the same steps.
 */
using SkiaSharp;

namespace VEM.ContentBuilding.Items;

/// <summary>Signs that things bear, drawn round (0, 0) about 20 units wide.</summary>
static class Emblems
{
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
        ["paw"] =
            "M0 -1C4 -1 7 4 6 7C5 10 2 8.5 0 8.5C-2 8.5 -5 10 -6 7C-7 4 -4 -1 0 -1Z"
            + "M-8 -4a2.4 3 0 1 0 .1 0ZM-3 -9a2.4 3 0 1 0 .1 0ZM3 -9a2.4 3 0 1 0 .1 0ZM8 -4a2.4 3 0 1 0 .1 0Z",
    };

    /// <param name="width">The sign's width on the sheet.</param>
    public static void Emblem(this Pencil pencil, string? name, float x, float y, float width, Tone tone)
    {
        // A thing may bear no sign, and then nothing is drawn; a name that isn't in the table
        // throws a KeyNotFoundException at the lookup.
        if (name is null)
            return;
        string outline = outlines[name];
        // The outlines are about 20 units wide, so a width of 30 gives a scale of 1.5.
        pencil.At(
            x,
            y,
            () =>
            {
                // The edge has to come first: the face then covers the inner half of the stroke
                // and leaves about 1.8 units showing around the sign.
                pencil.Line(outline, Tone.Mix(tone.Dark, Tone.Ink, 0.45f), 3.6f);
                pencil.Face(outline, tone);
            },
            scale: width / 20
        );
    }

    public static void Emblem(this Pencil pencil, Look look, float x, float y, float width) =>
        pencil.Emblem(look.Emblem, x, y, width, new Tone(SKColors.White, SKColors.White, look.Metal.Light));
}

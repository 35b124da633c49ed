/*
 * Holds the three shades with which things are painted, either fixed by hand or derived from one
 * colour by mixing.
 */
namespace VEM.ContentBuilding.Items;

/// <summary>A colour in light, in half-light and in shade.</summary>
readonly record struct ItemTone(SKColor Light, SKColor Mid, SKColor Dark)
{
    public static readonly SKColor Ink = SKColor.Parse("#232548");

    public static readonly ItemTone Gold = new("#fff4c0", "#f6c65a", "#c98230");
    public static readonly ItemTone Silver = new("#ffffff", "#cdd6ee", "#8490b8");
    public static readonly ItemTone Bronze = new("#ffdcb4", "#d08c54", "#8a5030");
    public static readonly ItemTone Paper = new("#fffdf2", "#fff0cc", "#e2c48a");
    public static readonly ItemTone White = new("#ffffff", "#f4f6ff", "#c6cfee");
    public static readonly ItemTone Wood = new("#e6b888", "#b27646", "#754428");
    public static readonly ItemTone Leaf = new("#c4f2b0", "#62c07c", "#268058");

    public ItemTone(string light, string mid, string dark)
        : this(SKColor.Parse(light), SKColor.Parse(mid), SKColor.Parse(dark)) { }

    public static ItemTone Of(string color) => Of(SKColor.Parse(color));

    /// <summary>
    /// The given colour becomes the half-light. Shade leans towards the bluish ink instead of
    /// black; a red of 100 gives 185 in light and 75 in shade.
    /// </summary>
    public static ItemTone Of(SKColor color) => new(Mix(color, SKColors.White, 0.55f), color, Mix(color, Ink, 0.38f));

    public static SKColor Mix(SKColor from, SKColor to, float share) =>
        new(Mix(from.Red, to.Red, share), Mix(from.Green, to.Green, share), Mix(from.Blue, to.Blue, share));

    /// <summary>
    /// The difference is an int and may be negative, so mixing works in both directions. Shares
    /// from 0 to 1 keep the result within a byte.
    /// </summary>
    static byte Mix(byte from, byte to, float share) => (byte)MathF.Round(from + (to - from) * share);
}

/*
 * Chooses the typeface for a character and a weight. One main typeface per weight is found when
 * the class is initialized. For returns it if it has the glyph, and otherwise asks the system for
 * another one and remembers the answer. The remembered fonts and answers are shared, so they are
 * only accessed while holding the gate.
 */
using SkiaSharp;

namespace VEM.Engine;

/// <summary>
/// The values are indexes into the main typefaces, so they must count up from 0 without gaps.
/// </summary>
public enum FontWeight
{
    Regular,
    Bold,
    Black,
}

/// <summary>The system's fonts. Glyphs that are missing in the first font are taken from any other that has them.</summary>
public static class Fonts
{
    /// <summary>
    /// In order of preference: the first family that is found and has the test character is used.
    /// </summary>
    static readonly string[] japaneseFamilies =
    [
        "Noto Sans CJK JP",
        "Noto Sans JP",
        "Hiragino Sans",
        "Yu Gothic UI",
        "Yu Gothic",
        "Meiryo",
        "IPAGothic",
        "TakaoGothic",
    ];
    static readonly object gate = new();
    static readonly Dictionary<SKTypeface, SKFont> finders = [];
    static readonly Dictionary<(int Rune, FontWeight Weight), SKTypeface> fallbacks = [];
    /// <summary>
    /// This must stay below the gate and the finders. Static fields are initialized from top to
    /// bottom, and FindMain already uses both through Has.
    /// </summary>
    static readonly SKTypeface[] main = [.. Enum.GetValues<FontWeight>().Select(FindMain)];

    /// <summary>Whether the system has a font for Japanese.</summary>
    public static bool HasJapanese => Has(main[0], '星');

    public static SKTypeface For(int rune, FontWeight weight)
    {
        SKTypeface first = main[(int)weight];
        if (Has(first, rune))
            return first;
        lock (gate)
        {
            if (!fallbacks.TryGetValue((rune, weight), out SKTypeface? other))
            {
                // If no font has the character, the main typeface is stored as the answer, so the
                // system isn't searched again for it.
                other = FindAny(rune, weight) ?? first;
                fallbacks[(rune, weight)] = other;
            }
            return other;
        }
    }

    /// <summary>The typeface's glyph id for a character; 0 if it is missing.</summary>
    public static ushort Glyph(SKTypeface typeface, int rune)
    {
        lock (gate)
        {
            if (!finders.TryGetValue(typeface, out SKFont? finder))
                finders[typeface] = finder = new SKFont(typeface);
            return finder.GetGlyph(rune);
        }
    }

    static bool Has(SKTypeface typeface, int rune) => Glyph(typeface, rune) != 0;

    static SKTypeface FindMain(FontWeight weight)
    {
        foreach (string family in japaneseFamilies)
        {
            SKTypeface? typeface = SKFontManager.Default.MatchFamily(family, Style(weight));
            if (typeface is not null && Has(typeface, '星'))
                return typeface;
        }
        return FindAny('星', weight) ?? SKTypeface.Default;
    }

    /// <summary>
    /// Many characters are shared by Chinese and Japanese but drawn differently, so the language
    /// asks for a font with Japanese forms.
    /// </summary>
    static SKTypeface? FindAny(int rune, FontWeight weight) => SKFontManager.Default.MatchCharacter(null, Style(weight), ["ja"], rune);

    static SKFontStyle Style(FontWeight weight) =>
        new(
            weight switch
            {
                FontWeight.Regular => SKFontStyleWeight.Normal,
                FontWeight.Bold => SKFontStyleWeight.Bold,
                _ => SKFontStyleWeight.Black,
            },
            SKFontStyleWidth.Normal,
            SKFontStyleSlant.Upright
        );
}

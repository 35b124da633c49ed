using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace VEM.Server;

/// <summary>Helpers for texts that players have written.</summary>
public static class PlayerText
{
    /// <summary>Resolves the escape sequences that clients send.</summary>
    /// <returns>Null for a text with a broken escape sequence or half a character.</returns>
    public static string? Unescape(string sent)
    {
        try
        {
            string text = Regex.Unescape(sent);
            return text.EnumerateRunes().Contains(Rune.ReplacementChar) ? null : text;
        }
        catch (ArgumentException)
        {
            return null;
        }
    }

    /// <summary>Whether the text would be invisible. Besides the spaces, there are other characters that draw nothing.</summary>
    public static bool IsBlank(string text) => text.EnumerateRunes().All(HasNoInk);

    static bool HasNoInk(Rune sign) =>
        Rune.IsWhiteSpace(sign)
        || Rune.GetUnicodeCategory(sign) == UnicodeCategory.Format
        // By their categories, the Hangul fillers are letters and the blank Braille pattern is a symbol.
        || sign.Value is 0x115F or 0x1160 or 0x3164 or 0xFFA0 or 0x2800;
}

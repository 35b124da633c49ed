using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace VEM.Server;

/// <summary>What players write.</summary>
public static class PlayerText
{
    /// <summary>Undoes the escapes with which clients send it.</summary>
    /// <returns>None for a text whose escapes are broken, or that holds half a character.</returns>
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

    /// <summary>Whether nothing would be seen of it: there are signs without ink beside the spaces.</summary>
    public static bool IsBlank(string text) => text.EnumerateRunes().All(HasNoInk);

    static bool HasNoInk(Rune sign) =>
        Rune.IsWhiteSpace(sign)
        || Rune.GetUnicodeCategory(sign) == UnicodeCategory.Format
        // The fillers of Hangul are letters, and the empty pattern of Braille is a symbol.
        || sign.Value is 0x115F or 0x1160 or 0x3164 or 0xFFA0 or 0x2800;
}

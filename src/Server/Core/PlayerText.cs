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
            return text.EnumerateRunes().Contains(System.Text.Rune.ReplacementChar) ? null : text;
        }
        catch (ArgumentException)
        {
            return null;
        }
    }
}

using System.Text;
using System.Text.RegularExpressions;

namespace VEM.Core;

/// <summary>Encodes the player's input in the way that the server expects.</summary>
public static class VEMCodeConverter
{
    /// <summary>
    /// Escapes the special characters of regular expressions, and all characters outside ASCII. The server expects this in names and
    /// comments.
    /// </summary>
    public static string ChangeUnicodeEscaped(string? text) => ToUnicodeEscapedString(Regex.Escape(text ?? ""));

    public static string ToUnicodeEscapedString(string input)
    {
        var escaped = new StringBuilder();
        foreach (char unit in input)
        {
            if (unit < 128)
                escaped.Append(unit);
            else
                escaped.Append($"\\u{(int)unit:x4}");
        }
        return escaped.ToString();
    }
}

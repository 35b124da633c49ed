using System.Text;
using System.Text.RegularExpressions;

namespace VEM.Core;

/// <summary>Writes what players enter in the form in which it travels to the server.</summary>
public static class VEMCodeConverter
{
    /// <summary>
    /// Escapes the signs that mean something in regular expressions, and everything that is no ASCII: the server expects both
    /// in names and comments.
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

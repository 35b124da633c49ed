namespace VEM.Profile;

public static class ProfileUtility
{
    public const int OneLineLimitTextCount = 20;
    public const int MaxLineCount = 2;

    /// <summary>
    /// Formats a comment for display. The player's own line breaks are removed. A new one follows the first full line, and everything after
    /// the second line is cut off.
    /// </summary>
    public static string CommentMolding(string comment)
    {
        string text = InputFieldUtiltiy.ChangeInputValue(comment.Replace("\r", "").Replace("\n", ""));
        return text.Length < OneLineLimitTextCount
            ? text
            : text[..Math.Min(text.Length, OneLineLimitTextCount * MaxLineCount)].Insert(OneLineLimitTextCount, "\n");
    }

    /// <summary>Returns a player's id in groups of three digits, which are easier to read.</summary>
    public static string PlayerIdText(string openId) =>
        (int.TryParse(openId, out int id) ? id : 0).ToString("#,0", System.Globalization.CultureInfo.InvariantCulture).Replace(',', ' ');
}

namespace VEM.Profile;

public static class ProfileUtility
{
    public const int OneLineLimitTextCount = 20;
    public const int MaxLineCount = 2;

    /// <summary>A comment as it is shown: broken after a full line and nowhere else, and cut after the second.</summary>
    public static string CommentMolding(string comment)
    {
        string text = InputFieldUtiltiy.ChangeInputValue(comment.Replace("\r", "").Replace("\n", ""));
        return text.Length < OneLineLimitTextCount
            ? text
            : text[..Math.Min(text.Length, OneLineLimitTextCount * MaxLineCount)].Insert(OneLineLimitTextCount, "\n");
    }

    /// <summary>In groups of three, to be read aloud.</summary>
    public static string PlayerIdText(string openId) =>
        (int.TryParse(openId, out int id) ? id : 0).ToString("#,0", System.Globalization.CultureInfo.InvariantCulture).Replace(',', ' ');
}

namespace VEM.Events;

public enum NumberColorType
{
    Rainbow = 0,
    Gold = 1,
    Silver = 2,
    Bronze = 3,
}

/// <summary>The look of a rank in a ranking. The rank is a place such as 12位, or a share of the players such as ～0.5%.</summary>
/// <param name="Glyphs">The characters to show. A rank with one digit is shown without a unit, in a wreath.</param>
public sealed record RankLook(string Glyphs, NumberColorType Color)
{
    /// <summary>The text for a player who has taken part, but has no rank.</summary>
    public const string Entry = "～100%";

    const int LastRainbow = 3;
    const int LastSilver = 30;

    public bool IsSingleDigit => Glyphs.Length == 1;

    /// <returns>Null for a text without a rank.</returns>
    public static RankLook? Of(string rankText)
    {
        if (rankText == Entry || !int.TryParse(string.Concat(rankText.Where(char.IsAsciiDigit)), out int digits))
            return null;
        return rankText.EndsWith('位')
            ? new(digits < 10 ? $"{digits}" : rankText, digits <= LastRainbow ? NumberColorType.Rainbow : NumberColorType.Gold)
            : new(rankText, digits <= LastSilver ? NumberColorType.Silver : NumberColorType.Bronze);
    }
}

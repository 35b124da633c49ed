namespace VEM.Server;

/// <summary>A player's stamps.</summary>
public sealed class LoginBonusCards
{
    /// <param name="Round">The first day of the round that the stamps belong to.</param>
    public sealed record Card(int Stamps, DateOnly Round);

    /// <summary>By login bonus.</summary>
    public Dictionary<int, Card> Cards { get; set; } = [];

    /// <summary>The day on which the player came for stamps last.</summary>
    public DateOnly LastDay { get; set; }

    /// <summary>The access token of the sign-in that ends because new stamps wait behind the next one.</summary>
    public string EndedLogin { get; set; } = "";

    /// <summary>Puts a day's stamp on a card. One that is full begins anew, but not before its round has ended.</summary>
    /// <returns>How many there are now; none when the card has no room.</returns>
    public int? Stamp(LoginBonus bonus, DateOnly day)
    {
        DateOnly round = bonus.RoundOf(day)?.First ?? default;
        int stamps = Cards.GetValueOrDefault(bonus.Id) is { } card && card.Round == round ? card.Stamps : 0;
        if (stamps == bonus.Days.Length && bonus.Every is not null)
            return null;
        stamps = stamps % bonus.Days.Length + 1;
        Cards[bonus.Id] = new Card(stamps, round);
        return stamps;
    }
}

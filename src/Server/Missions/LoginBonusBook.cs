namespace VEM.Server;

/// <summary>A player's stamps.</summary>
[Document("login-bonus")]
public sealed class LoginBonusBook
{
    public sealed class Card
    {
        public int Stamps { get; set; }
    }

    /// <summary>By login bonus.</summary>
    public Dictionary<int, PerRun<Card>> Cards { get; set; } = [];

    /// <summary>The player's coming for stamps.</summary>
    public DailyCount Visits { get; set; } = new();

    /// <summary>The latest return after a long time, and which <see cref="LoginBonus.Away"/> greets it.</summary>
    public DateOnly Return { get; set; }

    /// <inheritdoc cref="Return"/>
    public int Away { get; set; }

    /// <summary>The number of the sign-in that ends because new stamps wait behind the next one.</summary>
    public int EndedSignIn { get; set; }

    /// <summary>The day's stamps wait behind the next sign-in. Who has never come for any is still in the tutorial.</summary>
    public bool HasNewStamps(DateOnly today) => Visits.Count > 0 && Visits.On(today) == 0;

    /// <summary>Counts a day's visit, and says whether this is the first one.</summary>
    public bool TakeVisit(DateOnly today)
    {
        int away = Visits.Count > 0 ? LoginBonusTable.AwayFor(today.DayNumber - Visits.Day.DayNumber) : 0;
        if (away > 0)
            (Return, Away) = (today, away);
        return Visits.TakeFirst(today);
    }

    /// <summary>Puts a day's stamp on a card. One that is full begins anew, but not before its round has ended.</summary>
    /// <returns>How many there are now; null when the card has no room.</returns>
    /// <param name="round">Null for a bonus without a time.</param>
    public int? Stamp(LoginBonus bonus, Run? round)
    {
        Card card = Cards.Of(bonus.Id, round);
        return card.Stamps == bonus.Days.Length && round is not null ? null : card.Stamps = card.Stamps % bonus.Days.Length + 1;
    }
}

namespace VEM.Server;

/// <summary>A player's login bonus stamps.</summary>
[Document("login-bonus")]
public sealed class LoginBonusBook
{
    public sealed class Card
    {
        public int Stamps { get; set; }
    }

    /// <summary>By login bonus id.</summary>
    public Dictionary<int, PerRun<Card>> Cards { get; set; } = [];

    /// <summary>The days on which the player received stamps.</summary>
    public DailyCount Visits { get; set; } = new();

    /// <summary>
    /// The ids of the login bonuses that were stamped last, until the client has shown them. If the game ends before, they are shown again
    /// on the same day.
    /// </summary>
    public HashSet<int> Unseen { get; set; } = [];

    /// <summary>The day of the latest return after a long absence, and the <see cref="LoginBonus.Away"/> of its login bonus.</summary>
    public DateOnly Return { get; set; }

    /// <inheritdoc cref="Return"/>
    public int Away { get; set; }

    /// <summary>The number of the sign-in that is no longer valid, because the player must sign in again to get new stamps.</summary>
    public int EndedSignIn { get; set; }

    /// <summary>Whether today's stamps are still to be received, by signing in again. Never true during the tutorial.</summary>
    public bool HasNewStamps(DateOnly today) => Visits.Count > 0 && Visits.On(today) == 0;

    /// <summary>Counts today's visit, and returns whether it is the first one of the day.</summary>
    public bool TakeVisit(DateOnly today)
    {
        int away = Visits.Count > 0 ? LoginBonusTable.AwayFor(today.DayNumber - Visits.Day.DayNumber) : 0;
        if (away > 0)
            (Return, Away) = (today, away);
        return Visits.TakeFirst(today);
    }

    /// <summary>Adds today's stamp to a card. A full card starts over, but only after its run has ended.</summary>
    /// <returns>The new number of stamps; null when the card is full.</returns>
    /// <param name="round">The run of a limited bonus; null for a permanent one.</param>
    public int? Stamp(LoginBonus bonus, Run? round, DateOnly today)
    {
        Card card = Cards.Of(bonus.Id, round, today);
        return card.Stamps == bonus.Days.Length && round is not null ? null : card.Stamps = card.Stamps % bonus.Days.Length + 1;
    }
}

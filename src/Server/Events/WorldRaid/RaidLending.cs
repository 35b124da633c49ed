using System.Globalization;

namespace VEM.Server;

/// <summary>The rewards for lent characters, and the characters that other players lend.</summary>
static class RaidLending
{
    static WorldRaidTable Table => WorldRaidTable.Values;

    public static int HoursOf(this RaidVisit raid, RaidProgress.Loan loan) => raid.Call.HoursOf(loan, raid.Visit.Run);

    public static Reward EarningsOf(this RaidVisit raid, RaidProgress.Loan loan) => raid.Call.EarningsOf(loan, raid.Visit.Run);

    public static Reward EarningsOf(this Call call, RaidProgress.Loan loan, Run run)
    {
        int power = call.StatsOf(call.Player.Get<CharacterBook>().Find(loan.Character)!).Power();
        return Reward.Item(Table.Earning, call.HoursOf(loan, run) * (1 + power / Table.PowerAnEarning));
    }

    /// <summary>Returns how long a character has been lent, in complete hours, and only until the end of the run.</summary>
    static int HoursOf(this Call call, RaidProgress.Loan loan, Run run) =>
        Math.Max(0, (int)(new[] { call.Now, call.EndOf(run.Last) }.Min() - loan.Since).TotalHours);

    /// <summary>
    /// Returns the characters that the player can borrow: first those of players whom this player follows, then those of other accounts,
    /// then those of residents.
    /// </summary>
    public static IEnumerable<RaidOffer> Offers(this EventVisit visit)
    {
        Call call = visit.Call;
        return call.Everybody()
            .OrderByDescending(person => call.Follows().Has(call.Player.OpenId, person.OpenId))
            .Select(person => OffersOf(visit, person))
            .Where(offers => offers.Length > 0)
            .Take(Table.Lenders)
            .SelectMany(offers => offers);
    }

    /// <returns>Null if the character is no longer lent.</returns>
    public static RaidOffer? OfferOf(this EventVisit visit, RaidProgress.Guest guest) =>
        visit.Call.FindPerson($"{guest.Lender}") is { } lender
            ? Array.Find(OffersOf(visit, lender), offer => offer.Member.Character.Id == guest.Character)
            : null;

    static RaidOffer[] OffersOf(EventVisit visit, Person person)
    {
        int lender = int.Parse(person.OpenId, CultureInfo.InvariantCulture);
        if (person.Account is not { } account)
            return [new(lender, new BattleTeam.Member(ProfileEntities.FavoriteOf(person)))];
        // The lender's data can still be that of an earlier run.
        PerRun<RaidProgress>? kept = account.Get<WorldRaidBook>().Runs.GetValueOrDefault(visit.Event.Id);
        if (person.OpenId == visit.Call.Player.OpenId || kept?.Number != visit.Run.Number)
            return [];
        IEnumerable<OwnedCharacter> lent = kept.Value.Loans.Select(loan => account.Get<CharacterBook>().Find(loan.Character)!);
        return [.. BattleTeam.Of(visit.Call.For(account), lent).Members.Select(member => new RaidOffer(lender, member))];
    }
}

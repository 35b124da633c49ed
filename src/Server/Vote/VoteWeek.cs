namespace VEM.Server;

/// <summary>The numbers are the protocol's <c>status</c>.</summary>
enum VotePhase
{
    Open = 1,
    Counting = 2,
    Result = 3,
}

/// <summary>The current week's vote for one player: some days of voting, one day of counting, then the result.</summary>
sealed class VoteWeek(Call call)
{
    /// <summary>The result's template names them, so their places never change.</summary>
    const int Winners = 5;

    static VoteTable Rules => VoteTable.Values;

    public Run Run { get; } = call.RunOf("vote");

    public VotePhase Phase =>
        (call.Today.DayNumber - Run.Last.DayNumber) switch
        {
            <= 0 => VotePhase.Open,
            1 => VotePhase.Counting,
            _ => VotePhase.Result,
        };

    public bool IsFirstDay => call.Today == Run.First;
    public bool IsLastDay => call.Today == Run.Last;
    public Ballot Ballot => call.Player.Get<VoteBook>().Ballots.In(Run, call.Today);
    public int VotesCast => Ballot.Votes.Values.Sum();
    public bool HasTickets => DaysOwed > 0 || call.Held(Rules.Ticket) > 0;

    int DaysOwed => Math.Max(0, call.Today.DayNumber - Run.First.DayNumber + 1 - Ballot.DaysPaid);
    Dictionary<int, int> Tally => call.World.State.Get<VoteTallyBook>().Votes.In(Run, call.Today);

    /// <summary>How many votes each candidate has by now, from residents and players.</summary>
    public (Character Who, int Votes)[] Totals()
    {
        double part = Residents.PartDone(Run, call.Now);
        Dictionary<int, int> tally = Tally;
        return
        [
            .. VoteTable.Candidates.Select(
                (each, place) => (each, (int)(each.Votes * part * (place < Winners ? 1 : Mood(each.Id))) + tally.GetValueOrDefault(each.Id))
            ),
        ];
    }

    /// <summary>By how much the residents' votes for a candidate differ in this run: up to five percent.</summary>
    double Mood(int candidate) => 0.95 + 0.1 * new Random(unchecked(candidate * 31 + Run.Number)).NextDouble();

    /// <summary>
    /// Gives the tickets for today and for missed days. Tickets that don't fit are lost instead of going to the present box, so that nobody
    /// can save up enough to decide the vote.
    /// </summary>
    public void HandOutTickets()
    {
        int count = Math.Min(DaysOwed * Rules.TicketsADay, TicketLimit - call.Held(Rules.Ticket));
        Ballot.DaysPaid += DaysOwed;
        if (count > 0)
            call.Grant(Reward.Item(Rules.Ticket, count));
    }

    public static int TicketLimit => ItemTable.Find(Rules.Ticket)!.Limit;

    /// <returns>The milestones reached with these votes, with what their rewards have become for this player.</returns>
    public VoteMilestone[] Cast(Character candidate, int count)
    {
        call.Pay(Reward.Item(Rules.Ticket, count));
        int before = VotesCast;
        foreach (Dictionary<int, int> votes in new[] { Ballot.Votes, Tally })
            votes[candidate.Id] = votes.GetValueOrDefault(candidate.Id) + count;
        call.Did(DeedKind.VoteCast, candidate.Id, count);
        VoteMilestone[] reached = [.. Rules.Milestones.Where(milestone => before < milestone.Votes && milestone.Votes <= before + count)];
        Receipt receipt = call.Grant(reached.Select(milestone => milestone.Reward));
        return [.. reached.Zip(receipt.Rows, (milestone, row) => milestone with { Reward = row.Instead ?? row.Reward })];
    }
}

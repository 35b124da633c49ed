namespace VEM.Server;

/// <param name="Votes">What the residents give her in a whole week.</param>
public sealed record VoteCandidate([KeyOf(typeof(CharacterTable))] int Id, int Votes)
{
    public Character Character => CharacterTable.Get(Id);
}

/// <param name="Votes">How many a player must have cast, for whomever.</param>
public sealed record VoteMilestone(int Votes, Reward Reward);

public sealed record VoteScenario(int Id, string Chapter, string Label);

/// <summary>The rules of the popularity vote, from <c>content/World/Vote.json</c>.</summary>
/// <param name="Threshold">From this rank on, neither places nor votes are told.</param>
/// <param name="Withheld">So many leaders are kept secret on the last day.</param>
public sealed record VoteTable(
    [KeyOf(typeof(ItemTable))] int Ticket,
    int TicketsADay,
    int Threshold,
    int Withheld,
    VoteCandidate[] Candidates,
    VoteMilestone[] Milestones,
    VoteScenario Scenario
)
{
    public static VoteTable Values { get; } = Tables.Read<VoteTable>("World/Vote");
}

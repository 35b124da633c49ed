namespace VEM.Server;

/// <param name="Votes">The total number of votes that a player must have cast.</param>
public sealed record VoteMilestone(int Votes, Reward Reward);

public sealed record VoteScenario(int Id, string Chapter, string Label);

/// <summary>The rules of the popularity vote, from <c>content/World/Vote.json</c>.</summary>
/// <param name="Threshold">From this rank on, neither ranks nor votes are shown.</param>
/// <param name="Withheld">How many of the top ranks are kept secret on the last day.</param>
public sealed record VoteTable(
    [KeyOf(typeof(ItemTable))] int Ticket,
    int TicketsADay,
    int Threshold,
    int Withheld,
    VoteMilestone[] Milestones,
    VoteScenario Scenario
)
{
    public static VoteTable Values { get; } = Tables.Read<VoteTable>("World/Vote");

    /// <summary>All characters, the most popular first.</summary>
    public static Character[] Candidates { get; } = [.. CharacterTable.All.OrderByDescending(who => who.Votes)];
}

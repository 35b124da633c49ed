namespace VEM.Server;

/// <summary>What one player has done in a week's vote.</summary>
public sealed class Ballot
{
    /// <summary>By the candidate's unit.</summary>
    public Dictionary<int, int> Votes { get; set; } = [];

    /// <summary>For how many of the week's days the tickets were handed out.</summary>
    public int DaysPaid { get; set; }
    public bool HasWatched { get; set; }
}

[Document("vote")]
public sealed class VoteProgress
{
    public PerRun<Ballot> Ballots { get; set; } = new();
}

/// <summary>The votes of all accounts, by the candidate's unit.</summary>
[Document("vote-tally")]
public sealed class VoteTally
{
    public PerRun<Dictionary<int, int>> Votes { get; set; } = new();
}

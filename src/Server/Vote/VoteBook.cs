namespace VEM.Server;

/// <summary>A player's votes.</summary>
[Document("vote")]
public sealed class VoteBook
{
    public PerRun<Ballot> Ballots { get; set; } = new();
}

/// <summary>What one player has done in a week's vote.</summary>
public sealed class Ballot
{
    /// <summary>By the candidate's unit.</summary>
    public Dictionary<int, int> Votes { get; set; } = [];

    /// <summary>For how many of the week's days the tickets were handed out.</summary>
    public int DaysPaid { get; set; }
    public bool HasWatched { get; set; }
}

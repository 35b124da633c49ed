namespace VEM.Server;

/// <summary>A player's votes.</summary>
[Document("vote")]
public sealed class VoteBook
{
    public PerRun<Ballot> Ballots { get; set; } = new();

    /// <summary>Whether the player has seen the story of a result. It is the same every week.</summary>
    public bool HasHeardStory { get; set; }
}

/// <summary>A player's votes in one week.</summary>
public sealed class Ballot
{
    /// <summary>By the unit id of the candidate.</summary>
    public Dictionary<int, int> Votes { get; set; } = [];

    /// <summary>For how many days of the week the player has received tickets.</summary>
    public int DaysPaid { get; set; }
    public bool HasWatched { get; set; }
}

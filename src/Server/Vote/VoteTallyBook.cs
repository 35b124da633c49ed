namespace VEM.Server;

/// <summary>The votes of all accounts, by the unit id of the candidate.</summary>
[Document("vote-tally")]
public sealed class VoteTallyBook
{
    public PerRun<Dictionary<int, int>> Votes { get; set; } = new();
}

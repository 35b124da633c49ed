namespace VEM.Server;

/// <summary>The damage of all accounts in world raids.</summary>
[Document("worldRaidFronts")]
sealed class RaidFrontBook
{
    /// <summary>By quest: the damage of all accounts to each boss and life.</summary>
    public Dictionary<int, PerRun<Dictionary<string, long>>> Runs { get; set; } = [];
}

namespace VEM.Server;

/// <summary>The damage that all accounts have done in world raids.</summary>
[Document("worldRaidFronts")]
sealed class RaidFrontBook
{
    /// <summary>By their quests: the damage of all accounts, by the bosses' lives.</summary>
    public Dictionary<int, PerRun<Dictionary<string, long>>> Runs { get; set; } = [];
}

namespace VEM.Server;

/// <summary>A player's ascents, by tower.</summary>
[Document("towers")]
sealed class TowerBook
{
    public Dictionary<int, PerRun<Ascent>> Towers { get; set; } = [];
}

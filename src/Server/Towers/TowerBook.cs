namespace VEM.Server;

/// <summary>A player's progress in all towers.</summary>
[Document("towers")]
sealed class TowerBook
{
    public Dictionary<int, PerRun<Ascent>> Towers { get; set; } = [];
}

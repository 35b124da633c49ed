namespace VEM.Server;

/// <summary>A player's gauges, by their quests.</summary>
[Document("stampedes")]
sealed class StampedeBook
{
    public Dictionary<int, PerRun<GuerrillaGauge>> Gauges { get; set; } = [];
}

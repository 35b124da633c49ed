namespace VEM.Server;

/// <summary>The player's gauges, by quest.</summary>
[Document("stampedes")]
sealed class StampedeBook
{
    public Dictionary<int, PerRun<GuerrillaGauge>> Gauges { get; set; } = [];
}

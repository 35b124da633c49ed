namespace VEM.Server;

/// <summary>The reports that a player has been handed.</summary>
[Document("reports")]
public sealed class ReportBook
{
    public int Count { get; set; }

    /// <summary>Since when the next one is in the making; reports that wait have been made since then.</summary>
    public DateTimeOffset? Since { get; set; }
}

namespace VEM.Server;

/// <summary>The activity reports that a player has received.</summary>
[Document("reports")]
public sealed class ReportBook
{
    public int Count { get; set; }

    /// <summary>When the oldest waiting report was begun, or the next one when none is waiting.</summary>
    public DateTimeOffset? Since { get; set; }
}

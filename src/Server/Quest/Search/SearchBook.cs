using System.Text.Json.Serialization;

namespace VEM.Server;

/// <summary>A player's progress in patrols and practices, and the daily runs used.</summary>
[Document("quest.search")]
public sealed class SearchBook
{
    public sealed class Counts
    {
        public DailyCount Used { get; set; } = new();
        public DailyCount Recovered { get; set; } = new();
    }

    [JsonPropertyName("Book")]
    public StageResults Stages { get; set; } = new();

    /// <summary>By the type of the kind.</summary>
    public Dictionary<int, Counts> Days { get; set; } = [];

    /// <summary>The sisters who increase the drops of the all-skip.</summary>
    public int[] Sisters { get; set; } = [];

    public int Left(SearchKind kind, DateOnly today) =>
        SearchRules.Values.Counts + (Days.GetValueOrDefault(kind.Type) is { } day ? day.Recovered.On(today) - day.Used.On(today) : 0);

    public int RecoveriesLeft(SearchKind kind, DateOnly today) =>
        SearchRules.Values.Recoveries - (Days.GetValueOrDefault(kind.Type)?.Recovered.On(today) ?? 0);

    /// <summary>Uses one count for each run, as long as there are any.</summary>
    /// <returns>How many counts were used.</returns>
    public int Use(SearchKind kind, DateOnly today, int runs)
    {
        int taken = Math.Min(runs, Left(kind, today));
        Of(kind).Used.Add(today, taken);
        return taken;
    }

    public void Recover(SearchKind kind, DateOnly today, int count) => Of(kind).Recovered.Add(today, count);

    Counts Of(SearchKind kind) => Days[kind.Type] = Days.GetValueOrDefault(kind.Type) ?? new();
}

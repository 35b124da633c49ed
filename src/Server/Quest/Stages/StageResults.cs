using System.Text.Json.Serialization;

namespace VEM.Server;

/// <summary>A part of a document: a player's best results by stage. First-clear rewards were received up to the best rank.</summary>
public sealed class StageResults
{
    /// <param name="Rank">0 for a stage that was never won.</param>
    public sealed record Best(int Rank = 0, int Score = 0);

    [JsonPropertyName("Stages")]
    public Dictionary<int, Best> Results { get; set; } = [];

    public Best Of(int stage) => Results.GetValueOrDefault(stage) ?? new Best();

    public bool IsCleared(int stage) => Of(stage).Rank > 0;

    internal void Note(int stage, int rank, int score) =>
        Results[stage] = new Best(Math.Max(rank, Of(stage).Rank), Math.Max(score, Of(stage).Score));
}

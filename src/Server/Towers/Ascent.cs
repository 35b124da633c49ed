using System.Text.Json.Serialization;

namespace VEM.Server;

/// <summary>A player's progress in one tower.</summary>
public sealed class Ascent
{
    [JsonPropertyName("Book")]
    public StageResults Stages { get; set; } = new();

    /// <summary>How many of the rewards for the total score were given.</summary>
    public int StepsGiven { get; set; }
    public DailyCount Challenges { get; set; } = new();
    public bool HasEntered { get; set; }
    public bool HasSeenUpperFloors { get; set; }

    /// <summary>Floors are unlocked one by one, so this is also the highest cleared floor.</summary>
    public int Cleared() => Stages.Results.Count;

    public int TotalScore() => Stages.Results.Values.Sum(best => best.Score);

    public int Stars() => Stages.Results.Values.Sum(best => best.Rank - TowerFloor.Unranked);

    public bool IsOpen(TowerFloor floor) => floor.Number <= Cleared() + 1;
}

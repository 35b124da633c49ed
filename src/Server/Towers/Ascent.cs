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

    /// <summary>Marks the rewards for the total score that have been reached as given.</summary>
    /// <returns>Those that were not given before.</returns>
    internal Tower.Step[] TakeSteps(Tower tower)
    {
        int total = TotalScore();
        Tower.Step[] due = [.. (tower.Steps ?? []).Skip(StepsGiven).TakeWhile(step => step.Need <= total)];
        StepsGiven += due.Length;
        return due;
    }

    public bool IsOpen(TowerFloor floor) => floor.Number <= Cleared() + 1;
}

using System.Text.Json.Serialization;

namespace VEM.Server;

/// <summary>What a player has done in events.</summary>
[Document("events")]
public sealed class EventBook
{
    /// <summary>By their quests.</summary>
    public Dictionary<int, PerRun<EventProgress>> Runs { get; set; } = [];
    public Dictionary<int, DailyCount> TopUps { get; set; } = [];

    /// <summary>The episodes that a top has announced. They stay open, so no later run announces them again.</summary>
    public HashSet<int> Announced { get; set; } = [];

    /// <summary>Of the team that is in the open battle, in percent.</summary>
    public int BattleBonus { get; set; }

    internal bool TakeTopUp(int quest, DateOnly today)
    {
        TopUps.TryAdd(quest, new());
        return TopUps[quest].TakeFirst(today);
    }
}

/// <summary>What a player has done in one run of one event.</summary>
public sealed class EventProgress
{
    [JsonPropertyName("Book")]
    public StageResults Stages { get; set; } = new();
    public Wounds Wounds { get; set; } = new();

    /// <summary>In one battle, by the stages of damage challenges.</summary>
    public Dictionary<int, long> BestDamage { get; set; } = [];

    /// <summary>What its reward tracks go by; each kind says what it counts.</summary>
    public long Count { get; set; }

    /// <summary>By the types of the tracks.</summary>
    public Dictionary<int, int> StepsGiven { get; set; } = [];

    /// <summary>What is told once, and has been.</summary>
    public HashSet<string> Told { get; set; } = [];

    /// <summary>Whether something is told for the first time; from now on it is not.</summary>
    public bool TakeFirst(string news) => Told.Add(news);
}

using System.Text.Json.Serialization;

namespace VEM.Server;

/// <summary>The player's progress in events.</summary>
[Document("events")]
public sealed class EventBook
{
    /// <summary>Indexed by quest.</summary>
    public Dictionary<int, PerRun<EventProgress>> Runs { get; set; } = [];
    public Dictionary<int, DailyCount> TopUps { get; set; } = [];

    /// <summary>The episodes that have been announced. They stay unlocked, so they are not announced again in later runs.</summary>
    public HashSet<int> Announced { get; set; } = [];

    /// <summary>The bonus of the team in the open battle, in percent.</summary>
    public int BattleBonus { get; set; }

    internal bool TakeTopUp(int quest, DateOnly today)
    {
        TopUps.TryAdd(quest, new());
        return TopUps[quest].TakeFirst(today);
    }
}

/// <summary>The player's progress in one run of an event.</summary>
public sealed class EventProgress
{
    [JsonPropertyName("Book")]
    public StageResults Stages { get; set; } = new();
    public Wounds Wounds { get; set; } = new();

    /// <summary>The highest damage in one battle, by stage, for damage challenges.</summary>
    public Dictionary<int, long> BestDamage { get; set; } = [];

    /// <summary>The number on which the event's reward tracks depend. Each kind of event counts something different.</summary>
    public long Count { get; set; }

    /// <summary>How many steps have been given, by the type of the track.</summary>
    public Dictionary<int, int> StepsGiven { get; set; } = [];

    /// <summary>Everything that is only shown once and has been shown.</summary>
    public HashSet<string> Told { get; set; } = [];

    /// <summary>Returns whether something is shown for the first time, and remembers it.</summary>
    public bool TakeFirst(string news) => Told.Add(news);
}

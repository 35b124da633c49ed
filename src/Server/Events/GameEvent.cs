namespace VEM.Server;

/// <summary>The data that all kinds of events have. Its story has the same id, and its missions are the lists that refer to it.</summary>
/// <param name="Id">The id of the quest, which contains the kind.</param>
/// <param name="Look">The number in the names of its pictures.</param>
public sealed record GameEvent(
    int Id,
    string Name,
    [Asset("Sprites/Banner/L/m_event_{0}.png")] int Look,
    [KeyOf(typeof(Calendar))] string Period
) : ICheckedRow
{
    /// <summary>The pattern of a boss rush that has the same boss on all stages.</summary>
    const int OneBossPattern = 4;

    public int Pattern { get; init; } = 1;

    [Asset("Sound/Bgm/{0}_loop.ogg")]
    public string Music { get; init; } = "BGM_E001";
    public EventHost? Host { get; init; }

    /// <summary>The id of the event's exchange.</summary>
    [KeyOf(typeof(ShopTable))]
    public int Shop { get; init; }

    [KeyOf(typeof(GachaTable))]
    public int Gacha { get; init; }

    /// <summary>The box gacha for its items.</summary>
    [KeyOf(typeof(EventTable))]
    public int Box { get; init; }

    /// <summary>The items that are collected, and of which bonus characters find more.</summary>
    [KeyOf(typeof(ItemTable))]
    public int[] Items { get; init; } = [];
    public EventBonus Bonus { get; init; } = new();

    /// <summary>The items that are topped up to these counts on each day of a run.</summary>
    public Reward[] TopUp { get; init; } = [];
    public RewardTrack[] Tracks { get; init; } = [];
    public EventTab[] Tabs { get; init; } = [];

    /// <summary>The background of its battles; null for that of each encounter.</summary>
    [Asset("Battle/BG/HighQuality/{0}.png")]
    public string? Ground { get; init; }

    /// <summary>What must be unlocked before the event can be entered.</summary>
    [KeyOf(typeof(Unlocks))]
    public string? Needs { get; init; }

    public EventKind Kind => Id / 1000 == (int)EventKind.Camp / 10 ? EventKind.Camp : (EventKind)(Id / 100);

    /// <summary>Whether its list calls the stages by their bosses.</summary>
    public bool ListsBosses => Kind == EventKind.BossRush && Pattern != OneBossPattern;
    public IEnumerable<EventStage> Stages => Tabs.SelectMany(tab => tab.Stages);

    public EventStage StageAt(int number) => Stages.First(stage => stage.No == number);

    public EventTab TabOf(EventStage stage) => Tabs.First(tab => tab.Stages.Any(each => each.No == stage.No));

    string ICheckedRow.Label => $"{Id} {Name}";

    IEnumerable<string> ICheckedRow.Faults() => EventNeeds.FaultsOf(this);

    /// <summary>The same event, with stages that refer to it.</summary>
    internal GameEvent Numbered() =>
        this with
        {
            Tabs = [.. Tabs.Select(tab => tab with { Stages = [.. tab.Stages.Select(stage => stage with { Quest = Id })] })],
        };
}

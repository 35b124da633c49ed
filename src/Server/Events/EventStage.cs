namespace VEM.Server;

/// <summary>A stage of any kind of event.</summary>
/// <param name="No">Unique in its event, and below 1000.</param>
public sealed record EventStage(int No, [KeyOf(typeof(EncounterTable))] string Encounter, int Level)
{
    /// <summary>One that is paid with items yields the coins and the experience of so much stamina.</summary>
    const int TicketsWorth = 8;

    const string Music = "BGM_B007";

    /// <summary>Without one it is called as its encounter is.</summary>
    public string? Title { get; init; }
    public int Stamina { get; init; }

    /// <summary>The item that a battle takes.</summary>
    public Reward? Cost { get; init; }

    /// <summary>Given for the first clear of a run.</summary>
    public Reward[] First { get; init; } = [];
    public Drop[] Drops { get; init; } = [];

    /// <summary>The number of the stage whose clear opens it, 0 for none; without it, the one before it in its tab.</summary>
    public int? After { get; init; }

    /// <summary>What its last wave has suffered stays from battle to battle, until it is beaten.</summary>
    public bool KeepsHp { get; init; }

    /// <summary>A factor on the HP that its encounter has.</summary>
    public double Toughness { get; init; } = 1;

    /// <summary>In CT; 0 leaves that of its encounter.</summary>
    public int Limit { get; init; }

    /// <summary>What a win puts on the shelf; 0 for nothing.</summary>
    public int Trophy { get; init; }

    /// <summary>Rising. They make it a damage challenge, for which its encounter needs such a mode.</summary>
    public DamageStep[] Steps { get; init; } = [];

    /// <summary>Names its picture in the list; without it, its event's look does.</summary>
    [Asset("Sprites/EventQuest/PanelBG/quest_panel_stageimg_{0}.png")]
    public string? Panel { get; init; }

    internal int Quest { get; init; }

    public int Id => Quest * 1000 + No;
    public GameEvent Event => EventTable.Get(Quest);
    public string Name => Title ?? EncounterTable.Get(Encounter).Name;
    public string PanelName => Panel ?? $"{Event.Look}";
    public bool IsDamageChallenge => Steps.Length > 0;

    /// <summary>The time limit of its last wave, in CT.</summary>
    public int Counts => Opposition().Encounter.Waves[^1].Limit;

    /// <summary>The toughest of its last wave.</summary>
    public Enemy Boss => EncounterTable.Get(Encounter).Waves[^1].Enemies.Select(EnemyTable.Get).MaxBy(enemy => enemy.Hp)!;

    /// <summary>Of its last wave.</summary>
    public long MaxHp => Opposition().HpOf(EncounterTable.Get(Encounter).Waves.Length);

    public Opposition Opposition()
    {
        Encounter usual = EncounterTable.Get(Encounter);
        Wave[] waves = Limit == 0 ? usual.Waves : [.. usual.Waves.Select(wave => wave with { Limit = Limit })];
        return (
            usual with
            {
                Toughness = usual.Toughness * Toughness,
                Waves = waves,
                Ground = Event.Ground ?? usual.Ground,
                Music = Music,
            }
        ).At(Level);
    }

    /// <summary>As lists and details of every family take it.</summary>
    public Stage AsStage() => new(Encounter, Level, Stamina, new() { [1] = First }, Drops, Title: Title) { Id = Id };

    /// <summary>As it is cleared by a team with a bonus.</summary>
    /// <param name="bonus">In percent.</param>
    public Stage Yielding(int bonus) =>
        AsStage() with
        {
            Stamina = Stamina == 0 && Cost is not null ? TicketsWorth : Stamina,
            Drops = [.. Drops.Select(drop => drop with { Thing = Event.Raise(drop.Thing, bonus) })],
        };
}

/// <summary>What is given once in a run for so much damage in one battle.</summary>
/// <param name="Rewards">Items only.</param>
public sealed record DamageStep(long Need, Reward[] Rewards);

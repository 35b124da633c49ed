namespace VEM.Server;

/// <summary>A stage of an event, for all kinds of events.</summary>
/// <param name="No">Unique within its event, and below 1000.</param>
public sealed record EventStage(int No, [KeyOf(typeof(EncounterTable))] string Encounter, int Level)
{
    /// <summary>For each item that a stage costs, it gives as many coins and as much experience as this amount of stamina.</summary>
    const int TicketWorth = 8;

    const string Music = "BGM_B007";

    /// <summary>Null for the name of the encounter.</summary>
    public string? Title { get; init; }
    public int Stamina { get; init; }

    /// <summary>The item that a battle costs.</summary>
    public Reward? Cost { get; init; }

    /// <summary>The rewards for the first clear in each run.</summary>
    public Reward[] First { get; init; } = [];
    public Drop[] Drops { get; init; } = [];

    /// <summary>The number of the stage that must be cleared first; 0 for none, null for the previous one in its tab.</summary>
    public int? After { get; init; }

    /// <summary>Whether the last wave keeps its damage from battle to battle until it is beaten.</summary>
    public bool KeepsHp { get; init; }

    /// <summary>A factor for the HP of the encounter.</summary>
    public double Toughness { get; init; } = 1;

    /// <summary>The time limit in CT; 0 for that of the encounter.</summary>
    public int Limit { get; init; }

    /// <summary>The trophy for a win; 0 for none.</summary>
    public int Trophy { get; init; }

    /// <summary>In ascending order. A stage with steps is a damage challenge, and its encounter must have a suitable mode.</summary>
    public DamageStep[] Steps { get; init; } = [];

    /// <summary>The picture in the list; null for that of the event's look.</summary>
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

    /// <summary>The strongest enemy of the last wave.</summary>
    public Enemy Boss => EncounterTable.Get(Encounter).Waves[^1].Enemies.Select(EnemyTable.Get).MaxBy(enemy => enemy.Hp)!;

    /// <summary>The total HP of the last wave.</summary>
    public long MaxHp => Opposition().HpOf(EncounterTable.Get(Encounter).Waves.Length);

    public EncounterAtLevel Opposition()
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

    /// <summary>The stage in the format for lists and details.</summary>
    public Stage AsStage() => new(Encounter, Level, Stamina, new() { [1] = First }, Drops, Title: Title) { Id = Id };

    /// <summary>The stage with the drops for a team with a bonus.</summary>
    /// <param name="bonus">In percent.</param>
    public Stage Yielding(int bonus) =>
        AsStage() with
        {
            Stamina = Stamina == 0 && Cost is not null ? TicketWorth * Cost.Count : Stamina,
            Drops = [.. Drops.Select(drop => drop with { Thing = Event.Raise(drop.Thing, bonus) })],
        };
}

/// <summary>A reward for an amount of damage in one battle, given once in each run.</summary>
/// <param name="Rewards">Items only.</param>
public sealed record DamageStep(long Need, Reward[] Rewards);

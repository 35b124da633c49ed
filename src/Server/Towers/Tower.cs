namespace VEM.Server;

/// <summary>A tower, whose floors are made by its rule: <c>content/World/Towers</c>.</summary>
/// <param name="Id">Its quest; for all but the extra towers also its type.</param>
/// <param name="Climb">The levels from one floor to the next.</param>
/// <param name="Encounters">They take turns, as do the <paramref name="Bosses"/> on every fifth floor and the prizes of both.</param>
/// <param name="Prizes">In a tower with ranks, one for each of them.</param>
/// <param name="Element">Of all who may climb it; such a tower has no ranks, and daily challenges.</param>
/// <param name="OpensAt">The floor of the normal tower that must be cleared first.</param>
/// <param name="Steps">What the sum of the best scores earns.</param>
public sealed record Tower(
    int Id,
    string Name,
    int Height,
    int Level,
    double Climb,
    [KeyOf(typeof(EncounterTable))] string[] Encounters,
    [KeyOf(typeof(EncounterTable))] string[] Bosses,
    Reward[][] Prizes,
    Reward[][] BossPrizes,
    Element Element = Element.None,
    int OpensAt = 0,
    Tower.Step[]? Steps = null,
    Tower.Event? Extra = null
)
{
    public const int Challenges = 3;
    const int StarsAFloor = 3;
    const int BossEvery = 5;

    /// <summary>After so many floors, and again after as many, the first prize comes once more, if it is an item.</summary>
    const int RicherEvery = 10;
    const int TeamsEach = 5;

    public sealed record Step(int Need, Reward Reward);

    /// <summary>What makes a tower an event.</summary>
    /// <param name="Look">The folder of its pictures; that of the changed tower has a 2 at its end.</param>
    /// <param name="UpperFrom">The first of the upper floors, which are <paramref name="UpperLevels"/> stronger.</param>
    /// <param name="Trophies">By the floor whose clear earns them.</param>
    public sealed record Event(
        [KeyOf(typeof(Calendar))] string Period,
        [Asset("Quest/FinisBg/{0}/tower_ground_406.png")] string Look,
        [Asset("Sprites/Banner/L/m_event_{0}.png")] int Banner,
        string Music,
        int UpperFrom,
        int UpperLevels,
        Dictionary<int, int> Trophies
    );

    public bool HasRanks => Element == Element.None;

    /// <summary>Of all floors' ranks together.</summary>
    public int MostStars => HasRanks ? Height * StarsAFloor : 0;

    public TeamSet Teams =>
        HasRanks
            ? TeamSet.Ordinary
            : new($"tower {Id}", FirstId: TeamSet.Ordinary.Count + 1 + TeamsEach * ((int)Element - 1), TeamsEach)
            {
                Admits = who => who.Element == Element,
            };

    /// <summary>From the ground up.</summary>
    public IEnumerable<TowerFloor> BuildFloors() => Enumerable.Range(1, Height).Select(Build);

    TowerFloor Build(int number)
    {
        bool isBoss = number % BossEvery == 0;
        bool isUpper = number >= Extra?.UpperFrom;
        int turn = isBoss ? number / BossEvery - 1 : number - 1 - number / BossEvery;
        Reward[] prizes = [.. InTurn(isBoss ? BossPrizes : Prizes, turn)];
        if (prizes[0].Kind == RewardKind.Item)
            prizes[0] = prizes[0].Times(1 + (number - 1) / RicherEvery);
        var stage = new Stage(
            InTurn(isBoss ? Bosses : Encounters, turn),
            Level + (int)(Climb * (number - 1)) + (isUpper ? Extra!.UpperLevels : 0),
            Stamina: 0,
            HasRanks
                ? prizes.Index().ToDictionary(each => TowerFloor.FirstRank + each.Index, each => new[] { each.Item })
                : new() { [TowerFloor.Unranked] = prizes },
            Drops: [],
            Title: $"{Name} {number}F"
        )
        {
            Id = Id * (Extra is null ? 100_000 : 1000) + number,
        };
        return new TowerFloor(this, number, stage, isUpper);

        static T InTurn<T>(T[] choices, int turn) => choices[turn % choices.Length];
    }
}

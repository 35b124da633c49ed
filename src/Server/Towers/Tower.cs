namespace VEM.Server;

/// <summary>A tower, whose floors are created from a few rules: <c>content/World/Towers</c>.</summary>
/// <param name="Id">The id of its quest; except for the extra towers, it is also the tower's type.</param>
/// <param name="LevelsPerFloor">How much the level rises with each floor.</param>
/// <param name="Encounters">
/// The encounters, in rotation. The <paramref name="Bosses"/> on every fifth floor and the prizes of both rotate as well.
/// </param>
/// <param name="Prizes">The rewards of a floor. In a tower with ranks, there is one for each rank.</param>
/// <param name="Attribute">Only characters with this attribute can enter. Such a tower has no ranks, and a daily limit of challenges.</param>
/// <param name="OpensAt">The floor of the normal tower that must be cleared first.</param>
/// <param name="Steps">The rewards for the sum of the best scores.</param>
public sealed record Tower(
    int Id,
    string Name,
    int Height,
    int Level,
    double LevelsPerFloor,
    [KeyOf(typeof(EncounterTable))] string[] Encounters,
    [KeyOf(typeof(EncounterTable))] string[] Bosses,
    Reward[][] Prizes,
    Reward[][] BossPrizes,
    CharacterAttribute Attribute = CharacterAttribute.None,
    int OpensAt = 0,
    Tower.Step[]? Steps = null,
    Tower.Event? Extra = null
)
{
    public const int Challenges = 3;
    const int StarsAFloor = 3;
    const int BossEvery = 5;

    /// <summary>
    /// After every group of this many floors, the first reward's base amount is added once more, if it is an item.
    /// </summary>
    const int RicherEvery = 10;
    const int TeamsEach = 5;

    public sealed record Step(int Need, Reward Reward);

    /// <summary>The additional settings of an extra tower, which is an event.</summary>
    /// <param name="Look">The folder of its pictures. The pictures of its changed form are in the folder with a 2 at the end.</param>
    /// <param name="UpperFrom">The first of the upper floors, whose level is higher by <paramref name="UpperLevels"/>.</param>
    /// <param name="Trophies">The trophies, by the floor whose clear earns them.</param>
    public sealed record Event(
        [KeyOf(typeof(Calendar))] string Period,
        [Asset("Quest/FinisBg/{0}/tower_ground_406.png")] string Look,
        [Asset("Sprites/Banner/L/m_event_{0}.png")] int Banner,
        string Music,
        int UpperFrom,
        int UpperLevels,
        Dictionary<int, int> Trophies
    );

    public bool HasRanks => Attribute == CharacterAttribute.None;

    /// <summary>The total number of stars on all floors.</summary>
    public int MostStars => HasRanks ? Height * StarsAFloor : 0;

    public TeamSet Teams =>
        HasRanks
            ? TeamSet.Ordinary
            : new($"tower {Id}", FirstId: TeamSet.Ordinary.Count + 1 + TeamsEach * ((int)Attribute - 1), TeamsEach)
            {
                Admits = who => who.Attribute == Attribute,
            };

    /// <summary>Creates the tower's floors, beginning with the lowest.</summary>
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
            Level + (int)(LevelsPerFloor * (number - 1)) + (isUpper ? Extra!.UpperLevels : 0),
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

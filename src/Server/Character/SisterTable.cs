namespace VEM.Server;

/// <summary>A sister. She doesn't fight, but supports a team.</summary>
/// <param name="Reading">Her name in hiragana.</param>
public sealed record Sister([KeyOf(typeof(Persona))] int Id, string Reading, Camp Camp)
{
    /// <summary>Sisters have no stars. Rewards show all of them in the best frame.</summary>
    public const int Rarity = 3;

    Persona Persona => Persona.Find(Id)!;
    public int CharacterId => Persona.CharacterId;
    public string Name => Persona.Name;
    public string Nickname => Persona.Nickname;
    public string Personality => Persona.Personality;
    public CharacterAttribute Attribute => Persona.Attribute;
    public Role Role => Persona.Role;
}

/// <summary>All sisters, from <c>content/World/Sisters</c>.</summary>
public static class SisterTable
{
    static readonly IReadOnlyDictionary<int, Sister> sisters = Tables.ReadRows("World/Sisters", (Sister who) => who.Id);

    public static IEnumerable<Sister> All => sisters.Values;

    public static Sister? Find(int id) => sisters.GetValueOrDefault(id);

    public static Sister Get(int id) => sisters[id];
}

/// <summary>The growth of all sisters: <c>content/World/Growth/Sisters.json</c>.</summary>
/// <param name="SkillCosts">The cost of raising either skill from level 1 to 2, from 2 to 3, and so on.</param>
/// <param name="ExtraCost">The price of the extra support. Both skills must be at their last level.</param>
/// <param name="ForASecond">What the player gets instead of a sister that they already have.</param>
public sealed record SisterGrowth(Reward[][] SkillCosts, Reward[] ExtraCost, Reward ForASecond)
{
    public static SisterGrowth Values { get; } = Tables.Read<SisterGrowth>("World/Growth/Sisters");

    public int MaxSkillLevel => SkillCosts.Length + 1;

    /// <summary>The total price of all steps between two levels.</summary>
    public Reward[] SkillCost(int from, int to) => Reward.Sum(SkillCosts[(from - 1)..(to - 1)].SelectMany(step => step));
}

using VEM.Rules.Battle;

namespace VEM.Server;

/// <summary>Who is fought, and where. It has no level: a stage takes it <see cref="At"/> one, and may vary it by <c>with</c>.</summary>
/// <param name="Ground">The battle's background.</param>
/// <param name="Music">That of the waves without a boss.</param>
/// <param name="Toughness">A factor on the HP of all its enemies; <paramref name="Might"/> is one on their attack.</param>
/// <param name="Demand">How many times as strong as the norm of its level a team should be to win it on auto; below 1 for a gentle one.</param>
public sealed record Encounter(
    string Key,
    string Name,
    [Asset("Battle/BG/HighQuality/{0}.png")] string Ground,
    Wave[] Waves,
    BattleMode Mode = BattleMode.Normal,
    double Toughness = 1,
    double Might = 1,
    double Demand = 1,
    [Asset("Sound/Bgm/{0}_loop.ogg")] string Music = "BGM_B003"
)
{
    /// <param name="level">About that of the characters who are a match for it.</param>
    public Opposition At(int level) => new(this, level);
}

/// <param name="Enemies">Up to five, from the left.</param>
/// <param name="Reserves">They take the lanes of the beaten, where enemies are beaten one by one.</param>
/// <param name="Limit">In CT.</param>
public sealed record Wave(
    [KeyOf(typeof(EnemyTable))] string[] Enemies,
    [KeyOf(typeof(EnemyTable))] string[]? Reserves = null,
    [KeyOf(typeof(Field))] string[]? Fields = null,
    int StunGauge = 5,
    int Limit = 300
);

/// <summary>All encounters by their keys, from <c>content/World/Battle/Encounters</c>. A quest family may add a file of its own.</summary>
public static class EncounterTable
{
    static readonly IReadOnlyDictionary<string, Encounter> encounters = Tables.ReadRows("World/Battle/Encounters", (Encounter row) =>
        row.Key
    );

    public static IEnumerable<Encounter> All => encounters.Values;

    public static Encounter? Find(string key) => encounters.GetValueOrDefault(key);

    public static Encounter Get(string key) => encounters[key];
}

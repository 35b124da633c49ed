using VEM.Rules.Battle;

namespace VEM.Server;

/// <summary>
/// Enemies and a place for a battle. An encounter has no level: stages use it <see cref="At"/> their own, and can change it with
/// <c>with</c>.
/// </summary>
/// <param name="Ground">The battle's background.</param>
/// <param name="Music">The music of waves without a boss.</param>
/// <param name="Toughness">A factor for the HP of all enemies; <paramref name="Might"/>: for their attack.</param>
/// <param name="Demand">
/// How strong a team should be to win in auto battle, relative to the norm of the level; below 1 for an easy one.
/// </param>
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
    /// <param name="level">Roughly the level of characters with an even chance.</param>
    public EncounterAtLevel At(int level) => new(this, level);
}

/// <param name="Enemies">Up to five, from left to right.</param>
/// <param name="Reserves">They replace beaten enemies, if enemies are beaten one by one.</param>
/// <param name="Limit">The time limit in CT.</param>
public sealed record Wave(
    [KeyOf(typeof(EnemyTable))] string[] Enemies,
    [KeyOf(typeof(EnemyTable))] string[]? Reserves = null,
    [KeyOf(typeof(Field))] string[]? Fields = null,
    int StunGauge = 5,
    int Limit = 300
);

/// <summary>All encounters by their keys, from <c>content/World/Battle/Encounters</c>. Quest families can add their own files.</summary>
public static class EncounterTable
{
    static readonly IReadOnlyDictionary<string, Encounter> encounters = Tables.ReadRows("World/Battle/Encounters", (Encounter row) =>
        row.Key
    );

    public static IEnumerable<Encounter> All => encounters.Values;

    public static Encounter? Find(string key) => encounters.GetValueOrDefault(key);

    public static Encounter Get(string key) => encounters[key];
}

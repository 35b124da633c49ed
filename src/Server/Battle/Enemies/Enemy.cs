using VEM.Rules.Battle;

namespace VEM.Server;

/// <summary>A kind of enemy. Its id is also that of its picture.</summary>
/// <param name="Hp">In percent of the norm for its level; the same for <paramref name="Attack"/>.</param>
/// <param name="Wait">The average of its waits, in CT.</param>
/// <param name="Skills">Up to two EX skills.</param>
/// <param name="Voice">The id of its voice; 0 for none.</param>
/// <param name="Phases">For a boss: the phases in which it announces special skills, in their order.</param>
public sealed record Enemy(
    int Id,
    string Name,
    string Text,
    CharacterAttribute Attribute,
    AttackKind Kind,
    Camp Camp,
    [KeyOf(typeof(Tactics))] string Tactics,
    int Hp,
    int Attack,
    int Wait,
    int Weight,
    Role Role = Role.Attacker,
    Affiliation School = Affiliation.None,
    NoteUnitType Rank = NoteUnitType.Enemy,
    Resistances? Resistances = null,
    Skill[]? Skills = null,
    Ability[]? Abilities = null,
    WeakPhase[]? Phases = null,
    int Voice = 0
)
{
    public bool IsBoss => Rank != NoteUnitType.Enemy;
}

/// <summary>All enemies by their names, from <c>content/World/Battle/Enemies</c>.</summary>
public static class EnemyTable
{
    static readonly IReadOnlyDictionary<string, Enemy> enemies = Tables.ReadRows("World/Battle/Enemies", (Enemy enemy) => enemy.Name);

    public static IEnumerable<Enemy> All => enemies.Values;

    public static Enemy? Find(string name) => enemies.GetValueOrDefault(name);

    public static Enemy Get(string name) => enemies[name];
}

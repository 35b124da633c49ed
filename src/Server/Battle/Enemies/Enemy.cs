using VEM.Rules.Battle;

namespace VEM.Server;

/// <summary>A kind of enemy. Its id is that of its picture too.</summary>
/// <param name="Hp">In percent of the norm of the level at which it is met; so is <paramref name="Attack"/>.</param>
/// <param name="Wait">The middle of its waits, in CT.</param>
/// <param name="Skills">Up to two EX skills.</param>
/// <param name="Voice">The speaker whose lines it has; 0 for a silent one.</param>
/// <param name="Phases">A boss's announcements of its special skills, in their order.</param>
public sealed record Enemy(
    int Id,
    string Name,
    string Text,
    Element Attribute,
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

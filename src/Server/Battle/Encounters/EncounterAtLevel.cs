using VEM.Network.Domain;
using VEM.Rules.Battle;

namespace VEM.Server;

/// <summary>An encounter at a certain level: what its stage shows in advance, and the enemies for the battle.</summary>
public sealed record EncounterAtLevel(Encounter Encounter, int Level)
{
    const int Lanes = ZORBattleTeam.LaneCount;
    const int MostHints = 2;
    const int BossWait = 13;
    const int BossWeight = 120;
    const string BossMusic = "BGM_B005";

    /// <summary>The lanes for each number of enemies, so that they are centred.</summary>
    static readonly int[][] formations =
    [
        [],
        [2],
        [1, 3],
        [1, 2, 3],
        [0, 1, 3, 4],
        [0, 1, 2, 3, 4],
    ];

    /// <summary>The level at which characters can win in auto battle.</summary>
    public int RecommendedLevel =>
        Enumerable.InfiniteSequence(1, 1).First(level => Norm.At(level).Attack >= Norm.At(Level).Attack * Encounter.Demand);

    /// <summary>The power of five characters at that level, rounded down to hundreds.</summary>
    public int RecommendedPower => Norm.At(RecommendedLevel).Power * Lanes / 100 * 100;

    /// <summary>
    /// The attributes that do extra damage to the most of the enemies' HP, the best first. Empty if no enemy is weak to any.
    /// </summary>
    public CharacterAttribute[] RecommendedAttributes() =>
        [
            .. Encounter
                .Waves.SelectMany(EnemiesOf)
                .GroupBy(enemy => (CharacterAttribute)ZORBattleUtility.BaneOf((int)enemy.Kind.Attribute))
                .Where(weak => weak.Key != CharacterAttribute.None)
                .OrderByDescending(weak => weak.Sum(enemy => enemy.Hp))
                .Take(MostHints)
                .Select(weak => weak.Key),
        ];

    /// <summary>Each kind of enemy once. Bosses come first, the others in the order of the waves.</summary>
    public QuestStageEnemyEntity[] Enemies() =>
        [
            .. Encounter
                .Waves.SelectMany(EnemiesOf)
                .DistinctBy(enemy => enemy.Kind.Id)
                .OrderByDescending(enemy => enemy.Kind.IsBoss)
                .Select(enemy => enemy.AsEntity()),
        ];

    /// <summary>The enemy that represents the encounter in a list: the first boss, or the first enemy if there is none.</summary>
    public Enemy Foremost => Encounter.Waves.SelectMany(wave => wave.Enemies).Select(EnemyTable.Get).MaxBy(kind => kind.IsBoss)!;

    /// <summary>The total HP of a wave's enemies, including the reserve.</summary>
    /// <param name="wave">From 1.</param>
    public long HpOf(int wave) => EnemiesOf(Encounter.Waves[wave - 1]).Sum(enemy => enemy.Hp);

    /// <summary>The field effects of all waves that have some.</summary>
    public FieldEffectEntity[] FieldEffects() =>
        [
            .. Encounter
                .Waves.Select(
                    (wave, index) =>
                        new FieldEffectEntity
                        {
                            wave = index + 1,
                            field_effect_list = [.. (wave.Fields ?? []).Select(name => Field.Find(name)!.AsEntity())],
                        }
                )
                .Where(wave => wave.field_effect_list.Length > 0),
        ];

    /// <param name="number">From 1.</param>
    internal (BattleStartWaveListEntity Wave, BattleStartUnitListEntity[] Units) Muster(int number)
    {
        Wave wave = Encounter.Waves[number - 1];
        EnemyAtLevel[] enemies = [.. EnemiesOf(wave)];
        long hp = HpOf(number);
        bool isBoss = enemies.Any(enemy => enemy.Kind.IsBoss);
        int[] lines = [.. formations[wave.Enemies.Length], .. Enumerable.Range(Lanes, enemies.Length - wave.Enemies.Length)];
        BattleStartUnitListEntity[] units = [.. enemies.Select((enemy, index) => enemy.AsFighter($"enemy_{number}_{index + 1}", hp))];
        var record = new BattleStartWaveListEntity
        {
            wave = number,
            limit_turn = wave.Limit,
            bg_id = Encounter.Ground,
            bgm_id = isBoss ? BossMusic : Encounter.Music,
            is_boss = isBoss.AsFlag(),
            enemy_team_hp = hp,
            max_enemy_team_hp = hp,
            enemy_stun_gauge = wave.StunGauge,
            enemy_team_position_list = Fighters.Positions(units, lines),
        };
        return (record, units);
    }

    IEnumerable<EnemyAtLevel> EnemiesOf(Wave wave)
    {
        Norm even = Norm.At(Level);
        Norm norm = even with { Hp = (long)(even.Hp * Encounter.Toughness), Attack = (int)(even.Attack * Encounter.Might) };
        return wave.Enemies.Concat(wave.Reserves ?? []).Select(name => new EnemyAtLevel(Ranked(EnemyTable.Get(name)), norm));
    }

    /// <summary>
    /// In the mode <see cref="BattleMode.OnlyBoss"/> the enemy must be a boss. A small enemy is turned into one, because otherwise it would
    /// never get a turn against five characters.
    /// </summary>
    Enemy Ranked(Enemy kind) =>
        Encounter.Mode == BattleMode.OnlyBoss && !kind.IsBoss
            ? kind with
            {
                Rank = NoteUnitType.Boss,
                Wait = BossWait,
                Weight = Math.Max(kind.Weight, BossWeight),
            }
            : kind;
}

using VEM.Network.Domain;
using VEM.Rules.Battle;

namespace VEM.Server;

/// <summary>An encounter at a level: what a stage tells of it beforehand, and the enemies' half of its battle.</summary>
public sealed record Opposition(Encounter Encounter, int Level)
{
    const int Lanes = ZORBattleTeam.LaneCount;
    const int MostHints = 2;
    const int BossWait = 13;
    const int BossWeight = 120;
    const string BossMusic = "BGM_B005";

    /// <summary>The lanes that so many enemies stand on: evenly about the middle.</summary>
    static readonly int[][] formations =
    [
        [],
        [2],
        [1, 3],
        [1, 2, 3],
        [0, 1, 3, 4],
        [0, 1, 2, 3, 4],
    ];

    /// <summary>Of characters who win it on auto.</summary>
    public int RecommendedLevel =>
        Enumerable.InfiniteSequence(1, 1).First(level => Norm.At(level).Attack >= Norm.At(Level).Attack * Encounter.Demand);

    /// <summary>Of five of them, in round hundreds.</summary>
    public int RecommendedPower => Norm.At(RecommendedLevel).Power * Lanes / 100 * 100;

    /// <summary>The attributes to which most of the enemies' HP is weak, the best first; empty where nothing is.</summary>
    public Element[] RecommendedAttributes() =>
        [
            .. Encounter
                .Waves.SelectMany(FoesOf)
                .GroupBy(foe => (Element)ZORBattleUtility.BaneOf((int)foe.Kind.Attribute))
                .Where(weak => weak.Key != Element.None)
                .OrderByDescending(weak => weak.Sum(foe => foe.Hp))
                .Take(MostHints)
                .Select(weak => weak.Key),
        ];

    /// <summary>Each kind of enemy once: bosses first, then as they come.</summary>
    public QuestStageEnemyEntity[] Enemies() =>
        [
            .. Encounter
                .Waves.SelectMany(FoesOf)
                .DistinctBy(foe => foe.Kind.Id)
                .OrderByDescending(foe => foe.Kind.IsBoss)
                .Select(foe => foe.AsEntity()),
        ];

    /// <summary>Who stands for all of them in a list: the first boss, or else the first to come.</summary>
    public Enemy Foremost => Encounter.Waves.SelectMany(wave => wave.Enemies).Select(EnemyTable.Get).MaxBy(kind => kind.IsBoss)!;

    /// <summary>The most HP of a wave's side.</summary>
    /// <param name="wave">From 1.</param>
    public long HpOf(int wave) => FoesOf(Encounter.Waves[wave - 1]).Sum(foe => foe.Hp);

    /// <summary>Of the waves that have any.</summary>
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
        Foe[] foes = [.. FoesOf(wave)];
        long hp = HpOf(number);
        bool isBoss = foes.Any(foe => foe.Kind.IsBoss);
        int[] lines = [.. formations[wave.Enemies.Length], .. Enumerable.Range(Lanes, foes.Length - wave.Enemies.Length)];
        BattleStartUnitListEntity[] units = [.. foes.Select((foe, index) => foe.AsFighter($"enemy_{number}_{index + 1}", hp))];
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

    IEnumerable<Foe> FoesOf(Wave wave)
    {
        Norm even = Norm.At(Level);
        Norm norm = even with { Hp = (long)(even.Hp * Encounter.Toughness), Attack = (int)(even.Attack * Encounter.Might) };
        return wave.Enemies.Concat(wave.Reserves ?? []).Select(name => new Foe(Ranked(EnemyTable.Get(name)), norm));
    }

    /// <summary>A battle against a boss alone needs one: a small enemy grows into that part, or five would never let it act.</summary>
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

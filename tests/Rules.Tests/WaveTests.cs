/*
 * Checks what changes and what stays when units are beaten, waves follow one another or reserves
 * step in, and how the battle modes and the time limit end a fight. Most tests drive a Bout step
 * by step and inspect the teams, while those concerned with the final outcome let InstantBattle
 * play the whole battle. In DefeatAttack the sixth unit of an enemy list waits as a reserve, since
 * a side has five lanes.
 */
namespace VEM.Rules.Tests;

public sealed class WaveTests
{
    [Fact]
    public void The_players_side_carries_over_and_an_emptied_lane_keeps_nothing()
    {
        // This unit's ability would deal 9 to the player's side when an ally is stunned. It stands
        // in lane 0, which is empty in wave 2, so any damage later on would mean that the ability
        // has outlived its unit.
        var pest = Fighter(Ability(TriggerType.AllyStunLane, -1, Fixed(9).On(Aim.AbilityEnemyAll))).With(unit => unit.hp = 1);
        var setUp = SetUp([Fighter()], [pest, Fighter()], [null, Fighter()]).Under(TeamType.Player, FieldEffectType.NebulaRate, 5000);
        var bout = new Bout(setUp);
        bout.Use(EffectOf(AtkUp, 1000).OnSelf(), EffectOf(ExGaugeUp, 120).OnSelf(), EffectOf(SetBombNote, 1));
        // 1000 x 1.1 for AtkUp x 1.5 for the field.
        Assert.Equal(1650, bout.Hero.GetAttack());
        bout.Use(Fixed(EnemyHp));
        bout.Until(() => bout.Fight.NowWave == 2 && bout.Main.Scene == MainScene.Move);

        // AtkUp and the skill gauge last into wave 2, but the field's share of the attack is gone:
        // 1000 x 1.1 = 1100.
        Assert.Equal((1100, 120, EnemyHp), (bout.Hero.GetAttack(), bout.Player.SkillGauge, bout.Enemy.HP));
        // The emptied lane is back at 0 in cell and HP, while the bomb laid on it remains.
        Assert.Equal((0, 0, true), (bout.EnemyNotes[0].NoteCount, bout.EnemyNotes[0].CurrentHP, bout.EnemyNotes[0].Bomb != null));
        // Aims at the lowest HP. The empty lane has 0 and must not be chosen, so the stun lands on
        // lane 1. That is also the moment when the old ability would fire.
        bout.Use(EffectOf(ForceStun, v2: 3).On(Aim.EnemyHpUnder));
        bout.Use(bout.Foe, bout.Hero, EffectOf(AtkDown).If(ApplyType.AllyTeamUnisonCount, 1));
        Assert.Equal((true, 0, false), (bout.EnemyNotes[1].IsStun, bout.Taken, bout.Hero.Effects.Has(AtkDown)));
    }

    [Fact]
    public void Reserves_take_the_lanes_of_the_beaten_and_every_hit_counts_once()
    {
        Unit Tough() => Fighter().With(unit => unit.hp = 50_000);
        var bout = new Bout(SetUp(Fighters(2), [Tough(), null, Tough(), null, null, Tough()]).In(BattleMode.DefeatAttack));
        bout.Turn([.. bout.Player.Units]);
        bout.Turn(bout.Hero, bout.EnemyNotes[2]);
        bout.Use(Fixed(30_000).On(Aim.EnemyAll), EffectOf(MultiAttack, 10_000, 2));
        // The HP lost by the units must equal the damage recorded, over unison, rumble, area and
        // multiple hits alike. A hit counted twice or left out would break the balance.
        Assert.Equal(bout.Enemy.Units.Sum(note => note.MaxHP - note.CurrentHP), bout.Dealt);
        // After at least 30,000 of 50,000 the target is below half its HP, so the first condition
        // holds and the second fails.
        bout.Use(EffectOf(AtkDown).If(ApplyType.TargetHpUnder, 5000), EffectOf(CrtDown).If(ApplyType.TargetHpOver, 5000));
        Assert.Equal(AtkDown, bout.Foe.Effects.Single().Type);

        bout.Use(Fixed(30_000).On(Aim.EnemyAll));
        bout.Tick();
        // Two hits of 30,000 exceed the 50,000 of both units on the field. The one reserve enters
        // lane 0 with full HP and lane 2 stays empty. Of three enemies one is left, which agrees
        // with a DefeatCount of 1.
        Assert.Equal((1, 50_000, false), (bout.Enemy.DefeatCount, bout.EnemyNotes[0].CurrentHP, bout.EnemyNotes[2].HasUnit));
        bout.Use(Fixed(50_000));
        bout.Until(MainScene.End);
        Assert.Equal((BattleEndStatus.Win, 3), (bout.Main.EndStatus, bout.Main.Statistics.wave_result.Single().defeat_count));
    }

    [Fact]
    public void A_reserve_brings_its_passives()
    {
        Unit reserve = Fighter(SkillOf(SkillDataType.Equip, EffectOf(DamageDown, 2000, v4: Inborn)));
        var bout = new Bout(SetUp(Fighters(1), [Fighter(), null, null, null, null, reserve]).In(BattleMode.DefeatAttack));
        bout.Use(Fixed(1000));
        bout.Tick();
        // The passive belongs to the sixth unit, so finding it on the foe shows that the reserve
        // has entered and its skill was applied on entry.
        Assert.Equal(DamageDown, bout.Foe.Effects.Single().Type);
    }

    [Fact]
    public void An_enemy_that_a_sister_beats_at_its_entrance_counts_as_beaten()
    {
        var support = SkillOf(SkillDataType.SisterSupport, Fixed(1000).On(Aim.EnemyAll));
        var setUp = SetUp(Fighters(1), [Fighter(), Fighter().With(unit => unit.hp = 50_000)]).In(BattleMode.DefeatAttack);
        var bout = new Bout(setUp.Helped(new Unit { skill_data = [support] }));
        // Read before the first tick: the support skill has already struck both enemies, beating
        // the ordinary one and leaving the other 49,000.
        Assert.Equal(1, bout.Enemy.DefeatCount);
        bout.Tick();
        bout.Use(Fixed(50_000));
        bout.Until(MainScene.End);
        Assert.Equal((BattleEndStatus.Win, 2), (bout.Main.EndStatus, bout.Main.Statistics.wave_result.Single().defeat_count));
    }

    [Fact]
    public void No_rumble_is_foretold_with_an_enemy_that_stands_still()
    {
        var bout = new Bout(SetUp([Fighter().At(21)], [Fighter().At(20)]).In(BattleMode.DamageAttack));
        bout.Tick();
        // The hero moves from 21 to 20 and stands level with the enemy. In this mode the enemy
        // stays where it is, so neither gets the rumble mark.
        Assert.Equal((20, false, false), (bout.Hero.NoteCount, bout.Hero.IsRumble, bout.Foe.IsRumble));
    }

    /// <summary>
    /// The attack of 60,000 empties the enemy's HP in a normal battle and wins. DamageAttack also
    /// reports 0 HP but runs until time is up. The two challenge modes run on as well and report
    /// full HP.
    /// </summary>
    [Theory]
    [InlineData(BattleMode.Normal, BattleEndStatus.Win, 0)]
    [InlineData(BattleMode.OnlyBoss, BattleEndStatus.Win, 0)]
    [InlineData(BattleMode.DamageAttack, BattleEndStatus.TimeOver, 0)]
    [InlineData(BattleMode.DamageChallengeAtMode, BattleEndStatus.TimeOver, EnemyHp)]
    [InlineData(BattleMode.DamageChallenge, BattleEndStatus.TimeOver, EnemyHp)]
    public void How_a_strong_team_ends_in_each_mode(BattleMode mode, BattleEndStatus status, long enemyHp)
    {
        var setUp = SetUp([null, Fighter().With(unit => unit.attack = 60_000)], [Fighter().At(30).With(unit => unit.attack = 1)]).In(mode);
        var outcome = InstantBattle.Play(setUp, input: new() { Tap = Timing.GOOD });
        var figures = outcome.Statistics;
        Assert.Equal(
            (status, enemyHp, -1, 2),
            (outcome.Status, figures.wave_result.Single().enemy_team_hp, figures.break_count, figures.rocket_start_qte)
        );
        // The empty first lane adds no entry of its own, and the unit behind it keeps the id 2.
        Assert.Equal(2, figures.unit_data.Single().unit_id);
    }

    [Fact]
    public void The_time_limit_ends_the_battle_even_as_somebody_arrives()
    {
        var outcome = InstantBattle.Play(SetUp([Fighter()], [Fighter()], [Fighter()]).With(setUp => setUp.wave_list[0].limit_turn = 22));
        // The limit comes before the arrival: turn 22 is reached with no action counted, and the
        // second wave isn't needed for the battle to end.
        Assert.Equal(
            (BattleEndStatus.TimeOver, 0, 22),
            (outcome.Status, outcome.Statistics.act_count, outcome.Statistics.wave_result.Single().turn)
        );
    }

    [Fact]
    public void The_field_grants_sub_gauges_up_to_its_limit()
    {
        var bout = new Bout(SetUp(Fighters(3), [Fighter()]).Under(TeamType.Player, FieldEffectType.AddSubExGauge, 3, 2));
        bout.Tick(5);
        // One is granted per 3 ticks, so 5 ticks give 1. After 15 ticks it would be 5, but the
        // limit of 2 holds, and the side without the field gets nothing.
        Assert.Equal(1, bout.Player.SubSkillGauge);
        bout.Tick(10);
        Assert.Equal((2, 0), (bout.Player.SubSkillGauge, bout.Enemy.SubSkillGauge));
    }
}

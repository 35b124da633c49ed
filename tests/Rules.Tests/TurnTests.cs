/*
 * Checks what happens once notes reach the action line: attacks, charges, unisons, rumbles, skills
 * and the choices of the AI. Turn plays an arrival through to its end, whereas Arrive stops at the
 * open request so that a test can answer it, after which Settle plays out the result. Damage adds
 * up over a bout in Dealt and Taken and is compared with AssertAbout, because it fluctuates at
 * random. Many tests also compare the battle's statistics with the state of the two teams.
 */
namespace VEM.Rules.Tests;

public sealed class TurnTests
{
    [Fact]
    public void A_normal_attack_hurts_stuns_pushes_and_fills_both_gauges()
    {
        var bout = new Bout(Fighter(), Fighter().At(20));

        // Three random numbers are used: for the critical hit, the fluctuation, and the attacker's new cell.
        Assert.Equal(3, bout.DrawsOf(() => bout.Turn(bout.Hero)));
        Bout.AssertAbout(1000, bout.Dealt);
        // One hit takes 1 point from a stun gauge of 5 and pushes the target from 20 to 25. Both
        // sides gain skill gauge, the attacker more (40 against 15).
        Assert.Equal(
            (4, 25, 40, 15, 1),
            (bout.Enemy.StunGauge, bout.Foe.NoteCount, bout.Player.SkillGauge, bout.Enemy.SkillGauge, bout.Player.RushCount)
        );
        var figures = bout.Main.Statistics;
        Assert.Equal(
            (1, 1, bout.Dealt, bout.Dealt),
            (figures.act_count, figures.max_rush, figures.max_turn_damage, figures.unit_data[0].total_damage)
        );
    }

    [Fact]
    public void A_broken_gauge_stuns_the_target_refills_and_doubles_later_hits()
    {
        var bout = new Bout();
        // This leaves 1 point, so the next attack breaks the gauge.
        bout.Enemy.SubStunGauge(4);
        bout.Turn(bout.Hero);
        Assert.Equal((10, 5), (bout.Foe.StunWT, bout.Enemy.StunGauge));
        long first = bout.Dealt;
        bout.Turn(bout.Hero);
        // Dealt includes the first hit, which has to be taken off. The second deals about 2000
        // instead of 1000.
        Bout.AssertAbout(2000, bout.Dealt - first);
    }

    [Fact]
    public void A_group_charges_at_its_mean_wait_and_a_hit_costs_the_charge()
    {
        Unit[] players = [.. new[] { 4, 5, 5 }.Select(wait => Fighter().With(unit => unit.charge_wt = wait))];
        var bout = new Bout(SetUp(players, [Fighter()]));
        Assert.True(bout.Arrive([.. bout.Player.Units]).Charge());
        bout.Settle();
        // The mean of 4, 5 and 5 is 4.67, which is cut to 4 for the whole group. Attack rises from
        // 1000 to 1500.
        Assert.All(bout.Player.Units, note => Assert.Equal((4, 1500), (note.NoteCount, note.GetAttack())));
        // The gauge gains 300 for the three units, but the shared command counts as one charge.
        Assert.Equal((300, 1), (bout.Player.SkillGauge, bout.Main.Statistics.charge_count));
        bout.Turn(bout.Foe);
        Assert.Equal([false, true, true], bout.Player.Units.Select(note => note.IsCharge));
        // A unit that still holds its charge can't charge again.
        Assert.False(bout.Arrive(bout.PlayerNotes[1]).Charge());
    }

    /// <summary>
    /// Size of the unison, damage of its joint strike, and the stun points that strike takes on top
    /// of the single attacks. Size 3 deals 3 x 1000 + 3600 = 6600 and leaves a gauge of 20 - 3 - 2
    /// = 15.
    /// </summary>
    [Theory]
    [InlineData(2, 2200, 1)]
    [InlineData(3, 3600, 2)]
    [InlineData(4, 5200, 3)]
    [InlineData(5, 7500, 20)]
    public void A_unison_follows_the_attacks_of_those_who_waited(int size, int unisonDamage, int stunPoints)
    {
        // The larger gauge keeps the smaller unisons from breaking it, so the points can be read
        // off.
        var bout = new Bout(SetUp(Fighters(5), Fighters(2)).With(setUp => setUp.wave_list[0].enemy_stun_gauge = 20));
        Assert.True(bout.Arrive([.. bout.PlayerNotes.Take(size - 1)]).Unison());
        bout.Settle();
        var request = bout.Arrive(bout.PlayerNotes[size - 1]);
        // The request of the last arrival includes those who waited. With them it can only attack:
        // neither another wait nor a charge is open to it.
        Assert.Equal((size, false, false), (request.Notes.Count, request.CanUnison, request.CanCharge));
        request.Attack(bout.Foe);
        bout.Settle();
        Bout.AssertAbout(size * 1000 + unisonDamage, bout.Dealt);
        // Five attacks and 20 points exceed the gauge of 20, so it breaks and is full again. The
        // joint strike also adds one to the rush count, hence size + 1.
        Assert.Equal(size == 5 ? 20 : 20 - size - stunPoints, bout.Enemy.StunGauge);
        Assert.Equal((size == 5, size + 1, size), (bout.Foe.IsStun, bout.Player.RushCount, bout.Main.Statistics.max_unison_unit_count));
    }

    [Fact]
    public void A_tie_is_the_players_rumble_and_a_second_loss_stuns_longer()
    {
        var bout = new Bout();
        bout.Turn(bout.Hero, bout.Foe);
        Bout.AssertAbout(2000, bout.Dealt);
        Assert.Equal((12, 8, 4), (bout.Hero.NoteCount, bout.Foe.NoteCount, bout.Foe.StunWT));
        // Four ticks use up the first stun, so the 7 below belongs to the second loss alone.
        bout.Tick(4);
        bout.Turn(bout.Hero, bout.Foe);
        Assert.Equal((7, 2, 2), (bout.Foe.StunWT, bout.Main.Statistics.rumble_attack_count, bout.Main.Statistics.rumble_win_count));
    }

    [Fact]
    public void A_rumble_against_the_odds_throws_further()
    {
        var bout = new Bout(players: 2, enemies: 3);
        bout.Turn([.. bout.Player.Units, .. bout.Enemy.Units]);
        Bout.AssertAbout(7200, bout.Taken);
        // Two players lose against three enemies and are thrown to cell 10, against cell 8 for the
        // loser of the even rumble above. Both count in down_count.
        Assert.Equal((10, 2, 0), (bout.Hero.NoteCount, bout.Main.Statistics.down_count, bout.Main.Statistics.rumble_win_count));
    }

    [Fact]
    public void A_picked_skill_is_paid_counted_and_cools_down()
    {
        var second = Ex(100, Fixed(5000)).With(skill => (skill.cool_time, skill.icon_id) = (3, 30_500));
        var bout = new Bout(Fighter(Ex(400), second).With(unit => unit.init_ex_gauge = 380));
        List<(bool, bool)> picks = [];
        // Tries both skills at each offer, so picks gets one pair per turn.
        bout.Pick = offer => picks.Add((offer.SelectSkill(0), offer.SelectSkill(1)));
        bout.Turn(bout.Hero);
        // The first skill costs 400 and 380 isn't enough. The second costs 100, which leaves 280,
        // and the turn brings in 20.
        Assert.Equal(300, bout.Player.SkillGauge);
        bout.Turn(bout.Hero);
        bout.Tick(3);
        bout.Give(bout.Hero, EffectOf(Sealed).For(1));
        bout.Turn(bout.Hero);
        // In the second turn 300 is still short of 400 and the second skill is cooling down. The
        // third is played under the seal.
        Assert.Equal([(false, true), (false, false), (false, false)], picks);
        var figures = bout.Main.Statistics;
        Assert.Equal(
            (1, 3, 1),
            (figures.unit_data[0].ex_2_count, figures.ex_skill_data.Single().skill_effect_type, figures.ex_skill_data[0].count)
        );
    }

    [Fact]
    public void A_command_keeps_to_seals_taunts_and_stealth_and_counts_once()
    {
        var bout = new Bout(players: 2, enemies: 3);
        bout.Give(bout.Hero, EffectOf(ChargeSealed), EffectOf(UnisonSealed));
        bout.Give(bout.EnemyNotes[0], EffectOf(Stealth));
        bout.Give(bout.EnemyNotes[2], EffectOf(Provocation));
        var request = bout.Arrive(bout.Hero);
        // The entries are evaluated in order on one request, so an accepted answer affects those
        // after it. EnemyNotes has five lanes, which makes eight answers. Lane 0 is refused for
        // its stealth and lane 1 because lane 2 provokes. Once lane 2 is accepted the command is
        // used up, and even the same target is refused.
        bool[] answers =
        [
            request.Charge(),
            request.Unison(),
            .. bout.EnemyNotes.Select(request.Attack),
            request.Attack(bout.EnemyNotes[2]),
        ];
        Assert.Equal([false, false, false, false, true, false, false, false], answers);
    }

    [Fact]
    public void A_confused_unit_takes_the_command_and_auto_takes_over_an_open_one()
    {
        var bout = new Bout(players: 2);
        bout.Give(bout.PlayerNotes[1], EffectOf(Panic));
        bout.Arrive(bout.PlayerNotes[1]);
        // No request is opened for the confused unit, yet its action is counted.
        Assert.Equal((null, 1), (bout.Request, bout.Main.Statistics.act_count));
        var request = bout.Arrive(bout.Hero);
        // Auto is switched on while the request is open. Settle then has to close it and let the
        // unit act without an answer.
        bout.Fight.IsAuto = true;
        bout.Settle();
        Assert.Equal((false, 2), (request.IsOpen, bout.Main.Statistics.act_count));
    }

    /// <summary>
    /// The rates of 100 make the choice certain. The last row has the same unison rate as the
    /// second, but with both enemies at the line nobody is left to wait for, so they attack.
    /// </summary>
    [Theory]
    [InlineData(100, 0, 1, CommandKind.Charge)]
    [InlineData(0, 100, 1, CommandKind.Unison)]
    [InlineData(0, 100, 2, CommandKind.Attack)]
    public void The_ai_never_waits_when_the_whole_side_has_arrived(int chargeRate, int unisonRate, int arriving, CommandKind expected)
    {
        var bout = new Bout(
            SetUp([Fighter()], Fighters(2)).Driven(new BattleStartAiActionEntity { charge_rate = chargeRate, unison_rate = unisonRate })
        );

        // Seals only disable the player's buttons, so they don't affect the AI.
        bout.Give(bout.Foe, EffectOf(ChargeSealed), EffectOf(UnisonSealed));
        bout.Turn([.. bout.EnemyNotes.Take(arriving)]);
        // Charging and waiting leave a mark on the note; an attack is recognised by the absence of
        // both.
        Assert.Equal(
            expected,
            bout.Foe.IsCharge ? CommandKind.Charge
                : bout.Foe.IsWait ? CommandKind.Unison
                : CommandKind.Attack
        );
    }

    [Theory]
    [InlineData(AITargetType.None, 1)]
    [InlineData(AITargetType.SkillGauge, 1)]
    [InlineData(AITargetType.ATK, 3)]
    [InlineData(AITargetType.Weak, 4)]
    [InlineData(AITargetType.Poison, 3)]
    public void The_ai_filters_its_targets_and_falls_back_on_the_nearest(AITargetType filter, int lane)
    {
        // Lane 0 is nearest but will be hidden, so lane 1 is the nearest visible target and the
        // answer when no filter applies. Lane 3 has the highest attack and the poison, and lane 4
        // the differing attribute. The empty lane 2 still counts in LaneId.
        Unit?[] players =
        [
            Fighter().At(5),
            Fighter().At(9),
            null,
            Fighter().With(unit => unit.attack = 2000),
            Fighter().With(unit => unit.attr_type = 3),
        ];
        var bout = new Bout(SetUp(players, [Fighter()]).Driven(new BattleStartAiActionEntity { target_type_1 = (int)filter }));
        bout.Give(bout.PlayerNotes[0], EffectOf(Stealth));
        bout.Give(bout.PlayerNotes[3], EffectOf(Poison));
        Assert.Equal(lane, bout.Fight.AI.Lottery([bout.Foe], bout.Foe, canCharge: true, canUnison: true).Target!.LaneId);
    }

    [Theory]
    [InlineData(AISwitchType.TeamHP, 50, true)]
    [InlineData(AISwitchType.TeamHP, 49, false)]
    [InlineData(AISwitchType.CT, 0, false)]
    [InlineData(AISwitchType.Skill, 0, false)]
    [InlineData(AISwitchType.StunGaugeUnder5, 0, true)]
    [InlineData(AISwitchType.EnemyNoteUnder, 24, false)]
    [InlineData(AISwitchType.None, 0, true)]
    public void The_last_action_whose_condition_holds_is_taken(AISwitchType condition, int value, bool usesSkill)
    {
        // With half the team's HP left, TeamHP holds at 50 and fails at 49, so the limit itself is
        // included. The plain action before this one has no condition and no skill rate. AtkDown
        // on the hero therefore shows that this action was taken.
        var special = new BattleStartAiActionEntity
        {
            priority_switch_type = (int)condition,
            priority_switch_value = value,
            skill_rate_1 = 100,
        };
        var bout = new Bout(SetUp([Fighter()], [Fighter(Ex(0, EffectOf(AtkDown)))]).Driven(new(), special));
        bout.Enemy.SetSlipDamage(EnemyHp / 2);
        bout.Turn(bout.Foe);
        Assert.Equal(usesSkill, bout.Hero.Effects.Has(AtkDown));
    }

    [Fact]
    public void When_everybody_hides_somebody_is_attacked_all_the_same()
    {
        var bout = new Bout(
            SetUp([null, Fighter()], [null, Fighter()]).Driven(new BattleStartAiActionEntity { target_type_1 = (int)AITargetType.Random })
        );
        bout.Give(bout.Hero, EffectOf(Stealth));
        bout.Give(bout.Foe, EffectOf(Stealth));
        bout.Turn(bout.Hero);
        bout.Turn(bout.Foe);
        // Both sides have nobody but a hidden unit to aim at. Stealth must not leave the attacker
        // without a target.
        Assert.True(bout.Dealt > 0 && bout.Taken > 0);
    }

    [Fact]
    public void Enemies_stop_when_the_player_has_fallen_but_the_player_strikes_on()
    {
        var lost = new Bout(players: 1, enemies: 3);
        lost.Player.SetSlipDamage(PlayerHp);
        lost.Turn([.. lost.Enemy.Units]);
        Assert.Equal(BattleEndStatus.Lose, lost.Main.EndStatus);
        // Three enemies arrive together, but one attack of about 1000 is all that lands.
        Bout.AssertAbout(1000, lost.Main.Statistics.total_received_damage);

        var won = new Bout(players: 2);
        won.Enemy.SetSlipDamage(EnemyHp);
        won.Turn([.. won.Player.Units]);
        Assert.Equal(BattleEndStatus.Win, won.Main.EndStatus);
        // A unison of two deals 2 x 1000 + 2200. All but the first 1000 counts as overkill, which
        // shows that the second attack and the joint strike still take place after the win is
        // certain.
        Bout.AssertAbout(1000 + 2200, won.Main.Statistics.over_kill_damage);
    }
}

/*
 * Checks how notes travel along the cells of the timeline towards the action line at cell 0, and
 * which marks depend on where they stand. A test builds a Bout, places notes or gives them
 * effects, and drives the battle by turns, ticks or direct calls before it compares NoteCount and
 * related state. Returns and Moves supply the rows for two of the theories, so a changed movement
 * rule shows up there as a changed cell.
 */
namespace VEM.Rules.Tests;

public sealed class TimelineTests
{
    /// <summary>
    /// From cell 25 the taps gain 10, 6 and 3 cells, while NG loses 2 (3 becomes 5). The last row
    /// covers the floor: 6 less 10 stops at 0.
    /// </summary>
    [Theory]
    [InlineData(Timing.PREFECT, 25, 15)]
    [InlineData(Timing.GOOD, 25, 19)]
    [InlineData(Timing.OK, 25, 22)]
    [InlineData(Timing.NG, 3, 5)]
    [InlineData(Timing.PREFECT, 6, 0)]
    public void The_tap_gives_a_head_start(Timing tap, int start, int cell) =>
        Assert.Equal(cell, new Bout(SetUp([Fighter().At(start)], [Fighter()]), tap).Hero.NoteCount);

    [Fact]
    public void A_note_never_passes_the_action_line()
    {
        var bout = new Bout(players: 2);
        bout.PlayerNotes[0].ForceDeployNote(0);
        bout.PlayerNotes[0].NoteUpdate(isCountTick: true);
        // A push of -40 would carry the second note far past the line. It stops at 0, level with
        // the first, so both arrive in one request.
        bout.Use(bout.PlayerNotes[1], bout.Foe, EffectOf(NoteForceMove, -40, -40).OnSelf());
        bout.Until(MainScene.ActionCommandWait);
        Assert.Equal([0, 0], bout.Request!.Notes.Select(note => note.NoteCount));
    }

    /// <summary>
    /// Expected cell first, then the effects held while acting; 18 is the cell without effects. The
    /// far end is 30, so a fixed target of 45 gives 30. Where MoveBackTarget and MoveBackTargetFix
    /// are both held, the fixed cell decides.
    /// </summary>
    public static TheoryData<int, Effect[]> Returns =>
        new()
        {
            { 18, [] },
            { 13, [EffectOf(SpdUp, 2500)] },
            { 5, [EffectOf(SpdUpValue, 40)] },
            { 30, [EffectOf(SpdDown, 10_000)] },
            { 30, [EffectOf(MoveBackTargetFix, 45)] },
            { 1, [EffectOf(MoveBackTarget, 1), EffectOf(MoveBackTargetFix, 1)] },
            { 25, [EffectOf(MoveBackTarget, 1)] },
            { 18, [EffectOf(MoveBackTarget, 2)] },
        };

    [Theory]
    [MemberData(nameof(Returns))]
    public void Where_a_note_goes_after_acting(int cell, Effect[] effects)
    {
        var bout = new Bout(players: 2);
        bout.Give(bout.Hero, effects);
        bout.Turn(bout.Hero);
        Assert.Equal(cell, bout.Hero.NoteCount);
    }

    /// <summary>
    /// Start cell, expected cell, effects. Pushes stop at 30 (27 + 5 gives 30). InvalidKnockBack
    /// blocks KnockBack but lets NoteMove through, whereas Aura and Barrier block NoteMove. A 3000
    /// reduction turns 4 cells into 2.8, moved as 3. Warp goes up to 3 cells towards cell 10 from
    /// either side without passing it: 15 to 12, 11 to 10, 4 to 7.
    /// </summary>
    public static TheoryData<int, int, Effect[]> Moves =>
        new()
        {
            { 27, 30, [EffectOf(KnockBack, 5, 5)] },
            { 10, 10, [EffectOf(InvalidKnockBack), EffectOf(KnockBack, 5, 5)] },
            { 10, 15, [EffectOf(InvalidKnockBack), EffectOf(NoteMove, 5, 5)] },
            { 10, 10, [EffectOf(Aura), EffectOf(NoteMove, 5, 5)] },
            { 10, 10, [EffectOf(Barrier, 1), EffectOf(NoteMove, 5, 5)] },
            { 10, 13, [EffectOf(EnchantKnockBackDown, 3000), EffectOf(KnockBack, 4, 4)] },
            { 10, 11, [EffectOf(DownNoteMove, 5000, 1, 1), EffectOf(DownNoteMove, 5000, 1, 1), EffectOf(NoteMove, 4, 4)] },
            { 15, 12, [EffectOf(Warp, 10, 3)] },
            { 11, 10, [EffectOf(Warp, 10, 3)] },
            { 4, 7, [EffectOf(Warp, 10, 3)] },
            { 4, 1, [EffectOf(NoteOperateMove, 10, 10)] },
            { 10, 25, [EffectOf(NoteOperateCharaCount, 1)] },
            { 10, 10, [EffectOf(NoteOperateCharaCount, 0)] },
        };

    [Theory]
    [MemberData(nameof(Moves))]
    public void Skills_move_a_note(int from, int to, Effect[] effects)
    {
        var bout = new Bout();
        Bout.Place(bout.EnemyNotes, from);
        bout.Use(effects);
        bout.Foe.UpdateKnockBack();
        Assert.Equal(to, bout.Foe.NoteCount);
    }

    /// <summary>
    /// Paralysis and Frostbite freeze the stun along with the note, so all 10 remain after 20
    /// ticks. Under Charm the note is held but the stun runs out. Under NoteMoveInvert the note
    /// retreats from the line and stops at 30.
    /// </summary>
    [Theory]
    [InlineData(Paralysis, 25, 10)]
    [InlineData(Frostbite, 25, 10)]
    [InlineData(Charm, 25, 0)]
    [InlineData(NoteMoveInvert, 30, 0)]
    public void What_holds_a_note_and_its_stun(SkillType type, int cell, int stunLeft)
    {
        var bout = new Bout();
        bout.Use(EffectOf(type), EffectOf(ForceStun, v2: 10));
        bout.Tick(20);
        Assert.Equal((cell, stunLeft), (bout.Foe.NoteCount, bout.Foe.StunWT));
    }

    [Fact]
    public void Each_stun_is_shorter_than_the_last()
    {
        var foe = new Bout().Foe;
        // The four stuns hit the same note, and StunWT is read after each. A new stun replaces the
        // remaining time instead of adding to it, and the length falls by 2 down to a floor of 6.
        Assert.Equal([10, 8, 6, 6], Enumerable.Range(0, 4).Select(_ => foe.With(note => note.SetStun()).StunWT));
    }

    [Fact]
    public void Unisons_and_the_nearest_rumble_are_marked_ahead()
    {
        var bout = new Bout(players: 5, enemies: 3);
        Bout.Place(bout.PlayerNotes, 8, 7, 8, 8, 23);
        Bout.Place(bout.EnemyNotes, 23, 8, 23);
        // The stunned note stays on 7 while the notes on 8 advance to 7. It then stands level with
        // them, yet gets neither a unison link nor a rumble mark.
        bout.PlayerNotes[1].SetStun();
        bout.Tick();
        Assert.Equal([2, null, 1, 0, null], bout.PlayerNotes.Select(note => note.UnisonLink));
        // Five player notes come first, then three enemies. Two groups contain both sides, at 7
        // and at 22, but the marks go to the nearer one, where three players face one enemy.
        Assert.Equal(
            [true, null, true, true, null, null, false, null],
            bout.PlayerNotes.Concat(bout.Enemy.Units).Select(note => note.WinsRumble)
        );
        // The two enemies that began on 23 are now on 22, still without the mark; it appears one
        // tick later, on 21.
        Assert.False(bout.EnemyNotes[0].IsUnison);
        bout.Tick();
        Assert.True(bout.EnemyNotes[0].IsUnison);
    }

    [Fact]
    public void Whoever_waits_counts_for_the_mark_of_the_next_rumble()
    {
        var bout = new Bout(SetUp(Fighters(2), [Fighter().With(enemy => enemy.attack = 1500)]));
        Assert.True(bout.Arrive(bout.PlayerNotes[0]).Unison());
        bout.Settle();
        Bout.Place([bout.PlayerNotes[1], bout.Foe], 5, 5);

        bout.Tick();

        // An attack of 1500 exceeds that of the one player who arrives. The waiting partner tips
        // the result, though it gets no mark itself.
        Assert.Equal([null, true, false], [bout.PlayerNotes[0].WinsRumble, bout.PlayerNotes[1].WinsRumble, bout.Foe.WinsRumble]);
    }

    [Fact]
    public void The_bombs_of_a_beaten_enemy_are_gone()
    {
        Effect[] bomb = [EffectOf(SetBombNote, 14, 2), Fixed(500).On(Aim.TargetStepInstallation)];
        var bout = new Bout(SetUp([Fighter()], [Fighter(SkillOf(SkillDataType.Enemy, bomb))], [Fighter()]));
        bout.Use(bout.Foe, bout.Hero, bomb);
        Assert.NotNull(bout.Hero.Bomb);

        bout.Use(Fixed(EnemyHp));
        bout.Until(() => bout.Fight.NowWave == 2 && bout.Main.Scene == MainScene.Move);

        // The bomb lay on the hero, who survives into wave 2, so it has to be removed when its
        // owner is beaten.
        Assert.Null(bout.Hero.Bomb);
    }

    [Fact]
    public void A_charm_spreads_over_neighbours_that_stand_level()
    {
        var bout = new Bout(enemies: 5);
        Bout.Place(bout.EnemyNotes, 9, 12, 12, 12, 12);
        bout.Use(bout.Hero, bout.EnemyNotes[2], EffectOf(Charm));
        // The charm passes from lane to lane: lane 4 gets it through lane 3, while lane 0 stands
        // on another cell.
        Assert.Equal([false, true, true, true, true], bout.EnemyNotes.Select(note => note.IsCharm));
        // Moving lane 3 away breaks the chain. Lane 4 is still on 12 with the charmed unit, but
        // loses the charm because its neighbour no longer links them.
        bout.EnemyNotes[3].ForceDeployNote(20);
        bout.Tick();
        Assert.Equal([false, true, true, false, false], bout.EnemyNotes.Select(note => note.IsCharm));
    }

    [Theory]
    [InlineData(1, 13, 0)]
    [InlineData(2, 17, 500)]
    [InlineData(9, 24, 500)]
    public void A_bomb_goes_off_once_when_its_cell_is_crossed(int push, int cell, int damage)
    {
        // The bomb lies on cell 14, and its TargetStepInstallation effects wait until the note
        // gets there. From 12, a push of 1 ends on 13 and sets nothing off. A push of 2 reaches 14
        // and is thrown 3 further, to 17; a push of 9 passes over it to 21, then 24.
        Effect[] bomb =
        [
            EffectOf(SetBombNote, 14, 2, 3),
            EffectOf(NoteForceMove, 3, 3).On(Aim.TargetStepInstallation),
            Fixed(500).On(Aim.TargetStepInstallation),
        ];
        var bout = new Bout(Fighter(SkillOf(SkillDataType.SpecificEx, bomb)));
        Bout.Place(bout.EnemyNotes, 12);
        bout.Use(bomb);
        bout.Use(EffectOf(NoteMove, push, push));
        bout.Foe.UpdateKnockBack();
        // The push must be carried out before the bomb is applied, as the crossing sets it off.
        // The second call must add nothing: damage stays at 500 and the note isn't thrown again.
        bout.Foe.ApplyBombSkill();
        bout.Foe.ApplyBombSkill();
        Assert.Equal((cell, damage, damage == 0), (bout.Foe.NoteCount, bout.Dealt, bout.Foe.Bomb != null));
    }

    [Theory]
    [InlineData(BattleMode.DamageAttack)]
    [InlineData(BattleMode.DamageChallengeAtMode)]
    public void Frozen_enemies_neither_run_nor_are_moved(BattleMode mode)
    {
        var bout = new Bout(SetUp([Fighter()], [Fighter().At(20)]).In(mode));
        bout.Turn(bout.Hero);
        bout.Use(EffectOf(Warp, 1, 30));
        bout.Tick(3);
        // The enemy ignores the attack's push, the Warp and the ticks. The hero still runs: back
        // to 18 after acting, less 3 ticks, is 15.
        Assert.Equal((20, 15), (bout.Foe.NoteCount, bout.Hero.NoteCount));
    }

    [Fact]
    public void Previews()
    {
        var bout = new Bout(Fighter().At(10).With(unit => (unit.charge_wt, unit.max_wt) = (3, 40)));
        bout.Give(bout.Hero, EffectOf(ChargeSpeedUp, 3333), EffectOf(ForceStun, v2: 2));
        // The charge wait of 3 shrinks by a third to 2. The restart cell is 40, as this preview
        // isn't cut to 30. The stun of 2 uses up the first two ticks, so the note is still on 10
        // after one tick and on 8 after four.
        Assert.Equal(
            (2, 40, 10, 8),
            (bout.Hero.GetChargeWt(), bout.Hero.GetRestartCell(), bout.Hero.GetCellAfter(1), bout.Hero.GetCellAfter(4))
        );
    }
}

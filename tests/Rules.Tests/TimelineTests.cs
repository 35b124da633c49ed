namespace VEM.Rules.Tests;

public class TimelineTests
{
    [Theory]
    [InlineData(Timing.PREFECT, 25, 15)]
    [InlineData(Timing.GOOD, 25, 19)]
    [InlineData(Timing.OK, 25, 22)]
    [InlineData(Timing.NG, 3, 5)]
    [InlineData(Timing.PREFECT, 6, 0)]
    public void TheTapGivesAHeadStart(Timing tap, int start, int cell) =>
        Assert.Equal(cell, new Bout(SetUp([Fighter().At(start)], [Fighter()]), tap).Hero.NoteCount);

    [Fact]
    public void ANoteNeverPassesTheActionLine()
    {
        var bout = new Bout(players: 2);
        bout.P[0].ForceDeployNote(0);
        bout.P[0].NoteUpdate(isCountTick: true);
        bout.Use(bout.P[1], bout.Foe, Fx(NoteForceMove, -40, -40).OnSelf());
        bout.Until(MainScene.ActionCommandWait);
        Assert.Equal([0, 0], bout.Request!.Notes.Select(note => note.NoteCount));
    }

    public static TheoryData<int, Effect[]> Returns =>
        new()
        {
            { 18, [] },
            { 13, [Fx(SpdUp, 2500)] },
            { 5, [Fx(SpdUpValue, 40)] },
            { 30, [Fx(SpdDown, 10_000)] },
            { 30, [Fx(MoveBackTargetFix, 45)] },
            { 1, [Fx(MoveBackTarget, 1), Fx(MoveBackTargetFix, 1)] },
            { 25, [Fx(MoveBackTarget, 1)] },
            { 18, [Fx(MoveBackTarget, 2)] },
        };

    [Theory]
    [MemberData(nameof(Returns))]
    public void WhereANoteGoesAfterActing(int cell, Effect[] effects)
    {
        var bout = new Bout(players: 2);
        bout.Give(bout.Hero, effects);
        bout.Turn(bout.Hero);
        Assert.Equal(cell, bout.Hero.NoteCount);
    }

    public static TheoryData<int, int, Effect[]> Moves =>
        new()
        {
            { 27, 30, [Fx(KnockBack, 5, 5)] },
            { 10, 10, [Fx(InvalidKnockBack), Fx(KnockBack, 5, 5)] },
            { 10, 15, [Fx(InvalidKnockBack), Fx(NoteMove, 5, 5)] },
            { 10, 10, [Fx(Aura), Fx(NoteMove, 5, 5)] },
            { 10, 10, [Fx(Barrier, 1), Fx(NoteMove, 5, 5)] },
            { 10, 13, [Fx(EnchantKnockBackDown, 3000), Fx(KnockBack, 4, 4)] },
            { 10, 11, [Fx(DownNoteMove, 5000, 1, 1), Fx(DownNoteMove, 5000, 1, 1), Fx(NoteMove, 4, 4)] },
            { 15, 12, [Fx(Warp, 10, 3)] },
            { 11, 10, [Fx(Warp, 10, 3)] },
            { 4, 7, [Fx(Warp, 10, 3)] },
            { 4, 1, [Fx(NoteOperateMove, 10, 10)] },
            { 10, 25, [Fx(NoteOperateCharaCount, 1)] },
            { 10, 10, [Fx(NoteOperateCharaCount, 0)] },
        };

    [Theory]
    [MemberData(nameof(Moves))]
    public void SkillsMoveANote(int from, int to, Effect[] effects)
    {
        var bout = new Bout();
        Bout.Place(bout.E, from);
        bout.Use(effects);
        bout.Foe.UpdateKnockBack();
        Assert.Equal(to, bout.Foe.NoteCount);
    }

    [Theory]
    [InlineData(Paralysis, 25, 10)]
    [InlineData(Frostbite, 25, 10)]
    [InlineData(Charm, 25, 0)]
    [InlineData(NoteMoveInvert, 30, 0)]
    public void WhatHoldsANoteAndItsStun(SkillType type, int cell, int stunLeft)
    {
        var bout = new Bout();
        bout.Use(Fx(type), Fx(ForceStun, v2: 10));
        bout.Tick(20);
        Assert.Equal((cell, stunLeft), (bout.Foe.NoteCount, bout.Foe.StunWT));
    }

    [Fact]
    public void EachStunIsShorterThanTheLast()
    {
        var foe = new Bout().Foe;
        Assert.Equal([10, 8, 6, 6], Enumerable.Range(0, 4).Select(_ => foe.With(note => note.SetStun()).StunWT));
    }

    [Fact]
    public void UnisonsAndTheNearestRumbleAreMarkedAhead()
    {
        var bout = new Bout(players: 5, enemies: 3);
        Bout.Place(bout.P, 8, 7, 8, 8, 23);
        Bout.Place(bout.E, 23, 8, 23);
        bout.P[1].SetStun();
        bout.Tick();
        Assert.Equal([2, null, 1, 0, null], bout.P.Select(note => note.UnisonLink));
        Assert.Equal([true, null, true, true, null, null, false, null], bout.P.Concat(bout.Enemy.Units).Select(note => note.WinsRumble));
        Assert.False(bout.E[0].IsUnison);
        bout.Tick();
        Assert.True(bout.E[0].IsUnison);
    }

    [Fact]
    public void WhoeverWaitsCountsForTheMarkOfTheNextRumble()
    {
        var bout = new Bout(SetUp(Fighters(2), [Fighter().With(enemy => enemy.attack = 1500)]));
        Assert.True(bout.Arrive(bout.P[0]).Unison());
        bout.Settle();
        Bout.Place([bout.P[1], bout.Foe], 5, 5);

        bout.Tick();

        Assert.Equal([null, true, false], [bout.P[0].WinsRumble, bout.P[1].WinsRumble, bout.Foe.WinsRumble]);
    }

    [Fact]
    public void TheBombsOfABeatenEnemyAreGone()
    {
        Effect[] bomb = [Fx(SetBombNote, 14, 2), Fixed(500).On(Aim.TargetStepInstallation)];
        var bout = new Bout(SetUp([Fighter()], [Fighter(SkillOf(SkillDataType.Enemy, bomb))], [Fighter()]));
        bout.Use(bout.Foe, bout.Hero, bomb);
        Assert.NotNull(bout.Hero.Bomb);

        bout.Use(Fixed(EnemyHp));
        bout.Until(() => bout.Fight.NowWave == 2 && bout.Main.Scene == MainScene.Move);

        Assert.Null(bout.Hero.Bomb);
    }

    [Fact]
    public void ACharmSpreadsOverNeighboursThatStandLevel()
    {
        var bout = new Bout(enemies: 5);
        Bout.Place(bout.E, 9, 12, 12, 12, 12);
        bout.Use(bout.Hero, bout.E[2], Fx(Charm));
        Assert.Equal([false, true, true, true, true], bout.E.Select(note => note.IsCharm));
        bout.E[3].ForceDeployNote(20);
        bout.Tick();
        Assert.Equal([false, true, true, false, false], bout.E.Select(note => note.IsCharm));
    }

    [Theory]
    [InlineData(1, 13, 0)]
    [InlineData(2, 17, 500)]
    [InlineData(9, 24, 500)]
    public void ABombGoesOffOnceWhenItsCellIsCrossed(int push, int cell, int damage)
    {
        Effect[] bomb =
        [
            Fx(SetBombNote, 14, 2, 3),
            Fx(NoteForceMove, 3, 3).On(Aim.TargetStepInstallation),
            Fixed(500).On(Aim.TargetStepInstallation),
        ];
        var bout = new Bout(Fighter(SkillOf(SkillDataType.SpecificEx, bomb)));
        Bout.Place(bout.E, 12);
        bout.Use(bomb);
        bout.Use(Fx(NoteMove, push, push));
        bout.Foe.UpdateKnockBack();
        bout.Foe.ApplyBombSkill();
        bout.Foe.ApplyBombSkill();
        Assert.Equal((cell, damage, damage == 0), (bout.Foe.NoteCount, bout.Dealt, bout.Foe.Bomb != null));
    }

    [Theory]
    [InlineData(BattleMode.DamageAttack)]
    [InlineData(BattleMode.DamageChallengeAtMode)]
    public void FrozenEnemiesNeitherRunNorAreMoved(BattleMode mode)
    {
        var bout = new Bout(SetUp([Fighter()], [Fighter().At(20)]).In(mode));
        bout.Turn(bout.Hero);
        bout.Use(Fx(Warp, 1, 30));
        bout.Tick(3);
        Assert.Equal((20, 15), (bout.Foe.NoteCount, bout.Hero.NoteCount));
    }

    [Fact]
    public void Previews()
    {
        var bout = new Bout(Fighter().At(10).With(unit => (unit.charge_wt, unit.max_wt) = (3, 40)));
        bout.Give(bout.Hero, Fx(ChargeSpeedUp, 3333), Fx(ForceStun, v2: 2));
        Assert.Equal(
            (2, 40, 10, 8),
            (bout.Hero.GetChargeWt(), bout.Hero.GetRestartCell(), bout.Hero.GetCellAfter(1), bout.Hero.GetCellAfter(4))
        );
    }
}

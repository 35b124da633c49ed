namespace VEM.Rules.Battle;

// The timeline runs, until somebody arrives or a boss interrupts.
public sealed partial class ZORBattleMain
{
    int noteFrameCount;

    /// <summary>The count ticks until the wave's time is up.</summary>
    public int TicksLeft => Wave.limit_turn - Fight.TurnCount;

    void MoveStart()
    {
        CheckNoteStatus();
        bool hasPlayerAwakened = StartTurns(Player);
        StartTurns(Enemy);
        var (isPlayerStun, isEnemyStun) = (CheckMoveStartAbility(Player), CheckMoveStartAbility(Enemy));
        if (hasPlayerAwakened)
            Fight.Sisters.Raise(SisterSkillTrigger.AnyAllySpecificGaugeMax);
        if (Enemy.IsStunReStart)
            Fight.Sisters.Raise(SisterSkillTrigger.EnemyStunGaugeRecovery);
        Player.IsStunReStart = Enemy.IsStunReStart = false;
        Scene = Enemy.WeakGauge.CheckPreMode() ? MainScene.BossSpSkillWarning : MainScene.Move;
        CheckTeamMenmberStunAbility(isPlayerStun, isEnemyStun);
        Fight.Sisters.Raise(SisterSkillTrigger.AnyEnemyCTUnder);
    }

    void Move()
    {
        if (HasFallenBetweenActions)
        {
            ReplaceBeatenEnemies(then: GoTo(MainScene.Move));
            return;
        }
        noteFrameCount = (noteFrameCount + 1) % StepsPerCountTick;
        bool isCountTick = noteFrameCount == 0;
        bool isWarning = isCountTick && BeginCountTick();
        UpdateNotes(Player, isCountTick);
        UpdateNotes(Enemy, isCountTick);
        CollectArrivals();
        if (isCountTick)
            EndCountTick();

        if (TicksLeft <= 0)
            Scene = MainScene.WaveEnd;
        else if (isWarning)
            Scene = MainScene.BossSpSkillWarning;
        else if (Enemy.WeakGauge.IsSpSkillDue)
            Scene = MainScene.BossSpSkill;
        else if (arrivedPlayers.Count + arrivedEnemies.Count > 0 && !HasFallenBetweenActions)
            ActionCommand();
    }

    /// <summary>Bombs, sisters and abilities also strike while nobody acts.</summary>
    bool HasFallenBetweenActions => ChaeckWaveEnd() || Enemy.Units.Exists(static note => note.IsDead);

    /// <summary>Whether a boss begins to warn.</summary>
    bool BeginCountTick()
    {
        Fight.TurnCount++;
        Player.TurnUpdate();
        Enemy.TurnUpdate();
        return Enemy.WeakGauge.CheckPreMode();
    }

    void EndCountTick()
    {
        CheckNoteStatus();
        CheckTeamMenmberStunAbility(TickBombsAndField(Player), TickBombsAndField(Enemy));
        Enemy.WeakGauge.CheckCT();
        Fight.Sisters.Raise(SisterSkillTrigger.AnyEnemyCTUnder);
        CheckTeamMenmberStunAbility(ApplyLateBombs(Player), ApplyLateBombs(Enemy));
        CollectArrivals();
    }

    /// <summary>Marks the coming rumble and the unisons afresh.</summary>
    void CheckNoteStatus()
    {
        ResetMarks();
        ZORBattleUtility.CheckRumble(Player, Enemy);
        Player.CheckCharm();
        Enemy.CheckCharm();
        ZORBattleUtility.CheckUnison(Player);
        ZORBattleUtility.CheckUnison(Enemy);
    }

    void ResetMarks()
    {
        Player.Units.ForEach(static note => note.ResetMarks());
        Enemy.Units.ForEach(static note => note.ResetMarks());
    }

    static void UpdateNotes(ZORBattleTeam team, bool isCountTick)
    {
        for (int lane = 0; lane < team.NoteList.Count; lane++)
            team.NoteList[lane].NoteUpdate(isCountTick);
    }

    /// <summary>Whether somebody has awakened.</summary>
    static bool StartTurns(ZORBattleTeam team)
    {
        bool hasAwakened = false;
        foreach (var note in team.Units)
        {
            note.TurnUpdateAffter();
            hasAwakened |= note.SpecificSkillData.CheckTurnStart();
        }
        return hasAwakened;
    }

    /// <summary>Whether that has stunned somebody.</summary>
    static bool CheckMoveStartAbility(ZORBattleTeam team)
    {
        bool isStun = false;
        foreach (var note in team.Units)
        {
            bool wasStunned = note.IsStun;
            note.CheckMoveStartAbility();
            isStun |= !wasStunned && note.IsStun;
        }
        return isStun;
    }

    /// <summary>Whether anybody of the side is stunned.</summary>
    bool TickBombsAndField(ZORBattleTeam team)
    {
        bool isStun = false;
        int? mostSubGauges = null;
        foreach (var note in team.Units)
        {
            note.ApplyBombSkill();
            isStun |= note.IsStun;
            mostSubGauges ??= Fight.Field.CheckSubExGauge(note, Fight.TurnCount);
        }
        if (mostSubGauges is { } most)
            team.AddFieldEffextSubSkillGauge(most);
        return isStun;
    }

    /// <summary>The bombs that the tick's own blasts and skills have armed. Whether one of their victims is stunned.</summary>
    static bool ApplyLateBombs(ZORBattleTeam team)
    {
        bool isStun = false;
        foreach (var note in team.Units)
        {
            note.IsStunNow = false;
            if (!note.IsReserveBombSkill)
                continue;
            note.ApplyBombSkill();
            isStun |= note.IsStun;
        }
        return isStun;
    }

    void CheckTeamMenmberStunAbility(bool isPlayerStun, bool isEnemyStun)
    {
        if (isPlayerStun)
            Raise(Player);
        if (isEnemyStun)
            Raise(Enemy);

        static void Raise(ZORBattleTeam team)
        {
            team.CheckEnemyStunMemberAbility();
            team.RaiseAbilities([TriggerType.AllyStun]);
        }
    }
}

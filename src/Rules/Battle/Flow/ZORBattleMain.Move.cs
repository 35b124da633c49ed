/*
 * MoveStart opens a stretch of the timeline: it refreshes marks, starts both teams' turns and
 * raises the triggers that follow. Move then runs once per fixed step, and every fifth step is a
 * count tick, wrapped in BeginCountTick and EndCountTick. Notes move between these two, and
 * arrivals are collected before the tick's bombs and again after them. Each step ends by choosing
 * the next scene, or stays in Move.
 */
namespace VEM.Rules.Battle;

// The timeline runs until a note arrives or a boss interrupts.
public sealed partial class ZORBattleMain
{
    /// <summary>
    /// Cycles from 0 to 4 and is raised before it is tested, so from 0 the first tick falls on the
    /// fifth step. At 30 steps per second that makes six ticks per second of movement.
    /// </summary>
    int noteFrameCount;

    /// <summary>The count ticks until the wave's time limit.</summary>
    public int TicksLeft => Wave.limit_turn - Fight.TurnCount;

    void MoveStart()
    {
        CheckNoteStatus();
        bool hasPlayerAwakened = StartTurns(Player);
        StartTurns(Enemy);
        // Both teams are checked before either reacts to a stun, so the reactions further down
        // can't influence these results.
        var (isPlayerStun, isEnemyStun) = (CheckMoveStartAbility(Player), CheckMoveStartAbility(Enemy));
        if (hasPlayerAwakened)
            Fight.Sisters.Raise(SisterSkillTrigger.AnyAllySpecificGaugeMax);
        if (Enemy.IsStunReStart)
            Fight.Sisters.Raise(SisterSkillTrigger.EnemyStunGaugeRecovery);
        // Cleared only after the recovery trigger above has read the enemy's flag, so one recovery
        // raises it once.
        Player.IsStunReStart = Enemy.IsStunReStart = false;
        Scene = Enemy.WeakGauge.CheckPreMode() ? MainScene.BossSpSkillWarning : MainScene.Move;
        CheckTeamMenmberStunAbility(isPlayerStun, isEnemyStun);
        Fight.Sisters.Raise(SisterSkillTrigger.AnyEnemyCTUnder);
    }

    void Move()
    {
        // Handled before the counter advances, so the interrupted step isn't lost when the scene
        // returns to Move.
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

        // The order is a priority: running out of time beats a warning, a warning beats a due
        // special skill, and that beats arrivals. If a unit has fallen in this step, no action
        // starts; the scene stays Move and the next step deals with it first.
        if (TicksLeft <= 0)
            Scene = MainScene.WaveEnd;
        else if (isWarning)
            Scene = MainScene.BossSpSkillWarning;
        else if (Enemy.WeakGauge.IsSpSkillDue)
            Scene = MainScene.BossSpSkill;
        else if (arrivedPlayers.Count + arrivedEnemies.Count > 0 && !HasFallenBetweenActions)
            ActionCommand();
    }

    /// <summary>Whether a unit was beaten between two actions. Bombs, sisters and abilities can do this.</summary>
    bool HasFallenBetweenActions => ChaeckWaveEnd() || Enemy.Units.Exists(static note => note.IsDead);

    /// <summary>Returns whether a boss starts its warning.</summary>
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
        // Arguments are evaluated from left to right, so the player's bombs go off before the
        // enemy's, and both before any stun ability.
        CheckTeamMenmberStunAbility(TickBombsAndField(Player), TickBombsAndField(Enemy));
        Enemy.WeakGauge.CheckCT();
        Fight.Sisters.Raise(SisterSkillTrigger.AnyEnemyCTUnder);
        CheckTeamMenmberStunAbility(ApplyLateBombs(Player), ApplyLateBombs(Enemy));
        CollectArrivals();
    }

    /// <summary>Updates the marks for the next rumble and for unisons.</summary>
    void CheckNoteStatus()
    {
        // Old marks must go first, or the checks below would add to those of the last tick.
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

    /// <summary>Returns whether a unit has awakened.</summary>
    static bool StartTurns(ZORBattleTeam team)
    {
        bool hasAwakened = false;
        foreach (var note in team.Units)
        {
            note.TurnUpdateAffter();
            // Unlike ||, this operator calls the check for each unit even after one has awakened.
            hasAwakened |= note.SpecificSkillData.CheckTurnStart();
        }
        return hasAwakened;
    }

    /// <summary>Returns whether this has stunned a unit.</summary>
    static bool CheckMoveStartAbility(ZORBattleTeam team)
    {
        bool isStun = false;
        foreach (var note in team.Units)
        {
            // Only a change to stunned counts here, whereas TickBombsAndField also reports units
            // that were stunned before.
            bool wasStunned = note.IsStun;
            note.CheckMoveStartAbility();
            isStun |= !wasStunned && note.IsStun;
        }
        return isStun;
    }

    /// <summary>Returns whether a unit of the team is stunned.</summary>
    bool TickBombsAndField(ZORBattleTeam team)
    {
        bool isStun = false;
        int? mostSubGauges = null;
        foreach (var note in team.Units)
        {
            note.ApplyBombSkill();
            isStun |= note.IsStun;
            // Asks unit after unit until one gives a value, then skips the rest, so the team gets
            // at most one gauge bonus per tick.
            mostSubGauges ??= Fight.Field.CheckSubExGauge(note, Fight.TurnCount);
        }
        if (mostSubGauges is { } most)
            team.AddFieldEffextSubSkillGauge(most);
        return isStun;
    }

    /// <summary>
    /// Explodes bombs that were triggered by other explosions or skills of this tick. Returns whether one of the notes is stunned.
    /// </summary>
    static bool ApplyLateBombs(ZORBattleTeam team)
    {
        bool isStun = false;
        foreach (var note in team.Units)
        {
            // Must stay above the skip, so that units without a waiting bomb are cleared too.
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
            team.TriggerAbilities([TriggerType.AllyStun]);
        }
    }
}

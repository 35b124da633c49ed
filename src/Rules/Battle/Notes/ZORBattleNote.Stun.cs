namespace VEM.Rules.Battle;

// A stunned note doesn't move and takes double damage.
public sealed partial class ZORBattleNote
{
    const int TutorialRumbleStun = 10;

    /// <summary>The remaining count ticks of the stun.</summary>
    public int StunWT { get; private set; }
    public bool IsStun => StunWT != 0;

    /// <summary>The number of stuns so far. Each makes the next one shorter.</summary>
    public int StunCount { get; private set; }

    /// <summary>Whether it was stunned by the current blow or step.</summary>
    internal bool IsStunNow { get; set; }
    internal bool CanPlayStunVoice { get; set; }

    /// <summary>Lowers the team's stun gauge. If that breaks it, this note is stunned.</summary>
    internal void CheckStun(ZORBattleNote attacker, int points)
    {
        if (
            Effects.Last(SkillType.StunBarrier) is { } guard
            && (attacker.IsChosen(guard.SkillValue2, guard.SkillValue3, Trait.AttackType) ?? true)
        )
            fight.Defences.AddEffectData(guard.Type, this);
        else if (Team.SubStunGauge(points))
            SetStun();
    }

    internal void SetStun()
    {
        int ticks = ZORBattleCalculationManager.CaluculationNormalDownRecovery(this) - Effects.Sum(SkillType.StunCtDown);
        foreach (var effect in Effects.Of(SkillType.StunTimeDown))
            ticks = PerTenThousand.Ceiling(effect.SkillValue1, ticks);
        StunCount++;
        GoDown(ticks, isForced: false);
    }

    internal void SetForceStun(int ticks, bool ignoreBarrier)
    {
        if (ticks < 1 || IsStun || (Team.IsBarrierSkill && !ignoreBarrier))
            return;
        StunCount++;
        MoveStatus = NoteMoveStatus.Move;
        fight.Listener?.TeamDowned(Team);
        GoDown(ticks, isForced: true);
    }

    /// <summary>The stun gets longer with every rumble that the team has lost.</summary>
    internal void SetRumbleStun()
    {
        var rows = fight.SetUp.rumble_lose_stun_time_list;
        int ticks = rows.Length == 0 ? 0 : IntegerMath.Nearest<BattleStartRumbleLoseStunTimeList>(rows, Team.RumbleLoseStunCount).stun_ct;
        GoDown(fight.Tutorial.IsPlaying ? TutorialRumbleStun : ticks + Effects.Sum(SkillType.RumbleStunTimeUp), isForced: false);
    }

    internal void StunTimeUp(int ticks)
    {
        if (IsStun)
            StunWT = Math.Max(StunWT + ticks, 0);
    }

    /// <summary>Ends the stun early, by a skill.</summary>
    internal void RecovertStun()
    {
        TriggerOnRecovery(wasStunned: IsStun);
        (StunWT, CanPlayStunVoice) = (0, false);
    }

    void CountStunDown()
    {
        if (--StunWT > 0)
            return;
        TriggerOnRecovery(wasStunned: true);
        ArriveIfDue();
    }

    void TriggerOnRecovery(bool wasStunned)
    {
        if (wasStunned)
            TriggerStunGaugeWatchers(besides: [TriggerType.AllyStunRecovery, TriggerType.AllyStun, TriggerType.AllyNotStun]);
        else
            TriggerPassives(StunGaugeConditions);
    }

    void GoDown(int ticks, bool isForced)
    {
        StunWT = Math.Max(ticks, 0);
        CanPlayStunVoice = IsStunNow = true;
        if (IsPlayer)
            fight.Statistics.down_count++;
        if (Effects.Has(SkillType.PassiveStunBuffRelease))
            Effects.ReleaseBuffSkill(ReleaseKind.Passive);
        TriggerAbilities([TriggerType.AllyNotStun]);
        if (isForced || UnitData.UnitType != NoteUnitType.Enemy)
            return;
        foreach (var opponent in EnemyTeam.Units)
            opponent.SpecificSkillData.CheckAddConditionPerRule(AddCondition.EnemyStun);
    }

    void ResetStun()
    {
        StunWT = 0;
        StunCount = 0;
        IsStunNow = false;
        CanPlayStunVoice = false;
    }
}

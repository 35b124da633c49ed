namespace VEM.Rules.Battle;

/// <summary>
/// The phases of a boss. Each starts with a warning when its trigger is met. Blows then lower this gauge instead of the HP. Either the
/// gauge breaks, or the countdown ends with the SP skill. A team without such a boss has no phases.
/// </summary>
public sealed class ZORBattleTeamWeakGauge
{
    readonly Fight fight;
    readonly ZORBattleTeam team;
    readonly List<ZORBattleTeamWeakGaugeData> phases = [];

    /// <summary>The count ticks since the warning or the break began.</summary>
    int ticks;

    /// <summary>How often the other team had acted when this wave began.</summary>
    int earlierActions;

    internal ZORBattleTeamWeakGauge(Fight fight, ZORBattleTeam team) => (this.fight, this.team) = (fight, team);

    public ZORBattleNote SpBossNote
    {
        get => field ?? team.FirstUnit;
        private set;
    }

    /// <summary>The remaining phases. The first is the current one.</summary>
    public IReadOnlyList<ZORBattleTeamWeakGaugeData> Phases => phases;
    public ZORBattleTeamWeakGaugeData? NowWeakGauge => phases.Count > 0 ? phases[0] : null;
    public long WeakGaugeValue { get; private set; }
    public bool IsWarning { get; private set; }
    public bool IsBreak { get; private set; }

    /// <summary>
    /// The countdown as it is displayed: at its full length until the second tick, and 1 at the last tick before the SP skill.
    /// </summary>
    public int? TicksLeft => IsWarning ? NowWeakGauge?.Countdown - Math.Max(ticks - 1, 0) : null;

    internal bool IsSpSkillDue { get; private set; }

    /// <summary>The HP can't fall below this value until the next phase has started; 0 for no limit.</summary>
    internal long HpFloor => Pending is { Count: not 0, HpMarker: { } marker } ? marker : 0;

    ZORBattleTeamWeakGaugeData? Pending => IsWarning ? null : phases.ElementAtOrDefault(IsBreak ? 1 : 0);

    /// <summary>Skips phases whose trigger is already met at the start.</summary>
    internal void Initialize(ZORBattleNote? boss)
    {
        phases.Clear();
        IsWarning = false;
        IsBreak = false;
        IsSpSkillDue = false;
        WeakGaugeValue = 0;
        earlierActions = team.EnemyTeam.ActionCount;
        if (boss != null)
        {
            SpBossNote = boss;
            var all = boss.UnitData.WeakGaugeDataList.Select(data => new ZORBattleTeamWeakGaugeData(data));
            phases.AddRange(all.SkipWhile(phase => phase.IsDue(team.HP, turnCount: 0, enemyActions: 0, playerActions: 0)));
        }
        if (!team.IsPlayer)
            Notify(WeakGaugeChange.SetUp);
    }

    /// <summary>Starts the warning of the next phase if it is due, which also ends a break. Returns whether it has started.</summary>
    internal bool CheckPreMode()
    {
        if (
            Pending is not { Trigger: { } trigger } phase
            || !phase.IsDue(team.HP, fight.TurnCount, team.ActionCount, team.EnemyTeam.ActionCount - earlierActions)
        )
            return false;
        if (IsBreak)
            Recover();
        phase.HasWarned = true;
        IsWarning = true;
        ticks = 0;
        WeakGaugeValue = phase.Count;
        fight.Listener?.Ran(trigger);
        Notify(WeakGaugeChange.Warned);
        return true;
    }

    /// <summary>Updates a break or a countdown at a count tick.</summary>
    internal void CheckCT()
    {
        if (IsBreak && ++ticks > phases[0].RecoveryTime)
            Recover();
        if (!IsWarning)
            return;
        IsSpSkillDue = ++ticks > phases[0].Countdown;
        IsWarning = !IsSpSkillDue;
        Notify(IsSpSkillDue ? WeakGaugeChange.RanOut : WeakGaugeChange.Counted);
    }

    /// <summary>Returns whether HP of this value can't fall any further.</summary>
    internal bool HoldsAt(long hp)
    {
        if (HpFloor < 1 || hp > HpFloor)
            return false;
        Notify(WeakGaugeChange.Held);
        return true;
    }

    /// <summary>Called when an attack has landed. First its damage counts, then the attack itself.</summary>
    internal void CheckAttack(ZORBattleNote attacker, WeakGaugeDecreaseCheckType check, long damage, int targetCount)
    {
        CheckAction(attacker, check, damage, targetCount);
        CheckAction(attacker, WeakGaugeDecreaseCheckType.AttackActionCount, damage, targetCount);
    }

    internal void CheckAction(ZORBattleNote attacker, WeakGaugeDecreaseCheckType check, long damage, int targetCount)
    {
        if (!IsWarning)
            return;
        var rule = phases[0].RuleFor(attacker, check, damage);
        bool isAttackItself = check == WeakGaugeDecreaseCheckType.AttackActionCount;
        if (rule == null && !isAttackItself && phases[0].RuleFor(attacker, WeakGaugeDecreaseCheckType.AttackActionCount, damage) == null)
            ShowNoEffect();
        Wear(rule, check, damage, targetCount);
    }

    /// <summary>Shows that a blow counts for nothing during the warning.</summary>
    internal void ShowNoEffect()
    {
        if (IsWarning)
            fight.Listener?.DamageShown(team, new Hit(0, Hit.BlockedRate), isInvalid: true);
    }

    internal void CheckSlipDamage(SkillType type, long damage)
    {
        var rule = type == SkillType.Poison ? WeakGaugeDecrease.Poison : WeakGaugeDecrease.Burn;
        if (IsWarning)
            Wear(phases[0].LastRule(rule), WeakGaugeDecreaseCheckType.SlipDamage, damage, targetCount: 1);
    }

    /// <summary>Subtracts a share of the full gauge, whatever the phase's rules.</summary>
    internal void WearShare(int rate)
    {
        if (IsWarning)
            Lose(PerTenThousand.Ceiling(rate, phases[0].Count));
    }

    /// <summary>Runs the SP skill. All its damage to the player's team is applied as one blow.</summary>
    internal void ExecuteSpSkill()
    {
        using (team.EnemyTeam.StartSkillDamage(fight.Nobody, targetCount: 0))
        {
            var run = new BossSkillRun(fight, SpBossNote);
            foreach (
                var skill in SpBossNote.UnitData.WeakGaugeSpSkillData.Where(skill => skill.special_skill_id == phases[0].SpecialSkillId)
            )
                run.Use(skill);
            fight.Defences.ShowEffect();
            phases.RemoveAt(0);
            IsSpSkillDue = false;
        }
    }

    internal void TriggerBossAbilities() => team.Units.ForEach(note => note.CheckBreakWeakGauge());

    void Wear(BattleStartWeakGaugeDecrease? rule, WeakGaugeDecreaseCheckType check, long damage, int targetCount)
    {
        if (rule == null || phases[0].Wear(rule, check, damage, targetCount) is not (>= 1 and var amount))
            return;
        fight.Listener?.Ran((WeakGaugeDecrease)rule.decrease_type);
        Lose(amount);
    }

    void Lose(long amount)
    {
        WeakGaugeValue = Math.Max(WeakGaugeValue - amount, 0);
        fight.Listener?.DamageShown(team, new Hit(amount, Hit.BlockedRate), isInvalid: true);
        if (WeakGaugeValue > 0)
            Notify(WeakGaugeChange.Worn);
        else
            Break(phases[0]);
    }

    void Break(ZORBattleTeamWeakGaugeData phase)
    {
        IsWarning = false;
        IsBreak = true;
        ticks = 0;
        fight.Statistics.break_count++;
        Notify(WeakGaugeChange.Broken);
        var skills = SpBossNote.UnitData.WeakGaugeSkillData.Where(skill => skill.weak_skill_id == phase.WeakSkillId);
        new SkillRun(fight, SpBossNote, team.EnemyTeam.FirstUnit) { RushCount = team.RushCount }.Run(
            skills.SelectMany(ZORBattleSkillData.Of)
        );
        TriggerBossAbilities();
    }

    void Recover()
    {
        IsBreak = false;
        phases.RemoveAt(0);
        Notify(WeakGaugeChange.Recovered);
    }

    void Notify(WeakGaugeChange change) => fight.Listener?.WeakGaugeChanged(this, change);
}

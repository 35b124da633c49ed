namespace VEM.Rules.Battle;

/// <summary>
/// A boss's phases. Each waits for its trigger and then warns: blows now wear this gauge instead of the HP, and either it
/// breaks or the countdown ends in the SP skill. A side without such a boss has no phases, and nothing happens.
/// </summary>
public sealed class ZORBattleTeamWeakGauge
{
    readonly Fight fight;
    readonly ZORBattleTeam team;
    readonly List<ZORBattleTeamWeakGaugeData> phases = [];

    /// <summary>Since the warning, or since the break.</summary>
    int ticks;

    internal ZORBattleTeamWeakGauge(Fight fight, ZORBattleTeam team) => (this.fight, this.team) = (fight, team);

    public ZORBattleNote SpBossNote
    {
        get => field ?? team.FirstUnit;
        private set;
    }

    /// <summary>Those that are left, the current one first.</summary>
    public IReadOnlyList<ZORBattleTeamWeakGaugeData> Phases => phases;
    public ZORBattleTeamWeakGaugeData? NowWeakGauge => phases.Count > 0 ? phases[0] : null;
    public long WeakGaugeValue { get; private set; }
    public bool IsWarning { get; private set; }
    public bool IsBreak { get; private set; }

    /// <summary>What the warning shows: the whole countdown until its second tick, and 1 on the last before the SP skill.</summary>
    public int? TicksLeft => IsWarning ? NowWeakGauge?.Countdown - Math.Max(ticks - 1, 0) : null;

    internal bool IsSpSkillDue { get; private set; }

    /// <summary>The HP stop here until the next phase has warned; 0 when nothing stops them.</summary>
    internal long HpFloor => Pending is { Count: not 0, HpMarker: { } marker } ? marker : 0;

    ZORBattleTeamWeakGaugeData? Pending => IsWarning ? null : phases.ElementAtOrDefault(IsBreak ? 1 : 0);

    /// <summary>Phases whose trigger holds from the start are skipped.</summary>
    internal void Initialize(ZORBattleNote? boss)
    {
        phases.Clear();
        (IsWarning, IsBreak, IsSpSkillDue, WeakGaugeValue) = (false, false, false, 0);
        if (boss != null)
        {
            SpBossNote = boss;
            var all = boss.UnitData.WeakGaugeDataList.Select(data => new ZORBattleTeamWeakGaugeData(data));
            phases.AddRange(all.SkipWhile(phase => phase.IsDue(team.HP, turnCount: 0, enemyActions: 0, playerActions: 0)));
        }
        if (!team.IsPlayer)
            Tell(WeakGaugeChange.SetUp);
    }

    /// <summary>Whether the next phase begins to warn now. It cuts a break short.</summary>
    internal bool CheckPreMode()
    {
        if (
            Pending is not { Trigger: { } trigger } phase
            || !phase.IsDue(team.HP, fight.TurnCount, team.ActionCount, team.EnemyTeam.ActionCount)
        )
            return false;
        if (IsBreak)
            Recover();
        (phase.HasWarned, IsWarning, ticks, WeakGaugeValue) = (true, true, 0, phase.Count);
        fight.Listener?.Ran(trigger);
        Tell(WeakGaugeChange.Warned);
        return true;
    }

    /// <summary>A count tick of a break or a countdown.</summary>
    internal void CheckCT()
    {
        if (IsBreak && ++ticks > phases[0].RecoveryTime)
            Recover();
        if (!IsWarning)
            return;
        IsSpSkillDue = ++ticks > phases[0].Countdown;
        IsWarning = !IsSpSkillDue;
        Tell(IsSpSkillDue ? WeakGaugeChange.RanOut : WeakGaugeChange.Counted);
    }

    /// <summary>Whether HP of this height can fall no further.</summary>
    internal bool HoldsAt(long hp)
    {
        if (HpFloor < 1 || hp > HpFloor)
            return false;
        Tell(WeakGaugeChange.Held);
        return true;
    }

    /// <summary>An attack has landed: first its damage counts, then the attack as such.</summary>
    internal void CheckAttack(ZORBattleNote attacker, WeakGaugeDecreaseCheckType check, long damage, int targetCount)
    {
        CheckAction(attacker, check, damage, targetCount);
        CheckAction(attacker, WeakGaugeDecreaseCheckType.AttackActionCount, damage, targetCount);
    }

    internal void CheckAction(ZORBattleNote attacker, WeakGaugeDecreaseCheckType check, long damage, int targetCount)
    {
        if (IsWarning)
            Wear(phases[0].RuleFor(attacker, check, damage), check, damage, targetCount);
    }

    internal void CheckSlipDamage(SkillType type, long damage)
    {
        var rule = type == SkillType.Poison ? WeakGaugeDecrease.Poison : WeakGaugeDecrease.Burn;
        if (IsWarning)
            Wear(phases[0].LastRule(rule), WeakGaugeDecreaseCheckType.SlipDamage, damage, targetCount: 1);
    }

    /// <summary>Takes a share of the full gauge, whatever usually wears it.</summary>
    internal void WearShare(int rate)
    {
        if (IsWarning)
            Lose(Share.Ceiling(rate, phases[0].Count));
    }

    /// <summary>Everything that it does to the player's side lands as one blow.</summary>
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

    internal void RaiseBossAbilities() => team.Units.ForEach(note => note.CheckBreakWeakGauge());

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
            Tell(WeakGaugeChange.Worn);
        else
            Break(phases[0]);
    }

    void Break(ZORBattleTeamWeakGaugeData phase)
    {
        (IsWarning, IsBreak, ticks) = (false, true, 0);
        fight.Statistics.break_count++;
        Tell(WeakGaugeChange.Broken);
        var skills = SpBossNote.UnitData.WeakGaugeSkillData.Where(skill => skill.weak_skill_id == phase.WeakSkillId);
        new SkillRun(fight, SpBossNote, team.EnemyTeam.FirstUnit) { RushCount = team.RushCount }.Run(
            skills.SelectMany(ZORBattleSkillData.Of)
        );
        RaiseBossAbilities();
    }

    void Recover()
    {
        IsBreak = false;
        phases.RemoveAt(0);
        Tell(WeakGaugeChange.Recovered);
    }

    void Tell(WeakGaugeChange change) => fight.Listener?.WeakGaugeChanged(this, change);
}

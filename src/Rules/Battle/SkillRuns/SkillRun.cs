namespace VEM.Rules.Battle;

/// <summary>
/// The effect loop: runs a skill effect by effect and target by target. By default it applies every effect to every target without checks.
/// EX skills, sisters, bosses and awakenings add their own rules and steps.
/// </summary>
class SkillRun(Fight fight, ZORBattleNote user, ZORBattleNote defender, RunRules rules = RunRules.None)
{
    ZORBattleSkillData[] overwrites = [];
    List<ZORBattleNote>? firstTargets;

    public int RushCount { get; init; }

    /// <summary>The lane of the main target.</summary>
    public int DefenderIndex { get; init; } = defender.LaneId;

    /// <summary>The notes of the other team that can be targets; null for all of them.</summary>
    public List<ZORBattleNote>? Opponents { get; init; }

    protected Fight Fight => fight;
    protected ZORBattleNote User => user;
    protected ZORBattleNote Defender { get; } = defender;

    /// <summary>Whether an effect of this run has stunned a note.</summary>
    protected bool IsSkillStun { get; set; }

    /// <summary>Whether the current effect has been executed on at least one target.</summary>
    protected bool HasExecuted { get; private set; }

    /// <summary>Runs the effects that a hit buff or a counter barrier has saved for later.</summary>
    public static void FollowUp(Fight fight, ZORBattleNote user, IEnumerable<ZORBattleSkillData>? effects)
    {
        if (effects != null && user.HasUnit)
            new SkillRun(fight, user, user.EnemyTeam.FirstUnit) { DefenderIndex = user.LaneId }.Run(effects);
    }

    /// <summary>Returns whether the loop has ended early, after an effect with a follow-up.</summary>
    public bool Run(IEnumerable<ZORBattleSkillData> effects)
    {
        var all = effects.ToArray();
        if (rules.HasFlag(RunRules.Overwrites))
            overwrites = Array.FindAll(all, effect => effect.Type.IsOverwrite);
        for (int index = 0; index < all.Length; index++)
        {
            HasExecuted = false;
            if (all[index].Type == SkillType.Sequel)
                all[index].Continuation = all[(index + 1)..];
            RunEffect(all[index], number: index + 1);
            if (rules.HasFlag(RunRules.StopsAtFollowUp) && all[index].Type.HasFollowUp)
                return true;
        }
        return false;
    }

    protected virtual void RunEffect(ZORBattleSkillData effect, int number)
    {
        var targets = TargetsOf(effect);
        if (targets.Count == 0)
            return;
        fight.Listener?.Ran(effect.SkillTarget);
        foreach (var overwrite in OverwritesOf(number, SkillType.OverWrite, SkillType.OverWriteInApply))
            if (targets.Exists(target => Applies(overwrite, target)))
                Overwrite(effect, overwrite);

        using (targets[0].Team.StartSkillDamage(user, targets.Count))
            RunOnAll(effect, number, targets, new SkillCast(user, DefenderIndex, targets.Count) { RushCount = RushCount });
        AfterEffect(effect, targets);
    }

    protected virtual List<ZORBattleNote> TargetsOf(ZORBattleSkillData effect)
    {
        bool isRemembered = effect.SkillTarget == Target.Target1 && rules.HasFlag(RunRules.RemembersTargets);
        var targets = isRemembered ? firstTargets ?? [] : fight.Skills.SkillTarget(effect, user, Defender, Opponents);
        firstTargets ??= targets;
        return targets;
    }

    /// <summary>Called while the damage of the effect's hits is being collected.</summary>
    protected virtual void RunOnAll(ZORBattleSkillData effect, int number, List<ZORBattleNote> targets, SkillCast cast)
    {
        foreach (var target in targets)
            RunOn(effect, number, target, cast);
    }

    /// <summary>Returns whether the effect was executed.</summary>
    protected bool RunOn(ZORBattleSkillData effect, int number, ZORBattleNote target, SkillCast cast)
    {
        var record = rules.HasFlag(RunRules.Overwrites) ? effect.Copy() : effect;
        foreach (var overwrite in OverwritesOf(number, SkillType.IndividualOverWrite, SkillType.IndividualOverWriteInApply))
            if (Applies(overwrite, target))
                Overwrite(record, overwrite);
        if (rules.HasFlag(RunRules.ChecksApply) && !Applies(record, target))
            return false;
        long drain = fight.Skills.Execute(record, target, cast with { IsLaterTarget = HasExecuted });
        HasExecuted = true;
        AfterExecute(effect, record, target, drain);
        return true;
    }

    protected virtual bool Applies(ZORBattleSkillData effect, ZORBattleNote target) =>
        fight.Skills.CheckSkillApply(effect, user, target, Defender, IsSkillStun);

    /// <param name="record">The effect that was executed: the original, or a copy for this target.</param>
    protected virtual void AfterExecute(ZORBattleSkillData effect, ZORBattleSkillData record, ZORBattleNote target, long drain) { }

    /// <summary>Called after the collected damage has been applied.</summary>
    protected virtual void AfterEffect(ZORBattleSkillData effect, List<ZORBattleNote> targets) { }

    /// <summary>Lets sisters react to stuns, and targets to blows.</summary>
    protected void TriggerAnswers(ZORBattleSkillData effect, List<ZORBattleNote> targets)
    {
        foreach (var target in targets)
        {
            fight.Attack.CheckStunSister(target);
            if (effect.Type.Family == EffectType.Damage)
                target.CheckHitDamageSkill();
        }
    }

    IEnumerable<ZORBattleSkillData> OverwritesOf(int number, SkillType plain, SkillType withCondition) =>
        overwrites.Where(overwrite => overwrite.SkillValue4 == number && (overwrite.Type == plain || overwrite.Type == withCondition));

    void Overwrite(ZORBattleSkillData effect, ZORBattleSkillData with)
    {
        fight.Listener?.Ran(with.Type);
        effect.OverWrite(with);

        // A strength from another target was calculated with the old values. That of this type has already been paid for, so it stays.
        if (effect.Type != SkillType.DmgUpStunGauge)
            effect.SkillEffectValue = 0;
    }
}

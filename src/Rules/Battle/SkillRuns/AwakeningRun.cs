namespace VEM.Rules.Battle;

/// <summary>The special effect that fires as a unit awakens.</summary>
sealed class AwakeningRun(Fight fight, ZORBattleNote user)
    : SkillRun(fight, user, user.EnemyTeam.FirstUnit, RunRules.ChecksApply | RunRules.StopsAtFollowUp)
{
    /// <summary>It has no main target: each target stands for itself.</summary>
    protected override bool Applies(ZORBattleSkillData effect, ZORBattleNote target) =>
        Fight.Skills.CheckSkillApply(effect, User, target, target);

    protected override void AfterEffect(ZORBattleSkillData effect, List<ZORBattleNote> targets)
    {
        if (HasExecuted)
            Fight.Skills.CheckSkillAfterSisterSkill(effect.Type, User, targets[0]);
        RaiseAnswers(effect, targets);
        if (targets.Exists(note => note.IsStunNow))
            targets[0].Team.CheckEnemyStunMemberAbility();
    }
}

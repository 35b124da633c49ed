namespace VEM.Rules.Battle;

/// <summary>Runs the special effect of an awakening.</summary>
sealed class AwakeningRun(Fight fight, ZORBattleNote user)
    : SkillRun(fight, user, user.EnemyTeam.FirstUnit, RunRules.ChecksApply | RunRules.StopsAtFollowUp)
{
    /// <summary>Returns whether an effect applies. There is no main target, so each target is checked as if it were the main one.</summary>
    protected override bool Applies(ZORBattleSkillData effect, ZORBattleNote target) =>
        Fight.Skills.CheckSkillApply(effect, User, target, target);

    protected override void AfterEffect(ZORBattleSkillData effect, List<ZORBattleNote> targets)
    {
        if (HasExecuted)
            Fight.Skills.CheckSkillAfterSisterSkill(effect.Type, User, targets[0]);
        TriggerAnswers(effect, targets);
        if (targets.Exists(note => note.IsStunNow))
            targets[0].Team.CheckEnemyStunMemberAbility();
    }
}

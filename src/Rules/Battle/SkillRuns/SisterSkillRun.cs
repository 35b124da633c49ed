namespace VEM.Rules.Battle;

/// <summary>A sister's active skill. She has no note, so one of the player's units stands in as its user.</summary>
sealed class SisterSkillRun(Fight fight, ZORBattleNote user, ZORBattleNote defender)
    : SkillRun(fight, user, defender, RunRules.ChecksApply | RunRules.Overwrites | RunRules.StopsAtFollowUp)
{
    ZORBattleTeam? stunnedTeam;

    protected override void RunEffect(ZORBattleSkillData effect, int number)
    {
        stunnedTeam = null;
        base.RunEffect(effect, number);
        foreach (var note in Fight.Player.Units.Concat(Fight.Enemy.Units))
            note.ApplyBombSkill();
        stunnedTeam?.CheckEnemyStunMemberAbility();
    }

    /// <summary>A strength that is worked out once, and perhaps paid for, holds for the later targets too.</summary>
    protected override void AfterExecute(ZORBattleSkillData effect, ZORBattleSkillData record, ZORBattleNote target, long drain) =>
        effect.SkillEffectValue = record.SkillEffectValue;

    protected override void AfterEffect(ZORBattleSkillData effect, List<ZORBattleNote> targets)
    {
        if (effect.Type != SkillType.ForceStun || !HasExecuted)
            return;
        foreach (var target in targets.Where(note => note.IsStunNow))
        {
            stunnedTeam = target.Team;
            if (!target.IsPlayer)
                Fight.Sisters.AnswerEnemyStun(target);
        }
    }
}

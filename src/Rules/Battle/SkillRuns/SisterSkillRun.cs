namespace VEM.Rules.Battle;

/// <summary>Runs a sister's active skill. She has no note, so one of the player's units replaces her as the user.</summary>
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

    /// <summary>A strength that is calculated only once, possibly for a price, also applies to the later targets.</summary>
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

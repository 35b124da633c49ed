namespace VEM.Rules.Battle;

/// <summary>Runs the SP skills of a boss when the countdown has ended.</summary>
sealed class BossSkillRun : SkillRun
{
    ZORBattleNote? taunter;

    /// <summary>Whether a taunt has redirected an effect. It then redirects the rest of the skill too.</summary>
    bool isDrawn;

    public BossSkillRun(Fight fight, ZORBattleNote boss)
        : base(fight, boss, boss.EnemyTeam.FirstUnit, RunRules.ChecksApply | RunRules.RemembersTargets) => RushCount = boss.Team.RushCount;

    public void Use(BattleStartSkillDatumEntity skill)
    {
        (taunter, isDrawn) = (User.EnemyTeam.Units.Find(note => note.IsSupprProvocation), false);
        Run(ZORBattleSkillData.Of(skill));
        if (isDrawn)
            taunter?.Effects.SpendCharge(SkillType.SupprProvocation);
    }

    protected override void RunOnAll(ZORBattleSkillData effect, int number, List<ZORBattleNote> targets, SkillCast cast)
    {
        isDrawn |= taunter != null && targets[0].Team != User.Team && effect.Type.IsDrawnByTaunt;
        foreach (var aimedAt in targets)
        {
            var target = isDrawn ? taunter! : aimedAt;
            if (RunOn(effect, number, target, cast) && effect.Type.Family == EffectType.Damage)
                target.CheckHitDamageSkill();
        }
        if (effect.Type.IsAffliction)
            Fight.Sisters.Raise(SisterSkillTrigger.AllyDamageBad, targets[0], User);
    }
}

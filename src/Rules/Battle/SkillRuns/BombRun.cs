/*
 * Looks up a skill of the owner by the bomb's type and sends the chosen effects through the
 * inherited loop. Effects aimed at TargetStepInstallation strike the victim alone, while others
 * find their targets as usual from the owner's lane.
 */
namespace VEM.Rules.Battle;

/// <summary>Runs the explosion of a bomb: up to two effects of the skill that has placed it.</summary>
sealed class BombRun : SkillRun
{
    readonly ZORBattleNote victim;

    public BombRun(Fight fight, ZORBattleNote owner, ZORBattleNote victim)
        : base(fight, owner, owner.EnemyTeam.FirstUnit) => (this.victim, DefenderIndex) = (victim, owner.LaneId);

    public void Explode(ZORBattleSkillData bomb)
    {
        var skill = ZORBattleSkillData.LastSkillWith(bomb.Type, User.UnitData.EnemySkillData.Concat(User.UnitData.SpecificExSkillData));
        if (skill == null)
            return;
        int[] numbers = [bomb.SkillValue2, bomb.SkillValue3];
        // The numbers count from 1, so 2 picks the second effect. A 0 or a number past the end
        // yields null, which OfType drops.
        Run(numbers.Select(number => ZORBattleSkillData.Of(skill).ElementAtOrDefault(number - 1)).OfType<ZORBattleSkillData>());
    }

    protected override List<ZORBattleNote> TargetsOf(ZORBattleSkillData effect) =>
        effect.SkillTarget == Target.TargetStepInstallation ? [victim] : base.TargetsOf(effect);

    protected override void AfterEffect(ZORBattleSkillData effect, List<ZORBattleNote> targets)
    {
        Fight.Defences.AddEffectData(effect.Type, User);
        targets.ForEach(Fight.Attack.CheckStunSister);
    }
}

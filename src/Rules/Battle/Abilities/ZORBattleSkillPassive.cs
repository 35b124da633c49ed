namespace VEM.Rules.Battle;

/// <summary>One effect of a worn or inborn ability. It lands on its owner when its condition holds, and is taken back when that lapses.</summary>
sealed class ZORBattleSkillPassive(Fight fight, ZORBattleNote owner, ZORBattleSkillData effect)
{
    bool isExecute;

    /// <summary>A passive that hurts has its own condition looked at again, and must not answer itself.</summary>
    bool isFiring;

    public ZORBattleSkillData SkillData => effect;

    /// <summary>Always draws.</summary>
    public void BattleStart()
    {
        if (fight.Random.Roll() > effect.ApplyRate && effect.Apply >= ApplyType.Any)
            return;
        switch (effect.Apply)
        {
            case ApplyType.NoData or ApplyType.None or ApplyType.Any:
            case ApplyType.EquipType when owner.Is(Trait.MainAttribute, effect.ApplyValues.First):
            case ApplyType.EquipRace when owner.CheckRace(effect.ApplyValues.First):
                Execute();
                break;

            // These are somebody else's, or wait for their moment.
            case >= ApplyType.EquipNormalAttackCritical
            and <= ApplyType.EquipDamge:
                break;
            default:
                CheckExecute();
                break;
        }
    }

    public void CheckExecute()
    {
        if (isFiring || fight.Skills.CheckSkillApply(effect, owner, owner, defender: null) == isExecute)
            return;
        isExecute = !isExecute;
        if (isExecute)
            Execute();
        else
            owner.Effects.ReleaseSkill(effect);
    }

    public void NormalAttackCritical()
    {
        if (effect.Apply == ApplyType.EquipNormalAttackCritical)
            Execute();
    }

    void Execute()
    {
        fight.Listener?.Ran(effect.Apply);
        isFiring = true;
        fight.Skills.Execute(effect, owner, new SkillCast(owner, owner.LaneId) { IsInborn = true });
        isFiring = false;
    }
}

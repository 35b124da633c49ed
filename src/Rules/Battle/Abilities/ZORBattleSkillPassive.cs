namespace VEM.Rules.Battle;

/// <summary>
/// One effect of a passive ability, from equipment or the unit itself. It is applied to its owner while its condition holds.
/// </summary>
sealed class ZORBattleSkillPassive(Fight fight, ZORBattleNote owner, ZORBattleSkillData effect)
{
    bool isExecute;

    /// <summary>
    /// Whether the passive is firing. This prevents recursion, because its damage can cause its own condition to be checked.
    /// </summary>
    bool isFiring;

    public ZORBattleSkillData SkillData => effect;

    /// <summary>Always draws a random number.</summary>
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

            // These are for other units, or are triggered later.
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
        fight.Skills.Execute(effect, owner, new SkillCast(owner, owner.LaneId) { IsFromAbility = true });
        isFiring = false;
    }
}

namespace VEM.Rules.Battle;

// How effects expire, and how skills prolong them.
public sealed partial class SkillEffectList
{
    /// <summary>Counts down effects that last for count ticks. It also removes expired effects of the other time types.</summary>
    internal void CountTick()
    {
        foreach (var effect in effects)
            effect.SubTime(SkillTimeType.CT);
        while (effects.Find(static effect => effect.Time < 1) is { } spent)
        {
            Remove(spent);
            if (spent.Continuation is { } rest)
                Continue(rest);
        }
    }

    /// <summary>Called after an action of this note.</summary>
    internal void CheckRemoveSkillSelfActionCount() => CountAction(effect => effect.TimeType == SkillTimeType.SelfAction);

    /// <summary>Called after an action of a note that may have placed effects here.</summary>
    internal void CheckRemoveSkillTargetActionCount(ZORBattleNote actor) =>
        CountAction(effect => effect.TimeType == SkillTimeType.TargetAction && effect.Note == actor);

    /// <summary>Strengthens and prolongs the attack buffs, but each of them only once.</summary>
    internal void AttackBuffEffectUp(ZORBattleSkillData source)
    {
        foreach (var buff in effects)
        {
            if (!SkillFamilies.AttackUps.Contains(buff.Type) || buff.Release == ReleaseKind.Passive || buff.IsApplyAttackBuffUp)
                continue;
            buff.IsApplyAttackBuffUp = true;
            buff.SkillEffectValue =
                source.Type == SkillType.AttackBuffEffectTimeUp
                    ? (int)MathF.Ceiling(PerTenThousand.Raised(source.SkillValue1, buff.SkillEffectValue))
                    : buff.SkillEffectValue + source.SkillValue1;
            Stretch(buff, source.SkillValue2);
        }
    }

    internal void DebuffEffectTimeUp(int rate)
    {
        foreach (var effect in effects)
            if (effect.Type.Family == EffectType.Debuff)
                Stretch(effect, rate);
    }

    /// <summary>Uses up one charge of an effect whose first value is the number of remaining uses.</summary>
    internal void SpendCharge(SkillType type)
    {
        if (First(type) is { } effect && --effect.SkillValue1 < 1)
            Remove(effect, isReleased: true);
    }

    /// <summary>Runs the rest of a skill whose delay has ended.</summary>
    void Continue(ZORBattleSkillData[] rest)
    {
        fight.Listener?.EffectsGranted(note.Team, Array.ConvertAll(rest, effect => effect.Type));
        SkillRun.FollowUp(fight, note, rest);
    }

    void CountAction(Predicate<ZORBattleSkillData> isCounted)
    {
        foreach (var effect in effects.FindAll(isCounted))
            if (--effect.Time < 1)
                Remove(effect);
    }

    static void Stretch(ZORBattleSkillData effect, int rate)
    {
        if (effect.TimeType == SkillTimeType.CT)
            effect.Time = (int)MathF.Ceiling(PerTenThousand.Raised(rate, effect.Time));
    }
}

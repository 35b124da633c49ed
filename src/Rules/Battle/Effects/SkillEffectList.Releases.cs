namespace VEM.Rules.Battle;

// How skills and lapsing conditions take effects away.
public sealed partial class SkillEffectList
{
    /// <summary>Whatever its release kind.</summary>
    internal void ForceReleaseSkill(SkillType type) => Release(effect => effect.Type == type);

    internal void ReleaseSkill(SkillType type, ReleaseKind kind) => Release(effect => effect.Type == type && effect.Release == kind);

    /// <summary>Takes back what a passive or an ability has placed.</summary>
    internal void ReleaseSkill(ZORBattleSkillData source) =>
        Release(effect => effect.Release == ReleaseKind.Passive && effect.HasSameOriginAs(source));

    internal void ReleaseCharmCopies()
    {
        while (effects.Find(static effect => effect.IsCopy) is { } copy)
            Remove(copy);
    }

    /// <summary>A <see cref="SkillType.BuffReleaseBarrier"/> flashes and loses a charge, but holds nothing back.</summary>
    internal void ReleaseBuffSkill(ReleaseKind kind)
    {
        if (First(SkillType.BuffReleaseBarrier) is { } barrier)
        {
            if (--barrier.SkillValue1 < 1)
                ReleaseSkill(barrier.Type, ReleaseKind.Ordinary);
            fight.Defences.AddEffectData(barrier.Type, note);
        }
        Release(effect => effect.Type.Family == EffectType.Buff && effect.Release == kind);
    }

    /// <param name="kind">1 attack, 2 critical, 3 speed, 4 weight, 5 guard, 6 resistance; above that all, below that none.</param>
    internal void ReleaseSpecifyBuff(int kind)
    {
        var kinds = SkillFamilies.ReleasableKinds;
        if (kind >= 1)
            Release(effect => IsOrdinaryBuff(effect) && (kind > kinds.Count || kinds[kind - 1].Contains(effect.Type)));
    }

    /// <summary>Cures debuffs and bad statuses, the oldest first, and says how many.</summary>
    /// <param name="count">Below 1 for all, whoever placed them.</param>
    /// <param name="enemyOnly">Leaves what the bearer's own side has placed.</param>
    internal int ReleaseDebuffSkill(int count = 0, bool enemyOnly = false)
    {
        var curable = effects.Where(effect => effect.Type.IsAffliction && effect.Release is not (ReleaseKind.Passive or ReleaseKind.Kept));
        if (count >= 1)
            curable = curable.Where(effect => !enemyOnly || effect.Note?.Team != note.Team).Take(count);
        var cured = curable.ToList();
        cured.ForEach(Release);
        return cured.Count;
    }

    /// <summary>Hands the newest buffs over to a thief.</summary>
    internal void YieldBuffs(int count, ZORBattleNote thief)
    {
        foreach (var buff in effects.Where(IsOrdinaryBuff).Reverse().Take(count).ToArray())
        {
            thief.Effects.SetSkillEffect(buff);
            Release(buff);
        }
    }

    /// <summary>A side has one barrier, and it falls with any barrier effect that is released.</summary>
    internal void Release(ZORBattleSkillData effect)
    {
        Remove(effect, isReleased: true);
        if (BarrierSkillData.IsRaisedBy(effect.Type))
            note.Team.RemoveBarrierSkill();
    }

    void Release(Predicate<ZORBattleSkillData> isReleased) => effects.FindAll(isReleased).ForEach(Release);

    static bool IsOrdinaryBuff(ZORBattleSkillData effect) =>
        effect.Type.Family == EffectType.Buff && effect.Release == ReleaseKind.Ordinary;
}

namespace VEM.Rules.Battle;

// How skills remove effects, and how effects end with their conditions.
public sealed partial class SkillEffectList
{
    /// <summary>Removes all effects of a type, whatever their release kind.</summary>
    internal void ForceReleaseSkill(SkillType type) => Release(effect => effect.Type == type);

    internal void ReleaseSkill(SkillType type, ReleaseKind kind) => Release(effect => effect.Type == type && effect.Release == kind);

    /// <summary>Removes what a passive or an ability has placed.</summary>
    internal void ReleaseSkill(ZORBattleSkillData source) =>
        Release(effect => effect.Release == ReleaseKind.Passive && effect.HasSameOriginAs(source));

    internal void ReleaseCharmCopies()
    {
        while (effects.Find(static effect => effect.IsCopy) is { } copy)
            Remove(copy);
    }

    /// <summary>A <see cref="SkillType.BuffReleaseBarrier"/> flashes and loses a charge, but doesn't protect any buff.</summary>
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

    /// <param name="kind">
    /// 1 attack, 2 critical, 3 speed, 4 weight, 5 guard, 6 resistance. Higher numbers remove all buffs, lower ones none.
    /// </param>
    internal void ReleaseSpecifyBuff(int kind)
    {
        var kinds = SkillFamilies.ReleasableKinds;
        if (kind >= 1)
            Release(effect => IsOrdinaryBuff(effect) && (kind > kinds.Count || kinds[kind - 1].Contains(effect.Type)));
    }

    /// <summary>Removes debuffs and bad statuses, the oldest first, and returns how many.</summary>
    /// <param name="count">Below 1 it removes all, whichever team they come from.</param>
    /// <param name="enemyOnly">Keeps those that come from the note's own team.</param>
    internal int ReleaseDebuffSkill(int count = 0, bool enemyOnly = false)
    {
        var curable = effects.Where(effect => effect.Type.IsAffliction && effect.Release is not (ReleaseKind.Passive or ReleaseKind.Kept));
        if (count >= 1)
            curable = curable.Where(effect => !enemyOnly || effect.Note?.Team != note.Team).Take(count);
        var cured = curable.ToList();
        cured.ForEach(Release);
        return cured.Count;
    }

    /// <summary>Moves the newest buffs to another note.</summary>
    internal void MoveBuffsTo(int count, ZORBattleNote thief)
    {
        foreach (var buff in effects.Where(IsOrdinaryBuff).Reverse().Take(count).ToArray())
        {
            thief.Effects.SetSkillEffect(buff);
            Release(buff);
        }
    }

    /// <summary>A team has only one barrier. It disappears when any barrier effect is released.</summary>
    internal void Release(ZORBattleSkillData effect)
    {
        Remove(effect, isReleased: true);
        if (BarrierSkillData.IsBarrier(effect.Type))
            note.Team.RemoveBarrierSkill();
    }

    void Release(Predicate<ZORBattleSkillData> isReleased) => effects.FindAll(isReleased).ForEach(Release);

    static bool IsOrdinaryBuff(ZORBattleSkillData effect) =>
        effect.Type.Family == EffectType.Buff && effect.Release == ReleaseKind.Ordinary;
}

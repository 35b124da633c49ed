using System.Collections;
using System.Collections.Frozen;

namespace VEM.Rules.Battle;

/// <summary>The lasting effects on one note, in the order in which they were placed.</summary>
public sealed partial class SkillEffectList : IEnumerable<ZORBattleSkillData>
{
    readonly Fight fight;
    readonly ZORBattleNote note;
    readonly List<ZORBattleSkillData> effects = [];

    /// <summary>
    /// Effects that the note has received during its own action, which must not count them down. They are placed when the timeline
    /// restarts.
    /// </summary>
    readonly List<ZORBattleSkillData> held = [];
    int collapseCount;

    internal SkillEffectList(Fight fight, ZORBattleNote note) => (this.fight, this.note) = (fight, note);

    /// <summary>Starts at 1 and rises with the rushes that the note's team has taken; 0 without a collapse.</summary>
    public int CollapseLevel =>
        First(SkillType.Collapse) is { } collapse
            ? Math.Min(IntegerMath.Quotient(collapseCount, collapse.SkillValue2), collapse.SkillValue5 - 1) + 1
            : 0;

    public bool IsBuffSkill => HasActive(EffectType.Buff);
    public bool IsDebuffSkill => HasActive(EffectType.Debuff);
    public bool IsBadStatusSkill => HasActive(EffectType.BadStatus);

    public bool Has(SkillType type) => First(type) != null;

    public ZORBattleSkillData? First(SkillType type)
    {
        foreach (var effect in effects)
            if (effect.Type == type)
                return effect;
        return null;
    }

    public IEnumerable<ZORBattleSkillData> Of(SkillType type) => Has(type) ? Matching(type) : [];

    public List<ZORBattleSkillData>.Enumerator GetEnumerator() => effects.GetEnumerator();

    IEnumerator<ZORBattleSkillData> IEnumerable<ZORBattleSkillData>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    internal bool Has(FrozenSet<SkillType> family) => effects.Exists(effect => family.Contains(effect.Type));

    internal ZORBattleSkillData? Last(SkillType type) => Of(type).LastOrDefault();

    internal ZORBattleSkillData? Strongest(SkillType type) => Has(type) ? Matching(type).MaxBy(effect => effect.SkillValue1) : null;

    /// <summary>The sum of the first values.</summary>
    internal int Sum(SkillType type) => Of(type).Sum(effect => effect.SkillValue1);

    internal int SumEffectValue(SkillType type) => Of(type).Sum(effect => effect.SkillEffectValue);

    internal int SumEffectValue(FrozenSet<SkillType> family)
    {
        int sum = 0;
        foreach (var effect in effects)
            if (family.Contains(effect.Type))
                sum += effect.SkillEffectValue;
        return sum;
    }

    internal void AddCollapseCount()
    {
        if (Has(SkillType.Collapse))
            collapseCount++;
    }

    internal void Clear()
    {
        effects.Clear();
        held.Clear();
    }

    IEnumerable<ZORBattleSkillData> Matching(SkillType type) => effects.Where(effect => effect.Type == type);

    /// <summary>Returns whether there is an effect of this family. Those of passives don't count.</summary>
    bool HasActive(EffectType family) => effects.Exists(effect => effect.Type.Family == family && effect.Release != ReleaseKind.Passive);

    void Remove(ZORBattleSkillData? effect, bool isReleased = false)
    {
        if (effect == null || !effects.Remove(effect))
            return;
        fight.Listener?.EffectRemoved(note, effect, isReleased);
        if (effect.Type == SkillType.PassiveTransform)
            fight.Listener?.LookChanged(note, isTransformed: false);
    }
}

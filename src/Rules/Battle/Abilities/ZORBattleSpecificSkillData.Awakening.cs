/*
 * Switches a unit's awakening on and off. Awaken fills the gauge, counts the awakening and runs
 * the entries of Data.effect_list in order, with WithGrowth strengthening or weakening one of them
 * on repeats. While IsAwakening is set, SkillInPlaceOf supplies the replaced EX skills.
 * ReleaseAwake empties the gauge, removes effects and then follows Data.resume_type, which can
 * also set MaxGauge to 0. AwakeCount links the two, as both the growth and the resume rule read
 * it.
 */
namespace VEM.Rules.Battle;

// The effects of an awakening, and what happens when it ends.
public sealed partial class ZORBattleSpecificSkillData
{
    /// <summary>
    /// The release kind here has to match the one that ReleaseAwake passes for PassiveTransform.
    /// </summary>
    static readonly BattleStartSkillEffectEntity Transformed = new()
    {
        effect_type = (int)SkillType.PassiveTransform,
        effect_value_4 = (int)ReleaseKind.Passive,
        effect_time = 99_999,
    };

    /// <summary>The awakened skill that currently replaces the one in an EX slot; null if there is none.</summary>
    internal BattleStartSkillDatumEntity? SkillInPlaceOf(int slot)
    {
        if (!IsAwakening)
            return null;
        var ids = Entries(AwakeningEffect.Skill).Select(entry => slot == 0 ? entry.effect_value_1 : entry.effect_value_2);
        // The last entry with a positive id wins. Entries with 0 for this slot are skipped, so one
        // entry can replace a single slot and leave the other to an earlier entry.
        return ids.LastOrDefault(id => id > 0) is > 0 and var skillId ? note.UnitData.SpecificSkill(skillId) : null;
    }

    void Awaken()
    {
        turnsAwake = 0;
        ticksAwake = 0;
        NowGauge = MaxGauge;
        IsAwakening = true;
        // Has to come before the effects, because WithGrowth subtracts one: the first awakening
        // gives no growth, the third gives two steps.
        AwakeCount++;
        fight.Listener?.Awakened(note);
        // Once a run has returned true, later special effects are skipped, but a later Transform
        // entry is still applied.
        bool hasStopped = false;
        // The index counts entries of every kind from 0, whereas WithGrowth expects numbers from
        // 1.
        foreach (var (index, entry) in Data.effect_list.Index())
        {
            var kind = (AwakeningEffect)entry.effect_type;
            fight.Listener?.Ran(kind);
            if (kind == AwakeningEffect.SpecialEffect && !hasStopped)
                hasStopped = new AwakeningRun(fight, note).Run(
                    EffectsOf(entry.effect_value_1).Select(effect => WithGrowth(effect, index + 1))
                );
            else if (kind == AwakeningEffect.Transform)
            {
                note.Effects.SetSkillEffect(new ZORBattleSkillData(Transformed));
                fight.Listener?.LookChanged(note, isTransformed: true);
            }
        }
    }

    void ReleaseAwake()
    {
        (NowGauge, IsAwakening) = (0, false);
        // Only special effects whose entry has 1 in effect_value_2 are released here, by skill
        // type and not by effect object.
        foreach (var entry in Entries(AwakeningEffect.SpecialEffect).Where(entry => entry.effect_value_2 == 1))
        foreach (var effect in EffectsOf(entry.effect_value_1))
            note.Effects.ReleaseSkill(effect.Type, ReleaseKind.Ordinary);
        note.Effects.ReleaseSkill(SkillType.PassiveTransform, ReleaseKind.Passive);

        // Destruction clears MaxGauge at the first ending, DestructionCount once AwakeCount
        // reaches resume_value: with 3, the third ending clears it.
        var resume = (ResumeType)Data.resume_type;
        fight.Listener?.Ran(resume);
        if (resume == ResumeType.Destruction || (resume == ResumeType.DestructionCount && AwakeCount >= Data.resume_value))
            MaxGauge = 0;
        if (resume != ResumeType.ExecuteExSkill)
            return;
        // Here resume_value is a skill id instead of a count. The effects target the unit itself
        // and don't grow.
        foreach (var effect in EffectsOf(Data.resume_value))
            fight.Skills.Execute(effect, note, new SkillCast(note, note.LaneId));
        fight.Defences.ShowEffect();
    }

    /// <summary>Changes one entry of the list with every awakening after the first, by a step and up to a limit.</summary>
    ZORBattleSkillData WithGrowth(ZORBattleSkillData effect, int entryNumber)
    {
        int times = AwakeCount - 1;
        int step = Data.trans_cumulative_effect_value_2;
        int bound = Data.trans_cumulative_effect_value_3;
        if (times < 1 || entryNumber != Data.trans_cumulative_effect_value_1)
            return effect;
        var growth = (TransCumulativeType)Data.trans_cumulative_effect_type;
        fight.Listener?.Ran(growth);
        // The bound is an upper limit only for ChangeEffectAddValue, and a lower limit for the
        // others. On the third awakening, 100 with step 50 and bound 180 becomes 180, not 200; a
        // time of 10 with step 3 and bound 5 becomes 5, not 4.
        switch (growth)
        {
            case TransCumulativeType.ChangeRate:
                effect.ApplyRate = Scaled(effect.ApplyRate);
                break;
            case TransCumulativeType.ChangeEffectValue:
                effect.SkillValue1 = Scaled(effect.SkillValue1);
                break;
            case TransCumulativeType.ChangeEffectAddValue:
                effect.SkillValue1 = Math.Min(effect.SkillValue1 + times * step, bound);
                break;
            case TransCumulativeType.ChangeCtSubValue:
                effect.Time = Math.Max(effect.Time - times * step, bound);
                break;
        }
        return effect;

        // Applies the step as a rate per ten thousand once for each repeat, truncating every time:
        // with 8000, 1000 becomes 800 and then 640, or 700 if that is the bound. Repeat needs a
        // count that isn't negative, which the check of times ensures.
        int Scaled(int value) =>
            Math.Max(Enumerable.Repeat(step, times).Aggregate(value, (scaled, rate) => PerTenThousand.Truncated(rate, scaled)), bound);
    }

    /// <summary>
    /// Keeps the order of effect_list, on which the choice of the last id in SkillInPlaceOf
    /// depends.
    /// </summary>
    IEnumerable<BattleStartSpecificEffect> Entries(AwakeningEffect kind) => Data.effect_list.Where(entry => entry.effect_type == (int)kind);

    /// <summary>
    /// An id without a skill gives an empty sequence, so the callers' loops simply do nothing.
    /// </summary>
    IEnumerable<ZORBattleSkillData> EffectsOf(int skillId) =>
        note.UnitData.SpecificSkill(skillId) is { } skill ? ZORBattleSkillData.Of(skill) : [];
}

namespace VEM.Rules.Battle;

/// <summary>One effect of a skill. If it lasts, a copy of it is placed on the target and counts down there.</summary>
public sealed class ZORBattleSkillData(BattleStartSkillEffectEntity data, BattleStartTriggerEntity? trigger = null)
{
    public int ID => data.effect_id;
    public SkillType Type { get; } = (SkillType)data.effect_type;

    // The meaning of the five values depends on the type.
    public int SkillValue1 { get; internal set; } = data.effect_value_1;
    public int SkillValue2 { get; internal set; } = data.effect_value_2;
    public int SkillValue3 { get; private set; } = data.effect_value_3;
    public int SkillValue4 { get; private set; } = data.effect_value_4;
    public int SkillValue5 { get; private set; } = data.effect_value_5;
    public ReleaseKind Release => (ReleaseKind)SkillValue4;

    /// <summary>The strength that was calculated when the effect was placed.</summary>
    public int SkillEffectValue { get; internal set; }

    public Target SkillTarget => (Target)data.effect_target_type;
    public int SkillTargetValue => data.effect_target_value;
    public int SkillTargetValue2 => data.effect_target_value_2;

    public SkillTimeType TimeType { get; internal set; } = (SkillTimeType)data.effect_time_type;
    public int Time { get; internal set; } = data.effect_time;
    public int TimeMax { get; private set; } = data.effect_time;

    /// <summary>How long the effect has lasted so far.</summary>
    public int Duration => TimeMax - Time;

    public ApplyType Apply { get; private set; } = (ApplyType)data.apply_type;
    public int ApplyRate { get; internal set; } = data.apply_rate;
    public (int First, int Second, int Third) ApplyValues { get; private set; } =
        (data.apply_value_1, data.apply_value_2, data.apply_value_3);

    public TriggerType Trigger => (TriggerType)(trigger?.type ?? 0);
    public int TriggerRate => trigger?.rate ?? 0;
    public (int First, int Second, int Third) TriggerValues =>
        trigger == null ? default : (trigger.value_1, trigger.value_2, trigger.value_3);

    /// <summary>The note that has placed it.</summary>
    public ZORBattleNote? Note { get; internal set; }

    /// <summary>For a <see cref="SkillType.Sequel"/>: the rest of its skill, which runs when its time is up.</summary>
    internal ZORBattleSkillData[]? Continuation { get; set; }

    /// <summary>Whether it is a charm that has spread from a neighbour.</summary>
    public bool IsCopy { get; private set; }

    /// <summary>Whether it comes from equipment or from the unit itself. Then it has no icon.</summary>
    public bool IsEquipAbility =>
        (int)Apply is >= 100 and < 200
        || Type.Family is EffectType.Passive or EffectType.Passive2 or EffectType.Sister or EffectType.Enchant
        || (
            Release == ReleaseKind.Passive
            && (Type.Family is EffectType.Buff or EffectType.Debuff || Type is SkillType.ModeChange or SkillType.ModeChangeB)
        );

    /// <summary>The count ticks until a broken guard works again.</summary>
    internal int PassiveCoolTime { get; set; }
    internal bool IsApplyAttackBuffUp { get; set; }

    /// <summary>New effects for one use of a skill.</summary>
    internal static IEnumerable<ZORBattleSkillData> Of(BattleStartSkillDatumEntity skill) =>
        skill.skill_effect.Select(effect => new ZORBattleSkillData(effect, skill.trigger));

    internal static BattleStartSkillDatumEntity? LastSkillWith(SkillType type, IEnumerable<BattleStartSkillDatumEntity> skills) =>
        skills.LastOrDefault(skill => skill.skill_effect.Any(effect => effect.effect_type == (int)type));

    /// <summary>The effects that follow the last one of a type in these skills; null if there is none of that type.</summary>
    internal static IEnumerable<ZORBattleSkillData>? After(SkillType type, IEnumerable<BattleStartSkillDatumEntity> skills) =>
        LastSkillWith(type, skills) is { } skill
            ? Of(skill).Skip(Array.FindLastIndex(skill.skill_effect, effect => effect.effect_type == (int)type) + 1)
            : null;

    internal ZORBattleSkillData Copy(bool isCopy = false)
    {
        var copy = (ZORBattleSkillData)MemberwiseClone();
        copy.IsCopy = isCopy;
        copy.PassiveCoolTime = 0;
        copy.IsApplyAttackBuffUp = false;
        return copy;
    }

    internal bool HasSameOriginAs(ZORBattleSkillData other) =>
        (Type, Trigger, TriggerValues.First, Apply, ApplyValues.First)
        == (other.Type, other.Trigger, other.TriggerValues.First, other.Apply, other.ApplyValues.First);

    internal void SubTime(SkillTimeType counted)
    {
        if (TimeType != counted)
            return;
        Time--;
        if (PassiveCoolTime > 0)
            PassiveCoolTime--;
    }

    /// <summary>Adds a boost's fourth value to the property that its third value selects.</summary>
    internal void PassiveExUp(ZORBattleSkillData boost)
    {
        int To(int figure) => boost.SkillValue3 == figure ? boost.SkillValue4 : 0;
        SkillValue1 += To(1);
        SkillValue2 += To(2);
        SkillValue3 += To(3);
        SkillValue4 += To(4);
        ApplyRate += To(5);
        Time += To(6);
        TimeMax += To(6);
        SkillValue5 += To(7);
    }

    /// <summary>Copies the values of an overwrite and, for two of the four types, its condition. The release kind stays.</summary>
    internal void OverWrite(ZORBattleSkillData with)
    {
        SkillValue1 = with.SkillValue1;
        SkillValue2 = with.SkillValue2;
        SkillValue3 = with.SkillValue3;
        SkillValue5 = with.SkillValue5;
        (Time, TimeMax) = (with.Time, with.TimeMax);
        if (with.Type is SkillType.OverWriteInApply or SkillType.IndividualOverWriteInApply)
        {
            Apply = with.Apply;
            ApplyRate = with.ApplyRate;
            ApplyValues = with.ApplyValues;
        }
    }
}

/*
 * Presents skills of the battle set-up in the shape of the older tables. The parameter classes
 * copy nothing: each property reads the wrapped entity when it is called, so later changes to the
 * entity show through. SkillBaseData and its subclasses take these parameters and add a level.
 */
namespace VEM.Rules.Battle.Legacy;

/// <summary>Tables of an older skill system, whose effects are called efficacies. Battles don't use anything in this folder.</summary>
public sealed class SkillRelatedParameter
{
    public List<EXSkillParameter> EXSkillTable { get; } = [];
    public List<UnisonSkillParameter> UnisonSkillTable { get; } = [];
    public List<EfficacyParameter> EfficacyTable { get; } = [];
    public List<EfficacyGrowingStep> EfficacyGrowingStepTable { get; } = [];

    /// <summary>
    /// Leaves out effects of type 0, which UnisonSkillParameter keeps. EfficacyParameters is a lazy
    /// query, so each enumeration creates new EfficacyParameter objects.
    /// </summary>
    public sealed class EXSkillParameter(BattleStartSkillDatumEntity skill)
    {
        public int EXSkillID => skill.m_skill_id;
        public string SkillName => skill.skill_name;
        public int ConsumeExValue => skill.cost_ex_gauge;
        public string EffectID => skill.effect_id_main;
        public bool IsUnlock => skill.is_unlock.IsSet();
        public int IconID => skill.icon_id;
        public BattleStartTriggerEntity PassiveTrigger => skill.trigger;
        public IEnumerable<EfficacyParameter> EfficacyParameters =>
            skill
                .skill_effect.Where(effect => effect.effect_type != 0)
                .Select(effect => new EfficacyParameter(effect, ConditionJudgeConstants.Type.EXValue));
    }

    /// <summary>
    /// Type 0 isn't filtered here, so such an effect appears as GrantStatusCondition, the member
    /// with the value 0.
    /// </summary>
    public sealed class UnisonSkillParameter(BattleStartSkillDatumEntity skill)
    {
        public int UnisonSkillID => skill.m_skill_id;
        public string SkillName => skill.skill_name;
        public IEnumerable<EfficacyParameter> EfficacyParameters =>
            skill.skill_effect.Select(effect => new EfficacyParameter(effect, ConditionJudgeConstants.Type.None));
    }

    /// <summary>
    /// The enum casts aren't checked: a number without a member passes through as it is and throws
    /// nothing. The lists are built anew on each read, so keep one when using several of its
    /// values. EfficacyValues has a fixed 0 at index 3.
    /// </summary>
    public sealed class EfficacyParameter(BattleStartSkillEffectEntity effect, ConditionJudgeConstants.Type condition)
    {
        public int EfficacyID => effect.effect_id;
        public ConditionJudgeConstants.Type ConditionType => condition;
        public ConditionJudgeConstants.TargetType ConditionTargetType => (ConditionJudgeConstants.TargetType)effect.effect_target_type;
        public IReadOnlyList<int> ConditionValues => [effect.effect_value_1, 0];
        public InstantEfficacyConstants.Type EffcacyType => (InstantEfficacyConstants.Type)effect.effect_type;
        public IReadOnlyList<int> EfficacyValues => [effect.effect_value_1, effect.effect_value_2, effect.effect_value_3, 0];
        public InstantEfficacyConstants.TargetType TargetType => (InstantEfficacyConstants.TargetType)effect.effect_target_type;
        public EfficacyConstants.LifeCycleType LifeCycleType => EfficacyConstants.LifeCycleType.Turn;
        public int LifeCycleValue1 => effect.effect_time;
        public SkillEffectApplyJudgementConstants.Type JudgeApply => (SkillEffectApplyJudgementConstants.Type)effect.apply_type;
        public int JudgeApplyRate => effect.apply_rate;
        public IReadOnlyList<int> JudgeApplyValues => [effect.apply_value_1, effect.apply_value_2, effect.apply_value_3];
    }

    /// <summary>
    /// As a record it compares AddEfficacyValues by reference, so two steps with equal numbers in
    /// different arrays aren't equal.
    /// </summary>
    public sealed record EfficacyGrowingStep(
        int GrowingStepID,
        int StepNumber,
        int StepStartLevel,
        int StepEndLevel,
        int[] AddEfficacyValues
    );
}

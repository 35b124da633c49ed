/*
 * Wraps the parameters of an EX or unison skill together with a level. The base class turns each
 * efficacy into a SkillEfficacyBaseData that carries the same level.
 */
using static VEM.Rules.Battle.Legacy.SkillRelatedParameter;

namespace VEM.Rules.Battle.Legacy;

/// <summary>A skill at one level. Without parameters it has the id -1 and no effect.</summary>
public abstract class SkillBaseData(SkillType type, int? id, string? name, int level, IEnumerable<EfficacyParameter>? efficacies)
{
    public SkillType Type => type;
    public int SkillID => id ?? -1;
    public string SkillName => name ?? "";
    public int Level { get; } = level;
    /// <summary>
    /// Built once, in the constructor; null efficacies give an empty list.
    /// </summary>
    public IReadOnlyList<SkillEfficacyBaseData> SkillEfficacyList { get; } =
    [.. (efficacies ?? []).Select(efficacy => new SkillEfficacyBaseData(level, efficacy))];
}

/// <summary>
/// Without a parameter the skill is locked, costs 0 and has the icon -1.
/// </summary>
public sealed class EXSkillData(int level, EXSkillParameter? parameter)
    : SkillBaseData(SkillType.EX, parameter?.EXSkillID, parameter?.SkillName, level, parameter?.EfficacyParameters)
{
    public int ConsumptionEXValue => parameter?.ConsumeExValue ?? 0;
    public bool IsUnlock => parameter?.IsUnlock ?? false;
    public int IconID => parameter?.IconID ?? -1;
}

public sealed class UnisonSkillData(int level, UnisonSkillParameter? parameter)
    : SkillBaseData(SkillType.Unison, parameter?.UnisonSkillID, parameter?.SkillName, level, parameter?.EfficacyParameters);

/// <summary>
/// Integer division finds the debuffs: DamageUp is 404, and 404 / 100 is 4, so a first value of 20
/// becomes -20. Poison is 500 and keeps its sign.
/// </summary>
public sealed record SkillEfficacyBaseData(int SkillLevel, EfficacyParameter Parameter)
{
    /// <summary>The first value of a debuff is negated.</summary>
    public int GetEfficacyValue(int index) =>
        Parameter.EfficacyValues[index] * (index == 0 && (int)Parameter.EffcacyType / 100 == 4 ? -1 : 1);
}

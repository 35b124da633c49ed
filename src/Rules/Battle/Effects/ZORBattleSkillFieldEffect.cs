namespace VEM.Rules.Battle;

/// <summary>The field effects of the current wave: rules for the notes of one team that meet a condition.</summary>
public sealed class ZORBattleSkillFieldEffect(IBattleListener? listener)
{
    public IReadOnlyList<FieldEffectListEntity> FieldEffect { get; internal set; } = [];

    public IEnumerable<FieldEffectListEntity> GetFieldEffect(FieldEffectType type, ZORBattleNote note) =>
        HasAny(type) ? Applying(type, [note], isUnison: false) : [];

    /// <summary>The sum of the first values of the effects of a type on a note.</summary>
    public int Value1(FieldEffectType type, ZORBattleNote note) => GetFieldEffect(type, note).Sum(effect => effect.effect_value_1);

    /// <summary>The sum of the second values of the effects of a type on a note.</summary>
    public int Value2(FieldEffectType type, ZORBattleNote note) => GetFieldEffect(type, note).Sum(effect => effect.effect_value_2);

    public int GetNoteMoveCount(ZORBattleNote note, int cells) =>
        (int)PerTenThousand.Raised(-Value1(FieldEffectType.NoteMoveRate, note), cells);

    /// <summary>How much the field raises the damage and the knockback of a unison attack.</summary>
    internal (int Damage, int KnockBack) GetUnisonFieldEffect(IReadOnlyList<ZORBattleNote> members)
    {
        var effects = Applying(FieldEffectType.UnisonEffect, members, isUnison: true);
        return (effects.Sum(effect => effect.effect_value_1), effects.Sum(effect => effect.effect_value_2));
    }

    /// <summary>If the field grants a sub gauge at this count tick: how many the team can have. Otherwise null.</summary>
    internal int? CheckSubExGauge(ZORBattleNote note, int count) =>
        GetFieldEffect(FieldEffectType.AddSubExGauge, note).FirstOrDefault() is { } effect
        && IntegerMath.IsDue(count, effect.effect_value_1)
            ? effect.effect_value_2
            : null;

    /// <summary>The reduction belongs to the team that deals the damage. If there are several, only the last one counts.</summary>
    internal long GetFieldCutDamage(long damage, ZORBattleNote attacker) =>
        GetFieldEffect(FieldEffectType.DamageCut, attacker).LastOrDefault() is { } cut
            ? damage - (long)CommonConstants.BattleRate((float)(damage * cut.effect_value_1))
            : damage;

    bool HasAny(FieldEffectType type)
    {
        for (int i = 0; i < FieldEffect.Count; i++)
            if (FieldEffect[i].effect_type == (int)type)
                return true;
        return false;
    }

    IEnumerable<FieldEffectListEntity> Applying(FieldEffectType type, IReadOnlyList<ZORBattleNote> notes, bool isUnison)
    {
        foreach (var effect in FieldEffect)
        {
            var condition = (FieldConditionType)effect.condition_type;
            bool isAsked = effect.effect_type == (int)type && effect.target_type == (int)notes[0].Team.Type + 1;
            if (!isAsked || isUnison != condition >= FieldConditionType.UnisonAttribute)
                continue;
            if (notes.Count(note => Meets(note, condition, effect.condition_value_1)) < (isUnison ? effect.condition_value_2 : 1))
                continue;
            listener?.Ran(type);
            listener?.Ran(condition);
            yield return effect;
        }
    }

    static bool Meets(ZORBattleNote note, FieldConditionType condition, int mask) =>
        condition switch
        {
            FieldConditionType.None => note.HasUnit,
            FieldConditionType.Attribute or FieldConditionType.UnisonAttribute => note.IsAny(Trait.MainAttribute, mask),
            FieldConditionType.Race or FieldConditionType.UnisonRace => note.IsAny(Trait.MainRace, mask),
            FieldConditionType.Type => note.IsAny(Trait.Role, mask),
            FieldConditionType.Affiliation or FieldConditionType.UnisonAffiliation => note.IsAny(Trait.Affiliation, mask),
            FieldConditionType.AttackType or FieldConditionType.UnisonAttackType => note.IsAny(Trait.AttackType, mask),
            _ => false,
        };
}

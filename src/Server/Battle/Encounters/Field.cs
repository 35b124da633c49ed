using VEM.Network.Domain;
using VEM.Rules.Battle;

namespace VEM.Server;

/// <summary>The team that a field effect applies to. The numbers are the protocol's.</summary>
public enum FieldSide
{
    Players = 1,
    Enemies = 2,
}

/// <summary>A field effect: <c>content/World/Battle/Fields.json</c>.</summary>
/// <param name="For">Which members of the team are affected; null for all of them.</param>
public sealed record Field(
    int Id,
    string Name,
    string Sign,
    FieldSide On,
    Term<FieldEffectType> Effect,
    Term<FieldConditionType>? For = null
)
{
    static readonly Dictionary<string, Field> all = Tables.Read<Field[]>("World/Battle/Fields").ToDictionary(field => field.Name);

    public static Field? Find(string name) => all.GetValueOrDefault(name);

    public FieldEffectListEntity AsEntity()
    {
        Term<FieldConditionType> condition = For ?? Term<FieldConditionType>.Parse(nameof(FieldConditionType.None));
        (TermValues whom, TermValues values) = (condition.Read(), Effect.Read());
        return new FieldEffectListEntity
        {
            field_effect_id = Id,
            field_effect_name = Name,
            detail = values.Text,
            icon_id = Signs.OfField(Sign, isBlessing: Effect.Word >= FieldEffectType.UnisonEffect),
            target_type = (int)On,
            condition_text = whom.Text,
            condition_type = condition.Number,
            condition_value_1 = whom[1],
            condition_value_2 = whom[2],
            effect_type = Effect.Number,
            effect_value_1 = values[1],
            effect_value_2 = values[2],
        };
    }
}

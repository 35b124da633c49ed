using System.Globalization;
using VEM.Network.Domain;
using VEM.Rules.Battle;

namespace VEM.Server;

/// <summary>
/// The battle effects of equipment, in addition to its parameters: <c>content/World/Battle/Equipment</c>, and the rare enchants.
/// </summary>
public static class EquipmentSkills
{
    sealed record Row([KeyOf(typeof(EquipmentTable))] int Id, Effect[] Effects);

    static readonly IReadOnlyDictionary<int, Row> rows = Tables.ReadRows("World/Battle/Equipment", (Row row) => row.Id);

    /// <summary>The ability of a kind of equipment. Each limit break and each resonance raises it by one level.</summary>
    public static EquipSkillDataEntity AbilityAt(this Equipment kind, int steps) =>
        rows.TryGetValue(kind.Id, out Row? row)
            ? new()
            {
                skill_id = kind.Id,
                lv = steps + 1,
                skill_detail = row.Effects.Text(At(kind, steps)),
            }
            : new();

    /// <summary>The battle effects of a piece for its wearer.</summary>
    internal static IEnumerable<BattleStartSkillDatumEntity> Records(EquipListEntity piece)
    {
        if (rows.TryGetValue(piece.equip_id, out Row? row))
            yield return new Ability(piece.equip_name, row.Effects).AsRecord(
                row.Id,
                At(EquipmentTable.Get(row.Id), piece.limit_break_count + piece.resonance_count)
            );
        foreach (
            EquipEnchantFrameEntity frame in piece.enchant_frame_list.Where(frame => frame is { is_rare: > 0, is_enchant_release: > 0 })
        )
            yield return Record(new Enchant(frame.enchant_data.skill_id, frame.enchant_data.effect_value));
    }

    /// <summary>
    /// The id of a rare enchant is its effect, and its value is the effect's first one. Integers are rounded up, as in the status.
    /// </summary>
    static BattleStartSkillDatumEntity Record(Enchant enchant)
    {
        string value =
            enchant.Kind.Unit == Amount.Percent
                ? enchant.Value.ToString("0.0", CultureInfo.InvariantCulture) + Amount.Percent
                : $"{MathF.Ceiling(enchant.Value)}";
        Effect[] effects = [Effect.Parse($"{(SkillType)enchant.Id}({value})")];
        BattleStartSkillDatumEntity record = effects.AsRecord(enchant.Id, SkillDataType.Enchant, Strength.Fixed, ReleaseKind.Passive);
        record.skill_name = enchant.Kind.Name;
        return record;
    }

    static Strength At(Equipment kind, int steps) => new(steps + 1, kind.Grade.MaxLimitBreaks + kind.MaxResonance + 1);
}

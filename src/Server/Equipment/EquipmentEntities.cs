/*
 * Turns pieces of equipment into the protocol's records without changing them. AsEntity needs only
 * the piece and the tables, so it also serves pieces that nobody owns, such as those built by
 * EquipmentPhases. Describe calls it and adds the one value that depends on the player, whether
 * awakening can be paid for. Frames shows the enchants that a piece has, AsRange the values that a
 * kind of enchant can take.
 */
using System.Globalization;
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Creates the records of equipment for all answers.</summary>
public static class EquipmentEntities
{
    /// <summary>The number of resonances that unlocks the rare frame.</summary>
    const int RareFrameResonance = 1;

    /// <summary>One of the player's own pieces.</summary>
    public static EquipListEntity Describe(this Call call, OwnedEquipment piece)
    {
        EquipListEntity entity = piece.AsEntity();
        // AsEntity has already set equip_awake_flag for a piece that is ready; this flag also
        // requires that the player can pay the cost.
        entity.can_equip_awake = (piece.IsReadyToAwaken && call.CanPay(EquipmentGrowth.Values.AwakeningCost)).AsFlag();
        return entity;
    }

    /// <summary>The equipment of one of the player's characters.</summary>
    public static EquipListEntity[] WornBy(this Call call, OwnedCharacter owned) =>
        [.. call.Player.Get<EquipmentBook>().WornBy(owned.Id).Select(call.Describe)];

    /// <summary>Any piece, including previews.</summary>
    public static EquipListEntity AsEntity(this OwnedEquipment piece)
    {
        // Exp starts again at each level, so total_exp adds the start of the current level to it.
        // Limit breaks and resonances together choose the ability: 4 and 2 ask for number 6. Both
        // enchant lists are empty until the piece is awakened.
        Equipment kind = piece.Kind;
        return new EquipListEntity
        {
            u_equip_id = piece.Serial,
            equip_id = kind.Id,
            equip_name = kind.Name,
            equip_part = (int)kind.Part,
            equip_type = (int)kind.WeaponKind,
            exclusive_unit_id = kind.Owner,
            exclusive_unit_name = CharacterTable.Find(kind.Owner)?.Name ?? "",
            illust_id = kind.Illust,
            rarity = kind.Rarity,
            limit_break_count = piece.LimitBreaks,
            max_limit_break_count = kind.Grade.MaxLimitBreaks,
            equip_awake_flag = piece.IsReadyToAwaken.AsFlag(),
            is_equip_awake = piece.IsAwakened.AsFlag(),
            resonance_count = piece.Resonance,
            max_resonance_count = kind.MaxResonance,
            lv = piece.Level,
            max_lv = piece.MaxLevel,
            total_exp = kind.Grade.Exp.Start(piece.Level) + piece.Exp,
            current_exp = piece.Exp,
            max_exp = kind.Grade.Exp.Width(piece.Level),
            lock_flg = piece.IsLocked.AsFlag(),
            notice_flg = piece.IsNew.AsFlag(),
            equipped_unit = Wearer(CharacterTable.Find(piece.Wearer)),
            parameter_list = kind.ParametersAt(piece.Level),
            skill_data = kind.AbilityAt(piece.LimitBreaks + piece.Resonance),
            enchant_frame_list = piece.Frames(),
            lottery_skill_enchant_list = [.. piece.Enchants.Select((enchant, i) => Range(enchant.Kind, i + 1))],
            sell_data = { get_currency = piece.SaleCoins, get_coin = piece.SaleMedals },
        };
    }

    /// <summary>
    /// The curve spans the levels up to the last cap, without those from resonance. If that cap is
    /// 80 and resonance has raised a piece to level 90, the curve is asked for 90 with 80 as its
    /// end.
    /// </summary>
    public static EquipParameterListEntity[] ParametersAt(this Equipment kind, int level) =>
        [
            .. kind.Parameters.Select(each => new EquipParameterListEntity
            {
                parameter_type = (int)each.Key,
                parameter_value = each.Value.At(level, kind.Grade.Caps[^1]),
            }),
        ];

    static EquippedUnitEntity Wearer(Character? who) =>
        new()
        {
            unit_id = who?.Id ?? 0,
            character_name = who?.Name ?? "",
            unit_name = who?.Nickname ?? "",
        };

    /// <summary>
    /// Frames are numbered from 1 in the order of the array, as in lottery_skill_enchant_list, so
    /// that the numbers in both lists match.
    /// </summary>
    internal static EquipEnchantFrameEntity[] Frames(this OwnedEquipment piece) =>
        [.. piece.Enchants.Select((enchant, i) => Frame(piece, enchant, i + 1))];

    static EquipEnchantFrameEntity Frame(OwnedEquipment piece, Enchant enchant, int number)
    {
        EnchantKind kind = enchant.Kind;
        // Ordinary frames are open from the awakening on, as no resonance is below 0. The rare one
        // stays closed until the first resonance.
        int opensAt = kind.IsRare ? RareFrameResonance : 0;
        // Power grows in proportion to the value and is cut to a whole number: a power of 200 at
        // the highest value 5 gives 120 for a value of 3. The invariant culture keeps the decimal
        // point in the detail, and a whole value is shown without decimals, as +3.
        return new EquipEnchantFrameEntity
        {
            frame_no = number,
            is_rare = kind.IsRare.AsFlag(),
            release_resonance_count = opensAt,
            is_enchant_release = (piece.Resonance >= opensAt).AsFlag(),
            enchant_data =
            {
                skill_id = kind.Id,
                effect_type = kind.Id,
                effect_rarity = enchant.Tier,
                effect_value = enchant.Value,
                detail = string.Create(CultureInfo.InvariantCulture, $"{kind.Name} +{enchant.Value:0.#}{kind.Unit}"),
                power = (int)(kind.Power * enchant.Value / kind.Most),
            },
        };
    }

    static EquipEnchantFrameSkillEffectEntity Range(EnchantKind kind, int frame) =>
        new() { frame_no = frame, skill_enchant_list = kind.AsRange(isGray: false) };

    /// <summary>
    /// The gauge starts a twentieth of the range below the lowest value: for 2 to 6 that is 1.8. A
    /// kind that isn't bound to a role gets the icon 0.
    /// </summary>
    internal static EquipEnchantSkillEffectEntity AsRange(this EnchantKind kind, bool isGray) =>
        new()
        {
            skill_id = kind.Id,
            icon_id = kind.Icon,
            skill_name = kind.Name,
            skill_effect_unit = kind.Unit,
            min_value = kind.Least,
            // So that the gauge isn't completely empty for the lowest value.
            gauge_min_value = kind.Least - (kind.Most - kind.Least) / 20,
            max_value = kind.Most,
            skill_type_icon_id = (int?)kind.Role ?? 0,
            is_gray_down = isGray.AsFlag(),
        };
}

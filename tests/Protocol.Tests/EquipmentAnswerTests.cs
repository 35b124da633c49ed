/*
 * Feeds JSON answers about equipment to WireJson.Read, with a repository type as its type
 * argument, and compares the typed result with the values written in the text. Each test takes the
 * result member, walks down through nested lists to a record and checks a few fields at once as a
 * tuple. Entity members carry the same names as the JSON keys, so a renamed key and its member
 * have to change together. Some keys are left out of the JSON, and the assertions on them fix what
 * a caller sees when the server sends nothing. The tests share no state and can run in any order.
 */
using Xunit;

namespace VEM.Network.Domain.Tests;

/// <summary>Tests that the server's answers are read correctly.</summary>
public sealed class EquipmentAnswerTests
{
    /// <summary>
    /// Reads one owned piece with its wearer, parameters, enchantments and sale values filled in,
    /// but without skill_data, so one answer covers both sent and missing parts.
    /// </summary>
    [Fact]
    public void Equipment()
    {
        EquipListResultEntity list = WireJson
            .Read<EquipListRepository>(
                """
                {"result":{"max_equip_count":300,"equip_part_list":[{"equip_part":1,"equip_count":1,
                "equip_list":[{"u_equip_id":70001,"equip_id":401,"lock_flg":1,
                "equipped_unit":{"character_name":"リア","unit_name":"星詠み","unit_id":1003},"parameter_list":[{"parameter_type":1,
                "parameter_value":420}],
                "enchant_frame_list":[{"frame_no":1,"is_enchant_release":1,"enchant_data":{"skill_id":5,"effect_value":7.5,
                "effect_type":4000,"power":30}}],
                "lottery_skill_enchant_list":[{"frame_no":1,"skill_enchant_list":{"skill_id":5,"max_value":10,"gauge_min_value":0.5}}],
                "sell_data":{"get_currency":900,"get_coin":2}}]}]}}
                """
            )
            .result;
        EquipListEntity piece = list.equip_part_list[0].equip_list[0];
        Assert.Equal(
            (300, 70001, 401, "リア"),
            (list.max_equip_count, piece.u_equip_id, piece.equip_id, piece.equipped_unit.character_name)
        );
        Assert.Equal(
            (1, 420, 2),
            (piece.parameter_list[0].parameter_type, piece.parameter_list[0].parameter_value, piece.sell_data.get_coin)
        );
        // 7.5 and 0.5 have exact binary forms, so the floats compare equal without a tolerance.
        // Despite its name, skill_enchant_list is a single object in this answer, whereas the
        // answer in Enchantments carries an array under the same key; the two shapes need
        // different entity types.
        Assert.Equal(
            (7.5f, 0.5f),
            (piece.enchant_frame_list[0].enchant_data.effect_value, piece.lottery_skill_enchant_list[0].skill_enchant_list.gauge_min_value)
        );
        // The JSON has no skill_data for this piece, yet the member can be dereferenced: a missing
        // record reads as an object whose skill_id and lv are -1, not as null and not as 0.
        Assert.Equal((-1, -1, ""), (piece.skill_data.skill_id, piece.skill_data.lv, piece.skill_data.skill_detail));
    }

    /// <summary>
    /// Covers four answers about raising a piece: levels, limit breaks, awakening and resonance.
    /// They are independent reads, kept in one test, so a failure in an early one hides the results
    /// of the later ones.
    /// </summary>
    [Fact]
    public void Equipment_growth()
    {
        EquipStrengthenDataResultEntity level = WireJson
            .Read<EquipStrengthenDataRepository>(
                """
                {"result":{"cost_currency_per_exp":3,"lv_list":[{"lv":1},
                {"lv":2,"start_total_exp":100,"diff_parameter_list":[{"parameter_type":1,"diff_parameter_value":7}]}]}}
                """
            )
            .result;
        // The second level is checked because the first one sends nothing but lv. Index 1 gives a
        // start of 100 total experience and a parameter gain of 7.
        Assert.Equal(
            (3, 100, 7),
            (level.cost_currency_per_exp, level.lv_list[1].start_total_exp, level.lv_list[1].diff_parameter_list[0].diff_parameter_value)
        );
        // Level 1 sends no diff_parameter_list, and the member must then be an empty collection,
        // so callers can loop over it without a null check.
        Assert.Empty(level.lv_list[0].diff_parameter_list);

        LimitBreakListEntity step = WireJson
            .Read<EquipBreakLimitDataRepository>(
                """{"result":{"limit_break_list":[{"limit_break_count":1,"max_lv":30,"cost_currency":5000}]}}"""
            )
            .result.limit_break_list[0];
        // The last value comes from no key in the JSON: skill_data is missing from the step, so
        // its skill_id falls back to -1.
        Assert.Equal((1, 30, 5000, -1), (step.limit_break_count, step.max_lv, step.cost_currency, step.skill_data.skill_id));

        EquipAwakeEntity awake = WireJson
            .Read<EquipAwakeDataRepository>(
                """
                {"result":{"equip_awake_data":{"enchant_frame_list":[{"frame_no":1,"enchant_data":{"effect_value":1.5}}],
                "awake_release_item_list":[{"awake_release_item_id":61,"awake_release_item_count":2}]}}}
                """
            )
            .result.equip_awake_data;
        Assert.Equal(
            (1, 1.5f, 2),
            (
                awake.enchant_frame_list[0].frame_no,
                awake.enchant_frame_list[0].enchant_data.effect_value,
                awake.awake_release_item_list[0].awake_release_item_count
            )
        );

        // cost_mtrl_list is one object here, holding the number of pieces and of release items,
        // although the enchantment answer uses the same key for an array of cost rows.
        EquipResonanceEntity resonance = WireJson
            .Read<EquipResonanceDataRepository>(
                """
                {"result":{"equip_resonance_list":[{"resonance_count":2,
                "cost_mtrl_list":{"equip_count":1,"resonance_release_item_count":50}}]}}
                """
            )
            .result.equip_resonance_list[0];
        Assert.Equal(
            (2, 1, 50),
            (resonance.resonance_count, resonance.cost_mtrl_list.equip_count, resonance.cost_mtrl_list.resonance_release_item_count)
        );
    }

    [Fact]
    public void Enchantments()
    {
        EquipEnchantDataResultEntity data = WireJson
            .Read<EquipEnchantDataRepository>(
                """
                {"result":{"have_temp_data":1,"lottery_skill_enchant_list":[{"frame_no":2,
                "skill_enchant_list":[{"skill_id":1,"min_value":0.5},{"skill_id":2,"max_value":12.25}]}],
                "cost_mtrl_list":[{"cost_type":3,"mtrl_data":{"item_id":62,"have_count":40,"cost_count":5},
                "currency_data":{"cost_count":1000}}]}}
                """
            )
            .result;
        // The second candidate sends max_value but no min_value. 12.25 is exact in binary, so it
        // can be compared directly as a float.
        Assert.Equal((1, 12.25f), (data.have_temp_data, data.lottery_skill_enchant_list[0].skill_enchant_list[1].max_value));
        // One cost row carries an item cost and a currency cost side by side: 5 of item 62 and
        // 1000 currency, under the same cost_type.
        EquipEnchantCostMaterialEntity cost = data.cost_mtrl_list[0];
        Assert.Equal((3, 62, 5, 1000), (cost.cost_type, cost.mtrl_data.item_id, cost.mtrl_data.cost_count, cost.currency_data.cost_count));

        // The recovery answer is read into the execution result type, so a change to
        // EquipEnchantExecResultEntity affects this read too.
        EquipEnchantExecResultEntity drawn = WireJson
            .Read<EquipEnchantRecoveryRepository>(
                """
                {"result":{"lottery_enchant_frame_list":[{"frame_no":2,"enchant_data":{"skill_id":9}}],"confirm_popup_flag":1,
                "reset_date":"2027-02-01"}}
                """
            )
            .result;
        Assert.Equal(
            (9, 1, "2027-02-01"),
            (drawn.lottery_enchant_frame_list[0].enchant_data.skill_id, drawn.confirm_popup_flag, drawn.reset_date)
        );
    }

    [Fact]
    public void Worn_equipment()
    {
        EquipListEntity[] worn = WireJson
            .Read<UnitAutoEquipRepository>(
                """{"result":{"equip_data":[{"u_equip_id":5,"equip_part":1},{"u_equip_id":6,"equip_part":3}]}}"""
            )
            .result.equip_data;
        // Projecting to tuples compares the whole sequence, so the number of pieces and their
        // order must match the JSON as well as the values.
        Assert.Equal([(5, 1), (6, 3)], worn.Select(piece => (piece.u_equip_id, piece.equip_part)));
    }
}

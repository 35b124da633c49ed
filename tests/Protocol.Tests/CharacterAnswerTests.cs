/*
 * Reads sample answers about characters, sisters and the ways to strengthen a character, and
 * checks that nested values arrive in the right fields. Each test passes a JSON literal to
 * WireJson.Read with the repository type of one endpoint, takes the result and compares chosen
 * values with the literal. The strengthening answers look alike but differ in shape, above all in
 * rewrite_unit_data, so each is read with its own types. Nothing is shared between the tests, and
 * a literal must be changed together with its assertions.
 */
using Xunit;

namespace VEM.Network.Domain.Tests;

/// <summary>Tests that the server's answers are read correctly.</summary>
public sealed class CharacterAnswerTests
{
    /// <summary>
    /// The first unit is well filled and also carries newer_key, an object that none of the
    /// assertions use and that must not stop the reading. The second is sparse and has explicit
    /// nulls, to show what is left when data is missing.
    /// </summary>
    [Fact]
    public void Characters()
    {
        UnitEntity[] units = WireJson
            .Read<UnitListRepository>(
                """
                {"code":1000,"result":{"unit_list":[{"u_unit_id":7,"unit_id":1014001,"character_name":"ミナ","rarity":3,"camp":2,
                "camp_list":[2,4],"lv":40,"newer_key":{"a":[1]},
                "status_data":{"base_data":{"hp":3000000000,"attack":812,"critical":155},"add_love_lv":{"hp":90}},
                "skill_data":[{"skill_data_type":3,"skill_id":31,"icon_id":305},
                {"skill_data_type":1,"skill_id":11,"cost_ex_gauge":9999,"is_unlock":1}],
                "unique_skill_data":[{"skill_id":51,"is_unlock":0,"unlock_condition":"★4で解放"}],
                "equip_data":[{"u_equip_id":90,"equip_part":1,"skill_data":{"skill_id":8,"lv":2,"skill_detail":"攻撃力上昇"}}],
                "resist_data":{"poison":10,"flostbite":70},"sp_equip_types":[1,3],"tab_batch_data":{"lv_limit_batch":1},
                "buff_effect":[{"effect_type":2,"effect_value":1500}],"exclusive_exchange_shop_data":{"shop_id":12,"product_id":345},
                "strengthen_flag_list":{"core_lv_flag":1},"base_status_data":{"base_data":{"init_ex_gauge":30}}},
                {"unit_id":1015001,"camp_list":null,"status_data":null,
                "specific_gauge_data":{"specific_name":"月光","specific_detail":"満ちると輝く","icon_id":7}}]}}
                """
            )
            .result.unit_list;
        UnitEntity mina = units[0];
        Assert.Equal((7, 1014001, "ミナ", 40), (mina.u_unit_id, mina.unit_id, mina.character_name, mina.lv));
        Assert.Equal([2, 4], mina.camp_list);
        // An HP of 3,000,000,000 does not fit into 32 bits. The 90 comes from add_love_lv, a
        // sibling of base_data with an hp of its own, so the two must not be confused.
        Assert.Equal(
            (3_000_000_000L, 155, 90L),
            (mina.status_data.base_data.hp, mina.status_data.base_data.critical, mina.status_data.add_love_lv.hp)
        );
        // The skills keep the order in which the server sent them, type 3 before type 1; they are
        // not sorted by type or id.
        Assert.Equal([(3, 31), (1, 11)], mina.skill_data.Select(skill => (skill.skill_data_type, skill.skill_id)));
        Assert.Equal("★4で解放", mina.unique_skill_data[0].unlock_condition);
        Assert.Equal((90, "攻撃力上昇"), (mina.equip_data[0].u_equip_id, mina.equip_data[0].skill_data.skill_detail));
        Assert.Equal((10, 70), (mina.resist_data.poison, mina.resist_data.flostbite));
        Assert.Equal((1, 1500), (mina.tab_batch_data.lv_limit_batch, mina.buff_effect[0].effect_value));
        // These values come from three separate objects of the unit. base_status_data has a
        // base_data inside it, just as status_data does, but only the former gives init_ex_gauge
        // in the sample.
        Assert.Equal(
            (345, 1, 30),
            (
                mina.exclusive_exchange_shop_data.product_id,
                mina.strengthen_flag_list.core_lv_flag,
                mina.base_status_data.base_data.init_ex_gauge
            )
        );
        // The first unit has no specific_gauge_data, yet the object exists and only its name is
        // null. In a battle answer the missing object itself is null, so a check for a gauge has
        // to be written differently for the two.
        Assert.Null(mina.specific_gauge_data.specific_name);

        // An explicit null for a list reads as an empty list, the same as a list that was left
        // out.
        Assert.Empty(units[1].camp_list);
        // The null for status_data is replaced by an object down to base_data, so the chain can be
        // followed and ends at 0.
        Assert.Equal(0, units[1].status_data.base_data.hp);
        Assert.Equal(("月光", 7), (units[1].specific_gauge_data.specific_name, units[1].specific_gauge_data.icon_id));
    }

    [Fact]
    public void Sisters()
    {
        RewardSisterListEntity result = WireJson
            .Read<RewardSisterDetailRepository>(
                """
                {"result":{"detail_sister_list":{"shop_id":4,"sister_unit_list":[{"sister_unit_id":2001,"sister_name":"灯台守","is_rental":1,
                "limit_date_text":"あと3日","active_skill_data":{"active_skill_id":61,"lv":1,
                "next_lv_list":[{"lv":2,"is_strengthen":1,"cost_item_list":[{"item_id":9,"cost_count":3,"illust_id":"0123"}]}]},
                "support_skill_data":{"support_skill_id":71,"next_lv_list":[]},
                "extra_support_skill_data":{"extra_support_skill_flg":1,"release_skill_data":{"skill_name":"潮騒"}}},
                {"sister_unit_id":2001}]}}}
                """
            )
            .result;
        SisterEntity sister = result.detail_sister_list.sister_unit_list[0];
        Assert.Equal((2001, "灯台守", 1, "あと3日"), (sister.sister_unit_id, sister.sister_name, sister.is_rental, sister.limit_date_text));
        // Assert.Single fails unless the list has exactly one element, and returns that element
        // for the checks that follow.
        SisterActiveSkillNextLevelData next = Assert.Single(sister.active_skill_data.next_lv_list);
        // The illust_id is text: as a number, "0123" would lose its leading zero.
        Assert.Equal((2, 1, "0123"), (next.lv, next.is_strengthen, next.cost_item_list[0].illust_id));
        Assert.Equal(71, sister.support_skill_data.support_skill_id);
        // The released skill is nested one level deeper than the flag, inside release_skill_data.
        Assert.Equal(
            (1, "潮騒"),
            (sister.extra_support_skill_data.extra_support_skill_flg, sister.extra_support_skill_data.release_skill_data.skill_name)
        );
        // Both entries have the sister_unit_id 2001, and both must survive. The id is therefore no
        // unique key within this list.
        Assert.Equal(2, result.detail_sister_list.sister_unit_list.Length);
    }

    [Fact]
    public void Level_up()
    {
        UnitLvStrengthenExecEntity result = WireJson
            .Read<UnitLvStrengthenExecRepository>(
                """
                {"result":{"rewrite_unit_data":{"lv":12,"status_data":{"base_data":{"attack":300}}},"lv":12,"hp":1000,"hp_love_bonus":50,
                "contents_unlock_condition_text":"3章クリア","lv_list":[{"lv":13,"start_total_exp":5200,"next_lv_exp":600,"diff_hp":12,
                "diff_attack":4}],"mtrl_list":[{"item_id":101,"item_name":"学びの書","have_count":30,"eff_value":1000,"illust_id":"0101"}]}}
                """
            )
            .result;
        // The level 12 stands both directly in the result and in rewrite_unit_data; the one
        // checked here is the direct one.
        Assert.Equal((12, 1000, 50, "3章クリア"), (result.lv, result.hp, result.hp_love_bonus, result.contents_unlock_condition_text));
        LvGrowthEntity row = Assert.Single(result.lv_list);
        // The row describes level 13, the one after the current 12. Its five numbers all differ,
        // so two mixed-up fields would be noticed.
        Assert.Equal((13, 5200, 600, 12, 4), (row.lv, row.start_total_exp, row.next_lv_exp, row.diff_hp, row.diff_attack));
        Assert.Equal(("学びの書", 1000), (result.mtrl_list[0].item_name, result.mtrl_list[0].eff_value));
        // Attack appears only in rewrite_unit_data, where this answer nests it below status_data
        // and base_data.
        Assert.Equal(300, result.rewrite_unit_data.status_data.base_data.attack);
    }

    [Fact]
    public void Limit_release()
    {
        LvLimitDataResultEntity result = WireJson
            .Read<LvLimitDataResultRepository>(
                """
                {"result":{"lv_limit_count":2,"max_lv":60,"lv_limit_list":[{"lv_limit_count":3,"max_lv":70,
                "cost_item_list":[{"item_id":10,"cost_count":5},{"item_id":2001,"cost_count":300}]}],
                "mtrl_list":[{"item_id":10,"rarity":2,"have_count":8}]}}
                """
            )
            .result;
        Assert.Equal((2, 60), (result.lv_limit_count, result.max_lv));
        // The list holds the step after the current one: count 2 with level 60 stands in the
        // result, count 3 with level 70 in the row.
        Assert.Equal((3, 70), (result.lv_limit_list[0].lv_limit_count, result.lv_limit_list[0].max_lv));
        // Comparing pairs in order shows that each count stays with its item, 5 with item 10 and
        // 300 with item 2001.
        Assert.Equal([(10, 5), (2001, 300)], result.lv_limit_list[0].cost_item_list.Select(cost => (cost.item_id, cost.cost_count)));
        Assert.Equal(8, result.mtrl_list[0].have_count);
    }

    [Fact]
    public void Rarity_up()
    {
        RarityUpExecResultEntity result = WireJson
            .Read<RarityUpExecResultRepository>(
                """
                {"result":{"rarity":4,"max_rarity":5,"dialogue":"見ていて!",
                "rarity_list":[{"rarity":5,"diff_hp":120,"cost_item_list":[{"item_id":30,"cost_count":100}]}],
                "unique_skill_data_list":[{"skill_id":5,"skill_lv_list":[{"lv":1,"detail":"HP上昇","cost_item_list":[{"cost_count":20}]}]}],
                "skill_data":[{"icon_id":305,"unlock_rarity":5,"lock_text":"★5で解放"}],
                "rewrite_unit_data":{"rarity":4,"status_data":{"_data":{"hp":1},"_love":{}},"skill_data":{"skill_id":11,"skill_lv":2}}}}
                """
            )
            .result;
        Assert.Equal((4, 5, "見ていて!"), (result.rarity, result.max_rarity, result.dialogue));
        // The result itself has rarity 4, while the row has 5, the next one, with its own cost of
        // 100.
        Assert.Equal(
            (5, 120, 100),
            (result.rarity_list[0].rarity, result.rarity_list[0].diff_hp, result.rarity_list[0].cost_item_list[0].cost_count)
        );
        // Costs of a unique skill hang on each of its levels, so this 20 lies three lists deep and
        // is separate from the 100 above.
        Assert.Equal(20, result.unique_skill_data_list[0].skill_lv_list[0].cost_item_list[0].cost_count);
        Assert.Equal("★5で解放", result.skill_data[0].lock_text);
        // Here skill_data inside rewrite_unit_data is a single object, although the skill_data
        // directly in the result is an array. One type cannot serve for both.
        Assert.Equal((4, 2), (result.rewrite_unit_data.rarity, result.rewrite_unit_data.skill_data.skill_lv));
    }

    [Fact]
    public void Love_level()
    {
        LoveLvUpExecResultEntity result = WireJson
            .Read<LoveLvUpExecResultRepository>(
                """
                {"result":{"love_lv":3,"total_love_exp":450,"love_lv_list":[{"love_lv":0},
                {"love_lv":1,"start_total_love_exp":100,"status":{"hp_bonus_rate":5,"critical_bonus_rate":250},
                "unlock_voice_list":[{"voice_id":"vo_c12","voice_name":"放課後"}],"unlock_adv_list":[{"adv_id":77,"adv_name":"約束"}]}],
                "rewrite_unit_data":{"love_lv":3,"status_data":{"hp":90,"attack":20,"critical":250}}}}
                """
            )
            .result;
        Assert.Equal((3, 450), (result.love_lv, result.total_love_exp));
        // The list starts with level 0, so in this sample the index equals the level and index 1
        // is level 1. The entry before it has nothing but its level.
        LoveLvListEntity row = result.love_lv_list[1];
        Assert.Equal((100, 5, 250), (row.start_total_love_exp, row.status.hp_bonus_rate, row.status.critical_bonus_rate));
        // A voice's id is text, whereas an adv_id is a number.
        Assert.Equal(
            ("vo_c12", 77, "約束"),
            (row.unlock_voice_list[0].voice_id, row.unlock_adv_list[0].adv_id, row.unlock_adv_list[0].adv_name)
        );
        // After a love level-up the status values stand directly in status_data, without the
        // base_data that the level-up answer puts around them.
        Assert.Equal((90, 20), (result.rewrite_unit_data.status_data.hp, result.rewrite_unit_data.status_data.attack));
    }

    [Fact]
    public void Ex_skills()
    {
        ExSkillStrengthenDataResultEntity result = WireJson
            .Read<ExSkillStrengthenDataResultRepository>(
                """
                {"result":{"is_release_contents":1,"skill_data_list":[{"ex_skill_id":11,"ex_skill_name":"流星","ex_skill_lv":9,
                "ex_skill_max_lv":10,"ex_skill_lv_list":[{"ex_skill_lv":10,"ex_skill_name":"流星群","cost_ex_gauge":80,
                "cost_item_list":[{"item_id":40,"cost_count":6}]}],"mtrl_list":[{"item_id":40,"item_name":"星砂"}]},
                {"ex_skill_id":12,"ex_skill_lv_list":[]}]}}
                """
            )
            .result;
        ExSkillDataListEntity first = result.skill_data_list[0];
        Assert.Equal((11, "流星", 9, 10), (first.ex_skill_id, first.ex_skill_name, first.ex_skill_lv, first.ex_skill_max_lv));
        // A level row has a name of its own: the skill is called "流星" at its current level 9, and
        // the row for level 10 says "流星群". Reading the outer name here would fail.
        Assert.Equal(
            ("流星群", 80, 6),
            (
                first.ex_skill_lv_list[0].ex_skill_name,
                first.ex_skill_lv_list[0].cost_ex_gauge,
                first.ex_skill_lv_list[0].cost_item_list[0].cost_count
            )
        );
        Assert.Equal("星砂", first.mtrl_list[0].item_name);
        // The second skill sends an empty list of levels, which must stay empty and not take over
        // rows from the first.
        Assert.Empty(result.skill_data_list[1].ex_skill_lv_list);
    }
}

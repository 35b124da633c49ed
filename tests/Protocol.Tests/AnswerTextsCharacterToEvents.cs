using Xunit;

namespace VEM.Network.Domain.Tests;

/// <summary>
/// Tests of reading one answer of each feature as a server may write it: with keys in any order, unknown keys, missing keys and nulls.
/// </summary>
public class AnswerTextsCharacterToEvents
{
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
        Assert.Equal(
            (3_000_000_000L, 155, 90L),
            (mina.status_data.base_data.hp, mina.status_data.base_data.critical, mina.status_data.add_love_lv.hp)
        );
        Assert.Equal([(3, 31), (1, 11)], mina.skill_data.Select(skill => (skill.skill_data_type, skill.skill_id)));
        Assert.Equal("★4で解放", mina.unique_skill_data[0].unlock_condition);
        Assert.Equal((90, "攻撃力上昇"), (mina.equip_data[0].u_equip_id, mina.equip_data[0].skill_data.skill_detail));
        Assert.Equal((10, 70), (mina.resist_data.poison, mina.resist_data.flostbite));
        Assert.Equal((1, 1500), (mina.tab_batch_data.lv_limit_batch, mina.buff_effect[0].effect_value));
        Assert.Equal(
            (345, 1, 30),
            (
                mina.exclusive_exchange_shop_data.product_id,
                mina.strengthen_flag_list.core_lv_flag,
                mina.base_status_data.base_data.init_ex_gauge
            )
        );
        Assert.Null(mina.specific_gauge_data.specific_name);

        Assert.Empty(units[1].camp_list);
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
        SisterActiveSkillNextLevelData next = Assert.Single(sister.active_skill_data.next_lv_list);
        Assert.Equal((2, 1, "0123"), (next.lv, next.is_strengthen, next.cost_item_list[0].illust_id));
        Assert.Equal(71, sister.support_skill_data.support_skill_id);
        Assert.Equal(
            (1, "潮騒"),
            (sister.extra_support_skill_data.extra_support_skill_flg, sister.extra_support_skill_data.release_skill_data.skill_name)
        );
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
        Assert.Equal((12, 1000, 50, "3章クリア"), (result.lv, result.hp, result.hp_love_bonus, result.contents_unlock_condition_text));
        LvGrowthEntity row = Assert.Single(result.lv_list);
        Assert.Equal((13, 5200, 600, 12, 4), (row.lv, row.start_total_exp, row.next_lv_exp, row.diff_hp, row.diff_attack));
        Assert.Equal(("学びの書", 1000), (result.mtrl_list[0].item_name, result.mtrl_list[0].eff_value));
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
        Assert.Equal((3, 70), (result.lv_limit_list[0].lv_limit_count, result.lv_limit_list[0].max_lv));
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
        Assert.Equal(
            (5, 120, 100),
            (result.rarity_list[0].rarity, result.rarity_list[0].diff_hp, result.rarity_list[0].cost_item_list[0].cost_count)
        );
        Assert.Equal(20, result.unique_skill_data_list[0].skill_lv_list[0].cost_item_list[0].cost_count);
        Assert.Equal("★5で解放", result.skill_data[0].lock_text);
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
        LoveLvListEntity row = result.love_lv_list[1];
        Assert.Equal((100, 5, 250), (row.start_total_love_exp, row.status.hp_bonus_rate, row.status.critical_bonus_rate));
        Assert.Equal(
            ("vo_c12", 77, "約束"),
            (row.unlock_voice_list[0].voice_id, row.unlock_adv_list[0].adv_id, row.unlock_adv_list[0].adv_name)
        );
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
        Assert.Equal(
            ("流星群", 80, 6),
            (
                first.ex_skill_lv_list[0].ex_skill_name,
                first.ex_skill_lv_list[0].cost_ex_gauge,
                first.ex_skill_lv_list[0].cost_item_list[0].cost_count
            )
        );
        Assert.Equal("星砂", first.mtrl_list[0].item_name);
        Assert.Empty(result.skill_data_list[1].ex_skill_lv_list);
    }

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
        Assert.Equal(
            (3, 100, 7),
            (level.cost_currency_per_exp, level.lv_list[1].start_total_exp, level.lv_list[1].diff_parameter_list[0].diff_parameter_value)
        );
        Assert.Empty(level.lv_list[0].diff_parameter_list);

        LimitBreakListEntity step = WireJson
            .Read<EquipBreakLimitDataRepository>(
                """{"result":{"limit_break_list":[{"limit_break_count":1,"max_lv":30,"cost_currency":5000}]}}"""
            )
            .result.limit_break_list[0];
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
        Assert.Equal((1, 12.25f), (data.have_temp_data, data.lottery_skill_enchant_list[0].skill_enchant_list[1].max_value));
        EquipEnchantCostMaterialEntity cost = data.cost_mtrl_list[0];
        Assert.Equal((3, 62, 5, 1000), (cost.cost_type, cost.mtrl_data.item_id, cost.mtrl_data.cost_count, cost.currency_data.cost_count));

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
        Assert.Equal([(5, 1), (6, 3)], worn.Select(piece => (piece.u_equip_id, piece.equip_part)));
    }

    [Fact]
    public void Gacha_lineup()
    {
        GachaListResultEntity result = WireJson
            .Read<GachaListRepository>(
                """
                {"result":{"gacha_list":[{"gacha_id":12,"gacha_type":4,"period_data":{"end_date":"2027-01-31 23:59:59"},
                "gacha_point_data":{"item_id":8},"trade_list":[{"trade_id":3,"gacha_count":10,"cost_count":3000,"button_name":"10回"},
                {"trade_id":4,"stock_count":1}],"pick_up_unit_list":[{"unit_id":1014001}],
                "select_unit_list":[{"unit_id":1015001,"camp_list":[1],"start_date":"2026-12-01"}]}],
                "cost_item_list":[{"cost_type":1,"item_type":99,"item_count":500}],
                "change_item_popup_data":[{"item_id":70,"change_item_count":3}],
                "gacha_stamp_card_list":[{"gacha_stamp_card_id":2,"stamp_count":6,
                "stamp_list":[{"stamp_no":5,"reward_list":[{"reward_type":3,"equip_data":{"lv":20}}]}]}]}}
                """
            )
            .result;
        GachaDataEntity gacha = result.gacha_list[0];
        Assert.Equal((12, 4, "2027-01-31 23:59:59"), (gacha.gacha_id, gacha.gacha_type, gacha.period_data.end_date));
        Assert.Equal(-1, gacha.gacha_point_data.item_count);
        Assert.Equal([(3, -1), (4, 1)], gacha.trade_list.Select(trade => (trade.trade_id, trade.stock_count)));
        Assert.Equal((1014001, 1015001), (gacha.pick_up_unit_list[0].unit_id, gacha.select_unit_list[0].unit_id));
        Assert.Equal((99, 3), (result.cost_item_list[0].item_type, result.change_item_popup_data[0].change_item_count));
        Assert.Equal(20, result.gacha_stamp_card_list[0].stamp_list[0].reward_list[0].equip_data!.lv);
    }

    [Fact]
    public void Gacha_information()
    {
        GachaCountByDetails rate = WireJson
            .Read<GachaRateRepository>(
                """
                {"result":{"rate_list":[{"step_count":1,"step_by_details":[{"count":10,
                "count_by_details":[{"rarity":3,"rarity_rate":2.5,"unit_list":[{"unit_id":1014001,"pick_up_flg":1,"rate":0.75}]}]}]}]}}
                """
            )
            .result.rate_list[0]
            .step_by_details[0]
            .count_by_details[0];
        Assert.Equal((3, 2.5f, 0.75f), (rate.rarity, rate.rarity_rate, rate.unit_list[0].rate));

        GachaDetailResultEntity detail = WireJson
            .Read<GachaDetailRepository>(
                """
                {"result":{"detail_url":"/gacha/12","shop_period_data":{"start_date":"2027-01-01"},
                "extra_list":[{"step_count":2,"item_list":[{"item_id":8,"item_rarity":3}]}]}}
                """
            )
            .result;
        Assert.Equal(
            ("/gacha/12", "2027-01-01", 3),
            (detail.detail_url, detail.shop_period_data.start_date, detail.extra_list[0].item_list[0].item_rarity)
        );

        GachaHistoryEntity draw = WireJson
            .Read<GachaHistoryRepository>(
                """
                {"result":{"gacha_history_list":[{"hst_date":"2027-01-02 10:00",
                "emission_unit_list":[{"rarity":3,"character_name":"ミナ"}]}]}}
                """
            )
            .result.gacha_history_list[0];
        Assert.Equal(("2027-01-02 10:00", "ミナ"), (draw.hst_date, draw.emission_unit_list[0].character_name));
    }

    [Fact]
    public void Gacha_draw()
    {
        GachaExecutionResultEntity result = WireJson
            .Read<GachaExecutionRepository>(
                """
                {"result":{"emission_list":[{"unit_id":1014001,"unit_illust_id":"1014001","is_new":1,"item_illust_id":""},
                {"unit_id":1015001,"item_id":30,"item_count":20,"item_illust_id":"0030"}],"extra_list":[{"item_id":8,"item_count":1}],
                "repeat_data":[{"gacha_id":12,"trade_list":[{"trade_id":3}]}],"gacha_point_data":{"gacha_point_id":8},
                "gacha_movie_data":{"base_url":"movie/","file_list":["a1","b2"],"cut_in_pattern":2},"gacha_stamp_card":{"stamp_count":7},
                "footer_gacha_data":{"gacha_badge":1}}}
                """
            )
            .result;
        Assert.Equal([(1, ""), (0, "0030")], result.emission_list.Select(drawn => (drawn.is_new, drawn.item_illust_id)));
        Assert.Equal((-1, -1), (result.gacha_point_data.before_gacha_point, result.gacha_point_data.after_gacha_point));
        Assert.Equal(["a1", "b2"], result.gacha_movie_data.file_list);
        Assert.Equal(
            (8, 3, 7, 1),
            (
                result.extra_list[0].item_id,
                result.repeat_data[0].trade_list[0].trade_id,
                result.gacha_stamp_card.stamp_count,
                result.footer_gacha_data.gacha_badge
            )
        );
    }

    [Fact]
    public void Patrols()
    {
        SearchQuestListContentsListEntity contents = WireJson
            .Read<SearchQuestListRepository>(
                """
                {"result":{"contents_list":[{"quest_type":201,"is_unlock":1,"effective_count":2,"limit_count":3,"remain_recovery_count":5,
                "recovery_data":{"item_id":81,"name":"巡回許可証","recovery_effective_count":3},"campaign_list":[{"campaign_id":1}],
                "quest_list":[{"quest_id":20101,"stage_list":[{"stage_id":2010101,"is_clear":1}]}]}]}}
                """
            )
            .result.contents_list[0];
        Assert.Equal((201, 2, 3, 5), (contents.quest_type, contents.effective_count, contents.limit_count, contents.remain_recovery_count));
        Assert.Equal(("巡回許可証", 3), (contents.recovery_data.name, contents.recovery_data.recovery_effective_count));
        Assert.Equal(2010101, contents.quest_list[0].stage_list[0].stage_id);

        QuestDailySkipDataEntity skip = WireJson
            .Read<QuestDailySkipDataRepository>(
                """
                {"result":{"max_skip_count":15,"campaign_list":["報酬2倍"],
                "quest_list":[{"quest_type":700,"quest_no":4,"stage_id":7000401,"skip_count":3}],
                "sister_unit_list":[{"sister_unit_id":2001,"is_apply":1}]}}
                """
            )
            .result;
        Assert.Equal(
            (15, "報酬2倍", 4, 3, 1),
            (
                skip.max_skip_count,
                skip.campaign_list[0],
                skip.quest_list[0].quest_no,
                skip.quest_list[0].skip_count,
                skip.sister_unit_list[0].is_apply
            )
        );
    }

    [Fact]
    public void Towers()
    {
        FinisTowerListEntity tower = WireJson
            .Read<FinisTowerListRepository>(
                """{"result":{"tower_list":[{"challenge_floor":21,"is_unlock":1},{"unlock_condition":"30Fで解放","campaign_list":null}]}}"""
            )
            .result.tower_list[1];
        Assert.Equal("30Fで解放", tower.unlock_condition);
        Assert.Empty(tower.campaign_list);

        FinisQuestStageListResultEntity result = WireJson
            .Read<FinisQuestStageListRepository>(
                """
                {"result":{"effective_count":3,"limit_count":5,
                "stage_list":[{"stage_no":1,"stage_id":40000001,"highest_rank":103,
                "stage_reward_list":[{"condition_rank":101,"condition_score":9000,"reward_type":3,"reward_name":"樫の杖",
                "equip_data":{"lv":10}}],"enemy_list":[{"character_name":"影","is_first_view":1,
                "status_data":{"base_data":{"hp":4000000000}}}],
                "stage_field_effect_list":[{"wave":1,"field_effect_list":[{"field_effect_id":6}]}]},{"stage_no":2}],
                "next_reward":{"remain_value":1200},"reward_list":[{"achieved_reward_type":1,"achieved_value":8800,
                "achieved_list":[{"achieved_id":4,"need_value":10000,"reward_count":50}]}],"get_reward_achieved_ids":[3],
                "event_period_data":{"end_date":"2027-01-31 23:59:59"},"event_pattern":2}}
                """
            )
            .result;
        FinisQuestStageListEntity floor = result.stage_list[0];
        FinisQuestStageRewardListEntity reward = floor.stage_reward_list[0];
        Assert.Equal((3, 5, 40000001, 103), (result.effective_count, result.limit_count, floor.stage_id, floor.highest_rank));
        Assert.Equal((101, 9000, "樫の杖", 10), (reward.condition_rank, reward.condition_score, reward.reward_name, reward.equip_data!.lv));
        Assert.Equal(
            ("影", 1, 4_000_000_000L),
            (floor.enemy_list[0].character_name, floor.enemy_list[0].is_first_view, floor.enemy_list[0].status_data.base_data.hp)
        );
        Assert.Equal(6, floor.stage_field_effect_list[0].field_effect_list[0].field_effect_id);
        Assert.Empty(result.stage_list[1].stage_reward_list);
        Assert.Equal(
            (1200, 10000, 50),
            (
                result.next_reward.remain_value,
                result.reward_list[0].achieved_list[0].need_value,
                result.reward_list[0].achieved_list[0].reward_count
            )
        );
        Assert.Equal([3], result.get_reward_achieved_ids);
        Assert.Equal((2, "2027-01-31 23:59:59"), (result.event_pattern, result.event_period_data.end_date));
    }

    [Fact]
    public void Events()
    {
        QuestEventDataEntity listed = WireJson
            .Read<QuestEventListRepository>(
                """
                {"result":{"event_list":[{"quest_type":2000,"quest_id":2001,"banner_id":"spring","event_status":2,"end_date_text":"本日まで",
                "event_pattern":1}]}}
                """
            )
            .result.event_list[0];
        Assert.Equal(
            (2000, 2001, "spring", 2, "本日まで", 1),
            (listed.quest_type, listed.quest_id, listed.banner_id, listed.event_status, listed.end_date_text, listed.event_pattern)
        );
    }

    [Fact]
    public void Story_event()
    {
        StoryEventTopEntity top = WireJson
            .Read<StoryEventTopRepository>(
                """
                {"result":{"quest_id":2001,"event_item_data_list":[{"item_id":501,"have_count":40}],
                "boss_ticket_data":{"item_id":502,"have_count":2},
                "effect_unit_list":[{"unit_id":1014001,"effect_rate_text":"+50%","target_item_list":[{"item_id":501,"effect_rate":50}]}],
                "play_scenario":{"adv_file_name":"spring_01"},"unlock_adv_group_list":[{"banner_id":3,"quest_id":2000}],
                "event_top_unit":{"unit_id":1014001,"x_coordinate":-120,"scale":85,
                "voice_list":[{"voice_file_id":"vo_c01","expression_id":-1}]},
                "normal_stage_list":[{"class_type":1,"stage_list":[{"stage_id":200101}]},{"class_type":2,"is_unlock":0}],
                "boss_stage_data":{"stage_list":[{"stage_id":200190,"is_special":1,"hp":300,"max_hp":900,
                "cost_item_data":{"item_id":502,"cost_count":1}}]}}}
                """
            )
            .result;
        Assert.Equal(
            (40, 2, 50),
            (
                top.event_item_data_list[0].have_count,
                top.boss_ticket_data.have_count,
                top.effect_unit_list[0].target_item_list[0].effect_rate
            )
        );
        Assert.Equal(("spring_01", 2000), (top.play_scenario.adv_file_name, top.unlock_adv_group_list[0].quest_id));
        Assert.Equal(
            (-120, 85, -1),
            (top.event_top_unit.x_coordinate, top.event_top_unit.scale, top.event_top_unit.voice_list[0].expression_id)
        );
        Assert.Equal(200101, top.normal_stage_list[0].stage_list[0].stage_id);
        EventBossStageListEntity boss = top.boss_stage_data.stage_list[0];
        Assert.Equal((1, 300, 900, 1), (boss.is_special, boss.hp, boss.max_hp, boss.cost_item_data.cost_count));
    }

    [Fact]
    public void Boss_rush()
    {
        BossRushStageDataEntity tab = WireJson
            .Read<BossRushEventTopRepository>(
                """
                {"result":{"event_pattern":4,"stage_data":[{"tab_name":"挑戦",
                "stage_list":[{"stage_id":6101,"boss_name":"古竜","highest_total_damage":12000000000,
                "hp_step_data":[{"step":1,"need_total_damage":5000000000,"is_reach":1}],"battle_ct":300}],
                "reward_list":[{"class_type":1}]}]}}
                """
            )
            .result.stage_data[0];
        BossRushStageListEntity stage = tab.stage_list[0];
        Assert.Equal(("挑戦", "古竜", 12_000_000_000L, 300), (tab.tab_name, stage.boss_name, stage.highest_total_damage, stage.battle_ct));
        Assert.Equal((5_000_000_000L, 1), (stage.hp_step_data[0].need_total_damage, tab.reward_list[0].class_type));
    }

    [Fact]
    public void Subdue_event()
    {
        SubdueEventTopEntity top = WireJson
            .Read<SubdueEventTopRepository>(
                """
                {"result":{"exchange_item_data":{"item_id":510,"have_count":77},"challenge_stage_id":-1,"subjugation_count":-1,
                "all_subjugation_count":120000,"stage_list":[{"enemy_data":{"character_name":"嵐の主","hp":10,"max_hp":40,"scale":150},
                "stage_data":{"stage_no":30,"cost_item_data":{"cost_count":2,"max_have_count":99}}}],
                "subjugation_reward_list":[{"achieved_value":4000000000,
                "achieved_list":[{"achieved_id":9,"need_value":5000000000,"end_date":"2027-03-01"}]}],
                "damage_challenge_stage_data":[{"stage_data":{"stage_id":3099,"highest_total_damage":7000000000,"battle_ct":200,
                "hp_step_data":[{"step":2}]}}]}}
                """
            )
            .result;
        Assert.Equal(
            (77, -1, -1, 120000),
            (top.exchange_item_data.have_count, top.challenge_stage_id, top.subjugation_count, top.all_subjugation_count)
        );
        SubdueEventStageListEntity stage = top.stage_list[0];
        Assert.Equal(("嵐の主", 40, 150), (stage.enemy_data.character_name, stage.enemy_data.max_hp, stage.enemy_data.scale));
        Assert.Equal(
            (30, 2, 99),
            (stage.stage_data.stage_no, stage.stage_data.cost_item_data.cost_count, stage.stage_data.cost_item_data.max_have_count)
        );
        Assert.Equal(
            (4_000_000_000L, 5_000_000_000L),
            (top.subjugation_reward_list[0].achieved_value, top.subjugation_reward_list[0].achieved_list[0].need_value)
        );
        EventDamageChallengeStageDataEntity challenge = top.damage_challenge_stage_data[0].stage_data;
        Assert.Equal(
            (3099, 7_000_000_000L, 200, 2),
            (challenge.stage_id, challenge.highest_total_damage, challenge.battle_ct, challenge.hp_step_data[0].step)
        );

        EventStageDetailEntity detail = WireJson
            .Read<SubdueEventStageDetailRepository>(
                """{"result":{"stage_id":3001,"cost_stamina":10,"battle_ct":200,"hp_step_reward_list":[{"class_type":1}]}}"""
            )
            .result;
        Assert.Equal(
            (3001, 10, 200, 1),
            (detail.stage_id, detail.cost_stamina, detail.battle_ct, detail.hp_step_reward_list[0].class_type)
        );
    }
}

/*
 * Feeds hand-written JSON answers for battle start, battle end and battle skip through
 * WireJson.Read and compares picked fields of the resulting record trees with the values in the
 * text. Each call names a repository type as the shape of the whole answer, and the test goes on
 * with its result. The methods share no state, so they can run in any order. A JSON literal and
 * the assertions below it form a pair: a value changed in one has to change in the other.
 */
using Xunit;

namespace VEM.Network.Domain.Tests;

/// <summary>Tests that the server's answers are read correctly.</summary>
public sealed class BattleAnswerTests
{
    [Fact]
    public void Battle_start()
    {
        BattleStartResultEntity battle = WireJson
            .Read<BattleStartRepository>(
                """
                {"result":{"stage_name":"門の前で","battle_mode":2,"battle_seed":-1234567,
                "wave_list":[{"wave":1,"limit_turn":300,"is_boss":1,"enemy_team_hp":9000000000,
                "enemy_team_position_list":[{"entry_line":5,"entry_no":1,"unit_key":"e1"}]}],
                "player_unit_list":[{"unit_key":"p1","unit_id":1003,"skill_data":[{"m_skill_id":7,"skill_data_type":1,
                "effect_id_main":"fx_07","trigger":{"type":5,"value_3":2},
                "skill_effect":[{"effect_type":3,"effect_target_value_2":8}],"increase":[{"condition_type":1,"value_2":40}]}],
                "resist_data":{"flostbite":20},
                "specific_gauge_data":{"gauge_count":5,"increase":[{"condition_type":2,"value":1}],"decrease":[{"value":3}]}}],
                "enemy_unit_list":[{"unit_key":"e1","unit_type":2,"weak_gauge_data_list":[{"gauge_count":5000000000,
                "trigger":[{"warning_trigger_value_3":6000000000}],
                "great_technique_trigger":[{"great_technique_trigger_type":4}]}]}],
                "ai_list":[{"ai_type":3,"action_pattern_list":[{"action_pattern":1,"action_list":[{"priority":1,"skill_rate_2":30}]}]}],
                "def_type_correction_list":{"rush_retention_rate":50},
                "stage_field_effect_list":[{"wave":1},{"wave":2,"field_effect_list":[{"icon_id":1001,"target_type":2,
                "effect_value_3":9}]}]}}
                """
            )
            .result;
        // The seed is negative and the team's HP of 9,000,000,000 is above 2,147,483,647, so this
        // fails if the seed loses its sign or the HP is held in 32 bits.
        Assert.Equal((2, -1234567, 9_000_000_000), (battle.battle_mode, battle.battle_seed, battle.wave_list[0].enemy_team_hp));
        Assert.Equal(
            (5, "e1"),
            (battle.wave_list[0].enemy_team_position_list[0].entry_line, battle.wave_list[0].enemy_team_position_list[0].unit_key)
        );
        BattleStartUnitListEntity character = battle.player_unit_list[0];
        BattleStartSkillDatumEntity skill = character.skill_data[0];
        // The values lie at different depths: "fx_07" on the skill itself, 2 in its single trigger
        // object, 8 and 40 in the first elements of two arrays. A skill's trigger is one object,
        // whereas the weak gauge further down has an array under the same key.
        Assert.Equal(
            ("fx_07", 2, 8, 40),
            (skill.effect_id_main, skill.trigger.value_3, skill.skill_effect[0].effect_target_value_2, skill.increase[0].value_2)
        );
        // The sample puts 1 in increase and 3 in decrease, so the expected 3 shows that the two
        // lists are not mixed up. The ! only quiets the compiler; a gauge that was not read would
        // still end the test with an exception.
        Assert.Equal(
            (20, 5, 3),
            (character.resist_data.flostbite, character.specific_gauge_data!.gauge_count, character.specific_gauge_data.decrease[0].value)
        );
        BattleStartWeakGaugeData gauge = battle.enemy_unit_list[0].weak_gauge_data_list[0];
        // Both gauge numbers need 64 bits, although the gauge_count of specific_gauge_data above
        // is just 5.
        Assert.Equal(
            (5_000_000_000, 6_000_000_000, 4),
            (gauge.gauge_count, gauge.trigger[0].warning_trigger_value_3, gauge.great_technique_trigger[0].great_technique_trigger_type)
        );
        // Enemy e1 has no specific_gauge_data in the JSON, and that absence has to remain visible
        // as null.
        Assert.Null(battle.enemy_unit_list[0].specific_gauge_data);
        Assert.Equal(30, battle.ai_list[0].action_pattern_list[0].action_list[0].skill_rate_2);
        Assert.Equal(50, battle.def_type_correction_list.rush_retention_rate);
        // The first entry carries only its wave. Its missing list has to be empty and not null, so
        // that callers can loop over it without a check.
        Assert.Empty(battle.stage_field_effect_list[0].field_effect_list);
        Assert.Equal(
            (2, 9),
            (
                battle.stage_field_effect_list[1].field_effect_list[0].target_type,
                battle.stage_field_effect_list[1].field_effect_list[0].effect_value_3
            )
        );
        // The key player_sister_list does not occur in the JSON at all, and still the list can be
        // used.
        Assert.Empty(battle.player_sister_list);
    }

    [Fact]
    public void Battle_end_and_skip()
    {
        BattleEndResultEntity end = WireJson
            .Read<BattleEndRepository>(
                """
                {"code":1000,"result":{"battle_result_type":1,"battle_result_data":{"unit_data":[{"entry_line":2,
                "before":{"lv":10},"after":{"lv":11,"is_max_love_lv":1}}],
                "user_data":{"before":{"rank":5,"stamina":40},"after":{"rank":6,"stamina":130}},
                "max_stage_rank_condition_list":[{"detail":"全員生存","is_clear":1}],"score_detail":[{"condition_type":3,
                "condition_value":7000000000,"point":250}],
                "get_reward_list":{"first_only":[],"drop":[{"reward_type":3,"reward_id":401,"is_effect":1}]},
                "retry_data":{"stage_id":10101,"cost_stamina":12,"cost_item_data":{"item_id":9,"have_count":3}},
                "my_ranking":{"rank":17,"wave_list":[{"wave":1,"score":300}]},"total_damage":8000000000,"hp_step_data":[{"step":2,
                "need_total_damage":6000000000,"is_reach":1}]}}}
                """
            )
            .result;
        BattleEndBattleResultDataEntity data = end.battle_result_data;
        Assert.Equal(
            (1, 10, 11, 1),
            (end.battle_result_type, data.unit_data[0].before.lv, data.unit_data[0].after.lv, data.unit_data[0].after.is_max_love_lv)
        );
        // Rank is taken from before (5, not 6) and stamina from after (130, not 40), so swapping
        // the two halves would break both values.
        Assert.Equal((5, 130), (data.user_data.before.rank, data.user_data.after.stamina));
        Assert.Equal((7_000_000_000, 250), (data.score_detail[0].condition_value, data.score_detail[0].point));
        Assert.Equal((401, 3), (data.get_reward_list.drop[0].reward_id, data.retry_data.cost_item_data.have_count));
        // Damage totals go beyond 32 bits as well, while the rank and the wave's score stay small.
        Assert.Equal(
            (17, 300, 8_000_000_000, 6_000_000_000),
            (data.my_ranking!.rank, data.my_ranking.wave_list[0].score, data.total_damage, data.hp_step_data[0].need_total_damage)
        );
        // The sample leaves theme_event_data out, so it is null, whereas my_ranking was sent and
        // could be read above.
        Assert.Null(data.theme_event_data);

        BattleSkipResultEntity skip = WireJson
            .Read<BattleSkipRepository>(
                """
                {"result":{"get_user_exp":36,"currency_detail":{"item_name":"ルーン","have_count":1200},
                "user_data":{"after":{"rank":7}},"drop_reward_list":[{"reward_id":20}]}}
                """
            )
            .result;
        // The skip answer sends only the after half of user_data, so the rank of 7 must be found
        // without a before beside it.
        Assert.Equal(
            (36, "ルーン", 7, 20),
            (skip.get_user_exp, skip.currency_detail.item_name, skip.user_data.after.rank, skip.drop_reward_list[0].reward_id)
        );
    }
}

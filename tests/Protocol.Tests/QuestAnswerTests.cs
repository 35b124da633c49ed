/*
 * Checks the reading of quest, patrol and tower answers, whose nesting runs from result through
 * lists down to single stages, rewards and enemies. Each test reads its own literals and compares
 * values picked by index. Besides plain values, the tests fix what happens to null and missing
 * keys: some lists become empty, while an optional object stays null. They also hold enemy hit
 * points above the range of int.
 */
using Xunit;

namespace VEM.Network.Domain.Tests;

/// <summary>Tests that the server's answers are read correctly.</summary>
public sealed class QuestAnswerTests
{
    [Fact]
    public void Quests()
    {
        QuestTopResultEntity top = WireJson
            .Read<QuestTopRepository>(
                """
                {"result":{"main":{"is_unlock":1,"campaign_list":[{"campaign_id":4,"target_quest_id_list":[101,102],"name":"経験値2倍"}]},
                "events":{"is_unlock":1,"is_batch":1,"end_date_text":"12/1まで","event_status":2}}}
                """
            )
            .result;
        // The ids are compared as a sequence, so their order counts: 102 before 101 would fail.
        Assert.Equal([101, 102], top.main.campaign_list[0].target_quest_id_list);
        // main and events are separate objects under result, and both carry is_unlock. Only events
        // has the end text and status checked here.
        Assert.Equal((1, "12/1まで", 2), (top.events.is_batch, top.events.end_date_text, top.events.event_status));

        QuestStageListResultEntity main = WireJson
            .Read<QuestStageListRepository>(
                """
                {"result":{"contents_list":[{"class_type":1,"is_unlock":1,"quest_list":[{"quest_id":101,"quest_progress":60,
                "stage_list":[{"stage_id":10101,"stage_name":"門の前で","cost_item_data":{"item_id":9,"cost_count":1,"have_count":4}}]}]}],
                "unlock_list":[{"name":"塔","move_type":11,"move_value_1":2}]}}
                """
            )
            .result;
        StageListEntity stage = main.contents_list[0].quest_list[0].stage_list[0];
        // have_count is 4 and cost_count is 1, so the amount owned cannot be mistaken for the
        // price. The stage is reached through contents, quest and stage lists.
        Assert.Equal((10101, "門の前で", 4), (stage.stage_id, stage.stage_name, stage.cost_item_data.have_count));
        // unlock_list sits beside contents_list, not inside a stage, so it is read from main.
        Assert.Equal(("塔", 11, 2), (main.unlock_list[0].name, main.unlock_list[0].move_type, main.unlock_list[0].move_value_1));

        QuestStageDetailResultEntity detail = WireJson
            .Read<QuestStageDetailRepository>(
                """
                {"result":{"stage_id":10101,"hint_attr_type":[2,3],"cost_stamina":12,
                "skip_data":null,"stage_rank_condition_list":[{"rank":3,"detail":"10ターン以内"}],
                "reward_list":{"first_only":[{"reward_type":2,"reward_id":1003,"is_receive":1}],"drop":[{"reward_type":1,"reward_id":20}]},
                "enemy_list":[{"unit_name":"霧の狼","is_boss":1,"status_data":{"base_data":{"hp":4000000000}}}]}}
                """
            )
            .result;
        // Despite its singular name, hint_attr_type is an array and needs a list field.
        Assert.Equal([2, 3], detail.hint_attr_type);
        // reward_list is an object here, with the lists first_only and drop, and not an array as
        // its name suggests. The ids 1003 and 20 show that neither list fills the other.
        Assert.Equal(
            ("10ターン以内", 1003, 20),
            (detail.stage_rank_condition_list[0].detail, detail.reward_list.first_only[0].reward_id, detail.reward_list.drop[0].reward_id)
        );
        // The value 4,000,000,000 exceeds the int maximum of 2,147,483,647, so hp needs a 64-bit
        // field. Narrowing it to int would break this read.
        Assert.Equal(("霧の狼", 4_000_000_000), (detail.enemy_list[0].unit_name, detail.enemy_list[0].status_data.base_data.hp));
        // An explicit null stays null for this optional object, so users of skip_data must check
        // for it.
        Assert.Null(detail.skip_data);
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
        // The four numbers differ, so this one tuple tells the three counts apart.
        // remain_recovery_count belongs to the contents entry, while recovery_effective_count
        // below belongs to recovery_data.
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
        // campaign_list holds plain texts here, whereas the patrol list above has objects under
        // the same key. Sharing one record type between these answers would therefore fail.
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
        // The second tower is picked because it lacks challenge_floor and has a null list, so it
        // tests the sparse case.
        FinisTowerListEntity tower = WireJson
            .Read<FinisTowerListRepository>(
                """{"result":{"tower_list":[{"challenge_floor":21,"is_unlock":1},{"unlock_condition":"30Fで解放","campaign_list":null}]}}"""
            )
            .result.tower_list[1];
        Assert.Equal("30Fで解放", tower.unlock_condition);
        // A null campaign_list must arrive as an empty list, so that it can be looped over without
        // a null check. This differs from skip_data, where null is kept.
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
        // The result has its own counts, while stage_id and highest_rank come from the first
        // floor.
        Assert.Equal((3, 5, 40000001, 103), (result.effective_count, result.limit_count, floor.stage_id, floor.highest_rank));
        // condition_rank 101 is what the reward asks for, and highest_rank 103 above is what the
        // floor reports. They are separate fields on separate levels.
        Assert.Equal((101, 9000, "樫の杖", 10), (reward.condition_rank, reward.condition_score, reward.reward_name, reward.equip_data!.lv));
        // The L suffix makes the expected number a long, because 4,000,000,000 does not fit an
        // int.
        Assert.Equal(
            ("影", 1, 4_000_000_000L),
            (floor.enemy_list[0].character_name, floor.enemy_list[0].is_first_view, floor.enemy_list[0].status_data.base_data.hp)
        );
        // Field effects are grouped by wave, so the list appears twice on the path: first the wave
        // entry, then the effect within it.
        Assert.Equal(6, floor.stage_field_effect_list[0].field_effect_list[0].field_effect_id);
        // The second floor has only stage_no. Its missing stage_reward_list must be empty and not
        // null, just like a list sent as null.
        Assert.Empty(result.stage_list[1].stage_reward_list);
        // achieved_value 8800 and remain_value 1200 add up to need_value 10000 in this sample, but
        // each is read from its own key.
        Assert.Equal(
            (1200, 10000, 50),
            (
                result.next_reward.remain_value,
                result.reward_list[0].achieved_list[0].need_value,
                result.reward_list[0].achieved_list[0].reward_count
            )
        );
        // This is a bare array of ids, so its entries are numbers and not objects.
        Assert.Equal([3], result.get_reward_achieved_ids);
        // end_date is kept as text exactly as sent, with no conversion to a date or time zone.
        Assert.Equal((2, "2027-01-31 23:59:59"), (result.event_pattern, result.event_period_data.end_date));
    }
}

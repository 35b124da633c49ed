/*
 * Checks how WireJson.Read turns JSON about missions, login bonuses and trophies into nested
 * records. Each test reads its own literal, walks from result down to one entry, and compares
 * several fields as a tuple. The tests share no state, so they can run in any order. The literals
 * leave out many keys, so some assertions rest on the values a record has before reading.
 */
using Xunit;

namespace VEM.Network.Domain.Tests;

/// <summary>Tests that the server's answers are read correctly.</summary>
public sealed class MissionsAnswerTests
{
    [Fact]
    public void Missions()
    {
        var list = WireJson
            .Read<MissionListRepository>(
                """
                {"result":{"is_bulk_receive":1,"mission_tab_list":[{"mission_group_id":1,"tab_name":"デイリー","mission_stamp":"stamp_2",
                "mission_list":[{"mission_id":5,"achievement_value":10,"progress_value":4,"move_type":3,"move_value_3":9,
                "reward_list":[{"reward_id":1,"reward_count":50}]}]}],
                "special_mission_tab":{"mission_group_list":[{"mission_group_id":30,"mission_count":8,"mission_clear_count":6}]}}}
                """
            )
            .result;
        MissionDataEntity mission = list.mission_tab_list[0].mission_list[0];
        // The JSON has no season_pass key, so both the object and its -1 must come from the record
        // itself. If the object stayed null, this line would throw.
        Assert.Equal(-1, list.season_pass.season_pass_id);
        // The four numbers differ from each other, so two swapped fields would show. The JSON
        // gives move_value_3 without any lower-numbered move value, so 9 must be matched by key.
        Assert.Equal((10, 4, 3, 9), (mission.achievement_value, mission.progress_value, mission.move_type, mission.move_value_3));
        Assert.Equal(50, mission.reward_list[0].reward_count);
        // These groups hang under a single special_mission_tab object, not under the list of tabs
        // used above. The counts 8 and 6 differ, so total and cleared cannot be confused
        // unnoticed.
        Assert.Equal(
            (8, 6),
            (
                list.special_mission_tab.mission_group_list[0].mission_count,
                list.special_mission_tab.mission_group_list[0].mission_clear_count
            )
        );

        // This answer carries the tab list again beside the rewards. Its two flags differ,
        // is_item_count_limit being 1 and is_bulk_receive 0, so reading one for the other would
        // fail.
        var received = WireJson
            .Read<EventQuestMissionReciveRepository>(
                """{"result":{"is_item_count_limit":1,"reward_list":[],"is_bulk_receive":0,"mission_tab_list":[{"tab_name":"期間限定"}]}}"""
            )
            .result;
        Assert.Equal((1, "期間限定"), (received.is_item_count_limit, received.mission_tab_list[0].tab_name));
        // An empty JSON array must become an empty list; null would fail here too.
        Assert.Empty(received.reward_list);
    }

    [Fact]
    public void Special_missions_come_again_with_what_was_received()
    {
        var received = WireJson
            .Read<SpecialMissionReceiveRepository>(
                """
                {"result":{"mission_note_text":"期間中のみ","unit_data":{"unit_id":1001,"unit_view_type":2},
                "complete_reward_data":{"is_received":0,"mission_coin_data":{"have_count":3,"need_count":7}},
                "mission_tab_list":[{"is_unlock":1,"mission_list":[{"mission_id":9,"receive_flg":1,"mission_info_text":"三回勝つ"}]}],
                "include_condition_7":1,"reward_list":[{"reward_name":"コイン"}]}}
                """
            )
            .result;
        // have_count and need_count lie two objects below result, in mission_coin_data inside
        // complete_reward_data. The 3 and 7 arrive only if both levels are read.
        Assert.Equal(
            ("期間中のみ", 2, 3, 7),
            (
                received.mission_note_text,
                received.unit_data.unit_view_type,
                received.complete_reward_data.mission_coin_data.have_count,
                received.complete_reward_data.mission_coin_data.need_count
            )
        );
        // Here mission_tab_list leads to SpecialMissionDataEntity, whereas the same key in the
        // test above leads to MissionDataEntity. The record passed to Read decides the entry type,
        // not the key.
        SpecialMissionDataEntity mission = received.mission_tab_list[0].mission_list[0];
        Assert.Equal((9, 1, "三回勝つ"), (mission.mission_id, mission.receive_flg, mission.mission_info_text));
        // reward_list belongs to the answer as a whole and not to a mission, so it is taken from
        // received.
        Assert.Equal((1, "コイン"), (received.include_condition_7, received.reward_list[0].reward_name));
    }

    [Fact]
    public void Login_bonus()
    {
        var bonus = WireJson
            .Read<LoginBonusListRepository>(
                """
                {"result":{"bgm_id":"BGM_H001","login_bonus_list":[{"login_bonus_type":5,"dialogue2":"また明日ね","end_date":"",
                "bonus_comp_count":3,"login_bonus_detail_list":[{"login_bonus_no":4,"reward_type":2,"reward_id":1005}]}]}}
                """
            )
            .result.login_bonus_list[0];
        // These values belong to one bonus. bgm_id stands beside login_bonus_list, so it is no
        // longer reachable once the first entry is picked.
        Assert.Equal((5, "また明日ね", "", 3), (bonus.login_bonus_type, bonus.dialogue2, bonus.end_date, bonus.bonus_comp_count));
        // The only detail entry has login_bonus_no 4 at index 0, which shows that the number comes
        // from its key and not from its position.
        Assert.Equal(
            (4, 2, 1005),
            (
                bonus.login_bonus_detail_list[0].login_bonus_no,
                bonus.login_bonus_detail_list[0].reward_type,
                bonus.login_bonus_detail_list[0].reward_id
            )
        );
    }

    [Fact]
    public void Trophies()
    {
        var top = WireJson
            .Read<TrophyTopRepository>(
                """
                {"result":{"user_name":"アリス","rank":40,"category_list":[{"category_name":"塔","event_list":[{"event_name":"星の塔",
                "trophy_list":[{"item_id":8,"illust_id":"tower_gold","effect_type":1}]}]}]}}
                """
            )
            .result;
        // Trophies lie three lists deep, under category, then event, then trophy. The shelf is the
        // middle level, which holds both the event name and its trophies.
        TrophyEventListEntity shelf = top.category_list[0].event_list[0];
        Assert.Equal(
            ("アリス", 40, "星の塔", "tower_gold", 1),
            (top.user_name, top.rank, shelf.event_name, shelf.trophy_list[0].illust_id, shelf.trophy_list[0].effect_type)
        );

        var detail = WireJson
            .Read<TrophyDetailRepository>(
                """
                {"result":{"score":5000,"ranking":"上位10%","battle_detail_list":[{"score_detail":[{"condition_text":"全員生存",
                "point":"+500"}],"clear_team_list":[{"unit_list":[{"unit_id":1001,"lv":80}],
                "sister_unit_list":[{"sister_unit_id":2}]}]}]}}
                """
            )
            .result;
        TrophyBattleDetailEntity round = detail.battle_detail_list[0];
        // score is a number, but ranking and point are texts. Read as a number, "+500" would lose
        // its plus sign, and "上位10%" could not be read at all.
        Assert.Equal((5000, "上位10%", "+500"), (detail.score, detail.ranking, round.score_detail[0].point));
        // A team keeps its units and sister units in two separate lists. The 80 is a level from
        // the first and the 2 is an id from the second.
        Assert.Equal((80, 2), (round.clear_team_list[0].unit_list[0].lv, round.clear_team_list[0].sister_unit_list[0].sister_unit_id));
    }
}

/*
 * Feeds hand-written JSON answers through WireJson.Read and compares chosen members of the typed
 * records that come out. Each test stands alone: it builds its own literals, steps through the
 * result member and shares no state with its neighbours, so the tests may run in any order.
 * Together the assertions pin how gaps are read: a missing or null list becomes an empty list,
 * missing text becomes an empty string, and an absent object is either a record of defaults or
 * null, depending on the member. They also pin which numbers exceed 32 bits and which values that
 * look like numbers or dates stay text.
 */
using Xunit;

namespace VEM.Network.Domain.Tests;

/// <summary>
/// Tests of reading one answer of each feature as a server may write it: with keys in any order, unknown keys, missing keys and nulls.
/// </summary>
public class AnswerTextsEventsToVote
{
    /// <summary>
    /// The literal carries a code beside result, while the other literals in this class begin
    /// directly with result, so Read has to accept an answer with or without it.
    /// </summary>
    [Fact]
    public void Stampede()
    {
        var top = WireJson
            .Read<StampedeEventTopRepository>(
                """
                {"code":1000,"result":{"quest_id":14001,"event_name":"暴走する森","guerrilla_boss_gauge_percentage":70,"valid_popup":1,
                "get_reward_achieved_id_list":[12,13],"acquisition_count":3000000000,
                "acquisition_reward_list":[{"achieved_reward_type":5,"achieved_value":100,"achieved_list":[{"achieved_id":12,
                "need_value":3000000000}]}],
                "event_period_data":{"start_date":"2026-10-01 12:00:00","end_date":"2026-10-15 11:59:59"},
                "stage_data":[{"tab_name":"通常"},{"tab_name":"ゲリラ","stage_list":[{"stage_id":7,"boss_lv":40,
                "cost_item_data":{"item_id":501,"cost_count":2,"have_count":9}}]}],
                "unlock_scenario_list":null}}
                """
            )
            .result;
        Assert.Equal(("暴走する森", 70, 1), (top.event_name, top.guerrilla_boss_gauge_percentage, top.valid_popup));
        Assert.Equal([12, 13], top.get_reward_achieved_id_list);
        // 3,000,000,000 is above the int maximum of 2,147,483,647, so narrowing this member to int
        // would break the read for large event totals.
        Assert.Equal(3_000_000_000, top.acquisition_count);
        // The threshold a player must reach needs the same width as the running count above, even
        // though it sits two lists deeper.
        Assert.Equal(3_000_000_000, top.acquisition_reward_list[0].achieved_list[0].need_value);
        // The date is compared as text, exactly as the server wrote it. Reading applies no time
        // zone or format change, so parsing is left to whoever uses the value.
        Assert.Equal("2026-10-15 11:59:59", top.event_period_data.end_date);
        // Index 1 is the second tab, the one whose literal has a stage_list. Index 0 would throw
        // here because that tab's list is empty.
        StampedeStageListEntity boss = top.stage_data[1].stage_list[0];
        Assert.Equal(
            (40, 501, 2, 9),
            (boss.boss_lv, boss.cost_item_data.item_id, boss.cost_item_data.cost_count, boss.cost_item_data.have_count)
        );
        // The first tab has no stage_list key at all, yet the list can be enumerated without a
        // null check.
        Assert.Empty(top.stage_data[0].stage_list);
        // Here the key is present with an explicit null, a different route from the missing key
        // above that must end in the same empty list.
        Assert.Empty(top.unlock_scenario_list);
        // The literal has no play_scenario, so reaching through it proves that a default record
        // stands in its place and that its text is an empty string instead of null.
        Assert.Equal("", top.play_scenario.adv_label_name);
    }

    /// <summary>
    /// Covers a personal count beside a much larger shared one, and a list of upcoming rewards
    /// whose remaining amount may also exceed 32 bits.
    /// </summary>
    [Fact]
    public void Mini_collection()
    {
        var top = WireJson
            .Read<MiniCollectionEventRepository>(
                """
                {"result":{"quest_id":8001,"gacha_id":-1,"display_story_button":1,"event_item_unit_type":2,"get_reward_achieved_ids":[3],
                "acquisition_count":41,"all_acquisition_count":9000000000,
                "next_reward":[{"achieved_reward_type":6,"reward_id":77,"remain_value":5000000000,"event_item_illust_id":"clover"}],
                "event_top_unit":{"unit_id":1014001,"scale":120,"voice_list":[{"voice_file_id":"vo_1","expression_id":4}]}}}
                """
            )
            .result;
        // The -1 must arrive unchanged as a negative number: it is not clamped to 0 or treated as
        // a missing value.
        Assert.Equal((-1, 1, 2), (top.gacha_id, top.display_story_button, top.event_item_unit_type));
        // The two counts differ hugely in size, 41 against 9,000,000,000, and are compared as
        // longs. Distinct values also make a swap of the two similarly named keys visible.
        Assert.Equal((41L, 9_000_000_000L), (top.acquisition_count, top.all_acquisition_count));
        // A remain_value of 5,000,000,000 does not fit in an int or a uint, so this member must
        // stay 64 bits wide, while the type and id beside it are small.
        Assert.Equal(
            (6, 77, 5_000_000_000L),
            (top.next_reward[0].achieved_reward_type, top.next_reward[0].reward_id, top.next_reward[0].remain_value)
        );
        Assert.Equal(4, top.event_top_unit.voice_list[0].expression_id);
    }

    /// <summary>
    /// Follows three separate branches of one answer, stages, rewards and theme data, because each
    /// nests its own lists and a wrong key at one level would empty everything below it.
    /// </summary>
    [Fact]
    public void Theme_event()
    {
        var top = WireJson
            .Read<ThemeEventTopRepository>(
                """
                {"result":{"event_pattern":3,"has_challenge_stage":1,
                "stage_data":[{"stage_id":5,"highest_total_damage":12000000000,"hp_step_data":[{"step":1,
                "need_total_damage":5000000000,"is_reach":1}],"battle_ct":300}],
                "reward_list":[{"class_type":2,"reward_list_by_need_total_damage":[{"step":1,"reward_data":[{"reward_id":9,
                "reward_illust_id":"star","end_date":"2027-01-01"}]}]}],
                "theme_data":{"theme_list":[{"theme_type":5,"theme_value":12,"theme_text":"図書委員"}],
                "effect_unit_list":[{"unit_id":1001,"is_possession":1,"effect_list":[{"effect_rate":1500,"effect_rate_text":"攻撃力+15%"}]}]},
                "trophy_list":[{"item_id":88,"stage_text":"上級","score":"12,000"}]}}
                """
            )
            .result;
        ThemeEvenStageListEntity stage = top.stage_data[0];
        // Both damage values exceed even the uint maximum of 4,294,967,295. The stage holds
        // 12,000,000,000 and its first step asks for 5,000,000,000, so the two members are told
        // apart as well.
        Assert.Equal(
            (12_000_000_000, 5_000_000_000, 300),
            (stage.highest_total_damage, stage.hp_step_data[0].need_total_damage, stage.battle_ct)
        );
        // The path goes from the class entry to its step entry to the reward row. Each of these
        // lists has one element in the literal, so a list that failed to bind would be empty and
        // the index would throw.
        EnchantRewardData reward = top.reward_list[0].reward_list_by_need_total_damage[0].reward_data[0];
        // This end date has no time part, unlike the one in the Stampede literal. Both forms are
        // accepted because the members are text.
        Assert.Equal((9, "star", "2027-01-01"), (reward.reward_id, reward.reward_illust_id, reward.end_date));
        Assert.Equal("図書委員", top.theme_data.theme_list[0].theme_text);
        // The rate text keeps its plus and percent signs, so it can be shown as it stands. The
        // plain number effect_rate travels beside it in the same entry.
        Assert.Equal("攻撃力+15%", top.theme_data.effect_unit_list[0].effect_list[0].effect_rate_text);
        // The trophy score is text with a thousands separator, so it cannot be compared or summed
        // as a number without parsing. The score in the Trophies test is a number under the same
        // key name.
        Assert.Equal(("上級", "12,000"), (top.trophy_list[0].stage_text, top.trophy_list[0].score));
    }

    /// <summary>
    /// Each list entry wraps a stage and its enemy as two sibling objects, instead of putting the
    /// enemy's fields into the stage.
    /// </summary>
    [Fact]
    public void Damage_challenge()
    {
        var top = WireJson
            .Read<EnchantQuestTopRepository>(
                """
                {"result":{"quest_id":16001,"banner_id":"16","challenge_count":2,"max_challenge_count":3,
                "stage_list":[{"stage_data":{"stage_id":1,"stage_name":"初級","highest_total_damage":7000000000},
                "enemy_data":{"unit_illust_id":30,"unit_name":"鉄の騎士"}}]}}
                """
            )
            .result;
        // Used and allowed attempts have different values, 2 and 3, so exchanging the two keys
        // would fail the comparison.
        Assert.Equal((2, 3), (top.challenge_count, top.max_challenge_count));
        // The stage's own record also needs a 64-bit damage value, as the theme event's does:
        // 7,000,000,000 would overflow an int.
        Assert.Equal(("初級", 7_000_000_000), (top.stage_list[0].stage_data.stage_name, top.stage_list[0].stage_data.highest_total_damage));
        Assert.Equal((30, "鉄の騎士"), (top.stage_list[0].enemy_data.unit_illust_id, top.stage_list[0].enemy_data.unit_name));
    }

    /// <summary>
    /// Reads two detail answers of different types. stage_id appears in both literals, while the
    /// unlock item belongs to the camp answer and the wave fields belong to the raid answer.
    /// </summary>
    [Fact]
    public void Stage_details_of_events_hold_the_common_fields_and_their_own()
    {
        var camp = WireJson
            .Read<QuestCampStageDetailRepostiry>(
                """
                {"result":{"stage_id":301,"stage_name":"賞金首","is_unlock":1,"challenge_count":3,"unlock_item_data":{"item_id":6,
                "have_count":4,"item_name":"手配書"}}}
                """
            )
            .result;
        // Takes the name and the attempt count straight from the detail record, with no inner
        // object between, which is how the shared fields have to lie in both types.
        Assert.Equal(("賞金首", 3), (camp.stage_name, camp.challenge_count));
        Assert.Equal(("手配書", 4), (camp.unlock_item_data.item_name, camp.unlock_item_data.have_count));

        var raid = WireJson
            .Read<SoloRaidStageDetailRepository>(
                """
                {"result":{"stage_id":9,"cost_stamina":15,"wave_count":2,"max_wave_count":4,"wave_score_list":null,
                "wave_high_score_list":[{"wave":1,"score":800}]}}
                """
            )
            .result;
        // Stamina cost, current wave and highest wave are all small integers, so each has its own
        // value to catch a mix-up between wave_count and max_wave_count.
        Assert.Equal((15, 2, 4), (raid.cost_stamina, raid.wave_count, raid.max_wave_count));
        // The null list becomes empty while its near namesake, wave_high_score_list, has one
        // entry. If the two keys were confused, this check and the next would both fail.
        Assert.Empty(raid.wave_score_list);
        Assert.Equal((1, 800), (raid.wave_high_score_list[0].wave, raid.wave_high_score_list[0].score));
    }

    [Fact]
    public void Camp_quest()
    {
        var top = WireJson
            .Read<QuestCampTopRepository>(
                """
                {"result":{"quest_type":302,"retire_flg":1,"insurance_count":2,"max_insurance_count":5,
                "period_data":{"start_date":"","end_date":"2026-12-31"},
                "cost_item_data":{"item_id":6,"have_count":4,"item_name":"手配書"},
                "stage_list":[{"stage_id":301,"boss_name":"黒狼","hp":500,"max_hp":900,"is_skip":0}],
                "get_reward_list":{"drop":[{"reward_id":61,"reward_count":3,"illust_id":"coin"}]}}}
                """
            )
            .result;
        // All four values differ (302, 1, 2 and 5), so a key bound to the wrong member cannot pass
        // by coincidence.
        Assert.Equal((302, 1, 2, 5), (top.quest_type, top.retire_flg, top.insurance_count, top.max_insurance_count));
        Assert.Equal(("黒狼", 500, 900), (top.stage_list[0].boss_name, top.stage_list[0].hp, top.stage_list[0].max_hp));
        // The literal's get_reward_list names just the drop group. The group that was left out is
        // still an empty list, so code can loop over both groups without testing for null.
        Assert.Empty(top.get_reward_list.first_only);
        Assert.Equal(
            (61, 3, "coin"),
            (top.get_reward_list.drop[0].reward_id, top.get_reward_list.drop[0].reward_count, top.get_reward_list.drop[0].illust_id)
        );
    }

    /// <summary>
    /// One stage entry gathers everything about a raid stage: its data, its enemies by wave, its
    /// rewards, and the ranking in general and for this player.
    /// </summary>
    [Fact]
    public void Solo_raid()
    {
        var top = WireJson
            .Read<SoloRaidEventTopRepository>(
                """
                {"result":{"quest_id":9100,"challenge_count":2,"challenge_stage":[{"challenge_stage_id":3}],
                "stage_list":[{"stage_data":{"stage_no":1,"stage_id":3,"cost_item_data":{"item_id":70,"have_count":1},
                "stage_name":"第一形態","wave_count":2,"max_wave_count":4},
                "enemy_data":{"character_name":"夜の女王","hp":40,"max_hp":100},
                "total_enemy_list":[{"wave_count":1,"enemy_list":[{"character_name":"影","power":1200}]}],
                "reward_list":{"first_only":[{"reward_id":5,"is_receive":1,"equip_data":{"lv":3,"max_lv":60}}]},
                "ranking_data":{"reward_receive_start_date":"集計後に配布"},
                "my_ranking":{"rank":12,"rank_text":"12","wave_list":[{"wave":1,"score":300}]}}]}}
                """
            )
            .result;
        SoloRaidEventStageListEntity stage = top.stage_list[0];
        Assert.Equal((2, 3), (top.challenge_count, top.challenge_stage[0].challenge_stage_id));
        // The item id is read through the cost item inside stage_data, so this also proves that a
        // nested object binds between plain fields that come before and after it.
        Assert.Equal(
            (1, "第一形態", 70),
            (stage.stage_data.stage_no, stage.stage_data.stage_name, stage.stage_data.cost_item_data.item_id)
        );
        // The boss comes from enemy_data, while the power comes from the per-wave lists, where
        // each wave entry holds its own enemy list. The two sources are separate branches of the
        // stage.
        Assert.Equal(("夜の女王", 1200), (stage.enemy_data.character_name, stage.total_enemy_list[0].enemy_list[0].power));
        // equip_data may be null, hence the conditional access. If it failed to bind, the
        // comparison would report 60 against null instead of throwing.
        Assert.Equal(60, stage.reward_list.first_only[0].equip_data?.max_lv);
        // The start date here is a sentence saying that rewards are given out after the tally, not
        // a date. The member must therefore stay text, and code that parses it has to expect
        // failure.
        Assert.Equal(
            ("集計後に配布", 12, 300),
            (stage.ranking_data.reward_receive_start_date, stage.my_ranking.rank, stage.my_ranking.wave_list[0].score)
        );
    }

    [Fact]
    public void World_raid()
    {
        var map = WireJson
            .Read<WorldRaidEventSelectBossRepository>(
                """
                {"result":{"lap_count":2,"lap_status":1,"cost_item_data":{"item_id":900,"max_count":50,"have_count":12},
                "play_scenario_list":[{"adv_file_name":"raid_01"}],
                "enemy_list":[{"world_raid_boss_id":4,"hp":0,"max_hp":80000000000,"boss_status":2,"x_coordinate":-120,"scale":80,
                "x_coordinate_2":60,"scale_2":150,
                "reward_list":[{"reward_id":31,"item_name":"竜の鱗"}]}]}}
                """
            )
            .result;
        WorldRaidEventEnemyListEntity boss = map.enemy_list[0];
        Assert.Equal((50, 12), (map.cost_item_data.max_count, map.cost_item_data.have_count));
        // A boss's maximum health of 80,000,000,000 needs a long, and the current health is
        // compared as a long too because it counts within the same range.
        Assert.Equal((0L, 80_000_000_000L, 2), (boss.hp, boss.max_hp, boss.boss_status));
        // Two pairs of position and scale differ only by the suffix _2. Four distinct values, one
        // of them negative, show that each key reaches its own member and that the sign is kept.
        Assert.Equal((-120, 80, 60, 150), (boss.x_coordinate, boss.scale, boss.x_coordinate_2, boss.scale_2));
        Assert.Equal("竜の鱗", boss.reward_list[0].item_name);

        // A second answer of the same feature, for recovering tickets. Its price does not sit on
        // the product but in a list of count ranges, here 1 to 3 at a cost of 50.
        var tickets = WireJson
            .Read<WorldRaidEventTicketRecoveryInfoRepository>(
                """
                {"result":{"shop_id":55,"cost_mtrl_list":[{"item_id":1,"item_count":300}],"product_list":[{"cost_id":1,
                "now_stock":5,"cost_detail_list":[{"start_count":1,"end_count":3,"cost_count":50}]}]}}
                """
            )
            .result;
        Assert.Equal(
            (1, 5, 50),
            (tickets.product_list[0].cost_id, tickets.product_list[0].now_stock, tickets.product_list[0].cost_detail_list[0].cost_count)
        );
    }

    /// <summary>
    /// Despite its name, friend_rental_unit_list is a single JSON object in this answer, so it must
    /// bind to a record. Declaring it as a list would make the read fail.
    /// </summary>
    [Fact]
    public void A_lending_place_after_its_change_is_one_record()
    {
        var change = WireJson
            .Read<RentalUnitListUpdateRepository>(
                """
                {"result":{"friend_rental_unit_list":{"no":2,"unit_id":1003,"skill_data":[{"skill_id":8,"is_unlock":1}]},
                "is_item_count_limit":1,"passed_time":30,"reward_list":[{"reward_name":"金貨","reward_count":120}]}}
                """
            )
            .result;
        // No index follows friend_rental_unit_list, which is the point of the test. The skill data
        // inside it is a real list and does need one.
        Assert.Equal(
            (2, 1003, 8),
            (
                change.friend_rental_unit_list.no,
                change.friend_rental_unit_list.unit_id,
                change.friend_rental_unit_list.skill_data[0].skill_id
            )
        );
        // The item limit flag, the elapsed time and the rewards sit beside the lending place at
        // the top level, not inside it.
        Assert.Equal(
            (1, 30, "金貨", 120),
            (change.is_item_count_limit, change.passed_time, change.reward_list[0].reward_name, change.reward_list[0].reward_count)
        );
    }

    /// <summary>
    /// Reads a cost item, the draw options and one box with its stock, which are three independent
    /// parts of the answer.
    /// </summary>
    [Fact]
    public void Box_gacha()
    {
        var top = WireJson
            .Read<BoxGachaEventTopRepository>(
                """
                {"result":{"event_pattern":2,"move_quest_id":5002,"current_lap_count":3,"cost_item_data":{"item_id":40,
                "item_count":250,"illust_id":"bell"},
                "trade_list":[{"exec_count":1,"cost_count":5},{"exec_count":10,"cost_count":50}],
                "gift_list":[{"total_remaining_stock_count":80,"total_max_stock_count":100,"stock_list":[{"gift_no":1,
                "feature_flg":1,"stock_count":2,"reward_name":"星の剣","equip_data":{"equip_type":2}}]}]}}
                """
            )
            .result;
        BoxGachaStockListEntity prize = top.gift_list[0].stock_list[0];
        Assert.Equal((2, 5002, 3, 250), (top.event_pattern, top.move_quest_id, top.current_lap_count, top.cost_item_data.item_count));
        // Reads the second option, 10 draws for 50, to show that a list keeps the order in which
        // the server wrote it.
        Assert.Equal((10, 50), (top.trade_list[1].exec_count, top.trade_list[1].cost_count));
        // The prize carries equipment data in this literal, so the nullable member is filled. The
        // Shop test covers a row without it.
        Assert.Equal((1, 2, "星の剣", 2), (prize.feature_flg, prize.stock_count, prize.reward_name, prize.equip_data?.equip_type));
    }

    [Fact]
    public void Shop()
    {
        var answer = WireJson
            .Read<ShopListRepository>(
                """
                {"result":{"cost_mtrl_list":[{"item_id":20,"item_count":999}],"shop_list":[{"shop_id":2006,"notice_flg":1,
                "display_caution_flg":1,"cost_count_caution_limit":100,
                "move_button":{"move_type":4,"move_value":11,"move_value_2":12},
                "product_list":[{"product_id":7,"product_name_kana":"ほしのかけら","now_stock":0,"max_stock":-1,"cost_id":20,
                "unit_camp_list":[1,3],"start_date":null,
                "product_detail_list":[{"reward_type":1,"reward_id":44,"convert_item_count":10,"is_expiration_alert":1,
                "unit_rarity_up_cost_list":[{"rarity":5,"unique_skill_lv":2,"cost_count":60}]}]}]}]}}
                """
            )
            .result;
        ShopEntity shop = answer.shop_list[0];
        ProductEntity product = shop.product_list[0];
        ProductDetailEntity row = product.product_detail_list[0];
        // Passing through move_button to move_value_2 checks the numbered key: the literal gives
        // 11 for move_value and 12 for move_value_2, so binding the wrong one fails.
        Assert.Equal((2006, 1, 100, 12), (shop.shop_id, shop.notice_flg, shop.cost_count_caution_limit, shop.move_button.move_value_2));
        // Two edge cases meet here. The maximum stock of -1 is kept as written, and a start date
        // that is null in the literal reads as an empty string, the same as missing text.
        Assert.Equal(("ほしのかけら", -1, 20, ""), (product.product_name_kana, product.max_stock, product.cost_id, product.start_date));
        // The list is compared element by element, so both the values and their order count.
        Assert.Equal([1, 3], product.unit_camp_list);
        Assert.Equal(
            (44, 10, 1, 60),
            (row.reward_id, row.convert_item_count, row.is_expiration_alert, row.unit_rarity_up_cost_list[0].cost_count)
        );
        // The row has no equip_data key, and unlike lists and text this member stays null. Code
        // that shows a product has to check it before reading equipment values.
        Assert.Null(row.equip_data);
        // The held amount belongs to item 20, the same number as the product's cost_id in this
        // literal. The materials lie once at the top level instead of inside each product.
        Assert.Equal(999, answer.cost_mtrl_list[0].item_count);
    }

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
        // The literal has no season_pass, so the -1 comes from the record's own defaults. A
        // missing pass is thus a record with id -1, neither null nor 0, and changing that default
        // breaks this check.
        Assert.Equal(-1, list.season_pass.season_pass_id);
        // move_value_3 is given without its lower-numbered neighbours, which shows that the
        // numbered members bind by name and do not depend on one another.
        Assert.Equal((10, 4, 3, 9), (mission.achievement_value, mission.progress_value, mission.move_type, mission.move_value_3));
        Assert.Equal(50, mission.reward_list[0].reward_count);
        Assert.Equal(
            (8, 6),
            (
                list.special_mission_tab.mission_group_list[0].mission_count,
                list.special_mission_tab.mission_group_list[0].mission_clear_count
            )
        );

        // Receiving rewards answers with the mission tabs again as well as the rewards, so the tab
        // list must bind in this second type too.
        var received = WireJson
            .Read<EventQuestMissionReciveRepository>(
                """{"result":{"is_item_count_limit":1,"reward_list":[],"is_bulk_receive":0,"mission_tab_list":[{"tab_name":"期間限定"}]}}"""
            )
            .result;
        Assert.Equal((1, "期間限定"), (received.is_item_count_limit, received.mission_tab_list[0].tab_name));
        // The list is present but empty in the literal, the third way besides a missing key and a
        // null by which a list ends up empty.
        Assert.Empty(received.reward_list);
    }

    /// <summary>
    /// The answer to receiving holds the special mission page itself with the received rewards
    /// beside it, so the page can be redrawn from this one answer.
    /// </summary>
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
        // The coin counts, 3 held of 7 needed, lie two objects deep under the reward for
        // completing the set. The different values guard against swapping have_count and
        // need_count.
        Assert.Equal(
            ("期間中のみ", 2, 3, 7),
            (
                received.mission_note_text,
                received.unit_data.unit_view_type,
                received.complete_reward_data.mission_coin_data.have_count,
                received.complete_reward_data.mission_coin_data.need_count
            )
        );
        SpecialMissionDataEntity mission = received.mission_tab_list[0].mission_list[0];
        Assert.Equal((9, 1, "三回勝つ"), (mission.mission_id, mission.receive_flg, mission.mission_info_text));
        // One of the numbered conditions is given and the rest are left out, so it has to be
        // matched by its full key including the number.
        Assert.Equal((1, "コイン"), (received.include_condition_7, received.reward_list[0].reward_name));
    }

    [Fact]
    public void Login_bonus()
    {
        // Steps straight into the first bonus, so a list that did not bind fails here with an
        // index error before any comparison.
        var bonus = WireJson
            .Read<LoginBonusListRepository>(
                """
                {"result":{"bgm_id":"BGM_H001","login_bonus_list":[{"login_bonus_type":5,"dialogue2":"また明日ね","end_date":"",
                "bonus_comp_count":3,"login_bonus_detail_list":[{"login_bonus_no":4,"reward_type":2,"reward_id":1005}]}]}}
                """
            )
            .result.login_bonus_list[0];
        // The end date is an empty string in the literal itself. Empty text is therefore an
        // ordinary answer, and code must test for it before treating the value as a date.
        Assert.Equal((5, "また明日ね", "", 3), (bonus.login_bonus_type, bonus.dialogue2, bonus.end_date, bonus.bonus_comp_count));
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
        // Trophies are grouped twice, by category and then by event, so the shelf used below is
        // the event level.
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
        // Three neighbouring values have different kinds: the score is a number, while the ranking
        // and the point are text holding a percent or plus sign that a numeric member could not
        // take.
        Assert.Equal((5000, "上位10%", "+500"), (detail.score, detail.ranking, round.score_detail[0].point));
        // A clearing team keeps its units and its sister units in two separate lists with
        // different id keys, 80 being a unit's level and 2 a sister unit's id.
        Assert.Equal((80, 2), (round.clear_team_list[0].unit_list[0].lv, round.clear_team_list[0].sister_unit_list[0].sister_unit_id));
    }

    [Fact]
    public void Season_pass()
    {
        var pass = WireJson
            .Read<SeasonPassTopRepository>(
                """
                {"result":{"season_pass_id":3,"is_premium":1,"is_premium_2":0,"season_point_data":{"product_id":71,
                "next_achieved_value":-1,"product_detail_data":{"reward_count":100,"have_count":640},
                "cost_mtrl_list":[{"item_type":99,"item_count":30}]},
                "reward_data_list":[{"normal_data":{"need_count":100,"reward_list":[{"reward_id":1,"is_unlock":1}]},
                "premium_data":{"need_count":100,"is_main":1,"reward_list":[]},"premium_2_data":null},
                {"normal_data":{"need_count":200},"premium_data":{"need_count":200},"premium_2_data":{"need_count":200,"is_loop":1}}]}}
                """
            )
            .result;
        // The two premium flags have opposite values, 1 and 0, to prove that the suffix _2 is
        // respected. The next threshold of -1 passes through as a plain number.
        Assert.Equal(
            (1, 0, -1, 640, 30),
            (
                pass.is_premium,
                pass.is_premium_2,
                pass.season_point_data.next_achieved_value,
                pass.season_point_data.product_detail_data.have_count,
                pass.season_point_data.cost_mtrl_list[0].item_count
            )
        );
        Assert.Equal((100, 1), (pass.reward_data_list[0].normal_data.need_count, pass.reward_data_list[0].premium_data.is_main));
        Assert.Empty(pass.reward_data_list[0].premium_data.reward_list);
        // The first reward row gives premium_2_data as null, and it stays null instead of becoming
        // a default record, so a row without this track can be recognised.
        Assert.Null(pass.reward_data_list[0].premium_2_data);
        // The second row does fill the track. Because the member is nullable, it is reached by
        // conditional access, unlike normal_data and premium_data.
        Assert.Equal(1, pass.reward_data_list[1].premium_2_data?.is_loop);
    }

    [Fact]
    public void Stories()
    {
        var part = WireJson
            .Read<MainStoryListRepository>(
                """
                {"result":{"part_list":[{"part_number":1001,"is_first_unlock":1,"chapter_list":[{"chapter_no":2,
                "scenario_list":[{"adv_id":21,"scenario_no":"幕間","is_release":1,"release_cost_item":{"item_id":9,
                "cost_count":3}}]}]}]}}
                """
            )
            .result.part_list[0];
        ScenarioDetailEntity episode = part.chapter_list[0].scenario_list[0];
        // scenario_no is a word here, meaning an interlude, so it must be text. The release cost
        // is nullable and is filled in this episode.
        Assert.Equal(
            (1001, 1, "幕間", 3),
            (part.part_number, part.is_first_unlock, episode.scenario_no, episode.release_cost_item?.cost_count)
        );

        var played = WireJson
            .Read<PlayStoryRepository>(
                """
                {"result":{"scenario_list":[{"adv_id":21,"is_receive":1}],"reward_list":[{"reward_name":"ジェム","reward_count":10}],
                "unlock_scenario_list":[{"chapter_no":3,"scenario_no":1}],
                "continuous_play_scenario_list":[{"chapter_no":2,"adv_id":22,"scenario_no":"2"}],"unlock_list":[{"name":"塔",
                "move_type":5}]}}
                """
            )
            .result;
        // The same kind of entry without a release cost gives null, so a caller can tell that
        // nothing was listed instead of seeing a cost of zero.
        Assert.Null(played.scenario_list[0].release_cost_item);
        // In unlock_scenario_list the scenario_no is the number 1, not text as in the chapter's
        // scenarios, so the two lists need different entry types.
        Assert.Equal(
            ("ジェム", 3, 1),
            (played.reward_list[0].reward_name, played.unlock_scenario_list[0].chapter_no, played.unlock_scenario_list[0].scenario_no)
        );
        // The scenarios that play on afterwards write scenario_no as the string "2". Sharing one
        // entry type with unlock_scenario_list would break one of the two.
        Assert.Equal(
            (22, "2", "塔"),
            (
                played.continuous_play_scenario_list[0].adv_id,
                played.continuous_play_scenario_list[0].scenario_no,
                played.unlock_list[0].name
            )
        );
    }

    /// <summary>
    /// Checks the id and the file name of one entry. The address in the literal is read along with
    /// them but not compared.
    /// </summary>
    [Fact]
    public void Movies()
    {
        var movie = WireJson
            .Read<AppealMovieRepository>(
                """
                {"result":{"movie_play_list":[{"movie_play_id":6,"movie_file_name":"summer",
                "movie_url":"https://example.com/summer"}]}}
                """
            )
            .result.movie_play_list[0];
        Assert.Equal((6, "summer"), (movie.movie_play_id, movie.movie_file_name));
    }

    [Fact]
    public void Picture_book()
    {
        var book = WireJson
            .Read<PictureBookListRepository>(
                """
                {"result":{"unit_notice_flg":1,"unit_book_list":[{"camp":2,"unit_count":3,"max_unit_count":9,
                "unit_list":[{"unit_id":1002,"constellation":12,"voice_list":[{"voice_id":"v7","is_unlock":1}],
                "direction_list":[{"direction_type":4,"cut_in_pattern":2}]}]}],
                "equip_book_list":[{"equip_part":1,"equip_list":[{"equip_id":50,"max_resonance_count":3,
                "phase_status_list":[{"phase":1},{"phase":2},{"phase":3,"max_lv":80,"parameter_list":[{"parameter_type":1,
                "parameter_value":500}]}]}]}],
                "album_book_list":[{"still_type":2,"still_list":[{"still_id":4,"illust_id":"st_4","is_get":1}]}]}}
                """
            )
            .result;
        PictureBookUnitEntity unit = book.unit_book_list[0].unit_list[0];
        // The counts belong to the camp group while the constellation belongs to the unit inside
        // it, so the comparison spans both levels.
        Assert.Equal(
            (2, 3, 9, 12),
            (book.unit_book_list[0].camp, book.unit_book_list[0].unit_count, book.unit_book_list[0].max_unit_count, unit.constellation)
        );
        Assert.Equal(
            ("v7", 4, 2),
            (unit.voice_list[0].voice_id, unit.direction_list[0].direction_type, unit.direction_list[0].cut_in_pattern)
        );
        // Index 2 is the third phase. The first two entries give just their phase number, which
        // shows that sparse entries are read and keep their places in the list.
        PictureBookEquipPhaseStatusEntity last = book.equip_book_list[0].equip_list[0].phase_status_list[2];
        Assert.Equal((80, 500), (last.max_lv, last.parameter_list[0].parameter_value));
        Assert.Equal(
            (2, "st_4", 1),
            (
                book.album_book_list[0].still_type,
                book.album_book_list[0].still_list[0].illust_id,
                book.album_book_list[0].still_list[0].is_get
            )
        );
    }

    [Fact]
    public void Profile_and_friends()
    {
        var profile = WireJson
            .Read<ProfileDataRepository>(
                """
                {"result":{"user_name":"ユイ","open_id":"0012345","birthday":"","profile_unit":{"unit_id":1001,"unit_view_type":2},
                "rental_unit":{"unit_id":1002,"lv":70},
                "main_quest_progress":[{"class_type":2,"now_count":4,"max_count":90}],"friend_data":{"is_follower":1,"is_follow":0,
                "own_follow_limit":0,"target_follower_limit":1},"icon_frame_is_skeleton":1}}
                """
            )
            .result;
        // The open id is text so that its leading zeros survive: read as a number, 0012345 would
        // become 12345 and no longer be the same id.
        Assert.Equal(
            ("ユイ", "0012345", 2, 70),
            (profile.user_name, profile.open_id, profile.profile_unit.unit_view_type, profile.rental_unit.lv)
        );
        Assert.Equal(
            (2, 4, 90),
            (profile.main_quest_progress[0].class_type, profile.main_quest_progress[0].now_count, profile.main_quest_progress[0].max_count)
        );
        // is_follower and is_follow differ by two letters and point in opposite directions, so the
        // literal gives them 1 and 0. The two limit flags are told apart in the same way.
        Assert.Equal(
            (1, 0, 0, 1),
            (
                profile.friend_data.is_follower,
                profile.friend_data.is_follow,
                profile.friend_data.own_follow_limit,
                profile.friend_data.target_follower_limit
            )
        );

        var friends = WireJson
            .Read<FriendListRepository>(
                """
                {"result":{"follow_count":1,"max_follow_count":50,"user_list":[{"open_id":"77","mutual_follows":1,
                "profile_unit":{"icon_frame_illust_id":"frame_3"}}]}}
                """
            )
            .result;
        Assert.Equal(
            (50, "77", "frame_3"),
            (friends.max_follow_count, friends.user_list[0].open_id, friends.user_list[0].profile_unit.icon_frame_illust_id)
        );
        // is_success is a real JSON true, whereas flags such as is_follow arrive as 0 or 1 and are
        // ints. The two forms are not interchangeable in the record types.
        Assert.True(WireJson.Read<FriendSettingRepository>("""{"result":{"is_success":true}}""").result.is_success);
    }

    [Fact]
    public void A_vote_answers_with_the_whole_vote_and_the_new_rewards()
    {
        var vote = WireJson
            .Read<PopuplarityVoteExecRepository>(
                """
                {"result":{"popularity_vote_secret_worst_rank":21,"unit_list":[{"character_id":1,"unit_id":1001,"rank":-1,
                "individual_vote_count":5,"all_vote_count":-2}],
                "vote_item_data":{"item_id":60,"have_count":8},"reward_list":[{"reward_name":"称号","need_value":10,"is_get":0}],
                "get_reward_data_list":[{"reward_id":3,"need_value":5,"is_get":1}]}}
                """
            )
            .result;
        PopuplarityUnitDataEntity unit = vote.unit_list[0];
        // The negative rank and vote count must come through as written. Code that sorts or
        // displays these members has to handle values below zero.
        Assert.Equal(
            (21, -1, 5, -2, 8),
            (
                vote.popularity_vote_secret_worst_rank,
                unit.rank,
                unit.individual_vote_count,
                unit.all_vote_count,
                vote.vote_item_data.have_count
            )
        );
        Assert.Equal(("称号", 10), (vote.reward_list[0].reward_name, vote.reward_list[0].need_value));
        // The newly gained rewards have their own list beside reward_list. The entries differ in
        // need_value, 10 there and 5 here, so mixing up the two lists would be noticed.
        Assert.Equal(
            (3, 5, 1),
            (vote.get_reward_data_list[0].reward_id, vote.get_reward_data_list[0].need_value, vote.get_reward_data_list[0].is_get)
        );
    }
}

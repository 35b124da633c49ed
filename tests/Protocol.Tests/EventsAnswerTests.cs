/*
 * Checks that JSON answers for the game's event screens, from story events and raids to camp
 * quests and box draws, bind to their typed entities. Each test passes a literal to WireJson.Read
 * with the repository for that answer, takes result and compares chosen nested fields. Three
 * concerns recur: damage and counter values too large for a 32-bit integer, lists or records that
 * are missing or null, and keys that repeat between events with different shapes. When an entity
 * is shared or copied from one event to another, compare the JSON of both tests first, since the
 * same key may hold a list in one and an object in the other.
 */
using Xunit;

namespace VEM.Network.Domain.Tests;

/// <summary>Tests that the server's answers are read correctly.</summary>
public sealed class EventsAnswerTests
{
    /// <summary>
    /// Reads one entry of the event list. The banner_id is text here, and end_date_text is a
    /// display phrase meaning "until today", so neither can be a numeric or date member.
    /// </summary>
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

    /// <summary>
    /// Reads the top screen of a story event, which mixes lists, such as the event items, with
    /// single records, such as the boss ticket and the scenario to play.
    /// </summary>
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
        // The effect sits two lists deep: a unit has target items, and each target carries its own
        // rate. The sample pairs the number 50 with the text "+50%".
        Assert.Equal(
            (40, 2, 50),
            (
                top.event_item_data_list[0].have_count,
                top.boss_ticket_data.have_count,
                top.effect_unit_list[0].target_item_list[0].effect_rate
            )
        );
        // play_scenario is one record while unlock_adv_group_list is an array, so the first is
        // reached directly and the second through an index.
        Assert.Equal(("spring_01", 2000), (top.play_scenario.adv_file_name, top.unlock_adv_group_list[0].quest_id));
        // Both negative numbers are sent in the JSON: -120 is a real coordinate, so the member
        // must be signed, and the -1 in expression_id is a sent value rather than a fallback for a
        // missing key.
        Assert.Equal(
            (-120, 85, -1),
            (top.event_top_unit.x_coordinate, top.event_top_unit.scale, top.event_top_unit.voice_list[0].expression_id)
        );
        // Normal stages are grouped by class_type, so a stage is reached through its group first.
        // The second group in the answer sends no stage_list, which is why index 0 is used.
        Assert.Equal(200101, top.normal_stage_list[0].stage_list[0].stage_id);
        // Boss stages skip that grouping: boss_stage_data is one record with a flat stage_list.
        EventBossStageListEntity boss = top.boss_stage_data.stage_list[0];
        // hp is what remains out of max_hp, here 300 of 900, and the ticket cost of 1 comes from
        // the cost record nested in the stage.
        Assert.Equal((1, 300, 900, 1), (boss.is_special, boss.hp, boss.max_hp, boss.cost_item_data.cost_count));
    }

    /// <summary>
    /// Reads a boss rush screen, where stage_data is an array of tabs and each tab holds its own
    /// stages and rewards. Text in Japanese also has to come through unchanged.
    /// </summary>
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
        // The highest damage of 12,000,000,000 is far above 2,147,483,647, the largest 32-bit
        // signed integer, so the member has to be 64 bits wide. The L suffix marks the expected
        // value as long.
        Assert.Equal(("挑戦", "古竜", 12_000_000_000L, 300), (tab.tab_name, stage.boss_name, stage.highest_total_damage, stage.battle_ct));
        // The damage needed for a step is also beyond 32 bits at 5,000,000,000, so widening the
        // total alone would not be enough.
        Assert.Equal((5_000_000_000L, 1), (stage.hp_step_data[0].need_total_damage, tab.reward_list[0].class_type));
    }

    /// <summary>
    /// Reads the subjugation event from two answers: its top screen and the details of one stage.
    /// The top screen nests its stages in two different ways, checked separately below.
    /// </summary>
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
        // Both -1 values are present in the JSON, so this shows that a sent -1 is kept; it says
        // nothing about missing keys.
        Assert.Equal(
            (77, -1, -1, 120000),
            (top.exchange_item_data.have_count, top.challenge_stage_id, top.subjugation_count, top.all_subjugation_count)
        );
        // An entry of stage_list splits into enemy_data, with the name, health and drawing scale,
        // and stage_data, with the number and cost. Fields must be looked up in the right half.
        SubdueEventStageListEntity stage = top.stage_list[0];
        Assert.Equal(("嵐の主", 40, 150), (stage.enemy_data.character_name, stage.enemy_data.max_hp, stage.enemy_data.scale));
        Assert.Equal(
            (30, 2, 99),
            (stage.stage_data.stage_no, stage.stage_data.cost_item_data.cost_count, stage.stage_data.cost_item_data.max_have_count)
        );
        // 4,000,000,000 would still fit an unsigned 32-bit integer, whose limit is 4,294,967,295,
        // but 5,000,000,000 would not. Together they call for 64-bit members on the reward group
        // and on its entries.
        Assert.Equal(
            (4_000_000_000L, 5_000_000_000L),
            (top.subjugation_reward_list[0].achieved_value, top.subjugation_reward_list[0].achieved_list[0].need_value)
        );
        // The damage challenge list wraps its stage once more: each array entry is an object whose
        // stage_data is the stage itself, hence the extra step after the index.
        EventDamageChallengeStageDataEntity challenge = top.damage_challenge_stage_data[0].stage_data;
        Assert.Equal(
            (3099, 7_000_000_000L, 200, 2),
            (challenge.stage_id, challenge.highest_total_damage, challenge.battle_ct, challenge.hp_step_data[0].step)
        );

        // Here result is the stage detail itself, with no list or wrapper around it, and
        // hp_step_reward_list holds rewards by class directly.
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

    /// <summary>
    /// Reads a stampede top screen that also has a code beside result and an explicit null for a
    /// list, so it covers both ways in which a list can be without content.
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
        // A plain array of numbers is compared as a sequence, so the ids must arrive complete and
        // in the sent order.
        Assert.Equal([12, 13], top.get_reward_achieved_id_list);
        // 3,000,000,000 is above the signed 32-bit limit of 2,147,483,647. The same width is
        // needed by need_value in the nested achievement, checked next.
        Assert.Equal(3_000_000_000, top.acquisition_count);
        Assert.Equal(3_000_000_000, top.acquisition_reward_list[0].achieved_list[0].need_value);
        Assert.Equal("2026-10-15 11:59:59", top.event_period_data.end_date);
        // The second tab is used because the first one sends nothing but its name and has no stage
        // to index.
        StampedeStageListEntity boss = top.stage_data[1].stage_list[0];
        Assert.Equal(
            (40, 501, 2, 9),
            (boss.boss_lv, boss.cost_item_data.item_id, boss.cost_item_data.cost_count, boss.cost_item_data.have_count)
        );
        // The first tab has no stage_list key at all, and the member still reads as an empty
        // collection.
        Assert.Empty(top.stage_data[0].stage_list);
        // This key is sent as null rather than left out, and the result must be empty all the
        // same. Without that, code looping over the scenarios would fail on a null.
        Assert.Empty(top.unlock_scenario_list);
        // play_scenario is missing from the answer, so reaching a member through it works only
        // because the record is created anyway.
        Assert.Equal("", top.play_scenario.adv_label_name);
    }

    /// <summary>
    /// Reads the mini collection screen, which has a personal count and a count for everyone side
    /// by side, followed by the next reward and how far away it is.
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
        // The -1 for gacha_id is sent by the answer, so it must pass through like an ordinary
        // number.
        Assert.Equal((-1, 1, 2), (top.gacha_id, top.display_story_button, top.event_item_unit_type));
        // Both counters are compared as long. The personal one is just 41 here, but the total of
        // 9,000,000,000 cannot be held in 32 bits.
        Assert.Equal((41L, 9_000_000_000L), (top.acquisition_count, top.all_acquisition_count));
        // remain_value needs 64 bits as well: 5,000,000,000 is more than twice the signed 32-bit
        // limit.
        Assert.Equal(
            (6, 77, 5_000_000_000L),
            (top.next_reward[0].achieved_reward_type, top.next_reward[0].reward_id, top.next_reward[0].remain_value)
        );
        Assert.Equal(4, top.event_top_unit.voice_list[0].expression_id);
    }

    /// <summary>
    /// Reads the theme event, whose stages, rewards, theme effects and trophies hang from separate
    /// keys of one answer and are checked in that order.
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
        // stage_data is an array of stages here, so index 0 is already a stage. In the boss rush
        // and stampede answers the same key holds tabs, with the stages one level further down.
        ThemeEvenStageListEntity stage = top.stage_data[0];
        Assert.Equal(
            (12_000_000_000, 5_000_000_000, 300),
            (stage.highest_total_damage, stage.hp_step_data[0].need_total_damage, stage.battle_ct)
        );
        // Rewards are grouped twice before the reward itself: first by class_type, then by damage
        // step, and reward_data lists what that step gives.
        EnchantRewardData reward = top.reward_list[0].reward_list_by_need_total_damage[0].reward_data[0];
        Assert.Equal((9, "star", "2027-01-01"), (reward.reward_id, reward.reward_illust_id, reward.end_date));
        Assert.Equal("図書委員", top.theme_data.theme_list[0].theme_text);
        // The sample pairs an effect_rate of 1500 with the text "+15%", while the story event
        // pairs 50 with "+50%". The two rates are on different scales, so a shared formatter would
        // show one of them wrongly.
        Assert.Equal("攻撃力+15%", top.theme_data.effect_unit_list[0].effect_list[0].effect_rate_text);
        // The score is sent as text with a thousands separator. It has to stay a string member,
        // and code that wants to calculate with it must parse it first.
        Assert.Equal(("上級", "12,000"), (top.trophy_list[0].stage_text, top.trophy_list[0].score));
    }

    /// <summary>
    /// Reads a damage challenge with attempts used and allowed, and stages that pair stage_data
    /// with enemy_data. The banner_id is sent as quoted text even though it looks like a number.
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
        Assert.Equal((2, 3), (top.challenge_count, top.max_challenge_count));
        // The expected damage has no suffix, yet the compiler types it as long because
        // 7,000,000,000 does not fit a smaller integer type.
        Assert.Equal(("初級", 7_000_000_000), (top.stage_list[0].stage_data.stage_name, top.stage_list[0].stage_data.highest_total_damage));
        Assert.Equal((30, "鉄の騎士"), (top.stage_list[0].enemy_data.unit_illust_id, top.stage_list[0].enemy_data.unit_name));
    }

    /// <summary>
    /// Reads two stage details of different events. Both have general stage fields such as stage_id
    /// directly in result, next to fields of their own: an unlock item for the camp, waves and
    /// scores for the raid.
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
        Assert.Equal((15, 2, 4), (raid.cost_stamina, raid.wave_count, raid.max_wave_count));
        // The raid sends wave_score_list as null and wave_high_score_list with an entry, so the
        // pair shows that null becomes an empty list without disturbing its filled neighbour.
        Assert.Empty(raid.wave_score_list);
        Assert.Equal((1, 800), (raid.wave_high_score_list[0].wave, raid.wave_high_score_list[0].score));
    }

    /// <summary>
    /// Reads the camp quest screen, including the rewards already gained, which are grouped by kind
    /// in one record rather than sent as a flat list.
    /// </summary>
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
        Assert.Equal((302, 1, 2, 5), (top.quest_type, top.retire_flg, top.insurance_count, top.max_insurance_count));
        Assert.Equal(("黒狼", 500, 900), (top.stage_list[0].boss_name, top.stage_list[0].hp, top.stage_list[0].max_hp));
        // The record get_reward_list is sent with drop alone. Its missing first_only must be empty
        // and not null, so both groups can be shown by the same loop.
        Assert.Empty(top.get_reward_list.first_only);
        Assert.Equal(
            (61, 3, "coin"),
            (top.get_reward_list.drop[0].reward_id, top.get_reward_list.drop[0].reward_count, top.get_reward_list.drop[0].illust_id)
        );
    }

    /// <summary>
    /// Reads a solo raid, where one stage entry gathers everything about the fight: the stage, the
    /// boss, the enemies of each wave, the rewards, the ranking and the player's own rank.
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
        Assert.Equal(
            (1, "第一形態", 70),
            (stage.stage_data.stage_no, stage.stage_data.stage_name, stage.stage_data.cost_item_data.item_id)
        );
        // Enemies are grouped by wave, so the path goes through the wave to its enemy_list; the
        // boss shown for the stage is a separate record.
        Assert.Equal(("夜の女王", 1200), (stage.enemy_data.character_name, stage.total_enemy_list[0].enemy_list[0].power));
        // equip_data may be null on a reward. With the conditional access a missing record gives
        // null, which differs from 60, so the test fails on the comparison instead of throwing.
        Assert.Equal(60, stage.reward_list.first_only[0].equip_data?.max_lv);
        // The start date holds a sentence saying that rewards are handed out after the tally. The
        // member must therefore remain a string, and code must not assume that it parses as a
        // date.
        Assert.Equal(
            ("集計後に配布", 12, 300),
            (stage.ranking_data.reward_receive_start_date, stage.my_ranking.rank, stage.my_ranking.wave_list[0].score)
        );
    }

    /// <summary>
    /// Reads two answers of the world raid: the boss map and the ticket recovery shop.
    /// </summary>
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
        // A boss with hp 0 keeps that 0, which is distinct from the -1 used for missing numbers
        // elsewhere. max_hp is 80,000,000,000 and needs a 64-bit member.
        Assert.Equal((0L, 80_000_000_000L, 2), (boss.hp, boss.max_hp, boss.boss_status));
        // A boss has two placements, and the second uses keys ending in _2. Distinct values in the
        // four fields would reveal a swap between the pairs.
        Assert.Equal((-120, 80, 60, 150), (boss.x_coordinate, boss.scale, boss.x_coordinate_2, boss.scale_2));
        Assert.Equal("竜の鱗", boss.reward_list[0].item_name);

        var tickets = WireJson
            .Read<WorldRaidEventTicketRecoveryInfoRepository>(
                """
                {"result":{"shop_id":55,"cost_mtrl_list":[{"item_id":1,"item_count":300}],"product_list":[{"cost_id":1,
                "now_stock":5,"cost_detail_list":[{"start_count":1,"end_count":3,"cost_count":50}]}]}}
                """
            )
            .result;
        // Prices come in bands: the row in cost_detail_list runs from count 1 to count 3 with a
        // cost_count of 50. A product therefore has no single price member, and the band has to be
        // found first.
        Assert.Equal(
            (1, 5, 50),
            (tickets.product_list[0].cost_id, tickets.product_list[0].now_stock, tickets.product_list[0].cost_detail_list[0].cost_count)
        );
    }

    /// <summary>
    /// Despite its name, friend_rental_unit_list is a single object in the update answer. Typing it
    /// as an array would not match the JSON, so it is read without an index.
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
        Assert.Equal(
            (2, 1003, 8),
            (
                change.friend_rental_unit_list.no,
                change.friend_rental_unit_list.unit_id,
                change.friend_rental_unit_list.skill_data[0].skill_id
            )
        );
        Assert.Equal(
            (1, 30, "金貨", 120),
            (change.is_item_count_limit, change.passed_time, change.reward_list[0].reward_name, change.reward_list[0].reward_count)
        );
    }

    /// <summary>
    /// Reads a box draw screen: the lap, the item that pays for draws, the ways to draw and the
    /// prizes left in the box.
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
        // Prizes sit inside a gift_list entry that also counts the remaining stock of the whole
        // box, 80 of 100, whereas stock_count belongs to one prize.
        BoxGachaStockListEntity prize = top.gift_list[0].stock_list[0];
        Assert.Equal((2, 5002, 3, 250), (top.event_pattern, top.move_quest_id, top.current_lap_count, top.cost_item_data.item_count));
        // The second trade is the draw of ten: it costs 50, the same 5 for each draw as the first
        // trade.
        Assert.Equal((10, 50), (top.trade_list[1].exec_count, top.trade_list[1].cost_count));
        // The equipment record on a prize may be null, so it is read with conditional access; a
        // missing one would give null and fail against the expected 2.
        Assert.Equal((1, 2, "星の剣", 2), (prize.feature_flg, prize.stock_count, prize.reward_name, prize.equip_data?.equip_type));
    }
}

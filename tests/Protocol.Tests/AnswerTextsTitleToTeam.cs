/*
 * Feeds literal JSON answers to WireJson.Read, naming the repository type to fill, and compares
 * picked values with the entity members they should land in. Besides a few reads of the envelope,
 * the tests go straight to the result member and then down through nested objects and lists, so an
 * assertion on a deep value also shows that the levels above it were bound. Each test holds its
 * own text and the class keeps no state, so the tests can run in any order. Keys that no assertion
 * mentions only have to be read without an exception. Members missing from a text, or sent as
 * null, are expected either as a usable default or as null, depending on the member.
 */
using Xunit;

namespace VEM.Network.Domain.Tests;

/// <summary>Tests of reading one answer of each feature as a server may write it, from signing in to battles and teams.</summary>
public class AnswerTextsTitleToTeam
{
    /// <summary>
    /// Reads one text twice, as CommonRepository for the members around the result and as
    /// SignupRepository for the result itself. The text holds tutorial_id twice, 14 under user_data
    /// and 7 under result, so the last assertion fails if the two blocks are mixed up.
    /// </summary>
    [Fact]
    public void The_envelope_stands_beside_the_result()
    {
        // In a raw string literal the indentation of the closing quotes is cut from each line, so
        // no line may be indented less than they are. The line breaks stay in the text, which JSON
        // allows between tokens but not inside a quoted string; break long lines only after a
        // comma or bracket.
        const string text = """
            {"code":6003,"error_msg":"受け取り期限が切れています","server_time":1790000000,"is_not_received_login_bonus":1,
            "pfm_data":{"rating":"general","asset_hash":"120","min_app_ver":"1.4.0"},"maint_data":{"maint_flg":1,"title":"メンテナンス"},
            "user_data":{"user_nm":"ルカ","stamina":88,"max_stamina":120,"tutorial_id":14},
            "mission_data":[{"title":"戦闘に勝利する","now_progress":2,"max_progress":5}],
            "result":{"tutorial_id":7,"is_agree_to_terms":1}}
            """;

        // The text still contains the result block here, and reading the envelope has to get past
        // it.
        var envelope = WireJson.Read<CommonRepository>(text);
        Assert.Equal((6003, "受け取り期限が切れています", 1), (envelope.code, envelope.error_msg, envelope.is_not_received_login_bonus));
        Assert.Equal(("120", "1.4.0"), (envelope.pfm_data.asset_hash, envelope.pfm_data.min_app_ver));
        Assert.Equal((1, "メンテナンス"), (envelope.maint_data.maint_flg, envelope.maint_data.title));
        Assert.Equal(("ルカ", 88, 120), (envelope.user_data.user_nm, envelope.user_data.stamina, envelope.user_data.max_stamina));
        // The member can be null, as the next test shows, hence the null-forgiving operator. It
        // only quiets the compiler: a missing list would still throw at the index and fail the
        // test.
        Assert.Equal((2, 5), (envelope.mission_data![0].now_progress, envelope.mission_data[0].max_progress));
        SignupEntity player = WireJson.Read<SignupRepository>(text).result;
        Assert.Equal((7, 1), (player.tutorial_id, player.is_agree_to_terms));
    }

    /// <summary>
    /// Pins the defaults that calling code can lean on when a key is absent or null. Changing the
    /// initial value or the nullability of one of these members shows up here.
    /// </summary>
    [Fact]
    public void What_an_answer_leaves_out_or_nulls_stays_at_its_default()
    {
        // No assertion looks at new_key; its presence means the read must get past that array
        // without throwing.
        var envelope = WireJson.Read<CommonRepository>(
            """{"code":1000,"error_msg":null,"mission_data":null,"user_data":null,"new_key":[{}]}"""
        );
        // A null error_msg must come out as an empty string, so the text can be used without a
        // null check.
        Assert.Equal((1000, ""), (envelope.code, envelope.error_msg));
        // Unlike error_msg and user_data, which are sent as null in the same text, this member
        // does stay null, so its users have to test for it.
        Assert.Null(envelope.mission_data);
        // user_data was sent as null, yet an object with its own defaults must be in place;
        // otherwise reaching for user_nm would throw.
        Assert.Equal("", envelope.user_data.user_nm);
        // This list is not in the text at all and is expected to be empty rather than null.
        Assert.Empty(envelope.cost_mtrl_list);

        // Three ways of sending nothing in one answer: report_info is an empty object,
        // get_friend_point_data is absent and announcement_popup is null.
        var home = WireJson.Read<HomeDataRepository>("""{"result":{"report_info":{},"announcement_popup":null}}""").result;
        // The expected 1 here and -1 below are not the 0 an int starts with, so the initial values
        // set by the entities must survive the read.
        Assert.Equal(1, home.report_info.home_report_id);
        Assert.Equal(-1, home.get_friend_point_data.follow_point);
        Assert.Empty(home.announcement_popup);

        // Even without a result key the result must be an object, since a null one would throw
        // before tutorial_id could be compared.
        Assert.Equal(0, WireJson.Read<SignupRepository>("{}").result.tutorial_id);
    }

    /// <summary>
    /// Covers the title screen's answer, once filled and once with an empty result, and then the
    /// answer that describes an account to link.
    /// </summary>
    [Fact]
    public void Title()
    {
        TitleLoginEntity title = WireJson
            .Read<TitleLoginRepository>(
                """
                {"result":{"bg_list":[{"screen_type":3,"bg_id":"home_01"},{"screen_type":6,"bg_id":"shop_02"}],
                "download_data":{"bgm_id":"bgm_12","sub_tutorial_img_list":["034_01","034_02"]},
                "title_movie_url":"","title_movie_file_name":"title_02"}}
                """
            )
            .result;
        // Checking the second entry shows that the list is read past its first element and keeps
        // the order of the text: index 1 must give 6 and shop_02, not 3 and home_01.
        Assert.Equal((6, "shop_02"), (title.bg_list[1].screen_type, title.bg_list[1].bg_id));
        // xUnit compares collections element by element, so both the order and the number of names
        // count.
        Assert.Equal(["034_01", "034_02"], title.download_data!.sub_tutorial_img_list);
        Assert.Equal("title_02", title.title_movie_file_name);
        // With an empty result download_data is null, not an object with defaults, so code that
        // uses it must check first.
        Assert.Null(WireJson.Read<TitleLoginRepository>("""{"result":{}}""").result.download_data);

        DataLinkGatUserEntity account = WireJson
            .Read<DataLinkGatUserRepository>("""{"result":{"open_id":"A1B2","player_name":"ノア","player_rank":31,"error_text":""}}""")
            .result;
        Assert.Equal(("A1B2", "ノア", 31, ""), (account.open_id, account.player_name, account.player_rank, account.error_text));
    }

    /// <summary>
    /// Reads one broad home answer and samples its separate blocks: units, banners, buttons,
    /// footer, popups and rewards.
    /// </summary>
    [Fact]
    public void Home()
    {
        HomeDataResultEntity home = WireJson
            .Read<HomeDataRepository>(
                """
                {"result":{"bgm_id":"bgm_01","info_forced_display":true,
                "home_unit_list":[{"position":1,"unit_illust_id":1003,"unit_view_type":2,
                "play_voice_list":[{"id":55,"priority":2,"voice_id":"vo_0001003_12","expression_id":4,"is_book_unlock":0}],
                "adv_info":{"adv_id":301,"notice_flg":1}}],
                "banner_list":[{"order_no":2,"file_name":"bn_7","move_type":19,"move_value":4,
                "period_data":{"end_date":"2026-12-01 11:59:59"}}],
                "button_data":{"present":{"is_batch":1,"batch_count":12},"special_mission":{"is_batch":1,"mission_group_id":9},
                "menu":{"is_trophy_lock":1}},
                "footer_data":{"shop_batch":1,"gacha_tooltip_file_name":"free10"},"sub_tutorial_data_list":[{"sub_tutorial_id":15,
                "is_viewed":1}],
                "announcement_popup":[{"popup_id":3,"announcement_img_id":"a3",
                "period_data":{"start_date":"2026-11-01 12:00:00"}},{"popup_id":4}],
                "home_reward_data":[{"popup_text":"ログインありがとう","reward_list":[{"reward_type":1,"reward_id":20,"reward_count":3}]}]}}
                """
            )
            .result;
        // This flag is sent as a JSON true, while others in the same text, such as is_batch, are
        // sent as 1 or 0 and compared as numbers. The two forms need different member types.
        Assert.True(home.info_forced_display);
        HomeUnitEntity character = home.home_unit_list[0];
        Assert.Equal(
            (1, 1003, 2, 301),
            (character.position, character.unit_illust_id, character.unit_view_type, character.adv_info.adv_id)
        );
        // The numeric id 55 and the textual voice_id stand side by side; the latter must stay text
        // to keep its leading zeros.
        Assert.Equal((55, "vo_0001003_12"), (character.play_voice_list[0].id, character.play_voice_list[0].voice_id));
        // Dates are compared as the exact text that was sent, so no parsing or time zone shift may
        // happen during the read.
        Assert.Equal((19, "2026-12-01 11:59:59"), (home.banner_list[0].move_type, home.banner_list[0].period_data.end_date));
        HomeButtonListEntity buttons = home.button_data;
        Assert.Equal((12, 1, 9), (buttons.present.batch_count, buttons.special_mission.is_batch, buttons.special_mission.mission_group_id));
        Assert.Equal("free10", home.footer_data.gacha_tooltip_file_name);
        // The first popup sends only a start_date and the second has no period_data at all. The
        // second must therefore give null, whereas the banner's period_data above is used without
        // a null check.
        Assert.Equal("2026-11-01 12:00:00", home.announcement_popup[0].period_data!.start_date);
        Assert.Null(home.announcement_popup[1].period_data);
        Assert.Equal(3, home.home_reward_data[0].reward_list[0].reward_count);
    }

    /// <summary>
    /// Reads two unrelated answers: the ways to recover stamina with their costs, and a question
    /// with its possible answers.
    /// </summary>
    [Fact]
    public void Stamina_and_questionnaire()
    {
        HomeStaminaDataResultEntity stamina = WireJson
            .Read<HomeStaminaDataRepository>(
                """
                {"result":{"paid_stone_count":10,"free_stone_count":250,
                "mtrl_list":[{"stamina_recovery_type":2,"item_id":1,"select_limit":3,"recovery_count":1,"remain_recovery_count":-1}],
                "stone_cost_data":{"recovery_count_limit":5,"cost_detail_list":[{"recovery_count":1,"cost_count":50,"eff_value":120}]}}}
                """
            )
            .result;
        // The -1 is sent in the text, so this checks that a negative number is read, not that a
        // default is kept.
        Assert.Equal(
            (2, 3, -1),
            (stamina.mtrl_list[0].stamina_recovery_type, stamina.mtrl_list[0].select_limit, stamina.mtrl_list[0].remain_recovery_count)
        );
        Assert.Equal((5, 50), (stamina.stone_cost_data.recovery_count_limit, stamina.stone_cost_data.cost_detail_list[0].cost_count));

        QuestionnaireListEntity question = WireJson
            .Read<QuestionnaireDataRepository>(
                """
                {"result":{"questionnaire_list":[{"questionnaire_id":8,"questionnaire_no":1,"question_text":"好きな場所は？",
                "questionnaire_answer_type":2,
                "answer_list":[{"answer_id":9000000001,"answer_content":"図書館"}]}]}}
                """
            )
            .result.questionnaire_list[0];
        // The answer_id 9,000,000,001 is above the int limit of 2,147,483,647, so the member has
        // to be 64 bits wide.
        Assert.Equal(
            (2, 9_000_000_001, "図書館"),
            (question.questionnaire_answer_type, question.answer_list[0].answer_id, question.answer_list[0].answer_content)
        );
    }

    /// <summary>
    /// Reads three answers that describe items: a present with attached equipment, a warehouse row
    /// and the contents of an item group.
    /// </summary>
    [Fact]
    public void Items()
    {
        PresentBoxReciveItemEntity present = WireJson
            .Read<PresentBoxReciveListRepository>(
                """
                {"result":{"have_count":2,"max_count":500,"present_list":[{"present_box_id":81,"present_type":3,"present_id":4001,
                "present_name":"銀の杖",
                "receive_limit_text":"あと3日","present_date":"2026-10-02 09:00:00","equip_data":{"equip_part":1,"equip_type":1,"lv":5}}]}}
                """
            )
            .result.present_list[0];
        // equip_data can be null, so it is reached with the null-forgiving operator; this present
        // does send it, with lv 5.
        Assert.Equal(
            (81, "銀の杖", "あと3日", 5),
            (present.present_box_id, present.present_name, present.receive_limit_text, present.equip_data!.lv)
        );

        // item_list is sent empty and stren_list holds one entry, so filling the wrong list would
        // make the index below throw.
        WarehouseItemEntity ticket = WireJson
            .Read<WarehouseRepository>(
                """
                {"result":{"warehouse_list":[{"item_list":[],"stren_list":[{"item_id":7,"item_type":90,"group_item_cost_count":-1}]}]}}
                """
            )
            .result.warehouse_list[0]
            .stren_list[0];
        Assert.Equal((7, 90, -1), (ticket.item_id, ticket.item_type, ticket.group_item_cost_count));

        GroupItemDetailDataEntity group = WireJson
            .Read<GroupItemDetailRepository>(
                """{"result":{"distribution_type":5,"detail_list":[{"rarity":3,"rate":-1,"item_list":[{"reward_id":12,"rate":2.5}]}]}}"""
            )
            .result.detail_list[0];
        // rate occurs on the detail row and on the item inside it: -1 outside, 2.5 inside. The
        // member has to accept a whole number as well as a fraction. Both values are exact in
        // binary floating point, so no tolerance is needed.
        Assert.Equal((-1f, 2.5f, 12), (group.rate, group.item_list[0].rate, group.item_list[0].reward_id));
    }

    /// <summary>
    /// Follows one piece of equipment from its part group down to its enchant frames, then checks
    /// the defaults of a block that the text leaves out.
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
        // lottery_skill_enchant_list is an array, but the skill_enchant_list inside each entry is
        // a single object, despite its name, and so takes no index. 7.5 and 0.5 are exact in
        // binary, which makes plain equality reliable.
        Assert.Equal(
            (7.5f, 0.5f),
            (piece.enchant_frame_list[0].enchant_data.effect_value, piece.lottery_skill_enchant_list[0].skill_enchant_list.gauge_min_value)
        );
        // skill_data is absent from the text, so these are the entity's own defaults: -1 for the
        // numbers and an empty string, not 0 and null.
        Assert.Equal((-1, -1, ""), (piece.skill_data.skill_id, piece.skill_data.lv, piece.skill_data.skill_detail));
    }

    /// <summary>
    /// Walks the quest answers from broad to narrow: the top page, the list of stages, then the
    /// detail of one stage.
    /// </summary>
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
        Assert.Equal([101, 102], top.main.campaign_list[0].target_quest_id_list);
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
        // The stage sits three lists deep, under contents, quest and stage, so each level has to
        // be bound for this line to reach it.
        StageListEntity stage = main.contents_list[0].quest_list[0].stage_list[0];
        Assert.Equal((10101, "門の前で", 4), (stage.stage_id, stage.stage_name, stage.cost_item_data.have_count));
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
        Assert.Equal([2, 3], detail.hint_attr_type);
        // reward_list is an object holding two arrays. One id is taken from each, 1003 from
        // first_only and 20 from drop, so swapped lists would fail.
        Assert.Equal(
            ("10ターン以内", 1003, 20),
            (detail.stage_rank_condition_list[0].detail, detail.reward_list.first_only[0].reward_id, detail.reward_list.drop[0].reward_id)
        );
        // An hp of 4,000,000,000 already exceeds the int limit, so this member must be wider than
        // 32 signed bits.
        Assert.Equal(("霧の狼", 4_000_000_000), (detail.enemy_list[0].unit_name, detail.enemy_list[0].status_data.base_data.hp));
        // The text sends an explicit null and null is what must remain, in contrast to user_data
        // in the envelope, which turns into an object with defaults.
        Assert.Null(detail.skip_data);
    }

    /// <summary>
    /// Reads the largest answer here, which carries the whole setup of a battle: waves, units on
    /// both sides, enemy actions and field effects. The values are chosen for depth, for size
    /// beyond an int and for blocks that only some entries send.
    /// </summary>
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
        // The seed is negative, so it needs a signed member, and a team hp of 9,000,000,000 needs
        // 64 bits.
        Assert.Equal((2, -1234567, 9_000_000_000), (battle.battle_mode, battle.battle_seed, battle.wave_list[0].enemy_team_hp));
        // The key e1 also stands on the entry in enemy_unit_list of the same text; keep the two
        // alike when editing the sample, since no assertion compares them.
        Assert.Equal(
            (5, "e1"),
            (battle.wave_list[0].enemy_team_position_list[0].entry_line, battle.wave_list[0].enemy_team_position_list[0].unit_key)
        );
        BattleStartUnitListEntity character = battle.player_unit_list[0];
        BattleStartSkillDatumEntity skill = character.skill_data[0];
        // trigger is a single object, while skill_effect and increase are arrays. Each number sits
        // under a key with a numeric suffix, such as 40 under value_2, so a value bound to a
        // neighbouring suffix would be noticed.
        Assert.Equal(
            ("fx_07", 2, 8, 40),
            (skill.effect_id_main, skill.trigger.value_3, skill.skill_effect[0].effect_target_value_2, skill.increase[0].value_2)
        );
        // specific_gauge_data can be null: this player unit sends it, while the enemy unit in the
        // same answer does not and is checked for null further down.
        Assert.Equal(
            (20, 5, 3),
            (character.resist_data.flostbite, character.specific_gauge_data!.gauge_count, character.specific_gauge_data.decrease[0].value)
        );
        BattleStartWeakGaugeData gauge = battle.enemy_unit_list[0].weak_gauge_data_list[0];
        // Here gauge_count is 5,000,000,000 and the warning value 6,000,000,000, so both need 64
        // bits, although the player's gauge_count above is just 5. Also, trigger is an array on
        // this gauge but a single object on a skill.
        Assert.Equal(
            (5_000_000_000, 6_000_000_000, 4),
            (gauge.gauge_count, gauge.trigger[0].warning_trigger_value_3, gauge.great_technique_trigger[0].great_technique_trigger_type)
        );
        Assert.Null(battle.enemy_unit_list[0].specific_gauge_data);
        Assert.Equal(30, battle.ai_list[0].action_pattern_list[0].action_list[0].skill_rate_2);
        Assert.Equal(50, battle.def_type_correction_list.rush_retention_rate);
        // The first entry names only its wave, so its effects must be an empty list that can be
        // looped over without a null check.
        Assert.Empty(battle.stage_field_effect_list[0].field_effect_list);
        Assert.Equal(
            (2, 9),
            (
                battle.stage_field_effect_list[1].field_effect_list[0].target_type,
                battle.stage_field_effect_list[1].field_effect_list[0].effect_value_3
            )
        );
        // No sister units are sent, which must likewise give an empty list instead of null.
        Assert.Empty(battle.player_sister_list);
    }

    /// <summary>
    /// Reads the answer to a finished battle and the one to a skipped battle. They share ideas such
    /// as user_data and drops, but place them differently.
    /// </summary>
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
        // Takes one value from each side of the change: rank 5 from before and stamina 130 from
        // after. If the two blocks were swapped, the pair would be 6 and 40.
        Assert.Equal((5, 130), (data.user_data.before.rank, data.user_data.after.stamina));
        Assert.Equal((7_000_000_000, 250), (data.score_detail[0].condition_value, data.score_detail[0].point));
        Assert.Equal((401, 3), (data.get_reward_list.drop[0].reward_id, data.retry_data.cost_item_data.have_count));
        // Total damage and the damage needed for a step both exceed the int limit, so they need 64
        // bits, while rank and score are small here. my_ranking can be null, hence the operator on
        // its first use.
        Assert.Equal(
            (17, 300, 8_000_000_000, 6_000_000_000),
            (data.my_ranking!.rank, data.my_ranking.wave_list[0].score, data.total_damage, data.hp_step_data[0].need_total_damage)
        );
        // The key is absent, and this member is expected to be null instead of an object with
        // defaults.
        Assert.Null(data.theme_event_data);

        BattleSkipResultEntity skip = WireJson
            .Read<BattleSkipRepository>(
                """
                {"result":{"get_user_exp":36,"currency_detail":{"item_name":"ルーン","have_count":1200},
                "user_data":{"after":{"rank":7}},"drop_reward_list":[{"reward_id":20}]}}
                """
            )
            .result;
        // Only the after side of user_data is sent here. The drops hang directly under the result
        // as drop_reward_list, not inside get_reward_list as at the end of a battle.
        Assert.Equal(
            (36, "ルーン", 7, 20),
            (skip.get_user_exp, skip.currency_detail.item_name, skip.user_data.after.rank, skip.drop_reward_list[0].reward_id)
        );
    }

    /// <summary>
    /// Reads three answers: the player's own teams, the units that can be picked for them and the
    /// teams others cleared a stage with.
    /// </summary>
    [Fact]
    public void Teams()
    {
        TeamListEntity teams = WireJson
            .Read<TeamListRepository>(
                """
                {"result":{"remain_sister_rental_count":2,"max_sister_rental_count":3,"team_list":[{"team_id":1,"team_name":"一番隊",
                "unit_list":[{"unit_id":1003},{"unit_id":1005}]},
                {"team_id":2,"sister_unit_list":[{"sister_unit_id":50,"is_rental":1}]}]}}
                """
            )
            .result;
        Assert.Equal(
            (2, "一番隊", 1005),
            (teams.remain_sister_rental_count, teams.team_list[0].team_name, teams.team_list[0].unit_list[1].unit_id)
        );
        // The two teams leave out opposite parts: the first has no sister units, the second no
        // name and no units. A missing list must come out empty.
        Assert.Empty(teams.team_list[0].sister_unit_list);
        Assert.Equal((50, 1), (teams.team_list[1].sister_unit_list[0].sister_unit_id, teams.team_list[1].sister_unit_list[0].is_rental));

        TeamUnitListEntity members = WireJson
            .Read<TeamUnitListRepository>("""{"result":{"sister_exchange_shop_id":6,"user_rental_unit_list":[{"no":1,"unit_id":1003}]}}""")
            .result;
        // The one entry sent belongs to user_rental_unit_list. rental_unit_list is a different
        // member that the text omits, and it must still be an object holding an empty array, so
        // Length is 0 and nothing throws.
        Assert.Equal((6, 0), (members.sister_exchange_shop_id, members.rental_unit_list.unit_list.Length));

        StageClearUnitEntity other = WireJson
            .Read<StageClearTeamListRepository>(
                """{"result":{"stage_clear_team_list":[{"user_rank":88,"unit_list":[{"unit_id":1005,"power":5400,"is_have":1}]}]}}"""
            )
            .result.stage_clear_team_list[0]
            .unit_list[0];
        Assert.Equal((1005, 5400, 1), (other.unit_id, other.power, other.is_have));
    }

    /// <summary>
    /// The debug answers use the same result wrapper and the same reader as the game's features,
    /// from a single message to equipment grouped by part.
    /// </summary>
    [Fact]
    public void Debug_tools()
    {
        Assert.Equal("ok", WireJson.Read<DebugGrantUnitRepository>("""{"result":{"msg":"ok"}}""").result.msg);
        DebugUserEquipListEntity part = WireJson
            .Read<DebugUserEquipListRepository>(
                """{"result":{"user_equip_list":[{"equip_part":2,"equip_list":[{"u_equip_id":70001,"total_exp":900}]}]}}"""
            )
            .result.user_equip_list[0];
        Assert.Equal((2, 70001, 900), (part.equip_part, part.equip_list[0].u_equip_id, part.equip_list[0].total_exp));
    }
}

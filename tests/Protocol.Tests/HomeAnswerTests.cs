/*
 * Checks the home screen answer, the stamina recovery offer and the questionnaire by reading JSON
 * literals through WireJson.Read and comparing fields under result. The home answer is the widest,
 * with characters, banners, buttons, popups and rewards in one record. It also shows a record that
 * may stay null, which callers have to test before use. The other two answers are small and read
 * in one test.
 */
using Xunit;

namespace VEM.Network.Domain.Tests;

/// <summary>Tests that the server's answers are read correctly.</summary>
public sealed class HomeAnswerTests
{
    /// <summary>
    /// Reads a home answer that fills most areas with one entry, but gives two popups so that one
    /// can have a period and the other none.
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
        // This flag is a JSON true, while flags such as is_batch are sent as the numbers 0 and 1,
        // so the members need different types.
        Assert.True(home.info_forced_display);
        HomeUnitEntity character = home.home_unit_list[0];
        Assert.Equal(
            (1, 1003, 2, 301),
            (character.position, character.unit_illust_id, character.unit_view_type, character.adv_info.adv_id)
        );
        Assert.Equal((55, "vo_0001003_12"), (character.play_voice_list[0].id, character.play_voice_list[0].voice_id));
        Assert.Equal((19, "2026-12-01 11:59:59"), (home.banner_list[0].move_type, home.banner_list[0].period_data.end_date));
        // button_data is an object with one named member per button, not an array, so a new button
        // needs a new member on the entity.
        HomeButtonListEntity buttons = home.button_data;
        Assert.Equal((12, 1, 9), (buttons.present.batch_count, buttons.special_mission.is_batch, buttons.special_mission.mission_group_id));
        Assert.Equal("free10", home.footer_data.gacha_tooltip_file_name);
        // The ! states that the period is present, as it is for the first popup; a null here would
        // throw.
        Assert.Equal("2026-11-01 12:00:00", home.announcement_popup[0].period_data!.start_date);
        // The second popup sends no period_data and the member stays null. This differs from
        // records that are created when missing, so code showing popups must handle the null.
        Assert.Null(home.announcement_popup[1].period_data);
        Assert.Equal(3, home.home_reward_data[0].reward_list[0].reward_count);
    }

    /// <summary>
    /// Reads the stamina offer, which separates recovery by items from recovery by stones, and then
    /// one question with its answer choices.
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
        // The -1 for the remaining recoveries is sent in the JSON. It must survive as a signed
        // number and should not be read as proof of a default.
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
        // The answer id 9,000,000,001 is beyond 32 bits, so answer_id has to be a long, while the
        // question's other numbers are small.
        Assert.Equal(
            (2, 9_000_000_001, "図書館"),
            (question.questionnaire_answer_type, question.answer_list[0].answer_id, question.answer_list[0].answer_content)
        );
    }
}

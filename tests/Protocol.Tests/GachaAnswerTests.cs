/*
 * Checks the answers behind the gacha screens: the lineup, the rates, the details, the history and
 * the result of a draw. Each literal goes through WireJson.Read with its repository type, and the
 * nested entities under result are compared with the text. Several records are sent incomplete,
 * which fixes the values that missing members take. Those values differ from member to member, so
 * check the matching assertion before relying on a default.
 */
using Xunit;

namespace VEM.Network.Domain.Tests;

/// <summary>Tests that the server's answers are read correctly.</summary>
public sealed class GachaAnswerTests
{
    /// <summary>
    /// Reads one gacha with its trades and units, together with the cost items, exchange popup and
    /// stamp cards that sit beside the gacha list in result.
    /// </summary>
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
        // gacha_point_data is sent with an item_id alone, so the missing item_count reads as -1
        // and cannot be mistaken for a count of 0.
        Assert.Equal(-1, gacha.gacha_point_data.item_count);
        // The first trade sends no stock_count and the second sends 1, which gives (3, -1) and (4,
        // 1). Code that checks stock has to treat -1 apart from a real amount.
        Assert.Equal([(3, -1), (4, 1)], gacha.trade_list.Select(trade => (trade.trade_id, trade.stock_count)));
        Assert.Equal((1014001, 1015001), (gacha.pick_up_unit_list[0].unit_id, gacha.select_unit_list[0].unit_id));
        Assert.Equal((99, 3), (result.cost_item_list[0].item_type, result.change_item_popup_data[0].change_item_count));
        // equip_data may be null, and the ! merely quiets the compiler. If the record were not
        // read, this line would throw rather than report unequal values.
        Assert.Equal(20, result.gacha_stamp_card_list[0].stamp_list[0].reward_list[0].equip_data!.lv);
    }

    [Fact]
    public void Gacha_information()
    {
        // The rates are nested by step, then by the number of draws, then by rarity. The chain
        // follows step 1 and a draw of 10 down to one rarity row.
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
        // 2.5 and 0.75 are exact binary fractions, so the rates can be compared without rounding.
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
        // The draw time is sent without seconds and compared as text, so its format must be kept
        // as sent.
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
        // The second entry leaves out is_new and reads as 0, not -1, so a missing flag here simply
        // means not new.
        Assert.Equal([(1, ""), (0, "0030")], result.emission_list.Select(drawn => (drawn.is_new, drawn.item_illust_id)));
        // Both point totals are missing although their record is sent, and -1 marks them as
        // unknown; subtracting one from the other would give a meaningless 0.
        Assert.Equal((-1, -1), (result.gacha_point_data.before_gacha_point, result.gacha_point_data.after_gacha_point));
        // The file names are compared in order, so reading must not sort or drop entries.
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
}

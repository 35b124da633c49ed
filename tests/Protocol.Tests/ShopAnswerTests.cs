/*
 * Reads one shop answer and follows it from shop to product to detail row, checking fields on each
 * level. Besides plain values it covers negative stock, a null text and a missing object.
 */
using Xunit;

namespace VEM.Network.Domain.Tests;

/// <summary>Tests that the server's answers are read correctly.</summary>
public sealed class ShopAnswerTests
{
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
        // move_value is 11 and move_value_2 is 12, so the numbered key must not be filled from the
        // plain one.
        Assert.Equal((2006, 1, 100, 12), (shop.shop_id, shop.notice_flg, shop.cost_count_caution_limit, shop.move_button.move_value_2));
        // max_stock keeps its -1. The null start_date must arrive as a text and not as null, so
        // callers can use it without a check.
        Assert.Equal(("ほしのかけら", -1, 20, ""), (product.product_name_kana, product.max_stock, product.cost_id, product.start_date));
        Assert.Equal([1, 3], product.unit_camp_list);
        Assert.Equal(
            (44, 10, 1, 60),
            (row.reward_id, row.convert_item_count, row.is_expiration_alert, row.unit_rarity_up_cost_list[0].cost_count)
        );
        // The JSON has no equip_data for this row, and unlike start_date this optional object
        // stays null.
        Assert.Null(row.equip_data);
        // The owned materials are listed once for the whole answer, not per shop. In this sample
        // the product's cost_id 20 matches the item_id of this entry.
        Assert.Equal(999, answer.cost_mtrl_list[0].item_count);
    }
}

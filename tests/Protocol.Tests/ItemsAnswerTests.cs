/*
 * Reads short JSON answers about presents, warehouse items and group items through WireJson.Read
 * and compares chosen fields of the first list entries. The three reads share no data but run in
 * one test, so a failed assertion hides those after it.
 */
using Xunit;

namespace VEM.Network.Domain.Tests;

/// <summary>Tests that the server's answers are read correctly.</summary>
public sealed class ItemsAnswerTests
{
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
        // The ! only quiets the null check of the compiler. Without equip_data in the JSON this
        // line would throw before comparing anything.
        Assert.Equal(
            (81, "銀の杖", "あと3日", 5),
            (present.present_box_id, present.present_name, present.receive_limit_text, present.equip_data!.lv)
        );

        WarehouseItemEntity ticket = WireJson
            .Read<WarehouseRepository>(
                """
                {"result":{"warehouse_list":[{"item_list":[],"stren_list":[{"item_id":7,"item_type":90,"group_item_cost_count":-1}]}]}}
                """
            )
            .result.warehouse_list[0]
            .stren_list[0];
        // The count of -1 must arrive unchanged, not clamped to zero.
        Assert.Equal((7, 90, -1), (ticket.item_id, ticket.item_type, ticket.group_item_cost_count));

        GroupItemDetailDataEntity group = WireJson
            .Read<GroupItemDetailRepository>(
                """{"result":{"distribution_type":5,"detail_list":[{"rarity":3,"rate":-1,"item_list":[{"reward_id":12,"rate":2.5}]}]}}"""
            )
            .result.detail_list[0];
        // The JSON writes rate once as the integer -1 and once as 2.5, and both must fit a float.
        // Both have exact binary forms, so no tolerance is needed.
        Assert.Equal((-1f, 2.5f, 12), (group.rate, group.item_list[0].rate, group.item_list[0].reward_id));
    }
}

using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Converts presents into the entities of the protocol.</summary>
static class PresentEntities
{
    public static PresentBoxReciveItemEntity AsWaiting(this Call call, Present present)
    {
        var row = Row<PresentBoxReciveItemEntity>(present, call.DescribePrize(present.Reward));
        row.present_box_id = present.Id;
        row.receive_limit_text = present.End is { } end ? TimeText.DaysLeft(end, call.Now) : "";
        return row;
    }

    public static PresentBoxHistoryItemEntity AsHistory(this Call call, ReceivedPresent received)
    {
        var row = Row<PresentBoxHistoryItemEntity>(received.Present, call.Describe(received.Present.Reward));
        row.receive_date = TimeText.Exact(received.When.DateTime);
        return row;
    }

    public static PresentBoxRecivePresentListEntity AsReceived(this Call call, Reward reward) =>
        Thing<PresentBoxRecivePresentListEntity>(call.Describe(reward));

    static T Row<T>(Present present, Description thing)
        where T : PresentBoxItemEntity, new()
    {
        var row = Thing<T>(thing);
        row.detail = present.Text;
        row.present_date = TimeText.Exact(present.Sent.DateTime);
        row.have_count = thing.Held;
        row.item_detail = thing.Text;
        row.is_group_item = thing.IsPack.AsFlag();
        row.end_date = present.Reward.Until is { } until ? TimeText.LastMinute(until) : "";
        row.equip_data = thing.Equipment;
        return row;
    }

    static T Thing<T>(Description thing)
        where T : PresentBoxRecivePresentListEntity, new() =>
        new()
        {
            present_type = (int)PresentKinds.Of(thing.Reward),
            present_id = thing.Id,
            present_name = thing.Name,
            present_illust_id = thing.Illust,
            rarity = thing.Rarity,
            present_count = thing.Count,
            attr_type = (int)thing.Attribute,
            role = (int)thing.Role,
        };
}

using VEM.Network.Domain;

namespace VEM.Server;

static class RaidTickets
{
    /// <summary>The item for releasing a stage of a world raid, and how many the player has.</summary>
    public static T AsRaidTicket<T>(this Call call)
        where T : CampCostItemDataEntity, new()
    {
        Description ticket = call.Describe(Reward.Item(WorldRaidTable.Values.Ticket));
        return new()
        {
            item_id = ticket.Id,
            illust_id = ticket.Illust,
            item_name = ticket.Name,
            have_count = ticket.Held,
        };
    }
}

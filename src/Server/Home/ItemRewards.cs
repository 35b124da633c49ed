using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Items as rewards, in the client's words.</summary>
static class ItemRewards
{
    /// <summary>The client's number for rewards that are items.</summary>
    public const int ItemReward = 1;

    /// <summary>How many a player holds, in the wallet or in the bag.</summary>
    public static int Held(this Call call, int item)
    {
        var wallet = call.Player.Get<Wallet>();
        return item switch
        {
            ItemTable.Stone => wallet.FreeStones,
            ItemTable.PaidStone => wallet.PaidStones,
            ItemTable.Currency => wallet.Currency,
            _ => call.Player.Get<Items>().Count(item),
        };
    }

    public static RewardItemEntity Describe(this Call call, int id, int count)
    {
        Item item = ItemTable.Find(id)!;
        return new RewardItemEntity
        {
            reward_type = ItemReward,
            reward_id = id,
            reward_name = item.Name,
            reward_count = count,
            have_count = call.Held(id),
            reward_illust_id = item.Illust,
            rarity = item.Rarity,
            detail = item.Text,
        };
    }
}

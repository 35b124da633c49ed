namespace VEM.Items;

/// <summary>How a pack gives its contents. The server uses the same numbers.</summary>
public enum GroupItemType
{
    None = 0,
    AllDistribution = 1,
    Random = 2,
    SelectUnit = 3,
    SelectEquip = 4,
    SelectGroupItem = 5,
}

/// <summary>The contents of a pack, in groups.</summary>
public sealed record GroupItemModel(GroupItemType GroupItemType, IReadOnlyList<GroupItemDetailModel> DetailList)
{
    public static GroupItemModel Of(GroupItemDetailEntity pack) =>
        new(
            (GroupItemType)pack.distribution_type,
            [.. pack.detail_list.Select(group => new GroupItemDetailModel(group.rarity, group.rate, [.. group.item_list.Select(Entry)]))]
        );

    static GroupItemDataModel Entry(GroupItemDataEntity entry) => new(RewardDetail.Of(entry) with { IsTransformed = true }, entry.rate);
}

/// <param name="Rate">The rate in percent. It is not shown if it is below 0.</param>
public sealed record GroupItemDetailModel(int Rarity, float Rate, IReadOnlyList<GroupItemDataModel> ItemList);

/// <param name="Rate">The rate in percent. It is not shown if it is below 0.</param>
public sealed record GroupItemDataModel(RewardDetail Reward, float Rate);

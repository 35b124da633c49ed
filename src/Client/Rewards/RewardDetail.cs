namespace VEM.Rewards;

/// <summary>A reward as the client shows it, read from any of the server's records.</summary>
/// <param name="Id">The reward's id. It is unique only within a type: an item and a piece of equipment can have the same id.</param>
public sealed record RewardDetail(RewardType Type, int Id)
{
    public int Count { get; init; }
    public string Name { get; init; } = "";
    public string Detail { get; init; } = "";
    public string IllustId { get; init; } = "";
    public int Rarity { get; init; }
    public int HaveCount { get; init; }
    public int AttrType { get; init; }
    public int Role { get; init; }

    /// <summary>Whether a character is shown in her combat costume.</summary>
    public bool IsTransformed { get; init; }

    /// <summary>Whether the reward is an item that contains others.</summary>
    public bool IsGroupItem { get; init; }

    /// <summary>The time at which the reward expires; "" if it doesn't.</summary>
    public string UsingPeriod { get; init; } = "";

    /// <summary>The details of a piece of equipment, if the record has any.</summary>
    public DetailEquipDataEntity? EquipData { get; init; }

    /// <summary>
    /// Converts any record of the server that has a <c>reward_type</c> and a <c>reward_id</c>, any present, or an <see cref="ItemModel"/>.
    /// </summary>
    public static RewardDetail Of(object record) => record is ItemModel item ? OfItem(item) : RewardRecord.Read(record);

    static RewardDetail OfItem(ItemModel item) =>
        new(RewardRecord.KindOfReward(item.GetTypeValue()), item.GetIdValue())
        {
            Count = item.GetCountValue(),
            Name = item.GetNameValue(),
            Detail = item.GetDetailValue(),
            IllustId = item.GetPathValue(),
            Rarity = item.GetRarityValue(),
            HaveCount = item.GetHaveCount(),
            AttrType = item.GetAttrTypeValue(),
            Role = item.GetRoleValue(),
            IsGroupItem = item.GetIsGroupItem() > 0 || item.GetTypeValue() == RewardRecord.GroupItem,
        };

    /// <summary>Returns the path of the icon's picture.</summary>
    public string GetPath(ItemThumbType size = ItemThumbType.L) =>
        ItemModel.GetPath(IllustId, (int)Type, (int)size, "1", IsTransformed ? "2" : "1");
}

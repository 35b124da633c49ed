namespace VEM.Rewards;

/// <summary>
/// Reads rewards from the server's records. There are about twenty kinds of records, which differ mainly in the names of their fields.
/// </summary>
static class RewardRecord
{
    /// <summary>The type that shops and packs send for an item that contains others.</summary>
    public const int GroupItem = 90;
    const int FreeStone = 98;
    const int PaidStone = 99;

    /// <summary>
    /// The kind of reward for each value of <c>present_type</c>. Stones, items and stamina have separate values, but all count as items
    /// here.
    /// </summary>
    static readonly RewardType[] presentKinds =
    [
        RewardType.None,
        RewardType.Item,
        RewardType.Item,
        RewardType.Equip,
        RewardType.Chara,
        RewardType.Item,
        RewardType.Sister,
        RewardType.IconFrame,
    ];

    public static RewardType KindOfReward(int type) =>
        type is GroupItem or FreeStone or PaidStone ? RewardType.Item
        : Enum.IsDefined((RewardType)type) ? (RewardType)type
        : RewardType.None;

    public static RewardDetail Read(object record)
    {
        RewardType kind =
            Field("reward_type") is int type ? KindOfReward(type)
            : Field("present_type") is int present ? presentKinds.ElementAtOrDefault(present)
            : throw new ArgumentException($"{record.GetType().Name} is no reward.", nameof(record));
        return new RewardDetail(kind, Number("reward_id", "present_id"))
        {
            Count = Number("reward_count", "present_count"),
            Name = Text("reward_name", "present_name", "item_name", "name"),
            // Prefer `item_detail`: the `detail` of a present says why it was sent.
            Detail = Text("item_detail", "detail"),
            IllustId = Text("reward_illust_id", "present_illust_id", "illust_id"),
            Rarity = Number("rarity"),
            HaveCount = Number("have_count"),
            AttrType = Number("attr_type"),
            Role = Number("role"),
            IsGroupItem = Number("is_group_item") > 0 || Number("item_type", "reward_type") == GroupItem,
            UsingPeriod = Text("end_date"),
            EquipData = kind == RewardType.Equip ? Field("equip_data") as DetailEquipDataEntity : null,
        };

        object? Field(params string[] names) =>
            names.Select(record.GetType().GetField).FirstOrDefault(field => field is not null)?.GetValue(record);
        int Number(params string[] names) => (int?)Field(names) ?? 0;
        string Text(params string[] names) => (string?)Field(names) ?? "";
    }
}

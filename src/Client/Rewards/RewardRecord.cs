using Drop = VEM.Network.Domain.BattleEndDropEntity;
using Present = VEM.Network.Domain.PresentBoxRecivePresentListEntity;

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
            Field(nameof(Drop.reward_type)) is int type ? KindOfReward(type)
            : Field(nameof(Present.present_type)) is int present ? presentKinds.ElementAtOrDefault(present)
            : throw new ArgumentException($"{record.GetType().Name} is no reward.", nameof(record));
        return new RewardDetail(kind, Number(nameof(Drop.reward_id), nameof(Present.present_id)))
        {
            Count = Number(nameof(Drop.reward_count), nameof(Present.present_count)),
            Name = Text(
                nameof(RewardDetailEntity.reward_name),
                nameof(Present.present_name),
                nameof(CampCostItemDataEntity.item_name),
                nameof(Drop.name)
            ),
            // Prefer `item_detail`: the `detail` of a present says why it was sent.
            Detail = Text(nameof(PresentBoxItemEntity.item_detail), nameof(Drop.detail)),
            IllustId = Text(nameof(RewardItemEntity.reward_illust_id), nameof(Present.present_illust_id), nameof(Drop.illust_id)),
            Rarity = Number(nameof(Drop.rarity)),
            HaveCount = Number(nameof(Drop.have_count)),
            AttrType = Number(nameof(Drop.attr_type)),
            Role = Number(nameof(Drop.role)),
            IsGroupItem =
                Number(nameof(Drop.is_group_item)) > 0
                || Number(nameof(BoxGachaCostItemEntity.item_type), nameof(Drop.reward_type)) == GroupItem,
            UsingPeriod = Text(nameof(BoxGachaEventResultItemEntity.end_date)),
            EquipData = kind == RewardType.Equip ? Field(nameof(RewardDetailEntity.equip_data)) as DetailEquipDataEntity : null,
        };

        object? Field(params string[] names) =>
            names.Select(record.GetType().GetField).FirstOrDefault(field => field is not null)?.GetValue(record);
        int Number(params string[] names) => (int?)Field(names) ?? 0;
        string Text(params string[] names) => (string?)Field(names) ?? "";
    }
}

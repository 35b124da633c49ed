namespace VEM.Items;

/// <summary>The player's items on each tab, in the server's order.</summary>
public sealed class WarehouseTopModel : ModelBase
{
    WarehouseItemEntity[][] shelves = [];
    HashSet<int> refills = [];

    public TabModel TabModel { get; } = new();

    public WarehouseTopModel()
    {
        string[] names = ["アイテム", "強化素材", "ピース"];
        TabModel.SetTabsValue([
            .. names.Select(
                (name, id) => new TabItemModel(id, isUnlocked: true, id == (int)WarehouseType.Item, name, type: id, isGrayOut: false, "")
            ),
        ]);
    }

    /// <summary>One list for each <see cref="WarehouseType"/>.</summary>
    public IReadOnlyList<PopupStageDetailListModel> Lists { get; private set; } = [];

    public void InjectData(WarehouseListEntity[] entity)
    {
        WarehouseListEntity held = entity.FirstOrDefault() ?? new();
        shelves = [held.item_list, held.stren_list, held.chara_piece_list];
        Lists = [.. shelves.Select(shelf => new PopupStageDetailListModel(shelf.Select(Row)))];
    }

    public void InjectData(HomeStaminaDataResultEntity stamina) => refills = [.. stamina.mtrl_list.Select(way => way.item_id)];

    public bool RefillsStamina(WarehouseItemEntity item) => refills.Contains(item.item_id);

    public WarehouseItemEntity Find(int itemId) => shelves.SelectMany(shelf => shelf).First(item => item.item_id == itemId);

    static PopupQuestDetailListItemModel Row(WarehouseItemEntity item) =>
        new(item.item_id, ItemType.Item, item.illust_id)
        {
            Rarity = item.rarity,
            BottomCount = item.have_count,
            IsGroupItem = item.group_item_cost_count >= 0 && item.have_count >= item.group_item_cost_count,
            RemainingTime = item.limit_date_text,
        };

    public static RewardDetail DetailOf(WarehouseItemEntity item) =>
        new(RewardType.Item, item.item_id)
        {
            Name = item.item_name,
            Detail = item.detail,
            IllustId = item.illust_id,
            Rarity = item.rarity,
            HaveCount = item.have_count,
            IsGroupItem = item.item_type == RewardRecord.GroupItem,
            UsingPeriod = item.end_date,
        };
}

namespace VEM.Items;

/// <summary>An item that expires soon.</summary>
/// <param name="item">The item. Its count is the number that will expire.</param>
public sealed class ItemExpirationWarningListItemModel(RewardDetail item, string remainingTime, int gachaId = 0)
    : PlainListItemModel(item.Id)
{
    public ItemExpirationWarningListItemModel(HomeNearingExpirationItemDataEntity item)
        : this(
            new RewardDetail(RewardType.Item, item.item_id)
            {
                Name = item.item_name,
                Detail = item.detail,
                IllustId = item.illust_id,
                Rarity = item.rarity,
                Count = item.have_count,
                HaveCount = item.have_count,
                UsingPeriod = item.end_date,
            },
            item.limit_date_text,
            item.gacha_id
        ) { }

    public RewardDetail Item => item;
    public string RemainingTime => remainingTime;

    /// <summary>The gacha for which the item is a ticket; 0 for none.</summary>
    public int GachaId => gachaId;
}

[FromTemplate]
public sealed class ItemExpirationWarningListItemView : ButtonRowView<ItemExpirationWarningListItemModel>
{
    VEMTextLabel itemName = null!;
    VEMTextLabel remainingTimeText = null!;

    protected override void Draw(ItemExpirationWarningListItemModel row)
    {
        itemName.SetText($"{row.Item.Name} × {row.Item.Count}");
        remainingTimeText.SetText(row.RemainingTime);
        button.Object.SetActive(row.GachaId > 0);
        iconView.UpdateReward(row.Item with { Count = 0 }, row.Item.Id).Forget();
    }
}

namespace VEM.Items;

public sealed class ItemExpirationWarningListItemView : ButtonRowView<ItemExpirationWarningListItemModel>
{
    [FromTemplate]
    VEMTextLabel itemName = null!;

    [FromTemplate]
    VEMTextLabel remainingTimeText = null!;

    protected override void Draw(ItemExpirationWarningListItemModel row)
    {
        itemName.SetText($"{row.Item.Name} × {row.Item.Count}");
        remainingTimeText.SetText(row.RemainingTime);
        button.Object.SetActive(row.GachaId > 0);
        iconView.UpdateReward(row.Item with { Count = 0 }, row.Item.Id).Forget();
    }
}

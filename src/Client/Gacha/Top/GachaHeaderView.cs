namespace VEM.Gacha;

public enum GachaHeaderButtonType
{
    JewelShop = 0,
    ChangeShop = 1,
}

/// <summary>The amount that the player has of the item that a gacha costs, and the player's points.</summary>
[FromTemplate]
public sealed class GachaHeaderView : Component
{
    const float Drop = 70;

    CanvasGroup content = null!;
    SpriteView itemIcon = null!;
    VEMTextLabel itemNum = null!;
    ButtonWrapper jewelShop = null!;
    SceneObject pointRoot = null!;
    SpriteView pointIcon = null!;
    VEMTextLabel pointNum = null!;
    ButtonWrapper changeShop = null!;

    /// <summary>The badge which shows that there are enough points to exchange them for something.</summary>
    SceneObject exchangeBadge = null!;

    public Observable<GachaHeaderButtonType> OnClick =>
        jewelShop
            .OnClick.Select(_ => GachaHeaderButtonType.JewelShop)
            .Merge(changeShop.OnClick.Select(_ => GachaHeaderButtonType.ChangeShop));

    public void Show(GachaModel gacha)
    {
        ShowHoldings(gacha);
        jewelShop.Object.SetActive(gacha.HeaderType != GachaHeaderType.ItemGacha);

        pointRoot.SetActive(gacha.HeaderType == GachaHeaderType.Nomal);
        if (GachaItems.IconPath(gacha.GachaPointData.illust_id, ItemThumbType.S) is { } path)
            pointIcon.UpdateRender(path).Forget();
        pointNum.SetText($"{gacha.GachaPointData.item_count}");
        exchangeBadge.SetActive(gacha.IsExchange);

        GameLoop.Current.Motion.Stop(content.Object);
        UIUtility.Fade(content.Object, UIUtility.CommonTime, from: 0, to: 1);
        UIUtility.SlideVertical(content.Object, UIUtility.CommonTime, from: Drop, to: 0);
    }

    /// <summary>
    /// Shows how many stones or tickets the player has. If some draws can only be paid with paid stones, these are shown separately.
    /// </summary>
    void ShowHoldings(GachaModel gacha)
    {
        if (gacha.GachaDetailList is not [var first, ..])
            return;
        GachaPurse purse = first.Purse;
        bool takesPaid = gacha.GachaDetailList.Any(trade => trade.UseItemType == UseItemType.Paid);
        bool takesFree = gacha.GachaDetailList.Any(trade => trade.UseItemType == UseItemType.Free);
        if (takesFree)
        {
            int paid = purse.PaidStones.item_count;
            int all = purse.FreeStones.item_count + paid;
            Show(purse.FreeStones, takesPaid ? $"<size=17>うち有償{paid}</size>  {all}" : $"{all}");
        }
        else if (takesPaid)
            Show(purse.PaidStones, $"<size=17>有償</size>  {purse.PaidStones.item_count}");
        else
        {
            GachaCostItemEntity ticket = gacha
                .GachaDetailList.Select(trade => trade.CostItemData)
                .FirstOrDefault(held => held.item_count > 0)
                ?? first.CostItemData;
            Show(ticket, $"{ticket.item_count}");
        }

        void Show(GachaCostItemEntity item, string count)
        {
            itemIcon.UpdateRender(GachaItems.IconPath(item.illust_id, ItemThumbType.S), keepActive: true).Forget();
            itemNum.SetText(count);
        }
    }
}

namespace VEM.Events;

/// <summary>The items that can be exchanged for raid tickets, and the shop's products that stand for these exchanges.</summary>
public sealed class PopupItemRecoverySelectModel(PopupLayer layer, PopupButton[] buttons, bool autoHide)
    : PopupRecoveryModel(layer, buttons, autoHide)
{
    public int ShopId { get; private set; }
    public IReadOnlyList<WorldRaidProductModel> Products { get; private set; } = [];

    public void InjectData(WorldRaidEventTicketRecoveryEntity entity, string title, string body)
    {
        ShopId = entity.shop_id;
        TitleText = title;
        BodyText = body;
        Products = [.. entity.product_list.Select(record => new WorldRaidProductModel(record, entity.cost_mtrl_list))];
        Materials.SetListItems([
            .. entity.cost_mtrl_list.Select(material => new RecoveryMaterialModel(material, PaidWith(material.item_id))),
        ]);
    }

    /// <summary>Returns the item that the player has chosen; the first one if none is chosen.</summary>
    public RecoveryMaterialModel? GetSelectedMaterial() => Materials.GetItem(SelectItemId) as RecoveryMaterialModel;

    public WorldRaidProductModel? GetSelectProduct() => GetSelectedMaterial() is { } material ? PaidWith(material.Item.Id) : null;

    WorldRaidProductModel? PaidWith(int itemId) => Products.FirstOrDefault(product => product.CostId == itemId);
}

/// <summary>Lets the player choose which item to exchange for raid tickets.</summary>
public sealed class PopupItemRecoverySelectPresenter()
    : PopupRecoveryPresenter("Assets/Prefabs/Popup/Common/Recovery/PopupItemRecoverySelectView.prefab");

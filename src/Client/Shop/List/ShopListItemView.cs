namespace VEM.Shop;

/// <summary>A tab: a shop's banner.</summary>
[FromTemplate]
public sealed class ShopListItemView : ListItemViewBase<ShopModel>
{
    SpriteView spriteView = null!;
    SceneObject selected = null!;

    /// <summary>Dims the tabs that are not selected.</summary>
    SceneObject shade = null!;

    SceneObject badge = null!;
    VEMTextLabel limitText = null!;

    protected override void Draw(ShopModel shop)
    {
        spriteView.UpdateRender(shop.BannerPath).Forget();
        selected.SetActive(shop.Selected);
        shade.SetActive(!shop.Selected);
        badge.SetActive(shop.IsNew);
        limitText.SetTextWithPlate(shop.BannerText);
    }
}

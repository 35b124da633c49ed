namespace VEM.Shop;

/// <summary>A tab: a shop's banner.</summary>
public sealed class ShopListItemView : ListItemViewBase<ShopModel>
{
    [FromTemplate]
    SpriteView spriteView = null!;

    [FromTemplate]
    SceneObject selected = null!;

    /// <summary>Dims the tabs that are not selected.</summary>
    [FromTemplate]
    SceneObject shade = null!;

    [FromTemplate]
    SceneObject badge = null!;

    [FromTemplate]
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

namespace VEM.Shop;

/// <summary>A tab of the list, with the banner of a shop.</summary>
[FromTemplate]
public sealed class ShopListItemView : ListItemViewBase<ShopModel>
{
    SpriteView spriteView = null!;
    SceneObject selected = null!;

    /// <summary>Darkens the tabs that aren't selected.</summary>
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

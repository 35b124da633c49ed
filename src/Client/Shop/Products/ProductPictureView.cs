namespace VEM.Shop;

/// <summary>Shows a product with its own picture or, if there is none, with the icon of its first reward.</summary>
[FromTemplate]
public sealed class ProductPictureView : Component
{
    SpriteView sprite = null!;

    /// <summary>The face of the only character who can wear the equipment.</summary>
    SpriteView faceIcon = null!;

    SceneObject faceIconRoot = null!;

    [FromTemplate]
    public CommonIconView commonIcon { get; private set; } = null!;

    public void Show(ProductModel product)
    {
        commonIcon.Object.SetActive(product.PicturePath is null);
        if (product.PicturePath is { } path)
        {
            sprite.UpdateRender(path).Forget();
        }
        else
        {
            sprite.UpdateToBlank();
            ShowIcon(product.Main);
        }
    }

    void ShowIcon(ProductModel.DetailModel main)
    {
        if (main.Reward.Type == RewardType.None)
            commonIcon.UpdateToBlank();
        else
            commonIcon.UpdateReward(main.Reward with { Count = main.Reward.Count > 1 ? main.Reward.Count : 0 }, id: 0).Forget();
        faceIconRoot.SetActive(main.EquipUnitIllustId > 0);
        if (main.EquipUnitIllustId > 0)
            faceIcon
                .UpdateRender(ItemModel.GetPath($"{main.EquipUnitIllustId}", (int)ItemType.Chara, (int)ItemThumbType.L, "1", "2"))
                .Forget();
    }
}

namespace VEM.Shop;

/// <summary>The card of a product, with the product's own picture or else the icon of its reward.</summary>
[FromTemplate]
public sealed class ProductListItemView : ListItemViewBase<ProductModel>
{
    ProductPictureView picture = null!;
    VEMTextLabel productNameValueText = null!;
    VEMTextLabel limitTimeValueText = null!;
    VEMTextLabel stockLabelText = null!;
    VEMTextLabel stockValueText = null!;
    VEMTextLabel stockResetValueText = null!;
    VEMTextLabel costValueText = null!;
    CostIconView costIcon = null!;
    SceneObject recommendation = null!;
    SceneObject soldoutImage = null!;
    SceneObject newImage = null!;

    /// <summary>Marks a product that is selected for a bulk exchange.</summary>
    SceneObject gray = null!;

    SceneObject Impossible = null!;

    public SKColor NavyBlue { get; set; }

    public SKColor Red { get; set; }

    protected override void Draw(ProductModel product)
    {
        picture.Show(product);
        productNameValueText.SetText(product.ProductName);
        limitTimeValueText.SetTextWithPlate(product.LimitTime);
        stockResetValueText.SetTextWithPlate(product.StockResetText);
        recommendation.SetActive(product.IsFeature);
        soldoutImage.SetActive(product.IsSoldOut);
        newImage.SetActive(product.IsNew);
        gray.SetActive(product.Bulk is { IsPicked: true });
        // Leave out products that are sold out, because they have a different mark.
        Impossible.SetActive(product.Bulk is { Obstacle: not (BulkObstacle.None or BulkObstacle.SoldOut) });
        DrawStock(product);
        DrawPrice(product);
    }

    void DrawStock(ProductModel product)
    {
        int taken = product.Bulk is { IsPicked: true } line ? line.ExchangePlan : 0;
        stockLabelText.SetText(product.ShopType == ShopType.Purchase ? "購入回数" : "交換回数");
        stockValueText.SetText(product.IsUnlimited ? "制限なし" : $"<size=15>あと</size>{product.NowStock - taken}/{product.MaxStock}");
        stockValueText.SetColor(taken > 0 && taken == product.NowStock ? Red : NavyBlue);
    }

    void DrawPrice(ProductModel product)
    {
        int times = product.Bulk?.ExchangePlan ?? Math.Min(1, product.Purse.Affords(product.CostCount));
        costIcon.UpdateRender(product.Purse.Cost).Forget();
        costValueText.SetText(product.IsFree ? "無料" : $"{product.CostCount * Math.Max(1, times)}");
        costValueText.SetColor(times == 0 ? Red : NavyBlue);
    }
}

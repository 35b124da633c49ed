namespace VEM.Shop;

/// <summary>The products that the server recommends to the player, one on each page. The popup answers when it is to close.</summary>
public sealed class PopupRecommendModel(RecommendShopProductListEntity[] products, CostEntity[] costs)
    : PopupModel(PopupLayer.Third, [0, 1, 2, 3], [Se.Cancel, Se.Select, Se.Select, Se.Decide], autoHide: false)
{
    public IReadOnlyList<RecommendShopProductListEntity> RecommendList => products;
    public IReadOnlyList<CostEntity> CostMaterialList => costs;
}

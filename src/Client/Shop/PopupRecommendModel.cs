namespace VEM.Shop;

/// <summary>The products that the server recommends to the player, one on each page.</summary>
public sealed class PopupRecommendModel(PopupLayer layer, int[] buttonIds, string[] seNames, Action? close, bool autoHide, bool callHome)
    : PopupModel(layer, buttonIds, seNames, autoHide)
{
    public IReadOnlyList<RecommendShopProductListEntity> RecommendList { get; private set; } = [];
    public IReadOnlyList<CostEntity> CostMaterialList { get; private set; } = [];

    /// <summary>Run when the player touches a character, with its id.</summary>
    public Action<Component, IPopupData?, int>? CharaIconTap { get; set; }

    /// <summary>Whether the header shows its values, and its stone button, once the popup has closed.</summary>
    public bool isHeaderElemens { get; set; }
    public bool isHeaderPaymentButton { get; set; }

    /// <summary>Run when the popup has closed.</summary>
    public Action? OnClose => close;

    /// <summary>Whether the home screen opened it.</summary>
    public bool CallHome => callHome;

    public void InjectData(RecommendShopProductListEntity[] entity, CostEntity[] cost_mtrl_list) =>
        (RecommendList, CostMaterialList) = (entity, cost_mtrl_list);
}

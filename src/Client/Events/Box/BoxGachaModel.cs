namespace VEM.Events;

/// <summary>The boxes of a box gacha: the current one, from which prizes are drawn, and the one that the player is looking at.</summary>
public sealed class BoxGachaModel : IModel
{
    BoxGachaEventTopEntity top = new();

    /// <summary>The position of the box that the player is looking at.</summary>
    public int BoxPage { get; private set; }

    /// <summary>The prizes in the shown box, the featured ones first. A row's id is its position in this list.</summary>
    public BoxGachaListItemModel[] Prizes { get; private set; } = [];
    public BoxPulls Pulls { get; private set; } = null!;

    /// <summary>
    /// The position of the current box. Once the last box is reached, it stays the current one, and is refilled when it is empty.
    /// </summary>
    public int CurrentPage => Math.Clamp(top.current_lap_count - 1, 0, MaxPage - 1);
    public bool ShowsCurrent => BoxPage == CurrentPage;
    public bool IsUpdateOk => top.is_gacha_update.IsSet();
    public int MaxStockCount => top.gift_list[BoxPage].total_max_stock_count;
    public string BoxName => $"ボックス{BoxPage + 1}{(ShowsCurrent && BoxPage == MaxPage - 1 ? "以降" : "")}";

    int MaxPage => top.gift_list.Length;

    public void InjectListData(BoxGachaEventTopEntity answer)
    {
        top = answer;
        UpdateBoxPage(CurrentPage);
    }

    public void ChangeBoxPage(int step) => UpdateBoxPage((BoxPage + step + MaxPage) % MaxPage);

    /// <summary>Shows another box, and selects the smallest pull that draws several prizes.</summary>
    public void UpdateBoxPage(int page)
    {
        BoxPage = page;
        BoxGachaGiftListEntity box = top.gift_list[page];
        Prizes = BoxGachaListItemModel.Of(box.stock_list.OrderByDescending(prize => prize.feature_flg));
        Pulls = new(top.trade_list, box.total_remaining_stock_count, top.cost_item_data) { IsDrawnFrom = ShowsCurrent };
    }
}

namespace VEM.Events;

/// <summary>The boxes of a box gacha: the one that is drawn from, and the one on display.</summary>
public sealed class BoxGachaModel : IModel
{
    BoxGachaEventTopEntity top = new();

    /// <summary>The box on display, from 0.</summary>
    public int BoxPage { get; private set; }

    /// <summary>Its prizes, the featured ones first; a row's id is its place here.</summary>
    public BoxGachaListItemModel[] Prizes { get; private set; } = [];
    public BoxPulls Pulls { get; private set; } = null!;

    /// <summary>The box that is drawn from. The last one stands for all laps after it.</summary>
    public int CurrentPage => Math.Clamp(top.current_lap_count - 1, 0, MaxPage - 1);
    public bool ShowsCurrent => BoxPage == CurrentPage;
    public bool IsUpdateOk => top.is_gacha_update > 0;
    public int MaxStockCount => top.gift_list[BoxPage].total_max_stock_count;
    public string BoxName => $"ボックス{BoxPage + 1}{(ShowsCurrent && BoxPage == MaxPage - 1 ? "以降" : "")}";

    int MaxPage => top.gift_list.Length;

    public void InjectListData(BoxGachaEventTopEntity answer)
    {
        top = answer;
        UpdateBoxPage(CurrentPage);
    }

    public void ChangeBoxPage(int step) => UpdateBoxPage((BoxPage + step + MaxPage) % MaxPage);

    /// <summary>The multiple pull is the smallest again.</summary>
    public void UpdateBoxPage(int page)
    {
        BoxPage = page;
        BoxGachaGiftListEntity box = top.gift_list[page];
        Prizes = BoxGachaListItemModel.Of(box.stock_list.OrderByDescending(prize => prize.feature_flg));
        Pulls = new(top.trade_list, box.total_remaining_stock_count, top.cost_item_data) { IsDrawnFrom = ShowsCurrent };
    }
}

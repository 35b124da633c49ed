namespace VEM.Gacha;

/// <summary>The gachas that are available now, and which of them is shown.</summary>
public sealed class GachaTopModel : IModel
{
    public GachaModel[] GachaDataList { get; private set; } = [];

    /// <summary>
    /// The points and tickets of gachas that have ended, and the items into which they were converted. The points come first.
    /// </summary>
    public GachaChangeExtraItemModel[] ChangeGachaPointList { get; private set; } = [];
    public int CurrentIndex { get; private set; }
    public GachaModel Current => GachaDataList[CurrentIndex];

    /// <summary>
    /// Whether the gacha button in the footer gets a badge: for a new gacha that is only available for some time, or for a free draw.
    /// </summary>
    public bool HasBadge =>
        GachaDataList.Any(gacha => gacha is { IsNew: true, Schedule: not null } || gacha.GachaDetailList.Any(trade => trade.IsViewIcon));

    /// <param name="gachaId">The gacha to show. If it isn't in the lineup, the selected index stays the same.</param>
    public void InjectData(GachaListResultEntity lineup, int gachaId)
    {
        var purse = new GachaPurse(lineup.cost_item_list);
        GachaDataList = [.. lineup.gacha_list.Select(gacha => new GachaModel(gacha, purse, CardOf(gacha.gacha_stamp_card_id)))];
        ChangeGachaPointList =
        [
            .. lineup.change_gacha_point_popup_data.Select(GachaChangeExtraItemModel.Of),
            .. lineup.change_item_popup_data.Select(GachaChangeExtraItemModel.Of),
        ];
        int asked = Array.FindLastIndex(GachaDataList, gacha => gacha.GachaId == gachaId);
        TurnTo(asked < 0 ? CurrentIndex : asked);

        GachaStampCardDataModel? CardOf(int id) =>
            id > 0 && Array.Find(lineup.gacha_stamp_card_list, card => card.gacha_stamp_card_id == id) is { } found
                ? GachaStampCardDataModel.Of(found)
                : null;
    }

    /// <summary>Selects the gacha at this index. After the last gacha comes the first, and before the first the last.</summary>
    public void TurnTo(int index) =>
        CurrentIndex =
            index >= GachaDataList.Length ? 0
            : index < 0 ? GachaDataList.Length - 1
            : index;
}

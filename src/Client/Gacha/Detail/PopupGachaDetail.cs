namespace VEM.Gacha;

public enum GachaDetailTabType
{
    Content = 0,
    Extra = 1,
    Note = 2,
}

/// <summary>A gacha's page, its bonuses and its notes.</summary>
public sealed class PopupGachaDetailModel : ReadingPopupModel
{
    const int ItemsInARow = 7;
    const float TabFontSize = 22;

    public PopupGachaDetailModel(GachaDetailResultEntity detail)
    {
        (GachaWebViewURL, GachaNoteText) = (detail.detail_url, detail.gacha_note_text);
        ExtraListModel.SetListItems([.. detail.extra_list.SelectMany(RowsOf)]);
        PopTab.SetTabsValue([
            Tab(GachaDetailTabType.Content, "ガチャ内容"),
            .. detail.extra_list.Take(1).Select(_ => Tab(GachaDetailTabType.Extra, "おまけ内容")),
            Tab(GachaDetailTabType.Note, "注意事項"),
        ]);
    }

    public string GachaWebViewURL { get; }
    public string GachaNoteText { get; }
    public ListModel ExtraListModel { get; } = new(CustomeEventType.Click);
    public TabModel PopTab { get; } = new();

    static TabItemModel Tab(GachaDetailTabType tab, string text) =>
        new((int)tab, isUnlocked: true, selected: tab == GachaDetailTabType.Content, text, TabFontSize, conditionText: "");

    static IEnumerable<PopupGachaDetailSubExtraListItemModel> RowsOf(GachaDetailExtraEntity bonus) =>
        bonus
            .item_list.Select(GachaItems.Extra)
            .Chunk(ItemsInARow)
            .Select(
                (items, row) =>
                    new PopupGachaDetailSubExtraListItemModel(row == 0 && bonus.step_count >= 0 ? bonus.step_count : null, items)
            );

    public override void Dispose()
    {
        PopTab.Dispose();
        base.Dispose();
    }
}

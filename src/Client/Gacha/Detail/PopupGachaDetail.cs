namespace VEM.Gacha;

public enum GachaDetailTabType
{
    Content = 0,
    Extra = 1,
    Note = 2,
}

/// <summary>The explanation of a gacha: a web page, the bonuses and the notes.</summary>
public sealed class PopupGachaDetailModel : ReadingPopupModel
{
    const int ItemsInARow = 7;
    const float TabFontSize = 22;

    public PopupGachaDetailModel(GachaDetailResultEntity detail)
    {
        GachaWebViewURL = detail.detail_url;
        string[] notes = detail.gacha_note_text.Split('\n', StringSplitOptions.RemoveEmptyEntries);
        Notes.SetListItems([.. notes.Select(note => new PopupGachaNoteModel(note.TrimStart('・')))]);
        ExtraListModel.SetListItems([.. detail.extra_list.SelectMany(RowsOf)]);
        PopTab.SetTabsValue([
            Tab(GachaDetailTabType.Content, "ガチャ内容"),
            .. detail.extra_list.Take(1).Select(_ => Tab(GachaDetailTabType.Extra, "おまけ内容")),
            Tab(GachaDetailTabType.Note, "注意事項"),
        ]);
    }

    public string GachaWebViewURL { get; }
    public ListModel Notes { get; } = new(CustomeEventType.Click);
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
}

[FromTemplate]
public sealed class PopupGachaDetailView : PopupPageView
{
    TabView tabView = null!;
    ListView extraView = null!;
    ListView notesView = null!;

    public Observable<int> OnClickTab => tabView.OnClick;

    /// <summary>Fills all tabs. The web page stays hidden until the popup has opened.</summary>
    public Task Fill(PopupGachaDetailModel detail)
    {
        extraView.Initialize(detail.ExtraListModel);
        notesView.Initialize(detail.Notes);
        ShowTab(detail.PopTab);
        OpenedCallBack = ShowPage;
        return LoadPage(detail.GachaWebViewURL, isShow: false);
    }

    public void ShowTab(TabModel tabs)
    {
        var tab = (GachaDetailTabType)tabs.GetSelectedTabValue();
        tabView.Show(tabs);
        SetPageActive(tab == GachaDetailTabType.Content);
        notesView.Object.SetActive(tab == GachaDetailTabType.Note);
        extraView.Object.SetActive(tab == GachaDetailTabType.Extra);
        extraView.GetScrollRect().VerticalPosition = 1;
    }
}

public sealed class PopupGachaNoteModel(string text) : PlainListItemModel(0)
{
    public string Text => text;
}

[FromTemplate]
public sealed class PopupGachaNoteView : ListItemViewBase<PopupGachaNoteModel>
{
    VEMTextLabel noteText = null!;

    protected override void Draw(PopupGachaNoteModel note) => noteText.SetText(note.Text);
}

/// <summary>Explains one gacha: its content, its bonuses and its notes.</summary>
public sealed class PopupGachaDetailPresenter()
    : PopupPresenterBase<PopupGachaDetailModel, PopupGachaDetailView>("Assets/Prefabs/Popup/Gacha/PopupGachaDetail.prefab")
{
    protected override async Task Setup(PopupGachaDetailModel model, PopupGachaDetailView view)
    {
        await view.UpdateView(model);
        await view.Fill(model);
        On<int>(view.OnClickTab, model.PopTab.SetSelectedTabValue, Se.Select);
        Bind(model.PopTab.SelectedTab.Skip(1), _ => view.ShowTab(model.PopTab));
    }
}

namespace VEM.Items;

/// <summary>One opening of the present box. Each tab has an order and a filter of its own.</summary>
/// <param name="wayBack">Makes the way back to a tab, for a player who leaves for a character's detail.</param>
public sealed class PopupPresentBoxModel(PresentBoxListType startTabType, Func<PresentBoxListType, HistoryModel> wayBack)
    : PopupModel(PopupLayer.First, PopupButtons.CrossAndClose, autoHide: true)
{
    // As the server counts them.
    const int Limited = 1;
    const int Unlimited = 2;
    const int NewestFirst = 1;
    const int OldestFirst = 2;

    readonly ListSettings[] settings = [.. Enum.GetValues<PresentBoxListType>().Select(PresentBoxUtility.Blank)];

    public TabModel TabModel { get; } = TabModel.Of(["期限あり", "期限なし", "受取履歴"], (int)startTabType);
    public PresentBoxListType ListType => (PresentBoxListType)TabModel.GetSelectedTabValue();
    public HistoryModel WayBack => wayBack(ListType);

    /// <summary>Of the tab that is shown.</summary>
    public ListSettings Settings
    {
        get => settings[(int)ListType];
        set => settings[(int)ListType] = value;
    }

    public ListModel SubListModel { get; } = new(CustomeEventType.Click);
    public int HaveCount { get; private set; }
    public int MaxCount { get; private set; }

    /// <summary>How many presents wait, as the server has told it last; null when only the history was seen.</summary>
    public int? ReciveCount { get; private set; }

    /// <summary>The tab is empty, and the presents wait in the next one.</summary>
    public bool IsNextDoor { get; private set; }

    int LimitCondition => ListType == PresentBoxListType.Recive ? Limited : Unlimited;

    public PresentBoxReciveItemRequest ListRequest() => new() { limit_condition = LimitCondition };

    /// <summary>Asks for all that the tab shows, in its order.</summary>
    public PresentBoxReciveRequeset ReciveAllRequest() =>
        new()
        {
            filter_present_type_list = PresentBoxUtility.ChosenKinds(Settings.Filter),
            limit_condition = LimitCondition,
            sort_condition = Settings.Order == OrderType.Decsending ? NewestFirst : OldestFirst,
        };

    public void UpdateListRecive(PresentBoxReciveListEntity entity)
    {
        (HaveCount, MaxCount, ReciveCount) = (entity.have_count, entity.max_count, entity.all_count);
        SetBadge(PresentBoxListType.Recive, entity.limited_notice_flg > 0);
        SetBadge(PresentBoxListType.NotLimit, entity.unlimited_notice_flg > 0);
        IsNextDoor = ListType == PresentBoxListType.Recive && entity is { present_list.Length: 0, unlimited_notice_flg: > 0 };
        SetRows(entity.present_list.Select(present => new PopupPresentBoxSubListItemModel(present)));
    }

    public void UpdateListHistory(PresentBoxHistoryItemEntity[] entries) =>
        SetRows(entries.Select(present => new PopupPresentBoxSubListItemModel(present)));

    void SetBadge(PresentBoxListType tab, bool isBadge) => ((TabItemModel)TabModel.GetTabsValue()[(int)tab]).SetBadge(isBadge);

    void SetRows(IEnumerable<PopupPresentBoxSubListItemModel> rows) =>
        SubListModel.SetListItems([.. PresentBoxUtility.Arrange(rows, Settings)]);
}

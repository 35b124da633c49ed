namespace VEM.Items;

/// <summary>The content of the present box. Each tab has its own order and its own filter.</summary>
/// <param name="wayBack">Creates the history entry that leads back to a tab. It is used if the player opens a character's details.</param>
public sealed class PopupPresentBoxModel(PresentBoxListType startTabType, Func<PresentBoxListType, HistoryModel> wayBack)
    : PopupModel(PopupLayer.First, PopupButtons.CrossAndClose, autoHide: true)
{
    // The server's values for the expiry and the order of the listed presents.
    const int Limited = 1;
    const int Unlimited = 2;
    const int NewestFirst = 1;
    const int OldestFirst = 2;

    readonly ListSettings[] settings = [.. Enum.GetValues<PresentBoxListType>().Select(PresentBoxUtility.Blank)];

    public TabModel TabModel { get; } = TabModel.Of(["期限あり", "期限なし", "受取履歴"], (int)startTabType);
    public PresentBoxListType ListType => (PresentBoxListType)TabModel.GetSelectedTabValue();
    public HistoryModel WayBack => wayBack(ListType);

    /// <summary>The order and the filter of the current tab.</summary>
    public ListSettings Settings
    {
        get => settings[(int)ListType];
        set => settings[(int)ListType] = value;
    }

    public ListModel SubListModel { get; } = new(CustomeEventType.Click);
    public int HaveCount { get; private set; }
    public int MaxCount { get; private set; }

    /// <summary>The number of presents that can be received; null if the player has only opened the history.</summary>
    public int? WaitingCount { get; private set; }

    /// <summary>Whether the tab for presents with an expiry date is empty, but the tab beside it has presents.</summary>
    public bool IsNextDoor { get; private set; }

    int LimitCondition => ListType == PresentBoxListType.Recive ? Limited : Unlimited;

    public PresentBoxReciveItemRequest ListRequest() => new() { limit_condition = LimitCondition };

    /// <summary>Creates the request to receive all presents that the tab shows, in its order.</summary>
    public PresentBoxReciveRequeset ReceiveAllRequest() =>
        new()
        {
            filter_present_type_list = PresentBoxUtility.ChosenKinds(Settings.Filter),
            limit_condition = LimitCondition,
            sort_condition = Settings.Order == OrderType.Decsending ? NewestFirst : OldestFirst,
        };

    public void UpdateListRecive(PresentBoxReciveListEntity entity)
    {
        HaveCount = entity.have_count;
        MaxCount = entity.max_count;
        WaitingCount = entity.all_count;
        SetBadge(PresentBoxListType.Recive, entity.limited_notice_flg.IsSet());
        SetBadge(PresentBoxListType.NotLimit, entity.unlimited_notice_flg.IsSet());
        IsNextDoor = ListType == PresentBoxListType.Recive && entity is { present_list.Length: 0, unlimited_notice_flg: > 0 };
        SetRows(entity.present_list.Select(present => new PopupPresentBoxSubListItemModel(present)));
    }

    public void UpdateListHistory(PresentBoxHistoryItemEntity[] entries) =>
        SetRows(entries.Select(present => new PopupPresentBoxSubListItemModel(present)));

    void SetBadge(PresentBoxListType tab, bool isBadge) => ((TabItemModel)TabModel.GetTabsValue()[(int)tab]).SetBadge(isBadge);

    void SetRows(IEnumerable<PopupPresentBoxSubListItemModel> rows) =>
        SubListModel.SetListItems([.. PresentBoxUtility.Arrange(rows, Settings)]);
}

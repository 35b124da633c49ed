namespace VEM.Missions;

/// <summary>The trophies that a theme event offers, in the server's order.</summary>
public sealed class PopupTrophyListModel(IEnumerable<TrophyListEntity> trophies)
    : PopupModel(PopupLayer.First, PopupButtons.CrossAndClose, autoHide: true)
{
    public ListModel SubListModel { get; } =
        ListModel.OfClickable(trophies.Select((trophy, position) => new PopupTrophyListItemModel(trophy, position)));
}

[FromTemplate]
public sealed class PopupTrophyListView : PopupViewBase
{
    ListView list = null!;

    public Observable<CustomEventData> OnClickItemIcon => list.OnClick;

    public void UpdateList(IListModel rows) => list.Initialize(rows);
}

/// <summary>Shows the trophies of a theme event. A tap on an icon opens the detail of the item.</summary>
public sealed class PopupTrophyListPresenter()
    : PopupPresenterBase<PopupTrophyListModel, PopupTrophyListView>("Assets/Prefabs/Popup/Trophy/PopupTrophyListView.prefab")
{
    protected override async Task Setup(PopupTrophyListModel trophies, PopupTrophyListView popup)
    {
        await popup.UpdateView(trophies);
        popup.UpdateList(trophies.SubListModel);
        On(popup.OnClickItemIcon, tap => OpenRewardDetail(RewardListItemModel.Touched(trophies.SubListModel, tap)), Se.Select);
    }
}

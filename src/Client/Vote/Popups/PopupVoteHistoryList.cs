namespace VEM.Vote;

/// <summary>The characters for whom the player has voted. The rows are the same as in the ranking, but don't react to taps.</summary>
public sealed class PopupVoteHistoryListModel : ReadingPopupModel
{
    public PopupVoteHistoryListModel(IEnumerable<PopuplarityListItemModel> voted) => SubListModel.SetListItems([.. voted]);

    public ListModel SubListModel { get; } = new();
}

[FromTemplate]
public sealed class PopupVoteHistoryListView : PopupViewBase
{
    ListView listView = null!;
    SceneObject notListTextObj = null!;

    public override Task UpdateView(IModel model)
    {
        ListModel rows = ((PopupVoteHistoryListModel)model).SubListModel;
        listView.Initialize(rows);
        notListTextObj.SetActive(rows.ListItems.Count == 0);
        if (rows.ListItems.Count > 0)
            FitWindow(listView);
        return base.UpdateView(model);
    }
}

public sealed class PopupVoteHistoryListPresenter()
    : PopupPresenterBase<PopupVoteHistoryListModel, PopupVoteHistoryListView>(
        "Assets/Prefabs/Popup/Popuplarity/PopupVoteHistoryListView.prefab"
    );

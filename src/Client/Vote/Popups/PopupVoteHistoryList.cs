namespace VEM.Vote;

public sealed class PopupVoteHistoryListView : PopupViewBase
{
    [FromTemplate]
    ListView listView = null!;

    [FromTemplate]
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

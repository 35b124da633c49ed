namespace VEM.PictureBook;

/// <summary>The stills of the stories and, if there are any, those of the characters.</summary>
public sealed class PictureBookAlbumModel : CollectionModel
{
    static readonly string[] tabNames = ["ストーリー", "Orvane"];

    /// <summary>The tabs whose news the server has not been told to be seen.</summary>
    readonly HashSet<int> dueChecks = [];

    /// <summary>Those of the shown tab that the player has.</summary>
    public IReadOnlyList<PictureBookHistoryListItemModel> Obtained =>
        [.. Shown.Rows.ListItems.Cast<PictureBookHistoryListItemModel>().Where(row => row.StillData.IsGet)];

    /// <summary>The rows of the first visit are kept, so that new stills can be found again while the book is open.</summary>
    public override void InjectData(PictureBookRootModel root)
    {
        Tabs = [.. tabNames.Select(Tab).Where(tab => tab.Type == 0 || tab.Rows.ListItems.Count > 0)];
        Select = 0;
        dueChecks.Clear();
        dueChecks.UnionWith(Tabs.Where(tab => tab.IsBadge).Select(tab => tab.Type));

        CollectionTab Tab(string name, int tab)
        {
            PictureBookHistoryModel group = root.PictureBookList.HistoryDataList.FirstOrDefault(each => each.StillType == tab + 1)
                ?? PictureBookHistoryModel.Of(new PictureBookHistoryListEntity());
            ListModel rows = Tabs.ElementAtOrDefault(tab)?.Rows
                ?? ListModel.OfClickable(group.StillData.Select((still, index) => new PictureBookHistoryListItemModel(index, still)));
            return new CollectionTab(name, tab, group.StillCount, group.MaxStillCount, rows, group.NoticeFlg);
        }
    }

    /// <summary>
    /// The request that tells the server that the player has seen the tab's news. Null for a tab without news, and after the first time in
    /// a visit.
    /// </summary>
    public PictureBookAlubumNoticeRequest? TakeCheck() => dueChecks.Remove(Select) ? new() { check_type = Select + 1 } : null;
}

namespace VEM.PictureBook;

/// <summary>The stills of the album: pictures from the stories and, if there are any, pictures of the characters.</summary>
public sealed class PictureBookAlbumModel : CollectionModel
{
    static readonly string[] tabNames = ["ストーリー", "Orvane"];

    /// <summary>The tabs with new stills that haven't been reported to the server as seen.</summary>
    readonly HashSet<int> dueChecks = [];

    /// <summary>The rows of the selected tab whose stills the player has.</summary>
    public IReadOnlyList<PictureBookHistoryListItemModel> Obtained =>
        [.. Shown.Rows.ListItems.Cast<PictureBookHistoryListItemModel>().Where(row => row.StillData.IsGet)];

    /// <summary>
    /// Fills the tabs. The rows are created only once, so that new stills keep their marks while the picture book is open.
    /// </summary>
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
    /// Returns the request that reports the new stills of the selected tab as seen. Null if there are none, or if it was already returned.
    /// </summary>
    public PictureBookAlubumNoticeRequest? TakeCheck() => dueChecks.Remove(Select) ? new() { check_type = Select + 1 } : null;
}

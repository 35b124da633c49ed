namespace VEM.Story;

public sealed class UnitStoryListModel : StoryListModel
{
    public ListSettings Settings { get; set; } = StoryListUtility.Store.Load();

    /// <summary>Returns the rows, filtered and sorted by the settings.</summary>
    public UnitStoryModel[] UpdateUnitList()
    {
        UnitStoryModel[] rows = [.. StoryListUtility.Arrange(StoryModels.Cast<UnitStoryModel>(), Settings)];
        foreach (UnitStoryModel row in rows)
            row.ShowsName = (UnitStorySortType)Settings.SortType is UnitStorySortType.Japanese or UnitStorySortType.GetOrder;
        return rows;
    }
}

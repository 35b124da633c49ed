namespace VEM.Story;

static class StoryLists
{
    /// <summary>Fills a list for the first time, or anew.</summary>
    public static void Show(this ListView list, IEnumerable<StoryRowModel> rows, bool fromTop = true)
    {
        ListModel model = StoryRowModel.ListOf(rows);
        if (list.GetItemViews().Count == 0)
            list.Initialize(model);
        else
            list.UpdateView(model, isReset: fromTop);
    }
}

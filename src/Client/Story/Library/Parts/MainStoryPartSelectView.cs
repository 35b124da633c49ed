namespace VEM.Story;

public sealed class MainStoryPartSelectView : SubViewBase
{
    [FromTemplate]
    ListView partList = null!;

    /// <summary>The number of the part, as the server counts it.</summary>
    public Observable<int> OnClick => partList.OnClick.Select(touch => touch.Type);

    public void UpdateList(IEnumerable<MainStoryPartListItemModel> rows) => partList.Show(ListModel.OfClickable(rows), fromTop: true);

    /// <summary>A part that is out of sight has nothing to play.</summary>
    public Task ShowUnlockAnim(MainStoryPartButtonModel[] parts) =>
        Task.WhenAll(
            from row in partList.GetItemViews().OfType<MainStoryPartButtonView>()
            from face in row.Faces
            where face.Object.IsActive && parts.Contains(face.Part)
            select face.UnlockAnim()
        );
}

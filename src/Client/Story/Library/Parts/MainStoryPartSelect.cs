namespace VEM.Story;

[FromTemplate]
public sealed class MainStoryPartSelectView : SubViewBase
{
    ListView partList = null!;

    /// <summary>Raised when a part is tapped, with its number in the server's data.</summary>
    public Observable<int> OnClick => partList.OnClick.Select(touch => touch.Type);

    public void UpdateList(IEnumerable<MainStoryPartListItemModel> rows) => partList.Show(ListModel.OfClickable(rows), fromTop: true);

    /// <summary>Plays the unlock animation of the given parts, as far as they are visible.</summary>
    public Task ShowUnlockAnim(MainStoryPartButtonModel[] parts) =>
        Task.WhenAll(
            from row in partList.GetItemViews().OfType<MainStoryPartButtonView>()
            from face in row.Faces
            where face.Object.IsActive && parts.Contains(face.Part)
            select face.UnlockAnim()
        );
}

/// <summary>
/// The parts of the main story, and their side stories. Parts that were unlocked since the player last saw this screen play an animation.
/// </summary>
[SubScreen(StorySubPresenterType.MainPartSelect, "Assets/Prefabs/View/Story/Main/MainStoryPartTop.prefab")]
public sealed class MainStoryPartSelectPresenter(
    MainStoryPartModel model,
    MainStoryPartSelectView view,
    StoryRootModel root,
    StoryRootView rootView
) : StorySubPresenter<MainStoryPartModel, MainStoryPartSelectView>(model, view, root, rootView)
{
    const int MillisecondsBeforeUnlock = 300;

    protected override StoryModeType Mode => StoryModeType.MainPartSelect;

    protected override async Task Setup()
    {
        model.InjectData((await FetchList<MainStoryListRepository>(ApiName.StoryMainList)).result.part_list);
        if (model.Buttons is [var only])
        {
            Choose(only);
            return;
        }
        view.UpdateList(model.Rows);
        ShowHeader(TextType.MAIN_STORY_LIST);
    }

    protected override void SubscribeTriggers() =>
        On(view.OnClick, number => Choose(model.Buttons.First(part => part.Number == number)), Se.Decide);

    protected override async Task AfterOpen()
    {
        await base.AfterOpen();
        MainStoryPartButtonModel[] opened = [.. model.Buttons.Where(part => part.IsFirstUnlock)];
        if (opened.Length == 0)
            return;
        await Clock.Delay(MillisecondsBeforeUnlock, Gone);
        PlaySe(Se.Unlock);
        Array.ForEach(opened, part => part.IsFirstUnlock = false);
        var seen = new MainStoryPartUnlockViewRequestEntity { part_number_list = [.. opened.Select(part => part.Number)] };
        await Task.WhenAll(view.ShowUnlockAnim(opened), Fetch(ApiName.MainPartUnlock, seen));
    }

    void Choose(MainStoryPartButtonModel part)
    {
        (Library.SelectPartNum, Library.IsSideStory) = (part.PartNumber, part.IsSide);
        Library.Show(StoryModeType.Main);
    }
}

namespace VEM.Story;

public sealed class MainStoryListView : StoryListViewBase;

/// <summary>The chapters of one part of the main story, or of the side story to this part.</summary>
[SubScreen(StorySubPresenterType.Main, "Assets/Prefabs/View/Story/Main/MainStoryListView.prefab")]
public sealed class MainStoryListPresenter(StoryListModel model, MainStoryListView view, StoryRootModel root, StoryRootView rootView)
    : StoryListPresenterBase<StoryListModel, MainStoryListView>(model, view, root, rootView)
{
    bool isOnlyPart;

    /// <summary>The ids of the chapters that belong to side stories.</summary>
    int[] sideStories = [];

    protected override StoryModeType Mode => StoryModeType.Main;
    protected override (TextType, TextType) Headings => (TextType.MAIN_STORY_LIST, TextType.MAIN_STORY_DETAIL);

    protected override string Caption =>
        isOnlyPart ? "メインストーリー"
        : Library.IsSideStory ? $"第{Library.SelectPartNum}部 サイドストーリー"
        : $"メインストーリー 第{Library.SelectPartNum}部";

    /// <summary>
    /// Fetches the chapters of the chosen part or of its side story. If there is no side story, the part's own chapters are listed.
    /// </summary>
    protected override async Task<StoryModel[]> FetchStories()
    {
        MainStoryPartEntity[] parts = (await FetchList<MainStoryListRepository>(ApiName.StoryMainList)).result.part_list;
        isOnlyPart = parts.Length == 1;
        sideStories =
        [
            .. parts
                .Where(each => each.part_number >= StoryRootModel.SideStoryId)
                .SelectMany(each => each.chapter_list.Select(chapter => chapter.chapter_no)),
        ];
        int number = Library.SelectPartNum + (Library.IsSideStory ? StoryRootModel.SideStoryId : 0);
        MainStoryPartEntity? part = parts.LastOrDefault(each => each.part_number == number) is { chapter_list.Length: > 0 } found
            ? found
            : parts.ElementAtOrDefault(Library.SelectPartNum - 1);
        return [.. (part?.chapter_list ?? []).Select(chapter => new MainStoryModel(chapter, sideStories.Contains(chapter.chapter_no)))];
    }

    /// <summary>Offers the next episode. At the end of a chapter, it shows the chapters that were unlocked instead.</summary>
    protected override async Task CheckNextScenario(StoryContinuousScenarioEntity next, PlayStoryEntity played)
    {
        if (next.chapter_no == model.Selected!.StoryId)
        {
            await base.CheckNextScenario(next, played);
        }
        else if (played.unlock_scenario_list.Length > 0)
        {
            await ShowStories();
            await Ask<PopupReleaseStoryPresenter>(new PopupStoryRowsModel(played.unlock_scenario_list, sideStories));
        }
    }

    protected override async Task LeaveStories()
    {
        if (isOnlyPart)
            await base.LeaveStories();
        else
            Library.Show(StoryModeType.MainPartSelect);
    }
}

namespace VEM.Story;

/// <summary>The base of the views that show an open book. It lists stories, or the episodes of one story.</summary>
[FromTemplate]
public abstract class StoryListViewBase : SubViewBase
{
    VEMTextLabel WindowText = null!;
    ListView StoryList = null!;
    ListView DetailList = null!;
    SceneObject StoryListObj = null!;

    /// <summary>Raised when a story is tapped, with the story's id.</summary>
    public Observable<int> OnClickStoryListItem => StoryList.OnClick.Select(touch => touch.Id);

    /// <summary>Raised when an episode is tapped, with the episode's index in its story.</summary>
    public Observable<int> OnClickDetailListItem => DetailList.OnClick.Select(touch => touch.Id);

    public void UpdateStoryList(string caption, IEnumerable<StoryModel> stories, bool fromTop)
    {
        TurnTo(caption, showsEpisodes: false);
        StoryList.Show(ListModel.OfClickable(stories), fromTop);
    }

    public void UpdateDetailList(StoryModel story, bool fromTop)
    {
        TurnTo(story.Title, showsEpisodes: true);
        DetailList.Show(ListModel.OfClickable(story.ScenarioList), fromTop);
    }

    void TurnTo(string caption, bool showsEpisodes)
    {
        WindowText.SetText(caption);
        StoryListObj.SetActive(!showsEpisodes);
        DetailList.Object.SetActive(showsEpisodes);
    }
}

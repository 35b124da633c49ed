/*
 * Lists the event stories from the server and lets the player unlock an episode with an item. A
 * locked episode that has a cost item leads to a confirmation, then to the unlock request, whose
 * answer refreshes the shown episodes without fetching the list again.
 */
namespace VEM.Story;

public sealed class EventStoryListView : StoryListViewBase;

/// <summary>The list of the events' stories. Some of their episodes can be unlocked with a key.</summary>
[SubScreen(StorySubPresenterType.Event, "Assets/Prefabs/View/Story/Event/EventStoryListView.prefab")]
public sealed class EventStoryListPresenter(StoryListModel model, EventStoryListView view, StoryRootModel root, StoryRootView rootView)
    : StoryListPresenterBase<StoryListModel, EventStoryListView>(model, view, root, rootView)
{
    protected override StoryModeType Mode => StoryModeType.Event;
    protected override (TextType, TextType) Headings => (TextType.EVENT_STORY_LIST, TextType.EVENT_STORY_DETAIL);
    protected override string Caption => "イベントストーリー";

    protected override async Task<StoryModel[]> FetchStories() =>
        [
            .. (await FetchList<EventStoryListRepository>(ApiName.StoryEventList)).result.event_list.Select(each => new EventStoryModel(
                each
            )),
        ];

    /// <summary>
    /// Episodes without a cost item can't be unlocked here, so the base class handles them.
    /// </summary>
    protected override Task OpenLockedEpisode(StoryDetailModel episode) =>
        episode.CostItem is { } key ? OpenStoryUnlockPopup(episode, key) : base.OpenLockedEpisode(episode);

    async Task OpenStoryUnlockPopup(StoryDetailModel episode, UnlockCostItemEntity key)
    {
        // Any answer but Yes ends here, before the request that unlocks the episode.
        if ((await Ask<PopupStoryUnlockedPresenter>(new PopupStoryUnlockedModel(episode, key))).BtnId != DialogButton.Yes)
            return;
        var answer = await Fetch(ApiName.UnlockEventStory, new UnlockEventStoryRequest { adv_id = episode.AdvId });
        PlaySe(Se.Unlock);
        // The answer holds a list of events, so the selected story is found by its id. If it is
        // missing, the shown episodes stay as they were.
        if (Array.Find(answer.result.event_list, each => each.quest_id == model.Selected!.StoryId) is { } story)
            UpdateEpisodes(story.scenario_list);
    }
}

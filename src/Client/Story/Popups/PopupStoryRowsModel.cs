namespace VEM.Story;

/// <summary>What has just been unlocked: chapters, an event's episodes, or the stories of events.</summary>
public sealed class PopupStoryRowsModel : StoryPopupModel
{
    public PopupStoryRowsModel(StoryUnlockScenarioEntity[] chapters)
    {
        Rows = new ListModel();
        Rows.SetListItems([.. chapters.Select(MainStoryModel.Unlocked)]);
    }

    public PopupStoryRowsModel(ScenarioDetailEntity[] episodes) => Rows = ListModel.OfClickable(StoryDetailModel.Rows(episodes));

    public PopupStoryRowsModel(UnlockEventBannerEntity[] banners) =>
        Rows = ListModel.OfClickable(
            banners.Select(each => new EventStoryModel(new() { quest_id = each.quest_id, banner_id = $"{each.banner_id}" }))
        );

    public ListModel Rows { get; }

    /// <summary>The place of the episode that was tapped, or the quest of the event; none when the popup was only closed.</summary>
    public int? Chosen { get; set; }
}

namespace VEM.Story;

public sealed class EventStoryModel(EventStoryChapterEntity story)
    : StoryModel(story.quest_id, story.quest_name, story.notice_flg, story.scenario_list)
{
    public override string PicturePath => $"Assets/AssetBundles/Sprites/Banner/L/m_event_{story.banner_id}.png";

    /// <summary>Whether an episode of the story can be unlocked with an item.</summary>
    public bool IsRelease => story.is_release.IsSet();
}

namespace VEM.Story;

public sealed class StoryTopModel : IModel
{
    StoryTopEntity badges = new();

    public void InjectData(StoryTopEntity entity) => badges = entity;

    public bool HasBadge(StoryModeType kind) =>
        kind switch
        {
            StoryModeType.Main => badges.main_story_batch > 0,
            StoryModeType.Event => badges.event_story_batch > 0,
            _ => badges.chara_story_batch > 0,
        };
}

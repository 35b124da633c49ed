namespace VEM.Story;

[FromTemplate]
public sealed class EventStorySubListItem : ListItemViewBase<EventStoryModel>
{
    SpriteView EventBanner = null!;
    SceneObject IsNew = null!;
    SceneObject badge = null!;

    protected override void Draw(EventStoryModel story)
    {
        EventBanner.UpdateRender(story.PicturePath, keepActive: true).Forget();
        IsNew.SetActive(story.IsNew);
        badge.SetActive(!story.IsNew && story.IsRelease);
    }
}

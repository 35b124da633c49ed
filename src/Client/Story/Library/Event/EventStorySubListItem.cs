namespace VEM.Story;

public sealed class EventStorySubListItem : ListItemViewBase<EventStoryModel>
{
    [FromTemplate]
    SpriteView EventBanner = null!;

    [FromTemplate]
    SceneObject IsNew = null!;

    [FromTemplate]
    SceneObject badge = null!;

    protected override void Draw(EventStoryModel story)
    {
        EventBanner.UpdateRender(story.PicturePath, keepActive: true).Forget();
        IsNew.SetActive(story.IsNew);
        badge.SetActive(!story.IsNew && story.IsRelease);
    }
}

namespace VEM.Story;

public sealed class MainStorySubListItem : ListItemViewBase<MainStoryModel>
{
    [FromTemplate]
    SpriteView picture = null!;

    [FromTemplate]
    VEMTextLabel storyNumText = null!;

    [FromTemplate]
    VEMTextLabel storyText = null!;

    [FromTemplate]
    SceneObject isNew = null!;

    [FromTemplate]
    SceneObject lockPanel = null!;

    protected override void Draw(MainStoryModel chapter)
    {
        picture.UpdateRender(chapter.PicturePath).Forget();
        storyNumText.SetText(chapter.Number);
        storyText.SetText(chapter.Title);
        isNew.SetActive(chapter.IsNew);
        lockPanel.SetActive(chapter.UnlockCondition is not null);
    }
}

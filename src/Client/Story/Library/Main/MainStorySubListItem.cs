namespace VEM.Story;

[FromTemplate]
public sealed class MainStorySubListItem : ListItemViewBase<MainStoryModel>
{
    SpriteView picture = null!;
    VEMTextLabel storyNumText = null!;
    VEMTextLabel storyText = null!;
    SceneObject isNew = null!;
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

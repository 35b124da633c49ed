namespace VEM.Story;

public sealed class PopupStoryReleaseConditionView : PopupViewBase
{
    [FromTemplate]
    SpriteView picture = null!;

    [FromTemplate]
    VEMTextLabel conditionText = null!;

    public override async Task UpdateView(IModel model)
    {
        var story = (PopupStoryReleaseConditionModel)model;
        conditionText.SetText(story.UnlockCondition);
        await base.UpdateView(model);
        await picture.UpdateRender(story.PicturePath);
    }
}

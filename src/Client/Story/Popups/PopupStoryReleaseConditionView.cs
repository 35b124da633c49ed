namespace VEM.Story;

public sealed class PopupStoryReleaseConditionView : PopupViewBase
{
    [FromTemplate]
    VEMTextLabel conditionText = null!;

    public override Task UpdateView(IModel model)
    {
        conditionText.SetText(((PopupStoryReleaseConditionModel)model).UnlockCondition);
        return base.UpdateView(model);
    }
}

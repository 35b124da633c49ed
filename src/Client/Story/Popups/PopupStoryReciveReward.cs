namespace VEM.Story;

public sealed class PopupStoryReciveRewardView : PopupViewBase
{
    [FromTemplate]
    CommonIconView icon = null!;

    [FromTemplate]
    VEMTextLabel itemText = null!;

    public override async Task UpdateView(IModel model)
    {
        var reward = (PopupStoryReciveRewardModel)model;
        itemText.SetText(reward.Text);
        await Task.WhenAll(icon.UpdateIcon(reward.Path, id: 0, type: 0, reward.Rarity, isCommon: false), base.UpdateView(model));
        GameUtility.PlaySe(Se.Received);
    }
}

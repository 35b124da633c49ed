namespace VEM.Popup;

public sealed class PopupRewardListView : PopupViewBase
{
    [FromTemplate]
    ListView list = null!;

    [FromTemplate]
    VEMTextLabel titleText = null!;

    [FromTemplate]
    VEMTextLabel bodyText = null!;

    public override async Task UpdateView(IModel model)
    {
        await base.UpdateView(model);
        var rewards = (PopupRewardListModel)model;
        if (rewards.TitleText.Length > 0)
            titleText.SetText(rewards.TitleText);
        if (rewards.BodyText.Length > 0)
            bodyText.SetText(rewards.BodyText);
        list.Initialize(rewards.ListModel);
        FitWindow(list);
    }

    public override void Dispose()
    {
        base.Dispose();
        list.Dispose();
    }
}

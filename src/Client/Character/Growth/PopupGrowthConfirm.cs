namespace VEM.Character;

public sealed class PopupGrowthConfirmView : PopupViewBase
{
    [FromTemplate]
    VEMTextLabel titleText = null!;

    [FromTemplate]
    VEMTextLabel bodyText = null!;

    [FromTemplate]
    VEMTextLabel warningText = null!;

    [FromTemplate]
    CostListView costs = null!;

    public override Task UpdateView(IModel model)
    {
        var question = (PopupGrowthConfirmModel)model;
        titleText.SetText(question.Title);
        bodyText.SetText(question.Body);
        warningText.SetTextOrHide(question.Warning);
        costs.Show(question.NeedItems);
        return base.UpdateView(model);
    }
}

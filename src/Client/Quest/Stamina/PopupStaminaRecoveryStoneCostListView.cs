namespace VEM.Quest;

public sealed class PopupStaminaRecoveryStoneCostListView : PopupViewBase
{
    [FromTemplate]
    ListView listView = null!;

    [FromTemplate(Optional = true)]
    VEMTextLabel? titleText;

    [FromTemplate(Optional = true)]
    VEMTextLabel? bodyText;

    [FromTemplate(Optional = true)]
    VEMTextLabel? contentTitleText;

    [FromTemplate]
    SceneObject attentionText = null!;

    public override async Task UpdateView(IModel model)
    {
        await base.UpdateView(model);
        var prices = (PopupStaminaRecoveryStoneCostListModel)model;
        listView.Initialize(prices.ListModel);
        titleText?.SetOwnText(prices.TitleText);
        bodyText?.SetOwnText(prices.BodyText);
        contentTitleText?.SetOwnText(prices.ContentTitle);
        attentionText.SetActive(prices.IsAttention);
    }
}

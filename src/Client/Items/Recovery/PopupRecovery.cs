namespace VEM.Items;

public sealed class PopupRecoveryView : PopupViewBase
{
    [FromTemplate]
    ListView listView = null!;

    [FromTemplate(Optional = true)]
    VEMTextLabel? titleText;

    [FromTemplate(Optional = true)]
    VEMTextLabel? bodyText;

    /// <summary>Touches of the rows' buttons and icons.</summary>
    public Observable<CustomEventData> OnClickUseButton => listView.OnClick;

    public override async Task UpdateView(IModel model)
    {
        await base.UpdateView(model);
        var ways = (PopupRecoveryModel)model;
        listView.Initialize(ways.Materials);
        titleText?.SetOwnText(ways.TitleText);
        bodyText?.SetOwnText(ways.BodyText);
    }
}

namespace VEM.Quest;

public sealed class PopupStaminaView : PopupViewBase
{
    [FromTemplate]
    ListView listView = null!;

    /// <summary>Touches of the rows' buttons and icons.</summary>
    public Observable<CustomEventData> OnClickUseButton => listView.OnClick;

    public override async Task UpdateView(IModel model)
    {
        await base.UpdateView(model);
        listView.Initialize(((PopupStaminaModel)model).Materials);
    }
}

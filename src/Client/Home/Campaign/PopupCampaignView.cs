namespace VEM.Home;

public sealed class PopupCampaignView : PopupViewBase
{
    [FromTemplate]
    ListView listView = null!;

    /// <summary>The touched campaign, by its place in the list.</summary>
    public Observable<CustomEventData> OnUnitClick => listView.OnClick;

    public override Task UpdateView(IModel model)
    {
        listView.Initialize(((IPopupCampaignModel)model).CampaignModels);
        FitWindow(listView);
        return base.UpdateView(model);
    }

    /// <summary>Lets the popup be closed, or not.</summary>
    public void BtnInteraptable(bool interactable)
    {
        foreach (ButtonWrapper button in btns)
            button.UpdateInteractable(interactable);
        block?.UpdateInteractable(interactable);
    }

    public override void Dispose()
    {
        base.Dispose();
        listView.Dispose();
    }
}

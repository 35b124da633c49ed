namespace VEM.Popup;

/// <summary>The results of the campaign popup.</summary>
public enum PopupCampaignButtons
{
    Close = 0,
    CloseBtn = 1,

    /// <summary>The player has chosen a campaign, which the caller opens.</summary>
    CampaignSelect = 2,
}

public interface IPopupCampaignModel : IPopupModel
{
    string[] SeNames { get; }
    IListModel CampaignModels { get; }
    void SetSelectedCampaignIndex(int index);
    ICampaignModel GetSelectedCampaignModel();
}

/// <summary>The campaigns that run now, and the one that the player has chosen.</summary>
public sealed class PopupCampaignModel(PopupLayer layer, PopupButton[] buttons, bool autoHide)
    : PopupModel(layer, buttons, autoHide),
        IPopupCampaignModel
{
    int selectedIndex;

    /// <summary>The rows. They belong to the caller, which keeps them after the popup has closed.</summary>
    public IListModel CampaignModels { get; private set; } = new ListModel(CustomeEventType.Click);

    public void InjectData(List<IListItemModel> models)
    {
        var list = new ListModel(CustomeEventType.Click);
        list.SetListItems(models);
        CampaignModels = list;
    }

    public void SetSelectedCampaignIndex(int index) => selectedIndex = index;

    public ICampaignModel GetSelectedCampaignModel() => (ICampaignModel)CampaignModels.ListItems[selectedIndex];
}

[FromTemplate]
public sealed class PopupCampaignView : PopupViewBase
{
    ListView listView = null!;

    /// <summary>Raised when a campaign is tapped, with its index in the list.</summary>
    public Observable<CustomEventData> OnUnitClick => listView.OnClick;

    public override Task UpdateView(IModel model)
    {
        listView.Initialize(((IPopupCampaignModel)model).CampaignModels);
        FitWindow(listView);
        return base.UpdateView(model);
    }

    /// <summary>Enables or disables everything that closes the popup: its buttons, and the area around it.</summary>
    public void BtnInteraptable(bool interactable)
    {
        foreach (ButtonWrapper button in btns)
            button.UpdateInteractable(interactable);
        block?.UpdateInteractable(interactable);
    }
}

/// <summary>
/// Lists the running campaigns. If the player taps an unlocked one, the popup closes and the caller opens the campaign's target. A locked
/// one shows its condition.
/// </summary>
public sealed class PopupCampaignPresenter()
    : PopupPresenterBase<PopupCampaignModel, PopupCampaignView>("Assets/Prefabs/Popup/Home/Campaign/PopupCampaign.prefab")
{
    protected override async Task Setup(PopupCampaignModel model, PopupCampaignView campaigns)
    {
        await campaigns.UpdateView(model);
        On(campaigns.OnUnitClick, row => OnClickRow(row.Id));
    }

    Task OnClickRow(int id)
    {
        var campaign = (ICampaignModel)model.CampaignModels.ListItems[id];
        if (!campaign.IsReleaseContents)
            return ShowCondition(campaign);
        PlaySe(Se.Select);
        model.SetSelectedCampaignIndex(id);
        Answer((int)PopupCampaignButtons.CampaignSelect);
        return Task.CompletedTask;
    }

    async Task ShowCondition(ICampaignModel campaign)
    {
        view.BtnInteraptable(false);
        var notice = new PopupSimpleTextModel(PopupLayer.First);
        await PopupController.Show_SimpleText(notice, immediately: false, campaign.ContentsUnlockConditionText, 2);
        StopIfOver();
        view.BtnInteraptable(true);
    }
}

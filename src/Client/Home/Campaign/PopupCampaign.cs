namespace VEM.Home;

/// <summary>What the campaign popup answers.</summary>
public enum PopupCampaignButtons
{
    Close = 0,
    CloseBtn = 1,

    /// <summary>The player follows the selected campaign.</summary>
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

    /// <summary>The rows are the opener's, and outlive the popup.</summary>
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

/*
 * Shows the id, name and level of an account and asks the player to confirm it. Setup copies the
 * model's three texts into the view's labels before UpdateView, whose task it returns. The popup
 * decides nothing itself: the caller reads the id of the pressed button.
 */
namespace VEM.Title;

/// <summary>
/// The values are button ids. PopupDataLinkPresenter opens the popup with the ids 0, 1 and 2 and
/// takes only YES as consent, so Close and NO both refuse.
/// </summary>
public enum IPopupDataLinkCheckModelButtons
{
    Close = 0,
    NO = 1,
    YES = 2,
}

/// <summary>The account that the server has found.</summary>
public sealed class PopupDataLinkCheckModel(PopupLayer layer, PopupButton[] buttons, bool autoHide) : PopupModel(layer, buttons, autoHide)
{
    public string PlayerId { get; init; } = "";
    public string PlayerName { get; init; } = "";
    public string PlayerLevel { get; init; } = "";
}

[FromTemplate]
public sealed class PopupDataLinkCheckView : PopupViewBase
{
    VEMTextLabel playerIdText = null!;
    VEMTextLabel playerNameText = null!;
    VEMTextLabel playerLevelText = null!;

    public void SetText(string id, string name, string level)
    {
        playerIdText.SetText(id);
        playerNameText.SetText(name);
        playerLevelText.SetText(level);
    }
}

/// <summary>Asks whether the account that was found is the right one.</summary>
public sealed class PopupDataLinkCheckPresenter()
    : PopupPresenterBase<PopupDataLinkCheckModel, PopupDataLinkCheckView>("Prefab/Popup/DataLink/PopupDataLinkCheckView")
{
    protected override Task Setup(PopupDataLinkCheckModel account, PopupDataLinkCheckView found)
    {
        SetHelp(SubTutorialSceneType.DataLink);
        found.SetText(account.PlayerId, account.PlayerName, account.PlayerLevel);
        return found.UpdateView(account);
    }
}

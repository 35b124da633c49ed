namespace VEM.Title;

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

/*
 * Copies the id and the password from the model into the view's labels before UpdateView, whose
 * task it returns, so Setup lasts as long as that update.
 */
namespace VEM.Title;

/// <summary>Shows the player what to note for the other device.</summary>
public sealed class PopupDataLinkPassCheckPresenter()
    : PopupPresenterBase<PopupDataLinkPassCheckModel, PopupDataLinkPassCheckView>(
        "Assets/Prefabs/Popup/Common/DataLink/PopupDataLinkPassCheckView.prefab"
    )
{
    protected override Task Setup(PopupDataLinkPassCheckModel account, PopupDataLinkPassCheckView note)
    {
        SetHelp(SubTutorialSceneType.DataLink);
        note.SetText(account.PlayerId, account.Password);
        return note.UpdateView(account);
    }
}

namespace VEM.Title;

/// <summary>The id and the password that the player must enter on the other device.</summary>
public sealed class PopupDataLinkPassCheckModel(PopupLayer layer, PopupButton[] buttons, bool autoHide)
    : PopupModel(layer, buttons, autoHide)
{
    public string PlayerId { get; init; } = "";
    public string Password { get; init; } = "";
    public override bool IsShownOnce => true;
}

[FromTemplate]
public sealed class PopupDataLinkPassCheckView : PopupViewBase
{
    VEMTextLabel playerIdText = null!;
    VEMTextLabel passwordText = null!;

    public void SetText(string id, string pass)
    {
        playerIdText.SetText(id);
        passwordText.SetText(pass);
    }
}

/// <summary>Shows the id and the password, so that the player can note them for the other device.</summary>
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

namespace VEM.Title;

public enum IPopupDataLinkModelButtons
{
    Close = 0,
    NO = 1,

    /// <summary>The player has found an account, and wants to use it on this device.</summary>
    Link = 2,
}

/// <summary>The id and the password of the account that the player wants to use on this device.</summary>
public sealed class PopupDataLinkModel(PopupLayer layer, PopupButton[] buttons, bool autoHide) : PopupModel(layer, buttons, autoHide)
{
    public string PlayerId { get; private set; } = "";
    public string Password { get; private set; } = "";

    public void SetPlayerId(string id) => PlayerId = id;

    public void SetPassword(string pass) => Password = pass;

    public bool IsLimitPassword() => LinkPasswordRule.IsLimitPassword(Password);
}

[FromTemplate]
public sealed class PopupDataLinkView : PopupViewBase
{
    /// <summary>The fields for the player id and the password.</summary>
    TextField[] inputFields = [];

    /// <summary>The button that looks for the account. Unlike the other buttons, it doesn't close the popup.</summary>
    ButtonWrapper LinkButton = null!;

    public Observable<Unit> OnClickBtn => LinkButton.OnClick.TakeUntil(Gone);
    public Observable<string> OnSubmit => inputFields[^1].OnSubmit;
    public string PlayerId => inputFields[0].Text;
    public string Password => inputFields[1].Text;

    public void Focus() => inputFields[0].Focus();
}

/// <summary>
/// Asks for the id and the link password of an account, and shows whose it is. The result is <see cref="IPopupDataLinkModelButtons.Link"/>
/// if the player wants to use the account on this device.
/// </summary>
public sealed class PopupDataLinkPresenter()
    : PopupPresenterBase<PopupDataLinkModel, PopupDataLinkView>("Prefab/Popup/DataLink/PopupDataLinkView")
{
    const string limitText = "パスワードは半角英数字8～12文字で入力してください。";
    const string notPlayerIdText = "プレイヤーIDを入力してください。";

    protected override Task Setup(PopupDataLinkModel model, PopupDataLinkView input)
    {
        SetHelp(SubTutorialSceneType.DataLink);
        On(input.OnClickBtn, Link);
        On(input.OnSubmit, Link);
        input.Focus();
        return input.UpdateView(model);
    }

    async Task Link()
    {
        model.SetPlayerId(view.PlayerId);
        model.SetPassword(view.Password);
        if (model.PlayerId.Length == 0)
            OpenSimplePopup(notPlayerIdText);
        else if (!model.IsLimitPassword())
            OpenSimplePopup(limitText);
        else if (await Find())
            Answer((int)IPopupDataLinkModelButtons.Link);
    }

    /// <summary>Looks for the account, and shows it to the player.</summary>
    /// <returns>Whether the player has confirmed that it is the right account.</returns>
    async Task<bool> Find()
    {
        var request = new DataLinkRequest { open_id = model.PlayerId, password = model.Password };
        DataLinkGatUserEntity account = (await Fetch<DataLinkGatUserRepository>(ApiName.DataLinkGetUser, request)).result;
        if (account.error_text.Length == 0)
            return await OpenSuccessPopup(account);
        await Ask<PopupDialogPresenter>(Dialog("エラー", account.error_text, TextType.CLOSE));
        return false;
    }

    async Task<bool> OpenSuccessPopup(DataLinkGatUserEntity account)
    {
        var found = new PopupDataLinkCheckModel(PopupLayer.First, PopupButtons.CrossNoYes, autoHide: true)
        {
            PlayerId = account.open_id,
            PlayerName = account.player_name,
            PlayerLevel = $"{account.player_rank}",
        };
        IPopupData answer = await Ask<PopupDataLinkCheckPresenter>(found);
        return answer.BtnId == (int)IPopupDataLinkCheckModelButtons.YES;
    }
}

namespace VEM.Title;

/// <summary>The new link password, which the player enters twice.</summary>
public sealed class PopupDataLinkPassSettingModel(PopupLayer layer, PopupButton[] buttons, bool autoHide)
    : PopupModel(layer, buttons, autoHide)
{
    public string[] Passwords { get; } = ["", ""];

    public void SetPassword(int index, string text) => Passwords[index] = text;

    public bool IsLimitPassword() => LinkPasswordRule.IsLimitPassword(Passwords[0]);

    public bool IsEqualsPassword() => Passwords[0] == Passwords[1];
}

[FromTemplate]
public sealed class PopupDataLinkPassSettingView : PopupViewBase
{
    /// <summary>The fields for the password and its repetition.</summary>
    TextField[] inputFields = [];

    /// <summary>The button that sets the password. Unlike the other buttons, it doesn't close the popup.</summary>
    ButtonWrapper CheckButton = null!;

    public Observable<Unit> OnClickBtn => CheckButton.OnClick.TakeUntil(Gone);
    public Observable<string> OnSubmit => inputFields[^1].OnSubmit;
    public IEnumerable<string> Passwords => inputFields.Select(input => input.Text);

    public void Focus() => inputFields[0].Focus();
}

/// <summary>
/// Lets the player set the password with which another device can take over this account. Afterwards, the player sees what to enter on the
/// other device.
/// </summary>
public sealed class PopupDataLinkPassSettingPresenter()
    : PopupPresenterBase<PopupDataLinkPassSettingModel, PopupDataLinkPassSettingView>(
        "Assets/Prefabs/Popup/Common/DataLink/PopupDataLinkPassSettingView.prefab"
    )
{
    const string limitText = "半角英数字8～12文字で入力してください。";
    const string notEqualsText = "入力したパスワードが一致しません。";
    const string errorText = "連携パスワードの発行に失敗しました。";

    protected override Task Setup(PopupDataLinkPassSettingModel model, PopupDataLinkPassSettingView setting)
    {
        SetHelp(SubTutorialSceneType.DataLink);
        On(setting.OnClickBtn, Check);
        On(setting.OnSubmit, Check);
        setting.Focus();
        return setting.UpdateView(model);
    }

    async Task Check()
    {
        foreach (var (index, text) in view.Passwords.Index())
            model.SetPassword(index, text);
        if (!model.IsLimitPassword())
            OpenSimplePopup(limitText);
        else if (!model.IsEqualsPassword())
            OpenSimplePopup(notEqualsText);
        else
            await Send(model.Passwords[0]);
    }

    async Task Send(string password)
    {
        var request = new DataLinkSetPassRequest { password = password };
        var answer = await Fetch(ApiName.DataLinkSetPass, request);
        if (answer.result.is_success < 1)
            OpenSimplePopup(errorText);
        else
            await OpenDataLinkPassCheckPopup(answer.result.open_id, password);
    }

    Task OpenDataLinkPassCheckPopup(string playerId, string passWord)
    {
        var note = new PopupDataLinkPassCheckModel(PopupLayer.First, PopupButtons.CrossAndClose, autoHide: true)
        {
            PlayerId = playerId,
            Password = passWord,
        };
        return Ask<PopupDataLinkPassCheckPresenter>(note);
    }
}

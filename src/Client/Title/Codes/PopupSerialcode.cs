namespace VEM.Title;

public enum PopupSerialcodeButtons
{
    Close = 0,
    CloseBtn = 1,

    /// <summary>The server could not be asked, or has refused the code. No button has this value.</summary>
    Failed = 2,
}

public sealed class PopupSerialcodeModel(PopupLayer layer, PopupButton[] buttons, bool autoHide) : PopupModel(layer, buttons, autoHide);

[FromTemplate]
public sealed class PopupSerialcodeView : PopupViewBase
{
    TextField input = null!;

    /// <summary>The button that sends the code. Unlike the other buttons, it doesn't close the popup.</summary>
    ButtonWrapper button = null!;

    /// <summary>The length of a code. Shorter and longer texts can't be sent.</summary>
    public int textCount { get; set; } = 14;

    public Observable<Unit> OnClickBtn => button.OnClick.TakeUntil(Gone);
    public Observable<string> OnSubmit => input.OnSubmit.Where(_ => IsComplete);
    public string Serialcode => input.Text;
    bool IsComplete => Serialcode.Length == textCount;

    public void Focus() => input.Focus();

    public override void Initialize(IPopupData popupData, int[] buttonIds, string[]? buttonSeNames)
    {
        base.Initialize(popupData, buttonIds, buttonSeNames);
        button.UpdateInteractable(false);
        // Check the field, not the event's text: the field has removed the hyphens of a pasted code.
        input.OnChange.Subscribe(_ => button.UpdateInteractable(IsComplete));
    }
}

/// <summary>Lets the player enter serial codes. The popup closes after the first code that the server accepts.</summary>
public sealed class PopupSerialcodePresenter()
    : PopupPresenterBase<PopupSerialcodeModel, PopupSerialcodeView>("Assets/Prefabs/Popup/Common/SerialCode/PopupSerialCodeView.prefab")
{
    protected override Task Setup(PopupSerialcodeModel model, PopupSerialcodeView input)
    {
        On(input.OnClickBtn, Send);
        On(input.OnSubmit, Send);
        input.Focus();
        return input.UpdateView(model);
    }

    async Task Send()
    {
        var request = new SerialcodeRequest { serial_code = view.Serialcode };
        if (await TryFetch(ApiName.Serialcode, request) is not { result: var answer })
        {
            Answer((int)PopupSerialcodeButtons.Failed);
            return;
        }
        await PlayEntrances(answer.reward_list.Select(RewardDetail.Of));
        await Ask<PopupDialogPresenter>(Dialog("確認", answer.popup_text, TextType.CLOSE));
        if (answer.is_success.IsSet())
            Answer((int)PopupSerialcodeButtons.Close);
    }
}

namespace VEM.Title;

/// <summary>Takes serial codes. It closes with the first one that the server accepts.</summary>
public sealed class PopupSerialcodePresenter()
    : PopupPresenterBase<PopupSerialcodeModel, PopupSerialcodeView>("Assets/Prefabs/Popup/Common/SerialCode/PopupSerialCodeView.prefab")
{
    protected override Task Setup(PopupSerialcodeModel model, PopupSerialcodeView input)
    {
        On(input.OnClickBtn, Send);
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
        await Ask<PopupDialogPresenter>(Dialog("確認", answer.popup_text, TextType.CLOSE));
        if (answer.is_success > 0)
            Answer((int)PopupSerialcodeButtons.Close);
    }
}

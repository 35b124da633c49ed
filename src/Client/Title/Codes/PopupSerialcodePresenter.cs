namespace VEM.Title;

/// <summary>Takes serial codes. It closes with the first one that the server accepts.</summary>
public sealed class PopupSerialcodePresenter : PopupPresenterBase
{
    new PopupSerialcodeView view => (PopupSerialcodeView)base.view;

    public override async Task<Observable<IPopupData>?> Show(int idx, SceneObject parent, bool immediately = false)
    {
        const string path = "Assets/Prefabs/Popup/Common/SerialCode/PopupSerialCodeView.prefab";
        if (await CreateView<PopupSerialcodeView>(path, parent) is not { } input)
            return null;
        input.Initialize(new PopupData(idx, 0), model.ButtonIds, ((PopupSerialcodeModel)model).SeNames);
        input.UpdateView(model).Forget();
        On(input.OnClickBtn, Send);
        return await base.Show(idx, parent, immediately);
    }

    async Task Send()
    {
        var request = new SerialcodeRequest { serial_code = view.Serialcode };
        if (await TryFetch<SerialcodeRequest, SerialcodeRepository>(ApiName.Serialcode, request) is not { result: var answer })
        {
            Answer((int)PopupSerialcodeButtons.Failed);
            return;
        }
        await Ask<PopupDialogPresenter>(Dialog("確認", answer.popup_text, TextType.CLOSE));
        if (answer.is_success > 0)
            Answer((int)PopupSerialcodeButtons.Close);
    }
}

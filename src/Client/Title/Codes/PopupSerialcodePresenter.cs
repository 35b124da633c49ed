namespace VEM.Title;

/// <summary>Takes serial codes. It closes with the first one that the server accepts.</summary>
public sealed class PopupSerialcodePresenter : PopupPresenterBase
{
    int popupIndex;
    bool isBusy;

    new PopupSerialcodeView view => (PopupSerialcodeView)base.view;

    public override async Task<Observable<IPopupData>?> Show(int idx, SceneObject parent, bool immediately = false)
    {
        const string path = "Assets/Prefabs/Popup/Common/SerialCode/PopupSerialCodeView.prefab";
        if (await CreateView<PopupSerialcodeView>(path, parent) is not { } input)
            return null;
        popupIndex = idx;
        input.Initialize(new PopupData(idx, 0), model.ButtonIds, ((PopupSerialcodeModel)model).SeNames);
        input.UpdateView(model).Forget();
        input.OnClickBtn.Where(_ => !isBusy).Subscribe(_ => Send().Forget());
        return await base.Show(idx, parent, immediately);
    }

    /// <summary>One press at a time: the next one counts when the player has read what became of this one.</summary>
    async Task Send()
    {
        isBusy = true;
        var request = new SerialcodeRequest { serial_code = view.Serialcode };
        var answer = await RepositoryClient.Get<SerialcodeRequest, SerialcodeRepository>(ApiName.Serialcode, request);
        if (answer is not null)
            await OpenTextPopup(answer.result.popup_text);
        isBusy = false;
        if (!disposed && answer is not { result.is_success: < 1 })
            End(answer is null ? PopupSerialcodeButtons.Failed : PopupSerialcodeButtons.Close);
    }

    void End(PopupSerialcodeButtons reason) => viewSubject.OnNext(new PopupData(popupIndex, (int)reason));

    static async Task OpenTextPopup(string message)
    {
        var dialog = new PopupDialogModel(PopupLayer.First, [TextType.CLOSE], "確認", message, [0, 1], true, ["SE_2004", "SE_2004"]);
        await (await PopupController.Show<PopupDialogPresenter>(dialog)).FirstAsync();
    }
}

/*
 * Runs the popup in which a link password is typed twice and registered with the server. Show
 * creates the view and ties its button to Check, which copies the fields into the model, validates
 * them and hands a good password to Send. After a successful answer, Send opens a second popup
 * with the returned id and the password. isBusy spans this whole chain, so presses are ignored
 * even while the second popup is open.
 */
namespace VEM.Title;

/// <summary>Sets the password with which another device may take this account over, and then shows what to type there.</summary>
public sealed class PopupDataLinkPassSettingPresenter : PopupPresenterBase
{
    const string limitText = "半角英数字8～12文字で入力してください。";
    const string notEqualsText = "入力したパスワードが一致しません。";
    const string errorText = "連携パスワードの発行に失敗しました。";

    /// <summary>
    /// Kept from Show, because Send needs it to name this popup when it hides it.
    /// </summary>
    int popupIndex;
    bool isBusy;

    new PopupDataLinkPassSettingModel model => (PopupDataLinkPassSettingModel)base.model;
    new PopupDataLinkPassSettingView view => (PopupDataLinkPassSettingView)base.view;

    public override async Task<Observable<IPopupData>?> Show(int idx, SceneObject parent, bool immediately = false)
    {
        const string path = "Assets/Prefabs/Popup/Common/DataLink/PopupDataLinkPassSettingView.prefab";
        if (await CreateView<PopupDataLinkPassSettingView>(path, parent) is not { } setting)
            return null;
        popupIndex = idx;
        setting.Initialize(new PopupData(idx, 0), model.ButtonIds, model.SeNames);
        setting.UpdateView(model).Forget();
        SetHelp(setting, SubTutorialSceneType.DataLink);
        setting.OnClickBtn.Where(_ => !isBusy).Subscribe(_ => Check().Forget());
        return await base.Show(idx, parent, immediately);
    }

    /// <summary>One press at a time: the next one counts when this one has come to its end.</summary>
    async Task Check()
    {
        isBusy = true;
        foreach (var (index, text) in view.Passwords.Index())
            model.SetPassword(index, text);
        // The rule comes before the comparison, so if the first entry breaks it, the player sees
        // only that message, even when the entries also differ.
        if (!model.IsLimitPassword())
            OpenSimplePopup(limitText);
        else if (!model.IsEqualsPassword())
            OpenSimplePopup(notEqualsText);
        else
            await Send(model.Passwords[0]);
        isBusy = false;
    }

    async Task Send(string password)
    {
        await ShowLoading(true);
        var request = new DataLinkSetPassRequest { password = password };
        var answer = await RepositoryClient.Get<DataLinkSetPassRequest, DataLinkSetPassRepository>(ApiName.DataLinkSetPass, request);
        await HideLoading();
        // The popup can be disposed during the request. The loading display is hidden before this
        // test, so it ends in that case too.
        if (disposed)
            return;
        // Without an answer, this popup is hidden with the button id -1. A refusal, with
        // is_success below 1, only brings a message.
        if (answer is null)
            await PopupController.Hide(new PopupData(popupIndex, -1));
        else if (answer.result.is_success < 1)
            OpenSimplePopup(errorText);
        else
            await OpenDataLinkPassCheckPopup(answer.result.open_id, password);
    }

    static async Task OpenDataLinkPassCheckPopup(string playerId, string passWord)
    {
        var note = new PopupDataLinkPassCheckModel(PopupLayer.First, [0, 1], ["SE_2004", "SE_2004"], true)
        {
            PlayerId = playerId,
            Password = passWord,
        };
        // The inner await opens the popup, and FirstAsync then waits for its first answer.
        await (await PopupController.Show<PopupDataLinkPassCheckPresenter>(note)).FirstAsync();
    }
}

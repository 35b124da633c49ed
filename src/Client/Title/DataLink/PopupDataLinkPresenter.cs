/*
 * Lets the player fetch an existing account by id and password. Show creates the view and ties its
 * button to Link, which copies the input into the model, validates it and calls Find. Find asks
 * the server for the account and has the player confirm it in a second popup. Only a confirmed
 * account makes Link send its answer through viewSubject; after a failed check, a server error or
 * a refusal, nothing is sent. isBusy blocks further presses until all of this has ended.
 */
namespace VEM.Title;

/// <summary>
/// Takes the id and the link password of an account, shows whose it is, and answers <see cref="IPopupDataLinkModelButtons.Link"/>
/// when the player wants it on this device.
/// </summary>
public sealed class PopupDataLinkPresenter : PopupPresenterBase
{
    const string limitText = "パスワードは半角英数字8～12文字で入力してください。";
    const string notPlayerIdText = "プレイヤーIDを入力してください。";

    int popupIndex;
    bool isBusy;

    new PopupDataLinkModel model => (PopupDataLinkModel)base.model;
    new PopupDataLinkView view => (PopupDataLinkView)base.view;

    public override async Task<Observable<IPopupData>?> Show(int idx, SceneObject parent, bool immediately = false)
    {
        if (await CreateView<PopupDataLinkView>("Prefab/Popup/DataLink/PopupDataLinkView", parent) is not { } input)
            return null;
        popupIndex = idx;
        input.Initialize(new PopupData(idx, 0), model.ButtonIds, model.SeNames);
        input.UpdateView(model).Forget();
        SetHelp(input, SubTutorialSceneType.DataLink);
        input.OnClickBtn.Where(_ => !isBusy).Subscribe(_ => Link().Forget());
        return await base.Show(idx, parent, immediately);
    }

    /// <summary>One press at a time: the next one counts when this one has come to its end.</summary>
    async Task Link()
    {
        isBusy = true;
        model.SetPlayerId(view.PlayerId);
        model.SetPassword(view.Password);
        // Find comes last, so a request is only sent for an id that isn't empty and a password
        // that meets the rule. disposed is read after it, because this popup can go while the
        // player is still deciding in the other one.
        if (model.PlayerId.Length == 0)
            OpenSimplePopup(notPlayerIdText);
        else if (!model.IsLimitPassword())
            OpenSimplePopup(limitText);
        else if (await Find() && !disposed)
            viewSubject.OnNext(new PopupData(popupIndex, (int)IPopupDataLinkModelButtons.Link));
        // Reached after a refusal or an error message too, so that the player can press the button
        // again.
        isBusy = false;
    }

    /// <summary>Looks the account up.</summary>
    /// <returns>Whether the player has recognised it.</returns>
    async Task<bool> Find()
    {
        await ShowLoading(true);
        var request = new DataLinkRequest { open_id = model.PlayerId, password = model.Password };
        var answer = await RepositoryClient.Get<DataLinkRequest, DataLinkGatUserRepository>(ApiName.DataLinkGetUser, request);
        await HideLoading();
        if (disposed)
            return false;
        // Without an answer, this popup is hidden with the button id -1, and false keeps Link from
        // answering as well.
        if (answer is null)
        {
            await PopupController.Hide(new PopupData(popupIndex, -1));
            return false;
        }
        // An empty error_text marks success. Any other text is shown to the player as it came from
        // the server.
        if (answer.result.error_text.Length == 0)
            return await OpenSuccessPopup(answer.result);
        await OpenErrorPopup(answer.result.error_text);
        return false;
    }

    static async Task<bool> OpenSuccessPopup(DataLinkGatUserEntity account)
    {
        var found = new PopupDataLinkCheckModel(PopupLayer.First, [0, 1, 2], ["SE_2004", "SE_2004", "SE_2002"], true)
        {
            PlayerId = account.open_id,
            PlayerName = account.player_name,
            PlayerLevel = $"{account.player_rank}",
        };
        IPopupData answer = await (await PopupController.Show<PopupDataLinkCheckPresenter>(found)).FirstAsync();
        // Waits for one answer; 2 gives true, while 0 and 1 give false.
        return answer.BtnId == (int)IPopupDataLinkCheckModelButtons.YES;
    }

    static async Task OpenErrorPopup(string text)
    {
        var dialog = new PopupDialogModel(PopupLayer.First, [TextType.CLOSE], "エラー", text, [0, 1], true, ["SE_2004", "SE_2004"]);
        await (await PopupController.Show<PopupDialogPresenter>(dialog)).FirstAsync();
    }
}

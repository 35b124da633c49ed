namespace VEM.Title;

// Another account for this device, or none.
public sealed partial class TitlePresenter
{
    const string NativeUserIdKey = "ZOR_NATIVE_USER_ID_DATA";
    const string DeleteTitle = "アカウントデータ削除";

    /// <summary>Brings the player's account from another device. It has the screen's touches until it gives them back.</summary>
    async Task OpenDataLinkAttentionPopup()
    {
        PopupDialogModel notice = PopupDataLinkAttentionPresenter.CreateModel();
        IPopupData? answer = await Answer(await PopupController.Show<PopupDataLinkAttentionPresenter>(notice));
        if (answer?.BtnId == Yes)
            await OpenDataLinkInputPopup();
        StopIfOver();
        SubscribeTriggers(view);
    }

    async Task OpenDataLinkInputPopup()
    {
        var account = new PopupDataLinkModel(PopupLayer.First, [0, 1, 2], ["SE_2004", "SE_2004", "SE_2002"], false);
        IPopupData? answer = await Answer(await PopupController.Show<PopupDataLinkPresenter>(account));
        await PopupController.Hide(answer);
        if (answer?.BtnId == (int)IPopupDataLinkModelButtons.Link)
            await LinkStart(account.PlayerId, account.Password);
    }

    /// <summary>Takes the account over and signs in with it. It returns only when the player goes on as before.</summary>
    async Task LinkStart(string id, string pass)
    {
        await ShowLoading(true);
        var request = new DataLinkRequest { open_id = id, password = pass };
        var answer = await RepositoryClient.Get<DataLinkRequest, DataLinkExecRepository>(ApiName.DataLinkExec, request);
        await HideLoading();
        if (answer is null)
            return;
        if (answer.result.is_success == 1)
        {
            await DialogPopup("確認", "データ連携が完了しました。 \r\n再度ログインします。", TextType.CLOSE);
            HttpClient.Restart();
        }
        else
        {
            await HttpClient.ErrorPopup("The server did not link the account.");
        }
        throw new OperationCanceledException();
    }

    /// <summary>Deletes the player's account, after two questions. It ends when the menu may be used again.</summary>
    async Task OpenAccountDelete()
    {
        const string first =
            "端末に保存されているゲームデータを削除しますか？\r\nゲームデータを復旧してプレイしたい場合は削除前に\r\n"
            + "アカウント連携を行ってください。\r\n\r\n<color=#ff0000>削除されたゲームデータは戻すことができません。</color>";
        const string second = "削除されたゲームデータは元に戻すことはできません。\r\n本当によろしいですか？";
        if (
            await DialogPopup(DeleteTitle, first, TextType.NO, TextType.DELETE) == Yes
            && await DialogPopup(DeleteTitle, second, TextType.NO, TextType.DELETE) == Yes
        )
            await OpenAccountDeleteExec();
    }

    /// <summary>Deletes the account and signs in as a new player. It returns only when the account is still there.</summary>
    async Task OpenAccountDeleteExec()
    {
        await ShowLoading(true);
        PreferenceStore store = PreferenceStore.Main!;
        var request = new AccountDeleteRequest { native_user_id = store.GetText(NativeUserIdKey) };
        var answer = await RepositoryClient.Get<AccountDeleteRequest, AccountDeleteRepository>(ApiName.AccountDelete, request);
        await HideLoading();
        if (answer is null)
            return;
        store.Set(NativeUserIdKey, answer.result.native_user_id);
        store.Save();
        await DialogPopup(DeleteTitle, "アカウント削除完了しました。\r\n再度ログインします。", TextType.CLOSE);
        HttpClient.Restart();
        throw new OperationCanceledException();
    }
}

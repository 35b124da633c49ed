namespace VEM.Title;

// The title's functions for accounts: move another account to this device, and delete the account.
public sealed partial class TitlePresenter
{
    const string NativeUserIdKey = "ZOR_NATIVE_USER_ID_DATA";
    const string DeleteTitle = "アカウントデータ削除";

    /// <summary>Lets the player move an account from another device to this one.</summary>
    async Task OpenDataLinkAttentionPopup()
    {
        if ((await Ask<PopupDataLinkAttentionPresenter>(new PopupDataLinkAttentionModel(isAboutPresent: false))).BtnId != DialogButton.Yes)
            return;
        var account = new PopupDataLinkModel(PopupLayer.First, PopupButtons.CrossNoYes, autoHide: false);
        if ((await Ask<PopupDataLinkPresenter>(account)).BtnId == (int)IPopupDataLinkModelButtons.Link)
            await LinkStart(account.PlayerId, account.Password);
    }

    /// <summary>Moves the account to this device, and signs in with it.</summary>
    async Task LinkStart(string id, string pass)
    {
        var request = new DataLinkRequest { open_id = id, password = pass };
        var answer = await Fetch<DataLinkExecRepository>(ApiName.DataLinkExec, request);
        if (answer.result.is_success == 1)
        {
            await DialogPopup("確認", "データ連携が完了しました。 \r\n再度ログインします。", TextType.CLOSE);
            SignInAsAnother();
        }
        else
        {
            await HttpClient.ErrorPopup("The server did not link the account.");
        }
    }

    /// <summary>Deletes the player's account, if the player confirms it twice.</summary>
    async Task OpenAccountDelete()
    {
        const string first =
            "端末に保存されているゲームデータを削除しますか？\r\nゲームデータを復旧してプレイしたい場合は削除前に\r\n"
            + "アカウント連携を行ってください。\r\n\r\n<color=#ff0000>削除されたゲームデータは戻すことができません。</color>";
        const string second = "削除されたゲームデータは元に戻すことはできません。\r\n本当によろしいですか？";
        if (
            await DialogPopup(DeleteTitle, first, TextType.NO, TextType.DELETE)
            && await DialogPopup(DeleteTitle, second, TextType.NO, TextType.DELETE)
        )
            await OpenAccountDeleteExec();
    }

    /// <summary>Deletes the account and signs in as a new player.</summary>
    async Task OpenAccountDeleteExec()
    {
        PreferenceStore store = PreferenceStore.Main!;
        var request = new AccountDeleteRequest { native_user_id = store.GetText(NativeUserIdKey) };
        var answer = await Fetch(ApiName.AccountDelete, request);
        store.Set(NativeUserIdKey, answer.result.native_user_id);
        store.Save();
        await DialogPopup(DeleteTitle, "アカウント削除完了しました。\r\n再度ログインします。", TextType.CLOSE);
        SignInAsAnother();
    }

    /// <summary>Restarts the client for another player, and forgets what was stored about the previous one.</summary>
    static void SignInAsAnother()
    {
        GameManager.Instance.ClearSubTutorialFlgs();
        UnseenUnlocks.Clear();
        EquipNews.Clear();
        TowerLists.ReleasedTower = 0;
        HttpClient.Restart();
    }
}

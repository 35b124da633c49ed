namespace VEM.Profile;

// Edits the profile. A form stays open until the server has accepted the input, so that nothing must be typed twice.
public sealed partial class ProfileTopPresenter
{
    Task ChangeName()
    {
        return ChangeText<PopupProfileUserNameChangePresenter>(
            new PopupProfileUserNameChangeModel(Profile.UserName),
            Check,
            Change,
            "プレイヤー名を変更しました"
        );

        async Task<int> Check(string name) =>
            (await Fetch(ApiName.ProfileNameCheck, new ProfilePlayerNameCheckRequest { user_name = name })).result.is_success;

        async Task Change(string name, int textId)
        {
            var request = new ProfilePlayerNameChangeRequest { user_name = name, text_id = textId };
            var answer = await Fetch(ApiName.ProfileNameChange, request);
            Profile.UserName = answer.result.user_name;
            HeaderController.Refresh();
        }
    }

    Task ChangeComment()
    {
        return ChangeText<PopupProfileCommentChangePresenter>(
            new PopupProfileCommentChangeModel(Profile.Comment),
            Check,
            Change,
            "コメントを変更しました"
        );

        async Task<int> Check(string comment) =>
            (await Fetch(ApiName.ProfileCommentCheck, new ProfileCommentCheckRequest { comment = comment })).result.is_success;

        async Task Change(string comment, int textId)
        {
            var request = new ProfileCommentChangeRequest { comment = comment, text_id = textId };
            var answer = await Fetch(ApiName.ProfileCommentChange, request);
            Profile.Comment = answer.result.comment;
        }
    }

    /// <summary>Lets the player change a text. It is saved only if the server's check and the platform's inspection accept it.</summary>
    /// <param name="check">
    /// Lets the server check the escaped text. A result below 1 means that it is refused. <paramref name="change"/> gets the same text.
    /// </param>
    Task ChangeText<TPopup>(PopupTextEntryModel entry, Func<string, Task<int>> check, Func<string, int, Task> change, string done)
        where TPopup : PopupPresenterBase, new() =>
        AttendForm<TPopup>(entry, done, "禁止文字が含まれているため変更できませんでした", async () =>
        {
            string escaped = VEMCodeConverter.ChangeUnicodeEscaped(entry.Text);
            int textId = await check(escaped) < 1 ? 0 : await InspectionAPI(entry.Text);
            if (textId != 0)
                await change(escaped, textId);
            return textId != 0;
        });

    /// <returns>The id of the inspected text; 0 if the platform hasn't accepted it.</returns>
    Task<int> InspectionAPI(string text)
    {
        var inspected = new TaskCompletionSource<int>();
        KavGamesStoreSdkManager.Instance.KavSDKInspectionApi(text, id => inspected.TrySetResult(id));
        return inspected.Task.WaitAsync(Gone);
    }

    Task SetBirthday()
    {
        var date = new PopupProfileBirthDaySettingModel();
        return AttendForm<PopupProfileBirthDaySettingPresenter>(
            date,
            "誕生日を設定しました",
            "無効な誕生日のため設定できませんでした",
            async () =>
            {
                if (!date.IsValid)
                    return false;
                var request = new ProfileSettingBirthdayRequest { month = date.Month, day = date.Day };
                var answer = await Fetch(ApiName.ProfileSettingBirthday, request);
                Profile.Birthday = answer.result.birthday;
                return true;
            }
        );
    }

    /// <param name="send">Sends the input, and returns whether it was accepted.</param>
    Task AttendForm<TPopup>(PopupFormModel form, string done, string refused, Func<Task<bool>> send)
        where TPopup : PopupPresenterBase, new() => ShowWhile<TPopup>(form, async pressed =>
        {
            if (pressed.BtnId != DialogButton.Yes)
                return false;
            if (!await send())
            {
                OpenSimplePopup(refused);
                return true;
            }
            await UpdateView();
            await OpenDialogPopup("確認", done);
            return false;
        });

    async Task ChangeFavorite()
    {
        var choice = new PopupProfileFavoriteListModel((await Fetch<ProfileCharaListRepository>(ApiName.ProfileCharaList)).result, Profile);
        if ((await Ask<PopupProfileFavoriteListPresenter>(choice)).BtnId != DialogButton.Yes)
            return;
        var chara = new ProfileChangeCharaRequest { unit_id = choice.Unit.GetIdValue(), unit_view_type = (int)choice.Uniform };
        await Fetch(ApiName.ProfileCharaChange, chara);
        if (choice.Frame is { } frame)
            await TryFetch(ApiName.ChangeIconFrame, new ProfileChangeIconFrameRequest { icon_frame_id = frame.GetIdValue() });
        // Reload the profile: the favourite character is also the one that the player lends, and only the server knows the level that the
        // profile shows.
        await Reload();
    }
}

using VEM.Rules.Battle;

namespace VEM.Home;

/// <summary>The home screen's menu, and what its entries open.</summary>
sealed class HomeMenu(HomePresenter home, HomeFavorites favorites, HomeJukebox jukebox) : ActionPart(home)
{
    /// <param name="immediately">Whether the menu opens without animation, because the screen is still covered.</param>
    public Task OpenHomeMenuPopup(bool immediately)
    {
        var menu = new PopupMenuModel(
            PopupLayer.First,
            [
                .. Enum.GetValues<PopupHomeMenuModelButtons>()
                    .Select(id => new PopupButton((int)id, (int)id <= DialogButton.No ? Se.Cancel : "")),
            ],
            autoHide: false
        );
        return ShowWhile<PopupHomeMenuPresenter>(menu, pressed => OnClickHomeMenu((PopupHomeMenuModelButtons)pressed.BtnId), immediately);
    }

    /// <returns>Whether the menu stays open.</returns>
    async Task<bool> OnClickHomeMenu(PopupHomeMenuModelButtons button)
    {
        PlaySe(Se.Select);
        if (button == PopupHomeMenuModelButtons.SerialCode)
            return await OpenSerialcodePopup();
        if (OpenEntry(button) is not { } entry)
            return false;
        await entry;
        return true;
    }

    /// <returns>Null if the button closes the menu.</returns>
    Task? OpenEntry(PopupHomeMenuModelButtons button) =>
        button switch
        {
            PopupHomeMenuModelButtons.Profile => MenuChangeScene(Presenter.Profile),
            PopupHomeMenuModelButtons.Favorite => favorites.OpenFavoritePopup(),
            PopupHomeMenuModelButtons.Item => MenuChangeScene(Presenter.Warehouse),
            PopupHomeMenuModelButtons.Friend => MenuChangeScene(Presenter.Friend),
            PopupHomeMenuModelButtons.Picturebook => MenuChangeScene(Presenter.PictureBook),
            PopupHomeMenuModelButtons.Datalink => OpenDataLinkAttentionPopup(),
            PopupHomeMenuModelButtons.Music => jukebox.OpenJukeboxPopup(),
            PopupHomeMenuModelButtons.Help => HelpPopup(),
            PopupHomeMenuModelButtons.Setting => OpenSettingsPopup(),
            PopupHomeMenuModelButtons.Support => GameManager.Instance.KavSDKManager.OpenInquiry(),
            PopupHomeMenuModelButtons.Title => GotoTitle(),
            PopupHomeMenuModelButtons.Agreement => Ask<PopupConsentPresenter>(PopupConsentModel.ToReadAgain()),
            PopupHomeMenuModelButtons.Trophy => MenuChangeScene(Presenter.Trophy),
            _ => null,
        };

    async Task HelpPopup()
    {
        const int rehearse = 1;
        var help = new PopupHelpModel(PopupLayer.First, [new(DialogButton.Close, Se.Cancel), new(rehearse, Se.Decide)], autoHide: true);
        if ((await Ask<PopupHelpPresenter>(help)).BtnId == rehearse)
            await Rehearse();
    }

    /// <summary>Lets the player repeat one of the battle lessons from the tutorial.</summary>
    async Task Rehearse()
    {
        var choice = new PopupDialogModel(
            PopupLayer.First,
            ["アタックと\nEXスキル", "チャージ", "ランブルと\nユニゾン"],
            "バトルのけいこ",
            "どれをおさらいする？",
            [new(0, Se.Cancel), new(1, Se.Decide), new(2, Se.Decide), new(3, Se.Decide)],
            autoHide: true
        );
        int lesson = (await Ask<PopupRehearsalPresenter>(choice)).BtnId;
        if (lesson < 1)
            return;
        BattleData battle = GameManager.Instance.TutorialManager.GetBattleData(lesson);
        var order = new BattleStartRequestEntity { stage_id = battle.StageId, team_id = battle.TeamId };
        BattlePresenterElementsModel begun = await new BattleStarter(this).Begin(order, isPractice: true);
        BattlePresenterElementsModel elements = begun with { QuestCategory = QuestCategory.Main, LessonReplay = (TutorialBattle)lesson };
        await FadeOut();
        await home.LeaveFor(Presenter.Battle, elements, comesBack: false);
    }

    /// <summary>Opens another screen. When the player returns from it, the menu opens again.</summary>
    Task MenuChangeScene(Presenter next)
    {
        var back = new HistoryModel(Presenter.Home, new HomePresenterElementsModel(HomeOpenPopupType.Menu, TabId: 0));
        return home.ChangeScene(new PresenterModel(next, null), back, isSimple: false);
    }

    // Settings and title ------------------------------------------------------------------------------------------

    async Task OpenSettingsPopup()
    {
        int quality = PopupConfigUtility.GetConfigValue(SaveManager.Key.Config_Quality);
        await AttendSettings(PopupConfigPresenterType.Home, [(int)SoundManager.BgmChannel.Home]);
        if (quality != PopupConfigUtility.GetConfigValue(SaveManager.Key.Config_Quality))
            await ReloadPictures();
    }

    /// <summary>Reopens the home screen, so that its pictures are loaded in the new quality.</summary>
    Task ReloadPictures()
    {
        GameManager.Instance.SetTextureQualityType();
        return MenuChangeScene(Presenter.Home);
    }

    public async Task AskForTitle()
    {
        if (await CheckDialogPopup("確認", "タイトルへ戻りますがよろしいですか？"))
            await GotoTitle();
    }

    Task GotoTitle()
    {
        var elements = new TitlePresenterElementModel(Presenter.Home, IsAgree: true, IsDirectlyLoadPopup: false);
        return home.LeaveFor(Presenter.Title, elements, comesBack: false, isSimple: false);
    }

    // The account -------------------------------------------------------------------------------------------------

    /// <summary>Lets the player set the password with which another device can take over the account.</summary>
    async Task OpenDataLinkAttentionPopup()
    {
        if ((await Ask<PopupDataLinkAttentionPresenter>(new PopupDataLinkAttentionModel(isAboutPresent: true))).BtnId != DialogButton.Yes)
            return;
        var password = new PopupDataLinkPassSettingModel(PopupLayer.First, PopupButtons.CrossAndClose, autoHide: true);
        await Ask<PopupDataLinkPassSettingPresenter>(password);
    }

    /// <returns>Whether the menu stays open. It closes if the request has failed.</returns>
    async Task<bool> OpenSerialcodePopup()
    {
        var code = new PopupSerialcodeModel(PopupLayer.First, PopupButtons.CrossAndClose, autoHide: true);
        IPopupData answer = await Ask<PopupSerialcodePresenter>(code);
        // The gifts may be coins or stones, so update the header, which shows them.
        HeaderController.Refresh();
        await home.CountPresents();
        return answer.BtnId != (int)PopupSerialcodeButtons.Failed;
    }
}

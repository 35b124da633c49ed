/*
 * Opens the settings and rebuilds the home screen if the picture quality has changed, and leads
 * back to the title, with or without a question first.
 */
namespace VEM.Home;

// The settings, and the way back to the title.
public sealed partial class HomePresenter
{
    async Task OpenSettingsPopup()
    {
        // Read before the popup opens, because the settings may overwrite it; only a different
        // value afterwards causes a reload.
        int quality = PopupConfigUtility.GetConfigValue(SaveManager.Key.Config_Quality);
        await AttendSettings(PopupConfigPresenterType.Home, (int)SoundManager.BgmChannel.Home);
        if (quality != PopupConfigUtility.GetConfigValue(SaveManager.Key.Config_Quality))
            await ReloadPictures();
    }

    /// <summary>Builds the screen anew from the pictures of the other quality.</summary>
    Task ReloadPictures()
    {
        GameManager.Instance.SetTextureQualityType();
        return MenuChangeScene(Presenter.Home);
    }

    protected override async Task GotoTitlePopup()
    {
        if (await CheckDialogPopup("確認", "タイトルへ戻りますがよろしいですか？"))
            await GotoTitle();
    }

    Task GotoTitle()
    {
        var elements = new TitlePresenterElementModel(Presenter.Home, IsAgree: true, IsDirectlyLoadPopup: false);
        // No history entry: the title offers no way back here.
        return ChangeScene(new PresenterModel(Presenter.Title, elements), history: null, isSimple: false);
    }
}

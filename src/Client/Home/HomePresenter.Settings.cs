namespace VEM.Home;

// The settings, and the way back to the title.
public sealed partial class HomePresenter
{
    async Task OpenSettingsPopup(IPopupData menu)
    {
        await ShowLoading(true);
        int[] ids = [.. Enum.GetValues<PopupConfigModelButtons>().Cast<int>()];
        string[] sounds = ["SE_2004", "SE_2004", "SE_2002"];
        var settings = new PopupConfigModel(PopupLayer.First, ids, sounds, PopupConfigPresenterType.Home, false);
        settings.SetBgmChannel(SoundManager.BgmChannel.Home);
        Observable<IPopupData> answer = await PopupController.Show<PopupConfigPresenter>(settings);
        await HideLoading();
        IPopupData pressed = await Answer(answer);

        int quality = PopupConfigUtility.GetConfigValue(SaveManager.Key.Config_Quality);
        if (pressed.BtnId == (int)PopupConfigModelButtons.Accept)
            settings.UpdateSaveData();
        // What the player has only tried out ends here.
        SoundManager.Instance.ApplySettings();
        await PopupController.Hide(pressed);
        if (quality == PopupConfigUtility.GetConfigValue(SaveManager.Key.Config_Quality))
            BackToMenu(menu);
        else
            await ReloadPictures(menu);
    }

    /// <summary>Builds the screen anew from the pictures of the other quality.</summary>
    Task ReloadPictures(IPopupData menu)
    {
        GameManager.Instance.SetTextureQualityType();
        return MenuChangeScene(menu, Presenter.Home);
    }

    protected override void GotoTitlePopup()
    {
        disposer.Clear();
        CheckDialogPopup(view, "確認", "タイトルへ戻りますがよろしいですか？", answer => GotoTitle(answer.BtnId == 2).Forget()).Forget();
    }

    async Task GotoTitle(bool isSure)
    {
        if (!isSure)
        {
            SubscribeTriggers(view);
            return;
        }
        DisposerClear();
        await ShowLoading(false);
        await Task.WhenAll(HeaderController.Hide(), FooterController.Hide());
        var elements = new TitlePresenterElementModel(Presenter.Home, IsAgree: true, IsDirectlyLoadPopup: false);
        await SceneController.OnEnd(new SceneModel(new PresenterModel(Presenter.Title, elements), null, true));
    }
}

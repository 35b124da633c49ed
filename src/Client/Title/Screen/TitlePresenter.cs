namespace VEM.Title;

/// <summary>The title screen: it updates the player's assets, greets the player, and leads into the game.</summary>
public sealed partial class TitlePresenter(TitleModel model, TitleView view) : RootPresenterBase<TitleModel, TitleView>(model, view)
{
    static SaveManager Save => GameManager.Instance.SaveManager;

    protected override bool HasShell => false;

    protected override async Task Setup()
    {
        RememberProgress();
        view.SetOnPause(OnPause);
        if (ClientContent.Making is null)
            await FollowCatalogue();
        var title = (await Fetch<TitleLoginRepository>(ApiName.TitleLogin)).result;
        BackGroundController.InjectData(title.bg_list);
        BackGroundController.Hide();
        GameManager.Instance.SetMovieURL(title.title_movie_url);
        GameManager.Instance.SetTutorialMovieURL(title.title_movie_tutorial_url);
        ReadEnvelope();
        ScreenMusic.Leave();
        ReadArrival();
        view.Initialize(title.title_movie_file_name);
        ReadDownload(title.download_data);
        view.SetButtonActive(TitleButtonType.Menu, true);
        view.SetVersion(model.RomVersion);
        SubscribeRP();
    }

    void ReadEnvelope()
    {
        model.SetRomVersion(Application.Version);
        if (RepositoryClient.Envelope is not { } common)
            return;
        SaveAssetVersion(common);
        model.SetPlatformData(common.pfm_data);
    }

    void ReadDownload(TitleDownloadDataEntity? download)
    {
        if (download is not { sub_tutorial_img_list: { Length: > 0 } pages })
            return;
        model.SetDownloadBgmName(download.bgm_id);
        model.SetSubtutorialPathList(pages);
        view.InitializeIndcater(0, pages.Length);
    }

    void ReadArrival()
    {
        model.SetIsR(GameManager.Instance.GameRating == GameRatingType.adult);
        if (SceneController.CurrentPresenter?.PresenterElementsModel is not ITitlePresenterElementModel arrival)
            return;
        model.SetIsLogoSkip(arrival.PrePresenter is not (Presenter.PreStart or Presenter.Title));
        model.SetIsAgree(arrival.IsAgree);
        model.SetIsDirectlyPopup(arrival.IsDirectlyLoadPopup);
    }

    protected override async Task Open()
    {
        if (!model.IsDirectlyLoadPopup && !model.IsLogoSkip)
        {
            view.SetAttentionEnable(true);
            await OpenScreen();
            await view.ShowAttention();
            await view.ShowLogo(model.IsR);
        }
        view.VideoPlay();
        view.ShowTitleAnim();
        await OpenScreen();
    }

    Task OpenScreen() => OpenScene(isHeader: false, isFooter: false);

    protected override async Task AfterOpen()
    {
        if (model.IsDirectlyLoadPopup)
            await OnStart();
        else
            PlayTitleVoice().Forget();
    }

    /// <summary>Lets one of the characters greet the player.</summary>
    async Task PlayTitleVoice()
    {
        if (view.VoiceList is not [var first, .. var others])
            return;
        int id = others.Count > 0 ? others[Chance.Random.Next(others.Count)] : first;
        await SoundManager.Instance.PlayVoiceAsync(id, $"vo_c{id}_0001", 0, Gone);
    }

    protected override void SubscribeTriggers()
    {
        On(view.OnClickStart, OnStart, Se.Start);
        On(view.OnClickBtn, type => type == TitleButtonType.Menu ? OnClickMenuBtn() : OpenDataLinkAttentionPopup(), Se.Select);
        // Use `Bind`, because `On` would ignore the arrows during the download.
        Bind(view.OnClickArrow, TurnPage);
    }

    void SubscribeRP()
    {
        Bind(model.MaxProgressValue, view.UpdateGaugeMaxValue);
        Bind(model.CurrentProgressValue, view.UpdateGauge);
        Bind(model.AssetMaxValue, max => view.UpdateText(0, max, model.GetByteType()));
        Bind(model.AssetCurrentValue, value => view.UpdateText(value, model.GetMaxValue(), model.GetByteType()));
    }

    /// <summary>Shows a dialog that works before anything is downloaded.</summary>
    /// <returns>Whether the player has pressed the second of two buttons.</returns>
    async Task<bool> DialogPopup(string title, string text, params TextType[] buttons) =>
        (await Ask<PopupDialogPresenter>(Dialog(title, text, buttons))).BtnId == DialogButton.Yes;

    /// <summary>Sends the player to the store, because this version is too old to play.</summary>
    async Task OpenVersionUpPopup()
    {
        const string text = "新しいバージョンのアプリが公開されています。\r\nストアから最新バージョンをダウンロードしてください。";
        await DialogPopup("アプリバージョン確認", text, TextType.GOTO_STORE);
        GameManager.Instance.KavSDKManager.OpenMenu(Menu.KavGamesStore, _ => { });
    }
}

namespace VEM.Title;

/// <summary>The title: it brings the player's assets up to date, receives the player, and leads into the game.</summary>
public sealed partial class TitlePresenter(TitleModel model, TitleView view) : RootPresenterBase<TitleModel, TitleView>(model, view)
{
    /// <summary>The answer of a dialog's last of two buttons.</summary>
    const int Yes = 2;

    static SaveManager Save => GameManager.Instance.SaveManager;

    /// <summary>
    /// A load that fails may let the player start the client anew. What waited for it calls this, so that it ends silently and
    /// opens nothing over the next screen.
    /// </summary>
    void StopIfOver()
    {
        if (disposed || HttpClient.IsRestarting)
            throw new OperationCanceledException();
    }

    public override void PostInitialize() => Follow(Begin).Forget();

    async Task Begin()
    {
        ctsContainers = [null];
        RememberProgress();
        view.SetOnPause(OnPause);
        if (ClientContent.Making is null)
            await FollowCatalogue();
        if (
            await RepositoryClient.Get<RequestBase, TitleLoginRepository>(ApiName.TitleLogin, new RequestBase())
            is not { result: var title }
        )
            return;
        BackGroundController.InjectData(title.bg_list);
        BackGroundController.Hide();
        GameManager.Instance.SetMovieURL(title.title_movie_url);
        GameManager.Instance.SetTutorialMovieURL(title.title_movie_tutorial_url);
        ReadEnvelope();
        SoundManager.Instance.StopAllBgm();
        ReadArrival();
        view.Initialize(title.title_movie_file_name);
        ReadDownload(title.download_data);
        view.SetButtonActive(TitleButtonType.Menu, true);
        view.SetVersion(model.RomVersion);
        Subscribe();
        await ShowTitle();
    }

    void ReadEnvelope()
    {
        model.SetRomVersion(Application.Version);
        if (RepositoryClient.Get(ApiName.Common) is not CommonRepository common)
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

    async Task ShowTitle()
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
        if (model.IsDirectlyLoadPopup)
            await Follow(OnStart);
        else
            await PlayTitleVoice();
    }

    static Task OpenScreen() => OpenScene(isHeader: false, isFooter: false);

    /// <summary>Lets one of the characters greet the player.</summary>
    async Task PlayTitleVoice()
    {
        if (view.VoiceList is not [var first, .. var others])
            return;
        ctsContainers[0]?.Cancel();
        var voice = ctsContainers[0] = new CancellationTokenSourceContainer();
        int id = others.Count > 0 ? others[Random.Shared.Next(others.Count)] : first;
        await SoundManager.Instance.PlayVoiceAsync(id, $"vo_c{id}_0001", 0, voice.Cts!.Token);
    }

    // What the player touches --------------------------------------------------------------------------------------

    void Subscribe()
    {
        SubscribeTriggers(view);
        SubscribeRP();
    }

    /// <summary>Gives the screen to the player: the first touch takes it away again.</summary>
    protected override void SubscribeTriggers(Component view)
    {
        disposer.Clear();
        this.view.OnClickStart.Subscribe(_ => Follow(OnStart, "SE_2005").Forget()).AddTo(disposer);
        this.view.OnClickBtn.Subscribe(type => Follow(() => OnClickBtn(type), "SE_2003").Forget()).AddTo(disposer);
    }

    async Task Follow(Func<Task> action, string? sound = null)
    {
        disposer.Clear();
        if (sound is not null)
            PlaySe(sound);
        try
        {
            await action();
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            // Nobody else would give the screen back.
            await HttpClient.ErrorPopup(error.Message);
            throw;
        }
    }

    Task OnClickBtn(TitleButtonType type) => type == TitleButtonType.Menu ? OnClickMenuBtn() : OnClickLinkBtn();

    void SubscribeRP()
    {
        disposerRP.Clear();
        model.MaxProgressValue.Subscribe(view.UpdateGaugeMaxValue).AddTo(disposerRP);
        model.CurrentProgressValue.Subscribe(view.UpdateGauge).AddTo(disposerRP);
        model.AssetMaxValue.Subscribe(max => view.UpdateText(0, max, model.GetByteType())).AddTo(disposerRP);
        model.AssetCurrentValue.Subscribe(value => view.UpdateText(value, model.GetMaxValue(), model.GetByteType())).AddTo(disposerRP);
    }

    // Dialogs ------------------------------------------------------------------------------------------------------

    /// <summary>Shows a dialog and waits for its answer: 1 and 2 for its buttons, less when it was closed.</summary>
    async Task<int> DialogPopup(string title, string text, params TextType[] buttons)
    {
        int[] ids = [.. Enumerable.Range(0, buttons.Length + 1)];
        string[] sounds = [.. ids.Select(id => id == Yes ? "SE_2002" : "SE_2004")];
        var dialog = new PopupDialogModel(PopupLayer.Second, buttons, title, text, ids, true, sounds);
        return (await Answer(await PopupController.Show<PopupDialogPresenter>(dialog)))?.BtnId ?? -1;
    }

    /// <returns>None when the screen has ended before the player answered.</returns>
    Task<IPopupData?> Answer(Observable<IPopupData> answers) => answers.TakeUntil(view.Gone).FirstOrDefaultAsync()!;

    /// <summary>Sends the player to the store. There is no way on with this version, so the screen takes no more touches.</summary>
    async Task OpenVersionUpPopup()
    {
        const string text = "新しいバージョンのアプリが公開されています。\r\nストアから最新バージョンをダウンロードしてください。";
        await DialogPopup("アプリバージョン確認", text, TextType.GOTO_STORE);
        GameManager.Instance.KavSDKManager.OpenMenu(Menu.KavGamesStore, _ => { });
    }
}

namespace VEM.Title;

// The way into the game: terms, texture quality, download, tutorial.
public sealed partial class TitlePresenter
{
    /// <summary>The last step of the tutorial for which its own small download is enough.</summary>
    const int LastEarlyStep = 10;

    /// <summary>Gives the screen back to the player wherever the way ends early.</summary>
    async Task OnStart()
    {
        if (model.IsNewestVersion())
        {
            await OpenVersionUpPopup();
            return;
        }
        if (await Prepare() && await PrepareScenarios())
            await GoOn();
        else
            await GiveBack();
    }

    async Task GiveBack()
    {
        StopIfOver();
        view.SetDownLoadEnable(false);
        await HideLoading();
        SubscribeTriggers(view);
    }

    /// <summary>Asks what there is to ask, and gets what the game needs.</summary>
    async Task<bool> Prepare()
    {
        if (!model.IsAgree && !(await AgreePopup() && await SendAgreement()))
            return false;
        bool isPreLoad = Save.GetValue(SaveManager.Key.Is_PreLoad) < 1;
        if (isPreLoad && Save.GetValue(SaveManager.Key.IsShowQualitySelect) != 1)
            await QualitySelectPopup();
        GameManager.Instance.SetTextureQualityType();
        if (!await FinishContent())
            return false;
        await ShowLoading(true);
        bool isUpdatingAsset = Save.GetValue(SaveManager.Key.IsUpdatingAsset) == 1;
        if (isUpdatingAsset)
            ReleaseAssets();
        await OpenSubTutorial();
        return await Download(isPreLoad, isUpdatingAsset);
    }

    static async Task<bool> SendAgreement() =>
        await RepositoryClient.Get<RequestBase, EmptyRepository>(ApiName.TitleTermAgree, new RequestBase()) is not null;

    /// <summary>Lets everything be loaded anew, since it may have changed.</summary>
    static void ReleaseAssets()
    {
        AssetManager.Instance.ReleaseCache();
        AssetWrapper<Sprite>.Release();
        AssetWrapper<Template>.Release();
        AssetWrapper<SkeletonAdjustAsset>.Release();
        AssetWrapper<SkeletonData>.Release();
        AssetWrapper<SoundClip>.Release();
    }

    static int TutorialStep => (RepositoryClient.Get(ApiName.Common) as CommonRepository)?.user_data.tutorial_id ?? int.MaxValue;

    /// <summary>Downloads what the player's next steps need, and remembers that it is there.</summary>
    async Task<bool> Download(bool isPreLoad, bool isUpdatingAsset)
    {
        bool isInTutorial = TutorialStep <= LastEarlyStep;
        if (
            !await (
                isInTutorial ? DownloadForTutorial()
                : isPreLoad ? DownloadAll()
                : UpdateCatalog(isUpdatingAsset)
            )
        )
            return false;
        Save.SetValue(isInTutorial ? SaveManager.Key.IsPreTutorialDownload : SaveManager.Key.Is_PreLoad, 1);
        Save.SetValue(SaveManager.Key.IsUpdatingAsset, 0);
        ForgetProgress();
        Save.Save();
        // The rest comes while the player is in the tutorial.
        if (isInTutorial)
            AssetManager.Instance.StartDownloadInTutorial(5);
        return true;
    }

    async Task<bool> DownloadForTutorial() =>
        Save.GetValue(SaveManager.Key.IsPreTutorialDownload) > 0
        || await DownLoadCheck("tutorial_common", model.IsR ? "tutorial_r" : "tutorial_g");

    Task<bool> DownloadAll()
    {
        AssetManager.Instance.StopDownloadInTutorial();
        return DownLoadCheck("preload", RatingLabel);
    }

    async Task<bool> PrepareScenarios()
    {
        if (await AdventureController.Initialize())
            return true;
        await HideLoading();
        await DialogPopup("エラー", "ストーリーの準備ができませんでした。\nもう一度お試しください。", TextType.CLOSE);
        return false;
    }

    /// <summary>Leaves for the tutorial, which knows by itself whether anything of it is left.</summary>
    async Task GoOn()
    {
        SoundManager.Instance.StopBgm(-1, 0);
        if (TutorialStep <= 0 && !await TutorialSkipPopup())
            return;
        await ChangeScene(view, new PresenterModel(Presenter.TutorialCheck, null), null, isSimple: false);
    }

    /// <summary>Offers a new player to skip the tutorial.</summary>
    /// <returns>False when the player wants to and the server doesn't know it.</returns>
    async Task<bool> TutorialSkipPopup()
    {
        const string text =
            "チュートリアルをスキップしますか？\r\n\r\nチュートリアルストーリーは後で閲覧可能です。\r\n"
            + "<color=#ff0000>※初めて遊ぶ方はチュートリアルを確認することをおすすめします。</color>";
        disposer.Clear();
        await HideLoading();
        return await DialogPopup("確認", text, TextType.NO, TextType.YES) != Yes
            || await GameManager.Instance.TutorialManager.UpdateProgress(LastEarlyStep);
    }

    // Questions before the first download --------------------------------------------------------------------------

    async Task<bool> AgreePopup()
    {
        var terms = new PopupConsentModel(PopupLayer.First, [0, 1, Yes], ["SE_2004", "SE_2004", "SE_2002"], true)
        {
            TemplateName = "PopupConsentView",
        };
        return (await Answer(await PopupController.Show<PopupConsentPresenter>(terms)))?.BtnId == Yes;
    }

    async Task QualitySelectPopup()
    {
        var quality = new PopupQualitySelectModel(PopupLayer.First, [0], ["SE_2002"], false);
        IPopupData? answer = await Answer(await PopupController.Show<PopupQualitySelectPresenter>(quality));
        // There is no way around the choice.
        while (answer is { BtnId: not 0 })
        {
            StopIfOver();
            answer = await Answer(PopupController.Resubscribe(answer));
        }
        StopIfOver();
        quality.UpdateSaveData();
        await PopupController.Hide(answer, true, true);
    }

    // Pages to read meanwhile --------------------------------------------------------------------------------------

    async Task OpenSubTutorial()
    {
        await Task.WhenAll(model.SubTutorialList.Select(page => AssetManager.Instance.LoadDataAsset(page)));
        StopIfOver();
        view.UpdateSubtutorialActive(model.SubTutorialList.Count > 0);
        UpdateSubtutorialSprite();
        disposer.Clear();
        view.OnClickArrow.Subscribe(TurnPage).AddTo(disposer);
    }

    void TurnPage(int way)
    {
        PlaySe("SE_2003");
        model.UpdateIndex(way);
        UpdateSubtutorialSprite();
    }

    void UpdateSubtutorialSprite()
    {
        if (model.SubTutorialList.Count == 0)
            return;
        view.UpdateSubTutorial(AssetManager.Instance.GetDataAsset(model.SubTutorialList[model.SelectIndex]) as Sprite);
        view.UpdateIndicater(model.SelectIndex);
    }
}

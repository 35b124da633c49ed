namespace VEM.Title;

// The start of the game: terms of use, picture quality, download, tutorial.
public sealed partial class TitlePresenter
{
    /// <summary>The last step of the tutorial that needs only the small first download.</summary>
    const int LastEarlyStep = 10;

    async Task OnStart()
    {
        if (model.IsNewestVersion())
            await OpenVersionUpPopup();
        else if (await Prepare() && await PrepareScenarios())
            await GoOn();
        view.SetDownLoadEnable(false);
    }

    /// <summary>
    /// Asks the player for consent and for the picture quality, and downloads what the game needs. Returns whether the game can start.
    /// </summary>
    async Task<bool> Prepare()
    {
        if (!model.IsAgree && !await AgreePopup())
            return false;
        bool isPreLoad = Save.GetValue(SaveManager.Key.Is_PreLoad) < 1;
        if (isPreLoad && Save.GetValue(SaveManager.Key.IsShowQualitySelect) != 1)
            await QualitySelectPopup();
        GameManager.Instance.SetTextureQualityType();
        if (!await FinishContent())
            return false;
        await ShowLoading(isSimple: true);
        bool isUpdatingAsset = Save.GetValue(SaveManager.Key.IsUpdatingAsset) == 1;
        if (isUpdatingAsset)
            ReleaseAssets();
        return await Download(isPreLoad, isUpdatingAsset);
    }

    /// <summary>Releases all assets, so that changed ones are loaded again.</summary>
    static void ReleaseAssets()
    {
        AssetManager.Instance.ReleaseCache();
        AssetWrapper<Sprite>.Release();
        AssetWrapper<Template>.Release();
        AssetWrapper<SkeletonAdjustAsset>.Release();
        AssetWrapper<SkeletonData>.Release();
        AssetWrapper<SoundClip>.Release();
    }

    static int TutorialStep => RepositoryClient.Envelope?.user_data.tutorial_id ?? int.MaxValue;

    /// <summary>Downloads what the player needs next, and stores that it is complete. Returns false if the player doesn't agree.</summary>
    async Task<bool> Download(bool isPreLoad, bool isUpdatingAsset)
    {
        bool isInTutorial = TutorialStep <= LastEarlyStep;
        if (
            !await (
                isInTutorial ? DownloadForTutorial()
                : isPreLoad ? DownloadAll()
                : UpdateCatalog(isUpdatingAsset || IsAnyMissing)
            )
        )
            return false;
        Save.SetValue(isInTutorial ? SaveManager.Key.IsPreTutorialDownload : SaveManager.Key.Is_PreLoad, 1);
        Save.SetValue(SaveManager.Key.IsUpdatingAsset, 0);
        ForgetProgress();
        Save.Save();
        // Download the rest while the player is in the tutorial.
        if (isInTutorial)
            AssetManager.Instance.StartDownloadInTutorial(5);
        // Mark all assets as used. Otherwise, rarely used ones would expire, and the player would have to download them again.
        else
            Catalogue.Main?.MarkAsUsed(Wanted);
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
        if (AdventureController.Initialize())
            return true;
        await DialogPopup("エラー", "ストーリーの準備ができませんでした。\nもう一度お試しください。", TextType.CLOSE);
        return false;
    }

    /// <summary>Opens the screen that continues the tutorial, or that leads into the game if the tutorial is finished.</summary>
    async Task GoOn()
    {
        ScreenMusic.Leave();
        if (TutorialStep <= 0 && !await TutorialSkipPopup())
            return;
        await LeaveFor(Presenter.TutorialCheck, comesBack: false, isSimple: false);
    }

    /// <summary>Asks a new player whether to skip the tutorial.</summary>
    /// <returns>False if the player wants to skip it, but the server could not store that.</returns>
    async Task<bool> TutorialSkipPopup()
    {
        const string text =
            "チュートリアルをスキップしますか？\r\n\r\nチュートリアルストーリーは後で閲覧可能です。\r\n"
            + "<color=#ff0000>※初めて遊ぶ方はチュートリアルを確認することをおすすめします。</color>";
        PopupDialogModel question = Dialog("確認", text, TextType.NO, TextType.YES);
        question.AdvisesNo = question.OpensByItself = true;
        return (await Ask<PopupDialogPresenter>(question)).BtnId != DialogButton.Yes
            || await GameManager.Instance.TutorialManager.UpdateProgress(LastEarlyStep);
    }

    // Questions before the first download --------------------------------------------------------------------------

    async Task<bool> AgreePopup()
    {
        var terms = new PopupConsentModel(PopupLayer.First, PopupButtons.CrossNoYes, autoHide: true) { TemplateName = "PopupConsentView" };
        if ((await Ask<PopupConsentPresenter>(terms)).BtnId != DialogButton.Yes)
            return false;
        await Fetch<EmptyRepository>(ApiName.TitleTermAgree);
        model.SetIsAgree(true);
        return true;
    }

    Task QualitySelectPopup()
    {
        const int Decided = 0;
        var quality = new PopupQualitySelectModel(PopupLayer.First, [new(Decided, Se.Decide)], autoHide: false);
        return ShowWhile<PopupQualitySelectPresenter>(quality, pressed =>
        {
            if (pressed.BtnId == Decided)
                quality.UpdateSaveData();
            // Stay open until the player has confirmed a choice.
            return Task.FromResult(pressed.BtnId != Decided);
        });
    }

    // Pages to read during the download ----------------------------------------------------------------------------

    Sprite?[] pages = [];

    async Task OpenSubTutorial()
    {
        view.UpdateSubtutorialActive(false);
        pages = await Task.WhenAll(model.SubTutorialList.Select(Load<Sprite>));
        view.UpdateSubtutorialActive(pages.Length > 0);
        UpdateSubtutorialSprite();
    }

    void TurnPage(int way)
    {
        PlaySe(Se.Select);
        model.UpdateIndex(way);
        UpdateSubtutorialSprite();
    }

    void UpdateSubtutorialSprite()
    {
        if (pages.Length == 0)
            return;
        view.UpdateSubTutorial(pages[model.SelectIndex]);
        view.UpdateIndicater(model.SelectIndex);
    }
}

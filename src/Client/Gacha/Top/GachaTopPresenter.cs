namespace VEM.Gacha;

/// <summary>Shows one of the available gachas at a time, and lets the player draw from it.</summary>
[SubScreen(GachaPresenterType.Top, "Assets/Prefabs/View/Gacha/GachaTopView.prefab")]
public sealed partial class GachaTopPresenter(GachaTopModel model, GachaTopView view, GachaRootModel root, GachaRootView rootView)
    : PresenterBase<GachaTopModel, GachaTopView>(model, view)
{
    const float RootFadeTime = 1;
    const int TutorialHint = 6;

    /// <summary>The maximum number of frames to wait for pictures. If they need longer, they appear later.</summary>
    const int LongestLoad = 900;

    /// <summary>Reopens the popup from which the player has opened a character's details; null if there was none.</summary>
    Func<Task>? resume;

    public override bool IsTopPresenter() => true;

    protected internal override HistoryModel CreateHeaderHistoryModel() => root.History;

    protected override async Task Setup()
    {
        subTutorialType = SubTutorialSceneType.Gacha;
        await LoadLineup();
        SceneController.HistoryClear();
    }

    async Task LoadLineup()
    {
        model.InjectData((await Fetch<GachaListRepository>(ApiName.GachaList)).result, root.GachaId);
        if (model.GachaDataList.Length == 0)
        {
            await OpenDialogPopup("エラー", "開催されているガチャがないため\nホームへ戻ります");
            await LeaveFor(Presenter.Home, comesBack: false, isSimple: false);
        }
        ShowBars(TextType.GACHA, FooterBtnType.Gacha, hasResources: false);
        view.InitializeList(model);
        await ChangeGacha(model.CurrentIndex);
    }

    protected override Task Open()
    {
        rootView.RootFadeIn(RootFadeTime).Forget();
        return OpenScene(headerForce: true);
    }

    protected override async Task AfterOpen()
    {
        if (GachaRootModel.IsGachaTutorial)
        {
            await PointAtDraw();
            return;
        }
        (Func<Task>? reopen, resume) = (resume, null);
        await ShowSubTutorial();
        await ShowChangedPoints();
        await (reopen?.Invoke() ?? Task.CompletedTask);
    }

    static Task PointAtDraw() =>
        Task.WhenAll(
            TutorialManager.Instance.ShowCursor(TutorialHint),
            TutorialManager.Instance.ShowMessageBox(TutorialHint, isClickClose: true)
        );

    protected override void SubscribeTriggers()
    {
        On(view.OnClickGachaButton, GachaRootModel.IsGachaTutorial ? DrawGuided : Draw, Se.Decide);
        if (GachaRootModel.IsGachaTutorial)
            return;
        On(view.OnClickListWindow, () => view.ToggleListWindow(model.CurrentIndex), Se.Select);
        On(view.OnClickList, row => ChangeGacha(row.Id, isPatient: false), Se.Decide);
        On(view.OnTurn, step => ChangeGacha(model.CurrentIndex + step), Se.Select);
        On(view.OnClickHeaderButton, PressInHeader, Se.Decide);
        On(view.OnClickOtherButton, Press, Se.Select);
        On(view.OnClickSelectPickup, () => ChoosePickUps(model.Current.SelectUnits), Se.Select);
        SubscribeDebug();
    }

    protected override Task OnBackKey()
    {
        if (!view.IsListOpen)
            return base.OnBackKey();
        PlaySe(Se.Cancel);
        return view.ToggleListWindow(model.CurrentIndex);
    }

    /// <summary>Implemented only in builds with the development tools.</summary>
    partial void SubscribeDebug();

    /// <param name="isPatient">
    /// Whether to wait until the pictures are loaded. A tap in the list of banners doesn't wait, so that the player can tap another one
    /// meanwhile.
    /// </param>
    async Task ChangeGacha(int index, bool isPatient = true)
    {
        model.TurnTo(index);
        GachaModel gacha = model.Current;
        root.GachaId = gacha.GachaId;
        bool wasNew = gacha.IsNew;
        gacha.IsNew = false;
        Task pictures = Task.WhenAll(rootView.UpdateBackground(gacha.BgId), view.ChangeGachaData(model));
        pictures.Forget();
        if (wasNew)
            NotifyServer(ApiName.GachaNotice, new GachaUpdateNoticeRequestEntity { gacha_id = gacha.GachaId }).Forget();
        if (wasNew && gacha.Schedule is not null && !model.HasBadge)
            FooterController.InjectBadge(new GachaFooterDataEntity());
        for (int frames = 0; isPatient && !pictures.IsCompleted && frames < LongestLoad; frames++)
            await Clock.NextFrame(Gone);
    }

    async Task Draw(GachaDetailModel trade)
    {
        if (model.Current.IsNotSetSelectedPickup)
        {
            await RemindOfChoice();
            return;
        }
        var drawing = new GachaDrawing(this, root);
        if (!await drawing.Confirm(model.Current, trade, isGuided: GachaRootModel.IsGachaTutorial))
            return;
        if (await drawing.Request(trade))
        {
            await ShowResult();
            return;
        }
        await Renew();
    }

    /// <summary>Loads the list of gachas again after a refusal: it may be out of date.</summary>
    async Task Renew()
    {
        await LoadLineup();
        await ShowChangedPoints();
    }

    async Task DrawGuided(GachaDetailModel trade)
    {
        TutorialManager.Instance.HideAll();
        await Draw(trade);
        if (root.ResultData is null)
            await PointAtDraw();
    }

    async Task ShowResult()
    {
        // Start loading the draw's movie now, so that the screen stays white only briefly.
        Preload<Template>([GachaExecutionView.Template, .. root.ResultData!.GachaMovieData.Paths]).Forget();
        await Task.WhenAll(FooterController.Hide(), HeaderController.Hide());
        await rootView.RootFadeOut(RootFadeTime);
        StopIfOver();
        root.Type.Value = GachaPresenterType.Execution;
    }
}

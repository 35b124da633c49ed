namespace VEM.Gacha;

/// <summary>Presents the result of a gacha draw: a movie, the entrance of each character, and then all characters together.</summary>
[SubScreen(GachaPresenterType.Execution, GachaExecutionView.Template)]
public sealed partial class GachaExecutionPresenter(
    GachaExecutionModel model,
    GachaExecutionView view,
    GachaRootModel root,
    GachaRootView rootView
) : PresenterBase<GachaExecutionModel, GachaExecutionView>(model, view)
{
    const float FadeTime = 0.1f;

    static readonly TimeSpan changeSequenceWaitTime = TimeSpan.FromSeconds(0.5);

    Detour detour;

    /// <summary>What this screen shows again when the player returns from a character's details.</summary>
    enum Detour
    {
        None,
        Result,
        StampCard,
    }

    GachaResultDataModel Result => root.ResultData!;

    protected override Task Setup()
    {
        // If the gacha's main screen can't open, the player returns to this screen. The result was already presented then, so end
        // immediately.
        if (root.ResultData is null)
            Abandon();
        HeaderController.InjectData(useBackBtn: false, TextType.GACHA_RESULT, useHeaderElements: false, isHelpButton: false);
        Bind(model.Sequence, view.ChangeView);
        return Task.CompletedTask;
    }

    protected override void SubscribeTriggers()
    {
        // The presentation is one long action, so the skip button must work during an action.
        Bind(view.OnClickSkipButton, _ =>
        {
            PlaySe(Se.Decide);
            view.OnSkip(model.Sequence.Value);
        });
        On(view.OnClickResult(GachaResultButtonType.Repeat), GahcaRetry, Se.Decide);
        On(view.OnClickResult(GachaResultButtonType.ReturnTop), Finish);
        // The characters of the tutorial's draw don't belong to the player yet, so their details can't be opened.
        if (!GachaRootModel.IsGachaTutorial)
            On(view.gachaResultView.OnClickCard, unitId => GoToCharacter(unitId, Detour.Result), Se.Select);
    }

    protected override Task Open()
    {
        if (detour != Detour.None)
            view.gachaResultView.EndEntry();
        return OpenScene(isHeader: detour != Detour.None, isFooter: false);
    }

    protected override async Task AfterOpen()
    {
        Detour from = detour;
        detour = Detour.None;
        if (from == Detour.Result)
            return;
        if (from == Detour.StampCard)
            await ShowStampCardAgain();
        else if (TakeTutorialHandOver())
        {
            await FillResult();
            await ShowResult();
        }
        else
            await Present();
    }

    /// <summary>Returns true, because there must be no back button: the player leaves with the buttons below the result.</summary>
    public override bool IsTopPresenter() => true;

    /// <summary>
    /// Plays the whole presentation. Errors before the result are ignored, because the player has paid for the draw and must see it.
    /// </summary>
    async Task Present()
    {
        await rootView.RootFadeOut(FadeTime);
        model.Sequence.Value = GachaExcSequence.PreStert;
        rootView.SetBackgroundRootEnable(false);
        Task filled = FillResult();
        await Attempt(MoviePlay);
        model.Sequence.Value = GachaExcSequence.PreStert;
        await Attempt(CharaAnimPlay);
        model.Sequence.Value = GachaExcSequence.PreStert;
        await Pause();
        await filled;
        await ShowResult();
    }

    /// <summary>Waits between two steps of the presentation, while the screen is white.</summary>
    Task Pause() => Clock.Delay(changeSequenceWaitTime, Gone);

    Task MoviePlay()
    {
        model.Sequence.Value = GachaExcSequence.GachaMoviePlay;
        return view.playerView.MoviePlay(Result.GachaMovieData, Begin, onEnd: () => rootView.RootFadeOut(FadeTime), Gone);

        void Begin()
        {
            GachaRootModel.SetBgm(GachaPresenterType.Execution);
            rootView.RootFadeIn(FadeTime).Forget();
        }
    }

    async Task CharaAnimPlay()
    {
        using var shown = CancellationTokenSource.CreateLinkedTokenSource(Gone);
        try
        {
            await Task.WhenAll(view.charaGetAnimView.Setup(shown.Token), Pause());
            model.Sequence.Value = GachaExcSequence.GachaChara;
            rootView.RootFadeIn(FadeTime).Forget();
            await view.charaGetAnimView.CharaAnimPlay(Result.EmissionModels, shown.Token);
            await rootView.RootFadeOut(FadeTime);
        }
        finally
        {
            view.charaGetAnimView.Close();
            shown.Cancel();
        }
    }

    Task FillResult()
    {
        GachaResultView grid = view.gachaResultView;
        grid.SettingResultButton(Repeat?.Trade, isTutorial: HasTutorialButtons);
        grid.SetGachaPointText(Result.GachaPoint.BeforePoint, Result.GachaPoint.AfterPoint, Result.GachaPoint.IconPath);
        return grid.SetIcons(Result.EmissionModels);
    }

    async Task ShowResult()
    {
        StopIfOver();
        model.Sequence.Value = GachaExcSequence.GachaResult;
        SoundManager.Instance.StopAllSe();
        rootView.SetBackgroundRootEnable(true);
        Task dealt = DealCards();
        await rootView.RootFadeIn(FadeTime);
        await HeaderController.Show(HeaderType.Other, forced: true);
        StopIfOver();
        int? chosen = await ExplainTutorialResult(dealt) ? null : await ShowStampCardPopup(canPlayAnimation: true);
        await dealt;
        Result.IsRevealed = true;
        model.Sequence.Value = GachaExcSequence.None;
        if (chosen is { } unitId)
            await GoToCharacter(unitId, Detour.StampCard);
    }

    async Task DealCards()
    {
        await view.gachaResultView.ResutltAnimPlay(Gone);
        if (Result.ExtraModels is not [])
            await ShowOverResult<PopupGachaReceiveExtraItemPresenter>(new PopupGachaReceiveExtraItemModel(Result.ExtraModels));
    }

    /// <summary>Shows a popup that covers the result. The player's time to read the result begins when the popup has closed.</summary>
    async Task ShowOverResult<T>(IPopupModel popup)
        where T : PopupPresenterBase, new()
    {
        await Ask<T>(popup);
        view.Guard.Begin();
    }

    /// <returns>The character that the player has tapped on the stamp card; null for none.</returns>
    async Task<int?> ShowStampCardPopup(bool canPlayAnimation)
    {
        if (Result.StampCardDataModel is not { } stamps)
            return null;
        var card = new PopupGachaStampCardModel(stamps, canPlayAnimation);
        await ShowOverResult<PopupGachaStampCardPresenter>(card);
        return card.ChosenUnitId;
    }

    async Task ShowStampCardAgain()
    {
        if (await ShowStampCardPopup(canPlayAnimation: false) is { } unitId)
            await GoToCharacter(unitId, Detour.StampCard);
    }

    async Task GoToCharacter(int unitId, Detour from)
    {
        detour = from;
        await Task.WhenAll(FadeOut(), HeaderController.Hide());
        root.OpenCharaDetail(unitId);
    }

    (GachaModel Gacha, GachaDetailModel Trade)? Repeat =>
        Result.GachaRepeatModels is [{ GachaDetailList: [var trade, ..] } gacha, ..] ? (gacha, trade) : null;

    async Task GahcaRetry()
    {
        var drawing = new GachaDrawing(this, root);
        if (Repeat is not var (gacha, trade) || !await drawing.Confirm(gacha, trade, isGuided: false))
            return;
        if (await drawing.Request(trade))
        {
            await HeaderController.Hide();
            await Present();
        }
        else if (RepositoryClient.Envelope?.code == AnswerCode.Notice)
            await Return();
    }

    Task Finish()
    {
        if (GachaRootModel.IsGachaTutorial)
            return CheckTutorialGachaConfirmPopup();
        PopupController.SimplePopupClose(true);
        PlaySe(Se.Cancel);
        return Return();
    }

    async Task Return()
    {
        await HeaderController.Hide();
        await rootView.RootFadeOut(FadeTime);
        StopIfOver();
        model.Sequence.Value = GachaExcSequence.Return;
        root.GachaDataReset();
        root.Type.Value = GachaPresenterType.Top;
    }
}

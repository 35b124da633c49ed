namespace VEM.Events;

/// <summary>Shows the prizes of a pull, and lets the player draw again.</summary>
[SubScreen(QuestSubPresenterType.BoxGachaResult, "Assets/Prefabs/View/Quest/Event/Box/BoxGachaResultView.prefab")]
public sealed class BoxGachaResultPresenter(BoxGachaResultModel model, BoxGachaResultView view, QuestRootModel root)
    : PresenterBase<BoxGachaResultModel, BoxGachaResultView>(model, view)
{
    const string BgPath = "Assets/AssetBundles/Background/CharaDetail/Sprite/charapage_bg_none.png";

    /// <summary>How much of the opening animation is played if the player pulls again.</summary>
    const int OpeningMilliseconds = 1000;
    const float WhiteOutSeconds = 0.5f;

    bool isBackFromDetail;

    BoxGachaDataModel Data => (BoxGachaDataModel)root.EventDataModel!;

    protected override async Task Setup()
    {
        if (root.BoxGachaResultEntity is null)
            Abandon();
        isBackFromDetail = root.BeforeSubPresenterType == QuestSubPresenterType.Detail;
        root.BeforeSubPresenterType = QuestSubPresenterType.BoxGachaResult;
        root.UseChara.Value = false;
        HeaderController.InjectData(useBackBtn: false, TextType.GACHA_RESULT, useHeaderElements: false, isHelpButton: false);
        await Task.WhenAll(
            FooterController.Hide(),
            (QuestScenery.Usual with { Path = BgPath }).Show(),
            view.LoadBgEffect(),
            view.Opening.Prepare(Data.EventPattern),
            Prepare(Data.PullCount)
        );
        if (isBackFromDetail)
            view.ShowAtOnce();
    }

    Task Prepare(int multipleCount)
    {
        model.InjectData(root.BoxGachaResultEntity!, multipleCount);
        return view.Prepare(model);
    }

    protected override void SubscribeTriggers()
    {
        On(view.OnClickSkipPanel, view.Prizes.OnFast);
        On(view.OnClickSkip, view.Prizes.OnSkip);
        On(view.OnClickReturn, BackbuttonAction, Se.Select);
        On(view.OnClickPull, PullAgain, Se.Select);
        On(view.Pulls.OnClickStep, Step, Se.Select);
        On(view.OnClickPrize, touch => OpenRewardDetail(model.Prizes[touch.Id].Reward), Se.Select);
    }

    protected override Task Open() => isBackFromDetail ? OpenScene(isFooter: false) : Reveal();

    async Task Reveal()
    {
        await OpenScene(isFooter: false, fadeColor: FadeColor.white);
        view.StartGetAnim();
    }

    void Step(int step)
    {
        view.Pulls.Show(model.Pulls.Step(step));
        Data.PullCount = model.Pulls.Multiple.Count;
    }

    async Task PullAgain(BoxPull pull)
    {
        if (!await new BoxPuller(this, root).Pull(pull, Data))
        {
            // Keep the count that the player has just seen: the main screen would offer a much larger pull from a full box.
            Data.PullCount = model.Pulls.Multiple.Count;
            if (RepositoryClient.Envelope?.code == AnswerCode.Notice)
                await BackbuttonAction();
            return;
        }
        await Task.WhenAny(view.Opening.Play(Gone), Clock.Delay(OpeningMilliseconds, Gone));
        await PlayEntrances(BoxPuller.Newcomers(root.BoxGachaResultEntity!));
        await FadeOut(FadeColor.white, WhiteOutSeconds);
        view.Opening.Hide();
        await Prepare(model.Pulls.Multiple.Count);
        await Reveal();
    }

    protected override async Task BackbuttonAction()
    {
        view.StopGetAnim();
        await FadeOut();
        root.BoxGachaResultEntity = null;
        root.SetSubPresenterType(QuestSubPresenterType.BoxGacha);
    }

    /// <summary>
    /// Returns the history entry for the gacha's main screen instead of this one, because the prizes are lost when the player leaves the
    /// scene.
    /// </summary>
    protected internal override HistoryModel CreateHeaderHistoryModel() =>
        new(Presenter.Quest, root.WayBackToEvent() with { QuestType = QuestSubPresenterType.BoxGacha });
}

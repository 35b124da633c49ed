namespace VEM.Vote;

/// <summary>The result of the vote: a scenario, then the places from the last to the first, and a finale that is repeated.</summary>
[SubScreen(PopuplaritySubPresenterType.Result, "Assets/Prefabs/View/Popuplarity/PopuplarityResultView.prefab")]
public sealed class PopuplarityResultPresenter(PopuplarityResultModel model, PopuplarityResultView view)
    : PresenterBase<PopuplarityResultModel, PopuplarityResultView>(model, view)
{
    const string Music = "BGM_H001";

    protected override async Task Setup()
    {
        PopuplarityVoteResultEntity result = (await Fetch<PopuplarityVoteResultRepository>(ApiName.PopuplarityResult)).result;
        model.IsViewResult = result.is_view_result != 0;
        HeaderController.InjectData(
            RepositoryClient.Envelope!.user_data,
            useBackBtn: true,
            TextType.POPUPLARITY_RESULT,
            useHeaderElements: false,
            isHelpButton: false
        );
        await new ScenarioPlayback(this).Play(new FirstScenarioData(result.play_scenario.FirstOrDefault()));
        await Task.WhenAll(HeaderController.Hide(), ShowLoading(isSimple: false), view.Load(), ScreenMusic.Play(Music));
    }

    protected override Task Open() => OpenScene(isHeader: false, isFooter: false);

    protected override async Task AfterOpen()
    {
        if (!model.IsViewResult)
            await TellPlaces();
        view.PlayFinale(model.IsViewResult ? VoteShowView.Lasting : VoteShowView.Opening);
        await HeaderController.Show(HeaderType.Other, forced: true);
    }

    protected internal override HistoryModel CreateHeaderHistoryModel() =>
        new(Presenter.Popuplarity, new PopuplarityPresenterElementsModel(HomePopuplarityIconPhase.Result));

    async Task TellPlaces()
    {
        view.show.AllowSkip();
        for (int place = view.Places; place > 0 && !view.show.IsSkip; place--)
        {
            view.PlayPlace(place);
            await view.show.Watch(linger: 0, Gone);
        }
        view.show.End();
        NotifyServer<PopuplarityVoteResultCheckRepository>(ApiName.PopuplarityResultCheck).Forget();
    }
}

namespace VEM.Team;

public sealed class PreparationTopLifetimeScope : ScreenScope<PreparationTopModel, PreapartionTopView, PreparationTopPresenter>;

/// <summary>The preparation hub, which leads to the teams, the characters and the equipment.</summary>
public sealed class PreparationTopPresenter(PreparationTopModel model, PreapartionTopView view)
    : RootPresenterBase<PreparationTopModel, PreapartionTopView>(model, view)
{
    /// <summary>The parameters with which the hub was opened.</summary>
    static PreparetionTopPresenterElementsModel? Entry =>
        SceneController.CurrentPresenter?.PresenterElementsModel as PreparetionTopPresenterElementsModel;

    public override bool IsTopPresenter() => true;

    protected override async Task Setup()
    {
        view.Initialize();
        var top = await Fetch<PreparationTopRepository>(ApiName.PreparationTop);
        SceneController.HistoryClear();
        if (Entry is { Type: (int)TeamSubPresenterType.SelectChara })
        {
            // The player is on the way to a team's members, so go straight on to the team scene.
            PlaySe(Se.Go);
            await GoThrough(PreparationBtnType.Team);
        }
        await Task.WhenAll(PreparationMood.Enter(), view.guide.Show(model.Chara));
        StopIfOver();
        UserEntity user = RepositoryClient.Envelope!.user_data;
        HeaderController.InjectData(user, useBackBtn: false, TextType.PREPARATION, useHeaderElements: true, isHelpButton: true);
        view.UpdateBadge(top.result);
    }

    protected override void SubscribeTriggers()
    {
        On(view.OnClickBtn, GoThrough, Se.Go);
        Bind(view.OnEnter.Merge(view.OnHold), door => view.guide.Say(PreparationTopModel.HintOf(door)));
        Bind(view.OnExit, _ => view.guide.Greet());
    }

    protected override Task Open()
    {
        bool isShellHidden = !HeaderController.IsActive();
        view.Show();
        return OpenScene(isCharaWait: true, headerForce: isShellHidden, footerForce: isShellHidden);
    }

    protected override async Task AfterOpen()
    {
        await ShowSubTutorial(SubTutorialSceneType.CharaTop);
        view.guide.Speak();
    }

    Task GoThrough(PreparationBtnType door)
    {
        PresenterModel next = door switch
        {
            PreparationBtnType.Team => new(Presenter.Team, null),
            PreparationBtnType.Chara => new(Presenter.Chara, Entry),
            _ => new(Presenter.Equip, null),
        };
        view.guide.Silence();
        return ChangeScene(next, history: null, isRelease: false);
    }
}

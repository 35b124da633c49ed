namespace VEM.Gacha;

public sealed class GachaRootScope : ScreenScope<GachaRootModel, GachaRootView, GachaRootPresenter>;

/// <summary>The gacha scene: its music and its background follow the sub-screen.</summary>
public sealed class GachaRootPresenter(GachaRootModel model, GachaRootView view)
    : RootPresenterBase<GachaRootModel, GachaRootView>(model, view)
{
    /// <summary>During the tutorial, players can't leave before they have drawn.</summary>
    protected override bool HasShell => !GachaRootModel.IsGachaTutorial;

    public override bool IsTopPresenter() => model.Type.Value == GachaPresenterType.Top;

    protected internal override HistoryModel CreateHeaderHistoryModel() => model.History;

    protected override Task Setup()
    {
        switch (SceneController.CurrentPresenter?.PresenterElementsModel)
        {
            case GachaPresenterElementModel asked:
                model.GachaId = asked.GachaId;
                break;
            case TutorialGachaResultElementsModel waiting:
                model.InjectGachaResult(waiting.TutorialGachaExecutionRepository);
                GachaRootModel.SetBgm(GachaPresenterType.Execution);
                model.Type.Value = GachaPresenterType.Execution;
                break;
        }
        Alive.Register(BackGroundController.Show);
        // A mission that counts characters would tell during the movie that a new one has come.
        GameManager.Instance.MissionNoticeManager.HoldBackWhile(() => model.ResultData is { IsRevealed: false }, Alive);
        Bind(model.Type, Dress);
        return Host(model.Type, view.roots);
    }

    void Dress(GachaPresenterType type)
    {
        view.UpdateBgType(type);
        // The draw begins its music together with its movie.
        if (type != GachaPresenterType.Execution)
            GachaRootModel.SetBgm(type);
        HideSharedBackground().Forget();
    }

    /// <summary>Once the scene has its own, and a frame late, for a character's detail shows it again as it ends.</summary>
    async Task HideSharedBackground()
    {
        await Clock.NextFrame(Alive);
        await Clock.Until(() => view.HasBackground, Alive);
        BackGroundController.Hide();
    }
}

namespace VEM.Gacha;

public sealed class GachaRootScope : ScreenScope<GachaRootModel, GachaRootView, GachaRootPresenter>;

/// <summary>The gacha scene. Its music and its background depend on the sub-screen.</summary>
[SubScreen<RewardCharaDetailPresenter>(GachaPresenterType.CharaDetail, CharaDetailView.Template)]
public sealed class GachaRootPresenter(GachaRootModel model, GachaRootView view)
    : RootPresenterBase<GachaRootModel, GachaRootView>(model, view)
{
    /// <summary>
    /// Whether the scene has a header and a footer. In the tutorial it has neither, so that the player can't leave before the draw.
    /// </summary>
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
        Gone.Register(BackGroundController.Show);
        // Hold back the notices of missions: they could reveal during the movie that the player has received a new character.
        GameManager.Instance.MissionNoticeManager.HoldBackWhile(() => model.ResultData is { IsRevealed: false }, Gone);
        Bind(model.Type, Dress);
        return Host(model.Type, view.roots);
    }

    void Dress(GachaPresenterType type)
    {
        view.UpdateBgType(type);
        // During a draw, the music starts later, together with the movie.
        if (type != GachaPresenterType.Execution)
            GachaRootModel.SetBgm(type);
        HideSharedBackground().Forget();
    }

    /// <summary>
    /// Hides the shared background once the scene has its own. Waits a frame first, because a character's detail screen shows the shared
    /// background again when it closes.
    /// </summary>
    async Task HideSharedBackground()
    {
        await Clock.NextFrame(Gone);
        await Clock.Until(() => view.HasBackground, Gone);
        BackGroundController.Hide();
    }
}

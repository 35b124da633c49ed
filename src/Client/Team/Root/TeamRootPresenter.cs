namespace VEM.Team;

public sealed class TeamRootLifetimeScope : ScreenScope<TeamRootModel, TeamRootView, TeamRootPresenter>;

/// <summary>
/// The team scene. It hosts the team menu, the list of members and the detail pages. If the player returns to the scene, it opens the
/// sub-screen that was left.
/// </summary>
[SubScreen<CharaDetailStatusPresenter>(TeamSubPresenterType.Detail, CharaDetailView.Template)]
[SubScreen<CharaDetailStrengthenCharaPresenter>(TeamSubPresenterType.StrengthenChara, CharaDetailView.Template)]
[SubScreen<CharaDetailExSkillPresenter>(TeamSubPresenterType.ExSkill, CharaDetailView.Template)]
[SubScreen<CharaDetailLimitReleasePresenter>(TeamSubPresenterType.LimitRelease, CharaDetailView.Template)]
[SubScreen<CharaDetailLimitBreakPresenter>(TeamSubPresenterType.LimitBreak, CharaDetailView.Template)]
[SubScreen<CharaDetailEquipPresenter>(TeamSubPresenterType.Equip, CharaDetailView.Template)]
[SubScreen<CharaDetailLovePresenter>(TeamSubPresenterType.Love, CharaDetailView.Template)]
[SubScreen<SisterDetailStatusPresenter>(TeamSubPresenterType.SisterDetail, SisterDetailView.Template)]
public sealed class TeamRootPresenter(TeamRootModel model, TeamRootView view) : RootPresenterBase<TeamRootModel, TeamRootView>(model, view)
{
    protected override async Task Setup()
    {
        await PreparationMood.Enter();
        if (SceneController.CurrentPresenter?.PresenterElementsModel is PreparetionTopPresenterElementsModel entry && model.Restore(entry))
            await BackGroundController.UpdateBackGround(entry.BackGroundType);
        else if (GameManager.Instance.TutorialManager.IsProgression())
            await EnterTutorial();
        await Host(model.Type, view.roots);
    }

    async Task EnterTutorial()
    {
        if (!TeamTutorialFamily.HasLesson)
            await ReturnToTutorial();
        model.Type.Value = TeamSubPresenterType.Tutorial;
    }
}

using static VEM.Tutorial.ITutorialManageModel;

namespace VEM.Team;

/// <summary>
/// The team screen during the tutorial. It shows the guide's messages of the previous tutorial step, and saves nothing. Its start button
/// leads back to the tutorial. It isn't opened from a quest, so it creates its own model for the stage.
/// </summary>
public sealed class TeamTutorialFamily : TutorialFamily
{
    public TeamTutorialFamily(ActionPresenter owner)
        : base(owner, new QuestRootModel { QuestCategory = QuestCategory.Main })
    {
        Root.StageId = Tutorial.GetBattleData(Battle).StageId;
    }

    public static bool HasLesson => Reached is Progress.Battle_2 or Progress.Battle_3;

    protected override Progress Step => Reached - 1;

    public override Task Enter() => PreparationMood.Enter();

    public override Task? Press(TeamTopButtonType button, ISortie sortie) =>
        button == TeamTopButtonType.Start
            ? sortie.Leave(new PresenterModel(Presenter.TutorialCheck, null), back: null)
            : base.Press(button, sortie);
}

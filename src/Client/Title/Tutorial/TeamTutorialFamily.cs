using static VEM.Title.ITutorialManageModel;

namespace VEM.Title;

/// <summary>
/// The team scene while the tutorial runs. It goes through the lesson of the step before once more, saves nothing, and its start
/// button leads back into the tutorial. No quest scene stands behind it, so it keeps its stage in a model of its own.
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
        button == TeamTopButtonType.Start ? sortie.Leave(new PresenterModel(Presenter.TutorialCheck, null), back: null) : null;
}

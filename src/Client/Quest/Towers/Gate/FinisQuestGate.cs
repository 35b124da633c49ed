/*
 * Shows the gates of the towers and leads through the chosen one to its floors. Setup fetches the
 * towers into the model and draws them. A touch on a gate runs Enter, which writes the tower into
 * the root model before it switches to the list of floors.
 */
namespace VEM.Quest;

public sealed class FinisQuestGateModel : ModelBase
{
    /// <summary>The towers, in the order of their gates.</summary>
    public FinisTowerListEntity[] Towers { get; private set; } = [];

    public void InjectData(FinisTowerListRepository repository) => Towers = repository.result.tower_list;
}

/// <summary>The gates of the towers. Each leads to the tower's floors.</summary>
[SubScreen(QuestSubPresenterType.FinisGate, "Assets/Prefabs/View/Quest/Tower/FinisQuestGateSelectView.prefab")]
public sealed class FinisQuestGatePresenter(FinisQuestGateModel model, FinisQuestGateSelectView view, QuestRootModel root)
    : PresenterBase<FinisQuestGateModel, FinisQuestGateSelectView>(model, view)
{
    protected override async Task Setup()
    {
        await new QuestKinds(this).Get();
        model.InjectData(await Fetch<FinisTowerListRepository>(ApiName.FinisTowerList));
        view.UpdateView(model.Towers);
        // The list of floors checks this value: coming from the gates, it opens even an attribute
        // tower that has no challenges left.
        root.BeforeSubPresenterType = QuestSubPresenterType.FinisGate;
        await Task.WhenAll(root.EnterTowers(TextType.FINIS_TOWER), ScreenMusic.Play(QuestRootPresenter.Music));
    }

    protected override void SubscribeTriggers() => On(view.OnClickGateBtn, Enter, Se.Decide);

    protected override Task AfterOpen() => ShowSubTutorial(SubTutorialSceneType.FinisQuest);

    async Task Enter(eFinisGateType tower)
    {
        // The list of floors opens with the current fade colour, so the white carries over.
        await FadeOut(FadeColor.white);
        root.RootQuestType = QuestType.Finis;
        root.QuestCategory = QuestCategory.Finis;
        // The StageId of 0 below replaces the stage of an earlier battle, so that the list picks
        // its first floor by the player's progress.
        root.FinisTowerType = tower;
        (root.QuestId, root.StageId) = ((int)tower, 0);
        root.SetSubPresenterType(QuestSubPresenterType.Finis);
    }

    /// <summary>
    /// Setup doesn't set QuestCategory in root, only Enter does, so the history entry gets it here.
    /// </summary>
    protected internal override HistoryModel CreateHeaderHistoryModel() =>
        new(Presenter.Quest, root.WayBack() with { QuestCategory = QuestCategory.Finis });

    protected override async Task BackbuttonAction()
    {
        if (SceneController.GetLastHistory() is not null)
            await GoBack();
        await FadeOut();
        root.SetSubPresenterType(QuestSubPresenterType.Top);
    }
}

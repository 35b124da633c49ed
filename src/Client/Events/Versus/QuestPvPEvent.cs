namespace VEM.Events;

public sealed class QuestPvPEventView : SubViewBase;

/// <summary>The screen of the versus event, which has nothing but a back button.</summary>
[SubScreen(QuestSubPresenterType.PvPTop, "Assets/Prefabs/View/Quest/Event/QuestPvPEventView.prefab")]
public sealed class QuestPvPEventPresenter(QuestPvPEventView view, QuestRootModel root) : PresenterBase(model: null, view)
{
    protected override Task Setup()
    {
        HeaderController.InjectData(useBackBtn: true, TextType.EVENT_QUEST_PVP, useHeaderElements: true, isHelpButton: true);
        // Set the footer too, because a link or the history can lead here from another scene.
        FooterController.InjectData(FooterBtnType.Quest);
        subTutorialType = SubTutorialSceneType.PvpEvent;
        return ScreenMusic.Play(QuestRootPresenter.Music);
    }

    protected internal override HistoryModel CreateHeaderHistoryModel() => new(Presenter.Quest, root.WayBackToEvent());

    protected override async Task BackbuttonAction()
    {
        if (SceneController.GetLastHistory() is not null)
            await GoBack();
        root.SetSubPresenterType(QuestSubPresenterType.EventList);
    }
}

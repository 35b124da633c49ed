namespace VEM.Events;

/// <summary>The list of all events that are running or have just ended. Each banner leads to the event's main screen.</summary>
[SubScreen(QuestSubPresenterType.EventList, "Assets/Prefabs/View/Quest/QuestEventListView.prefab")]
public sealed class QuestEventListPresenter(QuestEventListModel model, QuestEventListView view, QuestRootModel root, QuestRootView rootView)
    : PresenterBase<QuestEventListModel, QuestEventListView>(model, view)
{
    protected override async Task Setup()
    {
        QuestContentEntity events = (await new QuestKinds(this).Get()).events;
        model.UpdateList((await Fetch<QuestEventListRepository>(ApiName.QuestEventList)).result);
        root.EventDataModel = null;
        root.RootQuestType = QuestType.Event;
        root.StageId = 0;
        root.CreateCampaingList(events);
        root.UseChara.Value = true;
        rootView.Guide.Say(QuestRootModel.BalloonText(QuestType.Event));
        ShowBars(TextType.EVENT_QUEST, FooterBtnType.Quest);
        view.UpdateList(model.Events);
        await Task.WhenAll(QuestScenery.Usual.Show(), ScreenMusic.Play(QuestRootPresenter.Music));
    }

    protected override void SubscribeTriggers() => On(view.OnClickList, index => SelectedEvent(model.Events[index]), Se.Go);

    protected override Task AfterOpen() => ShowSubTutorial(SubTutorialSceneType.EventQuestSelect);

    async Task SelectedEvent(QuestEventSubListItemModel chosen)
    {
        if (chosen.EventType.Screen() is not var (top, category))
            return;
        await FadeOut();
        root.QuestId = chosen.QuestId;
        root.EventPattern = chosen.EventPattern;
        root.QuestCategory = category;
        root.StageCondition = 0;
        if (chosen.EventType == QuestEventType.ExtraFinis)
            (root.SelectDifficultyType, root.FinisTowerType) = ((int)chosen.EventType, eFinisGateType.Extra);
        root.SetSubPresenterType(top);
    }

    protected internal override HistoryModel CreateHeaderHistoryModel() =>
        new(
            Presenter.Quest,
            new QuestEventListPresenterElementsModel
            {
                QuestType = QuestSubPresenterType.EventList,
                QuestCategory = QuestCategory.Event,
                RootQuestType = QuestType.Event,
                BeforeSubPresenterType = root.BeforeSubPresenterType,
                BackGroundType = BackGroundType.Quest,
            }
        );

    protected override async Task BackbuttonAction()
    {
        if (SceneController.GetLastHistory() is not null)
            await GoBack();
        root.SetSubPresenterType(QuestSubPresenterType.Top);
    }
}

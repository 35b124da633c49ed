namespace VEM.Quest;

/// <summary>What the three lists of patrols and practices share. The scene's model says which of the two families they show.</summary>
public abstract class SearchQuestListPresenter(QuestListModel model, QuestListView view, QuestRootModel root, QuestRootView rootView)
    : PresenterBase<QuestListModel, QuestListView>(model, view)
{
    protected QuestRootModel Scene => root;
    protected bool IsPatrol => root.RootQuestType == QuestType.Patrol;
    protected TextType Title => IsPatrol ? TextType.SEARCH_QUEST : TextType.PRACTICE_QUEST;

    /// <summary>Where the back button leads within the scene.</summary>
    protected abstract QuestSubPresenterType BackTarget { get; }

    protected async Task<SearchQuestListRepository> FetchList() =>
        root.SearchQuestRepository = await Fetch<SearchQuestListRepository>(root.SearchListEndpoint);

    /// <summary>Sets up all that stands round the rows.</summary>
    /// <param name="kind">Of which the guide speaks; 0 for the whole family.</param>
    protected async Task ShowSurroundings(int kind)
    {
        QuestTopResultEntity top = await KnownQuestTop();
        root.CreateCampaingList(IsPatrol ? top.search : top.practice);
        (root.UseChara.Value, root.IsChallengeQuest, root.BoxGachaQuestId) = (true, false, -1);
        Explain(kind);

        subTutorialType = root.RootQuestType == QuestType.Practice ? SubTutorialSceneType.JointQuest : SubTutorialSceneType.PatorlQuest;
        FooterController.InjectData(RepositoryClient.Envelope!.user_data, FooterBtnType.Quest);
        HeaderController.InjectData(
            RepositoryClient.Envelope.user_data,
            useBackBtn: true,
            Title,
            useHeaderElements: true,
            isHelpButton: true
        );
        await Task.WhenAll(QuestScenery.Usual.Show(), ScreenMusic.Play(QuestRootPresenter.Music));
        StopIfOver();
    }

    protected void Explain(int kind) => rootView.Guide.Say(root.GetSearchQuestBalloonText(kind));

    protected override Task AfterOpen() => ShowSubTutorial();

    protected QuestMainPresenterElementsModel WayBack() => root.WayBack() with { QuestCategory = QuestCategory.Search };

    protected internal override HistoryModel CreateHeaderHistoryModel() => new(Presenter.Quest, WayBack());

    protected override async Task BackbuttonAction()
    {
        if (root.GetSkipHistory() == 0 && SceneController.GetLastHistory() is not null)
            await GoBack();
        root.SetSubPresenterType(BackTarget);
    }
}

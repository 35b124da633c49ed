namespace VEM.Quest;

/// <summary>
/// The base of the three lists for patrols and practices: the lists of kinds, quests and stages. The scene's model determines whether they
/// show patrols or practices.
/// </summary>
public abstract class SearchQuestListPresenter(QuestListModel model, QuestListView view, QuestRootModel root, QuestRootView rootView)
    : PresenterBase<QuestListModel, QuestListView>(model, view)
{
    protected QuestRootModel Scene => root;
    protected bool IsPatrol => root.RootQuestType == QuestType.Patrol;
    protected TextType Title => IsPatrol ? TextType.SEARCH_QUEST : TextType.PRACTICE_QUEST;

    /// <summary>The sub-screen that the back button opens, unless it leads out of the quest scene.</summary>
    protected abstract QuestSubPresenterType BackTarget { get; }

    protected async Task<SearchQuestListRepository> FetchList() =>
        root.SearchQuestRepository = await Fetch<SearchQuestListRepository>(root.SearchListEndpoint);

    /// <summary>Prepares everything around the rows: campaigns, guide, header, footer, background and music.</summary>
    /// <param name="kind">The kind that the guide explains; 0 for patrols or practices in general.</param>
    protected async Task ShowSurroundings(int kind)
    {
        QuestTopResultEntity top = await new QuestKinds(this).Get();
        root.CreateCampaingList(IsPatrol ? top.search : top.practice);
        root.UseChara.Value = true;
        root.IsChallengeQuest = false;
        root.BoxGachaQuestId = -1;
        LetGuideExplain(kind);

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

    protected void LetGuideExplain(int kind) => rootView.Guide.Say(root.GetSearchQuestBalloonText(kind));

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

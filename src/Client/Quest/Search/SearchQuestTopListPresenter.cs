namespace VEM.Quest;

/// <summary>The list of the kinds of patrol or practice, with a row for the daily skip.</summary>
[SubScreen(QuestSubPresenterType.SearchQuestTopList, QuestListView.Template)]
public sealed partial class SearchQuestTopListPresenter(
    QuestListModel model,
    QuestListView view,
    QuestRootModel root,
    QuestRootView rootView
) : SearchQuestListPresenter(model, view, root, rootView)
{
    protected override QuestSubPresenterType BackTarget => QuestSubPresenterType.Top;

    protected override async Task Setup()
    {
        // Reset the counter that keeps the back button within the scene. The player can come here directly from the sortie screen, without
        // the lists between, which would have counted it down.
        Scene.ClearSkipHistory();
        SearchQuestListRepository list = await FetchList();
        await ShowSurroundings(kind: 0);
        view.ArrangeForSearch(plate: null);
        ShowPlates(list);
    }

    void ShowPlates(SearchQuestListRepository list)
    {
        model.InjectData(list, (int)SearchQuestType.Exp);
        view.InitializeList(model.SearchContent!, ListView.eItemType.SearchQuestItem, model.SearchContent!.ListItems.Count);
    }

    protected override void SubscribeTriggers()
    {
        On(view.List.OnClick, plate => SelectPlate(plate.Id));
        Bind(view.List.OnEnter.Merge(view.List.OnHold_S), plate => LetGuideExplain(plate.Id));
        Bind(view.List.OnExit, _ => LetGuideExplain(kind: 0));
    }

    protected override async Task AfterOpen()
    {
        await base.AfterOpen();
        if (Scene.QuestTopStartPopup == QuestTopStartPopupType.SisterSelect)
            await ResumeDailySkip();
    }

    async Task SelectPlate(int kind)
    {
        if (model.SearchContent!.Find(kind) is not { } plate)
            return;
        if (plate.IsLocked)
        {
            TellWhyLocked(plate.UnlockConditionText);
            return;
        }
        PlaySe(Se.Decide);
        if ((SearchQuestType)kind is SearchQuestType.PatrolSkip or SearchQuestType.PracticeSkip)
        {
            await AttendDailySkip(chosen: []);
            return;
        }
        Scene.SelectSearchType = kind;
        Scene.SetSkipHistory();
        Scene.SetSubPresenterType(QuestSubPresenterType.SearchQuestTypeList);
    }
}

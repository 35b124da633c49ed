namespace VEM.Quest;

/// <summary>The quests of one kind. If there is only one, its stages open instead.</summary>
[SubScreen(QuestSubPresenterType.SearchQuestTypeList, QuestListView.Template)]
public sealed class SearchQuestTypeListPresenter(QuestListModel model, QuestListView view, QuestRootModel root, QuestRootView rootView)
    : SearchQuestKindPresenter(model, view, root, rootView)
{
    protected override QuestSubPresenterType BackTarget => QuestSubPresenterType.SearchQuestTopList;

    protected override async Task ShowKind()
    {
        if (Kind.quest_list is [var only])
        {
            OpenStages(only.quest_id);
            return;
        }
        int number = Quests.ListItems.Count - Quests.GetItemIndex(Scene.QuestId);
        await ShowRows(Kind.quest_type, Quests, ListView.eItemType.SearchQuestItem, number);
    }

    protected override void SubscribeTriggers()
    {
        base.SubscribeTriggers();
        On(view.List.OnClick, row => SelectQuest(row.Id), Se.Decide);
    }

    void SelectQuest(int questId)
    {
        Scene.SetSkipHistory();
        OpenStages(questId);
    }

    void OpenStages(int questId)
    {
        (Scene.QuestCategory, Scene.QuestId) = (QuestCategory.Search, questId);
        Scene.SetSubPresenterType(QuestSubPresenterType.SearchQuestStageList);
    }
}

namespace VEM.Quest;

/// <summary>The stages of one patrol or practice, which lead to the sortie screen.</summary>
[SubScreen(QuestSubPresenterType.SearchQuestStageList, QuestListView.Template)]
public sealed class SearchQuestStageListPresenter(QuestListModel model, QuestListView view, QuestRootModel root, QuestRootView rootView)
    : SearchQuestKindPresenter(model, view, root, rootView)
{
    protected override QuestSubPresenterType BackTarget =>
        HasSeveralQuests ? QuestSubPresenterType.SearchQuestTypeList : QuestSubPresenterType.SearchQuestTopList;

    bool HasSeveralQuests => Kind.quest_list.Length > 1;
    QuestSubListModel Stages => Quests.Find(Scene.QuestId)!.StageList!;

    protected override async Task ShowKind()
    {
        // A link may contain only the kind: then use the kind's first quest.
        Scene.QuestId = Quests.GetItem(Scene.QuestId)!.GetIdValue();
        await ShowRows(HasSeveralQuests ? Scene.QuestId : Kind.quest_type, Stages, ListView.eItemType.NormalQuestItem, StageToShow());
        Scene.StageId = 0;
    }

    /// <summary>
    /// Returns the number of the stage to which the list scrolls. If the player returns from a stage, this is the highest unlocked stage,
    /// or the same stage again if all are cleared. Otherwise it is the top of the list.
    /// </summary>
    int StageToShow()
    {
        int open = Stages.Rows.Count(stage => !stage.IsLocked);
        // If only the first stage is unlocked, scroll to it: at the top, the player would see only locked stages.
        if (Stages.Find(Scene.StageId) is not { } chosen)
            return open == 1 ? 1 : Stages.ListItems.Count;
        return Stages.Rows.All(stage => stage.Condition > 0) ? chosen.ItemNo : open;
    }

    protected override void SubscribeTriggers()
    {
        base.SubscribeTriggers();
        On(view.List.OnClick, row => SelectStage(row.Id));
    }

    void SelectStage(int stageId)
    {
        if (Stages.Find(stageId) is not { } stage)
            return;
        if (stage.IsLocked)
        {
            TellWhyLocked(stage.UnlockConditionText);
            return;
        }
        PlaySe(Se.Decide);
        Scene.UseCampaignBtn.Value = Scene.UseChara.Value = false;
        Scene.QuestCategory = QuestCategory.Search;
        Scene.StageId = stageId;
        Scene.StageCondition = stage.Condition;
        (Scene.ChallengeCostType, Scene.ChallengeCost) = (Kind.play_count_type, Kind.effective_count);
        Scene.SetSubPresenterType(QuestSubPresenterType.TeamTop);
    }
}

namespace VEM.Quest;

/// <summary>Asks for a tower's floors.</summary>
sealed class TowerLists(ActionPresenter owner) : ActionPart(owner)
{
    /// <param name="questId">Of the extra tower.</param>
    /// <returns>Null after a refusal, and for an extra tower whose run is over.</returns>
    public async Task<FinisQuestStageListResultEntity?> Ask(eFinisGateType tower, int questId) =>
        (
            await (
                tower switch
                {
                    eFinisGateType.Normal => TryFetch<FinisQuestStageListRepository>(ApiName.FinisStageList),
                    eFinisGateType.Extra => AskExtra(questId),
                    _ => TryFetch(ApiName.FinisAttributeStageList, new FinisAttributeTowerListRequestEntity { quest_type = (int)tower }),
                }
            )
        )?.result;

    /// <summary>An answer tells some things only once, so the last one serves. An attribute tower's tells none, and counts the challenges.</summary>
    public async Task<FinisQuestStageListResultEntity> Known(eFinisGateType tower, int questId)
    {
        ApiName list = tower == eFinisGateType.Extra ? ApiName.ExtraFinisStageList : ApiName.FinisStageList;
        if (tower.HasRanks() && RepositoryClient.Get(list) is FinisQuestStageListRepository known)
            return known.result;
        return await Ask(tower, questId) ?? throw new OperationCanceledException();
    }

    async Task<FinisQuestStageListRepository?> AskExtra(int questId)
    {
        // Never the list that is kept: the run may have ended since.
        QuestEventDataEntity[] events = (await Fetch<QuestEventListRepository>(ApiName.QuestEventList)).result.event_list;
        return events.Any(each => each.quest_type == (int)QuestEventType.ExtraFinis && each.quest_id == questId)
            ? await TryFetch(ApiName.ExtraFinisStageList, new ExtraFinisStageListRequestEntity { quest_id = questId })
            : null;
    }
}

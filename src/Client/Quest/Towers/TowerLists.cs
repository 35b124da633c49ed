namespace VEM.Quest;

/// <summary>Fetches the lists of the towers' floors.</summary>
sealed class TowerLists(ActionPresenter owner) : ActionPart(owner)
{
    /// <summary>
    /// The extra tower whose upper floors were unlocked, until the player has seen the animation for it; 0 for none. It is stored here,
    /// because the server reports the unlock only once, sometimes to the sortie screen.
    /// </summary>
    public static int ReleasedTower { get; set; }

    /// <param name="questId">The quest id of the extra tower; other towers don't need it.</param>
    /// <returns>Null if the server refuses, or if the extra tower's event is over.</returns>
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

    /// <summary>
    /// Returns the server's last answer if there is one, because the server reports some things only once. The floors of attribute towers,
    /// which have no ranks, are always fetched again.
    /// </summary>
    public async Task<FinisQuestStageListResultEntity> Known(eFinisGateType tower, int questId)
    {
        ApiName list = tower == eFinisGateType.Extra ? ApiName.ExtraFinisStageList : ApiName.FinisStageList;
        if (tower.HasRanks() && RepositoryClient.Get(list) is FinisQuestStageListRepository known)
            return known.result;
        return await Ask(tower, questId) ?? throw new OperationCanceledException();
    }

    async Task<FinisQuestStageListRepository?> AskExtra(int questId)
    {
        // Always fetch the list of events: the extra tower may have ended since the list was last fetched.
        QuestEventDataEntity[] events = (await Fetch<QuestEventListRepository>(ApiName.QuestEventList)).result.event_list;
        if (!events.Any(each => each.quest_type == (int)QuestEventType.ExtraFinis && each.quest_id == questId))
            return null;
        var floors = await TryFetch(ApiName.ExtraFinisStageList, new ExtraFinisStageListRequestEntity { quest_id = questId });
        if (floors is { result.is_release_strength_floor: > 0 })
            ReleasedTower = questId;
        return floors;
    }
}

namespace VEM.Events;

// The popups of an event's main screen.
public abstract partial class EventTopPresenter<TModel, TView, TData>
{
    /// <summary>
    /// Fetches the event's missions. Kinds of events that have missions override this with <see cref="FetchMissions{TRequest}"/>.
    /// </summary>
    protected virtual Task<EventQuestMissionListRepository> FetchMissions() =>
        throw new NotSupportedException($"{GetType().Name} has no missions.");

    protected Task<EventQuestMissionListRepository> FetchMissions<TRequest>(ApiName list)
        where TRequest : QuestIdRequest, IRequest<EventQuestMissionListRepository>, new() =>
        Fetch<EventQuestMissionListRepository>(list, new TRequest { quest_id = Data.QuestId });

    /// <summary>Called when missions have given rewards. Override it to update the numbers of items on the screen.</summary>
    protected virtual void OnReceived(RewardItemEntity[] rewards) { }

    protected async Task OpenMissionPopup()
    {
        EventQuestMissionListEntity list = (await FetchMissions()).result;
        var popup = new PopupEventMissionModel(Kind.Missions, Data.QuestId, list)
        {
            TransAcion = FollowMission,
            ReceiveAction = hasMore => view.Common?.MissionBtn?.UpdateBadge(Data.MissionBatch = hasMore),
            GetRewardAction = OnReceived,
        };
        // If the popup leads to another screen, this action ends here, and the value stays true. The popup then opens again when the player
        // returns.
        Data.IsOpenMission = Kind.MissionReturn != MissionReturn.Never;
        IPopupData answer = await Ask<PopupEventMissionPresenter>(popup);
        Data.IsOpenMission = false;
        if (answer.BtnId == DialogButton.Yes)
            await TestMessage();
    }

    Task FollowMission(MissionContentModel mission)
    {
        Data.IsOpenMission = Kind.MissionReturn == MissionReturn.Always;
        return FollowLink((MoveType)mission.MoveType, mission.MoveValue01, mission.MoveValue02, mission.MoveValue03);
    }

    protected virtual Task OpenEffectCharaPopup() =>
        Ask<PopupEventEffectCharaListPresenter>(
            new PopupEventEffectCharaListModel(Data.EffectUnitListData, Data.EffectSisterListData, Data.EventType)
        );

    /// <summary>Shows the new episodes, if there are any. Each of them leads to the event's story.</summary>
    protected async Task OpenUnlockScenarioPopup()
    {
        if (Data.UnlockScenarioList.Length == 0)
            return;
        var episodes = new PopupStoryRowsModel(Data.UnlockScenarioList);
        Data.UnlockScenarioList = [];
        await Ask<PopupEventUnlockStoryListPresenter>(episodes);
        if (episodes.Chosen is not null)
            await GoToStory(Data.QuestId);
    }
}

namespace VEM.Missions;

/// <summary>Shows the missions of an event. All events with missions use this popup.</summary>
public sealed class PopupEventMissionPresenter()
    : PopupPresenterBase<PopupEventMissionModel, PopupEventMissionView>("Assets/Prefabs/Popup/Quest/Event/PopupEventMissionListView.prefab")
{
    protected override Task Setup(PopupEventMissionModel model, PopupEventMissionView view)
    {
        var buttons = new MissionButtons(this, mission => Receive(model, view, mission.MissionId))
        {
            WithoutDetail = RewardType.Sister,
            Follow = model.TransAcion,
            InsteadOfCharacter = model.LeadsToCharacters ? null : () => Answer(DialogButton.Yes),
        };
        On(view.board.OnClickTab, ShowTab, Se.Select);
        On(view.board.OnClickList, buttons.Press, Se.Select);
        On(view.board.OnClickAllReceive, () => Receive(model, view, MissionButtons.All), Se.Decide);
        view.UpdateList(model);
        return view.UpdateView(model);

        void ShowTab(int tab)
        {
            model.SelectedTab = tab;
            view.UpdateList(model);
        }
    }

    async Task Receive(PopupEventMissionModel model, PopupEventMissionView view, int mission)
    {
        MissionReceiveEntity? result = await (
            model.MissionType == EventMissionType.Camp
                ? Post<QuestCampMissionReceiveRequset>(model, mission)
                : Post<EventQuestMissionReciveRequest>(model, mission)
        );
        if (result is null)
        {
            // Close the popup, because its rows are out of date. Only the event's main screen can fetch them again.
            Answer(DialogButton.Close);
            return;
        }
        model.InjectData(result.mission_tab_list, result.is_bulk_receive);
        model.ReceiveAction?.Invoke(model.IsAllRecive);
        model.GetRewardAction?.Invoke(result.reward_list);
        view.board.UpdateTab(model.TabModel, model.IsAllRecive);
        await new ReceivedRewards(this).Show(result.reward_list, result.is_item_count_limit, result.is_convert_chara_piece);
        view.UpdateList(model);
    }

    async Task<MissionReceiveEntity?> Post<TRequest>(PopupEventMissionModel model, int mission)
        where TRequest : EventQuestMissionReciveRequest, new()
    {
        var request = new TRequest { quest_id = model.QuestId, mission_id = mission };
        return (await TryFetch(model.ReceiveApi, request))?.result;
    }
}

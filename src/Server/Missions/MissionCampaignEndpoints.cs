using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The mission campaigns for new, for all and for returning players, and their icons on the home screen.</summary>
sealed class MissionCampaignEndpoints : IEndpoints, IHomePart
{
    const int PlainView = 1;
    const int TransformedView = 2;

    public void Add(EndpointTable table)
    {
        table.On<SpecialMissionRequestEntity, SpecialMissionListEntity>(ApiName.SpecialMissionList, (call, request) =>
            Describe<SpecialMissionListEntity>(call, Enter(call, request.mission_group_id))
        );
        table.On<SpecialMissionReceiveRequest, SpecialMissionReceiveEntity>(ApiName.SpecialMissionRecive, Receive);
        table.On<SpecialMissionCompleteReceiveRequest, SpecialMissionReceiveEntity>(ApiName.SpecialMissionCompleteReceive, Complete);
    }

    public void Fill(Call call, HomeDataResultEntity home)
    {
        home.button_data.beginner_mission = ButtonOf(call, MissionListKind.BeginnerCampaign);
        home.button_data.special_mission = ButtonOf(call, MissionListKind.SpecialCampaign);
        home.button_data.comeback_mission = ButtonOf(call, MissionListKind.ComebackCampaign);
    }

    static SpecialMissionButtonEntity ButtonOf(Call call, MissionListKind kind)
    {
        RunningMissions? run = call.Missions(list => list.Kind == kind).FirstOrDefault();
        // A campaign with an end date keeps its icon until that date, even when everything was received.
        if (run is null or { Last: null, IsAllReceived: true, Sheet.IsCompleted: true })
            return new SpecialMissionButtonEntity();
        int due = run.Receivable.Count() + run.CanComplete.AsFlag();
        return new SpecialMissionButtonEntity
        {
            mission_group_id = run.List.Id,
            is_batch = (due > 0).AsFlag(),
            batch_count = due,
        };
    }

    /// <summary>Finds a campaign, and removes coins that are left over from an earlier run.</summary>
    static RunningMissions Enter(Call call, int id)
    {
        if (call.Missions(list => list.Id == id) is not [{ List.Campaign.Coins: var coin } run])
            throw Refusal.Notice($"このミッションは開催されていません。{MissionRuns.EndedRewardsHint}");
        call.Pay(coin with { Count = Math.Max(0, call.Held(coin) - run.Coins) });
        return run;
    }

    static SpecialMissionReceiveEntity Receive(Call call, SpecialMissionReceiveRequest request)
    {
        RunningMissions run = Enter(call, request.mission_group_id);
        var (receipt, missions) = call.Receive([run], request.mission_id);
        return Tell(call, run, receipt, missions);
    }

    static SpecialMissionReceiveEntity Complete(Call call, SpecialMissionCompleteReceiveRequest request)
    {
        RunningMissions run = Enter(call, request.mission_group_id);
        if (!run.CanComplete)
            throw Refusal.Notice($"コンプリート報酬は受け取れません。{MissionRuns.EndedRewardsHint}");
        run.Sheet.IsCompleted = true;
        return Tell(call, run, call.Grant(run.List.Campaign!.Reward), missions: []);
    }

    static SpecialMissionReceiveEntity Tell(Call call, RunningMissions run, Receipt receipt, Mission[] missions)
    {
        var result = Describe<SpecialMissionReceiveEntity>(call, run);
        result.is_item_count_limit = receipt.IsAnyBoxed.AsFlag();
        result.is_convert_chara_piece = receipt.IsAnyConverted.AsFlag();
        result.include_condition_7 = missions.IncludeAllDoneFlag();
        result.reward_list = receipt.AsRewardList(call);
        return result;
    }

    static T Describe<T>(Call call, RunningMissions run)
        where T : SpecialMissionListEntity, new()
    {
        MissionCampaign campaign = run.List.Campaign!;
        Description coin = call.Describe(campaign.Coins);
        return new T
        {
            is_bulk_receive = run.Receivable.Any().AsFlag(),
            mission_note_text = campaign.Note,
            unit_data =
            {
                unit_id = campaign.Character,
                unit_illust_id = campaign.Character,
                unit_view_type = campaign.IsTransformed ? TransformedView : PlainView,
            },
            period_data =
            {
                start_date = TimeText.Exact(run.First.ToDateTime(TimeOnly.MinValue)),
                end_date = run.Last is { } last ? TimeText.Exact(last.ToDateTime(TimeOnly.MaxValue)) : "",
            },
            complete_reward_data =
            {
                is_received = run.Sheet.IsCompleted.AsFlag(),
                mission_coin_data =
                {
                    item_id = coin.Id,
                    illust_id = coin.Illust,
                    have_count = run.Coins,
                    need_count = coin.Count,
                },
                reward_list = [call.DescribePrize(campaign.Reward, run.Sheet.IsCompleted).AsRewardItem()],
            },
            mission_tab_list = [.. run.List.Missions.GroupBy(mission => mission.Day).Select(day => TabOf(call, run, day))],
        };
    }

    static SpecialMissionTabEntity TabOf(Call call, RunningMissions run, IGrouping<int, Mission> day)
    {
        return new SpecialMissionTabEntity
        {
            mission_group_id = run.List.Id,
            mission_type = (int)run.List.Kind,
            tab_name = $"{day.Key}日目",
            notice_flg = day.Any(run.CanReceive).AsFlag(),
            is_unlock = run.HasBegun(day.Key).AsFlag(),
            mission_list = [.. day.Select(RowOf)],
        };

        SpecialMissionDataEntity RowOf(Mission mission)
        {
            var row = call.RowOf<SpecialMissionDataEntity>(run, mission);
            row.mission_info_text = mission.Info;
            return row;
        }
    }
}

using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Converts missions into the entities of the protocol.</summary>
static class MissionEntities
{
    /// <summary>The condition type for "all daily missions are done", for which the client's guide has her own line.</summary>
    const int AllDone = 7;
    const int Plain = 1;

    public static int CanReceiveAnyFlag(this IEnumerable<RunningMissions> lists) => lists.Any(list => list.Receivable.Any()).AsFlag();

    public static int IncludeAllDoneFlag(this Mission[] missions) => missions.Any(mission => mission.Measure == Measure.Others).AsFlag();

    /// <summary>The tabs for these lists. The beginners' tab disappears when all its rewards are received.</summary>
    public static MissionEntity[] TabsOf(this Call call, IEnumerable<RunningMissions> lists) =>
        [
            .. lists
                .Where(list =>
                    list.List.Kind != MissionListKind.Group && !(list.List.Kind == MissionListKind.Beginner && list.IsAllReceived)
                )
                .Select(list => new MissionEntity
                {
                    mission_group_id = list.List.Id,
                    mission_type = (int)list.List.Kind,
                    tab_name = list.List.Name,
                    notice_flg = list.Receivable.Any().AsFlag(),
                    mission_stamp = list.List.Stamp,
                    mission_list = RowsOf(call, list),
                }),
        ];

    public static SpecialMissionEntity SpecialTabOf(this Call call, IEnumerable<RunningMissions> lists)
    {
        RunningMissions[] groups = [.. lists.Where(list => list.List.Kind == MissionListKind.Group)];
        return new SpecialMissionEntity
        {
            mission_type = (int)MissionListKind.Group,
            tab_name = "スペシャル",
            notice_flg = groups.CanReceiveAnyFlag(),
            mission_group_list = [.. groups.Select(group => GroupOf(call, group))],
        };
    }

    static MissionGroupListEntity GroupOf(Call call, RunningMissions group) =>
        new()
        {
            mission_group_id = group.List.Id,
            special_mission_name = group.List.Name,
            banner_id = group.List.Banner,
            mission_count = group.List.Missions.Length,
            mission_clear_count = group.List.Missions.Count(group.IsAchieved),
            notice_flg = group.Receivable.Any().AsFlag(),
            is_unlock = group.IsUnlocked.AsFlag(),
            limit_date_text = TimeLeft(call, group),
            move_type = group.List.Shop > 0 ? (int)MoveType.Purchase : 0,
            move_value_1 = group.List.Shop,
            is_exclusion = (!group.IsUnlocked && group.List.Shop == 0).AsFlag(),
            mission_list = RowsOf(call, group),
        };

    static MissionDataEntity[] RowsOf(Call call, RunningMissions list) =>
        [.. list.List.Missions.Select(mission => call.RowOf<MissionDataEntity>(list, mission))];

    public static T RowOf<T>(this Call call, RunningMissions list, Mission mission)
        where T : MissionDataEntity, new()
    {
        string? shut = LockOfLink(call, mission);
        return new T
        {
            mission_id = mission.Id,
            mission_name = mission.Name,
            order_no = Array.IndexOf(list.List.Missions, mission) + 1,
            achievement_value = list.TargetOf(mission),
            progress_value = list.ProgressOf(mission),
            is_unlock = list.IsOpen(mission).AsFlag(),
            notice_flg = list.CanReceive(mission).AsFlag(),
            achievement_flg = list.IsAchieved(mission).AsFlag(),
            receive_flg = list.IsReceived(mission).AsFlag(),
            limit_date_text = IsTooLate(call, list, mission) ? "終了" : TimeLeft(call, list),
            condition_type = mission.Measure == Measure.Others ? AllDone : Plain,
            move_type = (int)mission.Link.Move,
            move_value_1 = mission.Link.Id,
            move_value_2 = mission.Link.Stage,
            move_value_3 = mission.Link.Kind,
            is_release_contents = (shut is null).AsFlag(),
            contents_unlock_condition_text = shut ?? "",
            reward_list = [.. mission.Rewards.Select(reward => call.DescribePrize(reward, list.IsReceived(mission)).AsRewardItem())],
        };
    }

    /// <summary>
    /// Returns whether a mission can't be completed any more. The stages of an event close with it, though its missions can still be
    /// received.
    /// </summary>
    static bool IsTooLate(Call call, RunningMissions list, Mission mission) =>
        mission.Deed
            is DeedKind.StageCleared
                or DeedKind.BattleBegun
                or DeedKind.RaidBossFought
                or DeedKind.RaidScoreFixed
                or DeedKind.CharacterLent
        && !list.IsAchieved(mission)
        && !call.IsRunning(list.List.Period);

    static string? LockOfLink(Call call, Mission mission) =>
        mission.Measure == Measure.MainStage ? call.Player.Get<MainQuestBook>().LockOf(MainQuestTable.Find(mission.Subject)!)
        : mission.Needs is { } unlock ? call.LockOf(Unlocks.Find(unlock))
        : null;

    static string TimeLeft(Call call, RunningMissions list)
    {
        if (list.Last is not { } last)
            return "";
        DateTimeOffset end = call.EndOf(last);
        return last > call.Today ? TimeText.DaysLeft(end, call.Now) : TimeText.HoursLeft(end - call.Now);
    }
}

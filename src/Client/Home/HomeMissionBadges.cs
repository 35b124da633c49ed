namespace VEM.Home;

/// <summary>
/// Updates the badges of the mission buttons. The numbers that came with the screen's data get out of date, because the player can achieve
/// missions here too, for example by receiving presents or by choosing music.
/// </summary>
sealed class HomeMissionBadges(HomePresenter home, HomeModel model) : ActionPart(home)
{
    /// <summary>Starts the update without waiting for its end, so that the player isn't held up.</summary>
    public Task BeginToRenew()
    {
        Renew().Forget();
        return Task.CompletedTask;
    }

    async Task Renew()
    {
        MissionListEntity list = Given(await NotifyServer<MissionListRepository>(ApiName.MissionList)).result;
        int due =
            CountDue(list.mission_tab_list.SelectMany(tab => tab.mission_list))
            + CountDue(list.special_mission_tab.mission_group_list.SelectMany(group => group.mission_list));
        model.Buttons[(int)HomeBtnType.Mission].SetBadgeCount(due);
        model.Buttons[(int)HomeBtnType.SpecialMission].SetBadgeCount(await CountDue(model.SpecialMissionGroupId));
        model.Buttons[(int)HomeBtnType.ComeBackMission].SetBadgeCount(await CountDue(model.ComeBackMissionId));
        await RenewBeginnerBadge(model.BeginnerMissionModel.MissionGroupId);
    }

    async Task RenewBeginnerBadge(int campaign)
    {
        int due = await CountDue(campaign);
        model.BeginnerMissionModel.InjectData(
            new SpecialMissionButtonEntity
            {
                mission_group_id = campaign,
                is_batch = due > 0 ? 1 : 0,
                batch_count = due,
            }
        );
        HeaderController.InjectData(model.BeginnerMissionModel);
    }

    /// <param name="campaign">The id of a campaign's mission group; 0 if none is running.</param>
    async Task<int> CountDue(int campaign)
    {
        if (campaign < 1)
            return 0;
        var request = new SpecialMissionRequestEntity { mission_group_id = campaign };
        var answer = Given(await NotifyServer(ApiName.SpecialMissionList, request));
        bool isComplete = new SpecialMissionCompleteRewardModel(answer.result.complete_reward_data).CanReceive;
        return CountDue(answer.result.mission_tab_list.SelectMany(tab => tab.mission_list)) + (isComplete ? 1 : 0);
    }

    /// <summary>Returns the server's answer. If there is none, the update is cancelled, so that the badges stay as they are.</summary>
    static T Given<T>(T? answer)
        where T : class => answer ?? throw new OperationCanceledException();

    static int CountDue(IEnumerable<MissionDataEntity> missions) => missions.Count(mission => mission.notice_flg.IsSet());
}

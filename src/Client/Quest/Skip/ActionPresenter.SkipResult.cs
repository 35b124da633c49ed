namespace VEM.SceneManagement;

// A skip, and what it has brought, shown over the screen that has asked for it.
public abstract partial class ActionPresenter
{
    /// <param name="teamId">A screen that knows no team skips with the first.</param>
    protected async Task<BattleSkipResultEntity> FetchSkip(int stageId, int runs, int teamId = 1)
    {
        var request = new BattleSkipRequestEntity
        {
            stage_id = stageId,
            exec_count = runs,
            team_id = teamId,
            equip_auto_sell_setting = AutoSell.FromSettings(),
        };
        var answer = await Fetch(ApiName.BattleSkip, request);
        RepositoryClient.Remove(ApiName.UnitList);
        return answer.result;
    }

    /// <summary>Plays a direction, shows the rewards until the player closes them, and then a new rank. The header follows after the direction.</summary>
    protected Task ShowSkipResult(BattleSkipResultEntity result) =>
        WithSkipResult(async view =>
        {
            await WithTemplate(view.ChooseDirection(), direction =>
            {
                Uncover();
                return view.PlayDirection(direction);
            });
            HeaderController.Refresh();
            await AttendRewards(view, [], result.drop_reward_list, result.get_user_exp > 0 ? result.get_user_exp : null);
            if (result.user_data.after.rank > result.user_data.before.rank)
                await view.PlayRankUp(result.user_data.before.rank, result.user_data.after.rank);
        });

    /// <summary>Shows rewards as a skip does, without direction and experience.</summary>
    protected Task ShowRewardStrip(BattleEndDropEntity[] firstOnly, BattleEndDropEntity[] drops) =>
        WithSkipResult(view => AttendRewards(view, firstOnly, drops, exp: null));

    async Task AttendRewards(StageSkipRewardView view, BattleEndDropEntity[] firstOnly, BattleEndDropEntity[] drops, int? exp)
    {
        Uncover();
        await view.ShowRewards(firstOnly, drops, exp);
        while (await view.NextTouch(Alive) is { } reward)
        {
            PlaySe(Se.Select);
            // These two have screens of their own, and the result must not be left half seen.
            if (reward.Type is not (RewardType.Chara or RewardType.Sister))
                await Attempt(() => OpenRewardDetail(reward));
        }
        PlaySe(Se.Decide);
    }

    Task WithSkipResult(Func<StageSkipRewardView, Task> show) => WithTemplate(StageSkipRewardView.TemplatePath, async template =>
        {
            var view = template.Instantiate<StageSkipRewardView>(PopupController.GetLayer(PopupLayer.First)!);
            using CancellationTokenRegistration leaving = Alive.Register(view.Object.Destroy);
            using IDisposable end = Disposable.Create(view.Object.Destroy);
            await show(view);
        });

    /// <summary>Holds a template no longer than it is used. One that can't be loaded is passed over.</summary>
    async Task WithTemplate(string path, Func<Template, Task> use)
    {
        CancellationToken alive = Alive;
        using IDisposableAsset<Template>? asset = await AssetWrapper<Template>.Load(path);
        StopIfOver(alive);
        if (asset?.Value is { } template)
            await use(template);
        StopIfOver(alive);
    }
}

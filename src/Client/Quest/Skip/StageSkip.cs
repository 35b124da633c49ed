namespace VEM.Quest;

/// <summary>Skips a stage, and shows the rewards over the current screen.</summary>
public sealed class StageSkip(ActionPresenter owner) : ActionPart(owner)
{
    /// <summary>Asks how many runs to skip.</summary>
    /// <param name="price">What each run costs.</param>
    /// <returns>The number of runs; 0 if the player has cancelled.</returns>
    public async Task<int> AskCount(SkipPrice price, string stageName = "")
    {
        var skip = new PopupStageSkipModel(price, stageName);
        return (await Ask<PopupStageSkipPresenter>(skip)).BtnId == DialogButton.Yes ? skip.UseNum.CurrentValue : 0;
    }

    /// <summary>Skips the runs on the server.</summary>
    /// <param name="teamId">The id of the team that is used. Screens without a choice of teams use the first one.</param>
    public async Task<BattleSkipResultEntity> Skip(int stageId, int runs, int teamId = 1)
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

    /// <summary>
    /// Plays an animation, shows the rewards until the player closes them, and then celebrates a new rank if the player has reached one.
    /// The header is updated after the animation.
    /// </summary>
    public Task Show(BattleSkipResultEntity result) =>
        WithSkipResult(async view =>
        {
            Task<SkipCast> loading = SkipCast.Load(result, view.Gone);
            await WithTemplate(view.ChooseDirection(), async direction =>
            {
                SkipCast cast = await loading;
                Uncover();
                await view.PlayDirection(direction, cast);
            });
            HeaderController.Refresh();
            await AttendRewards(view, [], result.drop_reward_list, result.get_user_exp > 0 ? result.get_user_exp : null);
            if (result.user_data.after.rank > result.user_data.before.rank)
                await view.PlayRankUp(result.user_data.before.rank, result.user_data.after.rank);
            TellOfBox(result.have_count_over);
        });

    /// <summary>Tells the player if some rewards went to the present box, because there was no room for them.</summary>
    public static void TellOfBox(int haveCountOver)
    {
        if (haveCountOver > 0)
            OpenSimplePopup("所持上限を超えた分は、プレゼントボックスに送られました");
    }

    /// <summary>Shows rewards in the same way as after a skip, but without the animation and the experience.</summary>
    public Task ShowRewards(BattleEndDropEntity[] firstOnly, BattleEndDropEntity[] drops) =>
        WithSkipResult(view => AttendRewards(view, firstOnly, drops, exp: null));

    async Task AttendRewards(StageSkipRewardView view, BattleEndDropEntity[] firstOnly, BattleEndDropEntity[] drops, int? exp)
    {
        Uncover();
        await view.ShowRewards(firstOnly, drops, exp);
        while (await view.NextTouch(Gone) is { } reward)
        {
            PlaySe(Se.Select);
            // Don't open the details of characters and sisters: they are separate screens, and the player would miss the rest of the
            // result.
            if (reward.Type is not (RewardType.Chara or RewardType.Sister))
                await Attempt(() => OpenRewardDetail(reward));
        }
        PlaySe(Se.Decide);
        // Wait a moment, so that the second click of a double click doesn't reach the buttons below.
        await Clock.Delay(300, Gone);
    }

    Task WithSkipResult(Func<StageSkipRewardView, Task> show) => WithTemplate(StageSkipRewardView.TemplatePath, async template =>
        {
            var view = template.Instantiate<StageSkipRewardView>(PopupController.GetLayer(PopupLayer.First)!);
            using CancellationTokenRegistration leaving = Gone.Register(view.Object.Destroy);
            using IDisposable end = Disposable.Create(view.Object.Destroy);
            await show(view);
        });

    /// <summary>Loads a template and releases it after its use. If it can't be loaded, nothing happens.</summary>
    async Task WithTemplate(string path, Func<Template, Task> use)
    {
        CancellationToken gone = Gone;
        using IDisposableAsset<Template>? asset = await AssetWrapper<Template>.Load(path);
        StopIfOver(gone);
        if (asset?.Value is { } template)
            await use(template);
        StopIfOver(gone);
    }
}

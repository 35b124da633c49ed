/*
 * Runs the world raid's map in a cycle of loading, drawing and playing the news. Load refills the
 * shared Data, from which Draw, Guide and Arrive then work. Arrive plays what the lap status and
 * the bosses' first-view flags call for, and starts Reload when a further step may follow. A tap
 * on an unlocked boss fetches its stages and leads either to the team screen or, without a choice,
 * back through Reload.
 */
namespace VEM.Events;

/// <summary>
/// The map of the world raid. It shows what has happened to the bosses since the player last saw it, and leads to their stages.
/// </summary>
[SubScreen(QuestSubPresenterType.WorldRaidEventBossSelect, "Assets/Prefabs/View/Quest/Event/WorldRaidEventBossSelectView.prefab")]
public sealed class QuestWorldRaidEventBossSelectPresenter(
    QuestWorldRaidEventBossSelectModel model,
    QuestWorldRaidEventBossSelectView view,
    QuestRootModel root
)
    : WorldRaidPresenter<QuestWorldRaidEventBossSelectModel, QuestWorldRaidEventBossSelectView, WorldRaidEventSelectBossDataModel>(
        model,
        view,
        root
    )
{
    const int Difficulty = 1;

    readonly LatestOperation voice = new();

    /// <summary>
    /// A dead end boss also selects the second guide, even when the lap status no longer says that
    /// the last boss is out.
    /// </summary>
    protected override SubTutorialSceneType Guide =>
        Data.IsLastBossOut || Data.Bosses.Any(boss => boss is { IsEndBoss: true, IsDead: true })
            ? SubTutorialSceneType.WorldRaidEvent2
            : SubTutorialSceneType.WorldRaidEvent;

    protected override async Task Load()
    {
        var request = new WorldRaidEventSelectBossRequest { quest_id = Root.QuestId };
        Data.InjectData((await Fetch(ApiName.WorldRaidEventSelectBoss, request)).result);
    }

    protected override Task Draw() => view.UpdateView(Data, Gone);

    protected override void SubscribeTriggers()
    {
        On(view.OnClickList, item => TapBoss(item.Boss), Se.Select);
        On(view.OnEnterList, Point);
        Bind(view.OnExitList, item => item.Point(isOver: false));
        On(view.OnClickTicketRecovery, OpenTicketRecoveryItemSelectPopup, Se.Select);
    }

    protected override async Task BackbuttonAction()
    {
        await FadeOut();
        Root.SetSubPresenterType(QuestSubPresenterType.WorldRaidEventTop);
    }

    protected override async Task Reload()
    {
        // Data must be refilled first, because the scenarios, the drawing and the scenery depend
        // on it.
        await Load();
        await PlayScenarios();
        HeaderController.Refresh();
        await Task.WhenAll(Draw(), QuestScenery.Of(Data).Show(), PlayMusic());
        if (Data.Scenarios.Count > 0)
            await Open();
        await AfterOpen();
    }

    // The progress of the raid -------------------------------------------------------------------------------------

    /// <summary>
    /// Shows what has happened since the player last saw the map. The server reports one step of the raid at a time, so the next step is
    /// fetched when one has been shown.
    /// </summary>
    protected override async Task Arrive()
    {
        await Announce();
        // This has to be tested before HasSequences, which is also true whenever IsReleasing is.
        // The reload then fetches the map as it is after the appearance.
        if (Data.IsReleasing)
        {
            await view.PlayLastBossReleaseAnim(Gone);
            await Reload();
        }
        else if (Data.HasSequences)
        {
            await ShowSubTutorial(Guide, isindexLast: Data.IsLastBossOut);
            await view.PlayDestruction(Gone);
            // The rewards come after the destruction, so that the popup doesn't cover it.
            await OpenRewardPopup();
            // In lap 1, with two bosses already beaten and the third one just beaten, this
            // reloads; in lap 2 the same state doesn't.
            if (Data.EndsStep)
                await Reload();
        }
    }

    /// <summary>
    /// Gathers the rewards of all bosses in one popup, and completes at once if there are none.
    /// </summary>
    Task OpenRewardPopup() =>
        Data.Bosses.SelectMany(boss => boss.Rewards).ToArray() is { Length: > 0 } rewards
            ? Ask<PopupWorldRaidEventRewardListPresenter>(
                new PopupWorldRaidEventRewardListModel(rewards, isReceived: false) { IsGiven = true }
            )
            : Task.CompletedTask;

    // The bosses ---------------------------------------------------------------------------------------------------

    void Point(WorldRaidEventSelectBossItemView item)
    {
        // The view reports only unlocked bosses here, so a locked one neither grows nor speaks.
        item.Point(isOver: true);
        if (item.Boss.VoiceFilePath.Length > 0)
            PlayVoice(item.Boss.VoiceFilePath).Forget();
    }

    /// <summary>Plays a boss's voice, and stops the voice of the previous boss.</summary>
    async Task PlayVoice(string name)
    {
        CancellationToken cut = voice.Begin(Gone);
        using IDisposableAsset<SoundClip>? clip = await AssetWrapper<SoundClip>.Load($"{SoundManager.VOICE_PATH}{name}.ogg", cut);
        // The pointer may have reached another boss during the loading, so the token is checked
        // again before playing. The clip is held until the playback has ended.
        if (clip is not null && !cut.IsCancellationRequested)
            await SoundManager.Instance.PlayVoiceAsync(clip.Value, channel: 0, cut).IsCanceled();
    }

    async Task TapBoss(WorldRaidEventBossDetailData boss)
    {
        if (!boss.IsUnlock)
        {
            OpenSimplePopup(boss.UnlockConditionText);
            return;
        }
        var request = new WorldRaidEventStageListRequest { quest_id = Data.QuestId, world_raid_boss_id = boss.Id };
        var list = await Fetch(ApiName.WorldRaidEventStageList, request);
        // An end boss with exactly one stage skips the popup. An end boss with two stages, or
        // another boss with one, still asks.
        int? stage = boss.IsEndBoss && list.result.stage_list is [var only] ? only.stage_id : await AskStage(boss.Id, list.result);
        SoundManager.Instance.AllStopVoice();
        // Null means that no stage was chosen.
        await (stage is { } chosen ? GotoTeam(chosen, difficulty: Difficulty) : Reload());
    }

    /// <summary>
    /// The popup leaves its result in the model, so Chosen is read only after the popup has been
    /// answered.
    /// </summary>
    async Task<int?> AskStage(int bossId, WorldRaidEventStageListEntity list)
    {
        var stages = new PopupWorldRaidEventStageDetailListModel(bossId, list);
        await Ask<PopupWorldRaidEventStageDetailListPresenter>(stages);
        return stages.Chosen;
    }
}

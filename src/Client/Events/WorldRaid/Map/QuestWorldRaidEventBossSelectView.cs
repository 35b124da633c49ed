/*
 * Draws the bosses from the model and plays the two big moments of the raid, the last boss's
 * appearance and the bursting of beaten bosses. UpdateView must run first, since both animations
 * work on the items and on the boss data it stored in them. The items stand in the same order as
 * the model's bosses and are paired with them by position. Hide destroys them, so the next
 * UpdateView builds them again.
 */
namespace VEM.Events;

/// <summary>The map of the world raid: a sea of clouds with the bosses on it.</summary>
[FromTemplate]
public sealed class QuestWorldRaidEventBossSelectView : EventTopView
{
    const string ItemTemplate = "Assets/Prefabs/View/Quest/Event/WorldRaidEventSelectBossItemView.prefab";
    const string RisingSe = "SE_0011";
    const string DestructionSe = "SE_0604";
    /// <summary>
    /// Covers the items' own movements, which MoveOn starts without waiting: 0.8 s for moving aside
    /// and 1 s for the rise, which leaves 0.4 s of rest. If those get longer, this has to grow too.
    /// </summary>
    const int RisingMs = 1400;
    const float RefillTime = 1;

    readonly List<WorldRaidEventSelectBossItemView> items = [];
    /// <summary>
    /// The subjects outlive the items, so subscribers stay connected when the items are rebuilt.
    /// </summary>
    readonly Subject<WorldRaidEventSelectBossItemView> onClickList = new();
    readonly Subject<WorldRaidEventSelectBossItemView> onEnterList = new();
    readonly Subject<WorldRaidEventSelectBossItemView> onExitList = new();

    WorldRaidTicketView tickets = null!;
    SceneObject enemyContent = null!;
    SkeletonUiView skeletonBg = null!;
    SkeletonGraphic completeAnim = null!;
    VEMTextLabel lapText = null!;

    public Observable<WorldRaidEventSelectBossItemView> OnClickList => onClickList;
    public Observable<WorldRaidEventSelectBossItemView> OnEnterList => onEnterList;
    public Observable<WorldRaidEventSelectBossItemView> OnExitList => onExitList;
    public Observable<Unit> OnClickTicketRecovery => tickets.OnClickTicketRecovery;

    /// <summary>Shows new data. The bosses' items are reused as long as the bosses are the same, so that nothing flickers.</summary>
    public async Task UpdateView(WorldRaidEventSelectBossDataModel data, CancellationToken stop)
    {
        tickets.Show(data.CostItemData, data.IsEnded);
        lapText.SetText(data.IsEnded ? "開催終了" : $"{data.LapCount}周目");
        // The order counts as well: pictures 1, 2, 3 followed by 1, 3, 2 rebuild the list. An
        // empty list is filled here on the first call.
        if (!items.Select(item => item.Boss.IllustId).SequenceEqual(data.Bosses.Select(boss => boss.IllustId)))
            await InitializeBossList(data.Bosses, stop);
        // Every item needs to know this, because a fight against one boss puts clouds in front of
        // the others.
        bool isAnyChallenged = data.Bosses.Any(boss => boss.IsChallenge);
        foreach (var (item, boss) in items.Zip(data.Bosses))
        {
            // Show comes first, because it resets the releasing state and draws the boss as it is
            // now; AwaitRelease then turns that back to the look before the appearance.
            item.Show(boss, isAnyChallenged);
            if (data.IsReleasing)
                item.AwaitRelease();
        }
        await LoadSkeletonBG(data);
    }

    async Task InitializeBossList(IReadOnlyList<WorldRaidEventBossDetailData> bosses, CancellationToken stop)
    {
        ListClear();
        // A template that can't be had ends the update like a cancellation.
        Template template = await AssetWrapper<Template>.Hold(ItemTemplate, stop) ?? throw new OperationCanceledException();
        items.AddRange(bosses.Select(_ => template.Instantiate<WorldRaidEventSelectBossItemView>(enemyContent)));
        foreach (WorldRaidEventSelectBossItemView item in items)
        {
            // Clicks on locked bosses pass too, so that the unlock condition can be shown.
            // Entering and leaving are filtered by the boss that the item holds at that moment, so
            // a reused item responds once its boss is unlocked.
            item.Button.OnClick.Subscribe(_ => onClickList.OnNext(item));
            item.Button.OnEnter.Where(_ => item.Boss.IsUnlock).Subscribe(_ => onEnterList.OnNext(item));
            item.Button.OnExit.Where(_ => item.Boss.IsUnlock).Subscribe(_ => onExitList.OnNext(item));
        }
        await Task.WhenAll(items.Zip(bosses, (item, boss) => item.Load(boss)));
    }

    async Task LoadSkeletonBG(WorldRaidEventSelectBossDataModel data)
    {
        if (data.SkeletonBgId.Length == 0)
            skeletonBg.Unload();
        else if (!await skeletonBg.UpdateRender(WorldRaidArt.Weather(data.SkeletonBgId, data.LapStatus), isAdjust: false))
            skeletonBg.SetAnimation(0, "anim", loop: true, random: true, time: 0);
    }

    /// <summary>Shows how the last boss appears. It rises, while the others move aside and get their HP back.</summary>
    public async Task PlayLastBossReleaseAnim(CancellationToken stop)
    {
        GameUtility.PlaySe(RisingSe);
        items.ForEach(item => item.MoveOn());
        await Clock.Delay(RisingMs, stop);
        await Task.WhenAll(items.Select(item => item.Uncover(stop)));
        // End bosses have no visible gauge and dead ones have nothing to refill. If nobody is
        // left, the looping sound doesn't start.
        WorldRaidEventSelectBossItemView[] living = [.. items.Where(item => item.Boss is { IsEndBoss: false, IsDead: false })];
        if (living.Length == 0)
            return;
        // The sound loops until its channel is stopped, which happens on leaving the method, even
        // by cancellation.
        int channel = SoundManager.Instance.PlayLoopSE(Se.Gauge, isLoop: true);
        using IDisposable silence = Disposable.Create(() => SoundManager.Instance.StopSe(channel));
        // The gauges rise at the same pace and stop at their own value: a boss with 40% HP gets
        // there after about 0.4 s, and all tasks end after about 1 s.
        await Task.WhenAll(living.Select(item => item.Refill(RefillTime, stop)));
    }

    /// <summary>Announces the bosses that were just beaten and lets them burst. If there are none, nothing happens.</summary>
    public async Task PlayDestruction(CancellationToken stop)
    {
        if (items.FindAll(item => item.Boss.IsFirstViewSubjugation) is not { Count: > 0 } fallen)
            return;
        // The announcement plays once for all fallen bosses and ends before they burst together.
        await completeAnim.PlayOnce(WorldRaidArt.Completion, "animation", stop);
        GameUtility.PlaySe(DestructionSe);
        await Task.WhenAll(fallen.Select(item => item.Burst(stop)));
    }

    public override Task Hide()
    {
        ListClear();
        skeletonBg.Unload();
        return base.Hide();
    }

    void ListClear()
    {
        // The objects are destroyed before the list forgets them, as it holds the references
        // needed for that.
        items.ForEach(item => item.Object.Destroy());
        items.Clear();
    }
}

/*
 * Picks and starts the cut-in for each event of a fight. Prepare loads the art and skeletons that
 * the other methods later fetch by path. Normal, EX and unison cut-ins go through the manager,
 * while the common and warning cut-ins are filled in here. The battle learns through a callback
 * when it can go on; only sisters have none and run from a queue of their own.
 */
using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>The cut-ins of a fight, for characters, enemies and sisters.</summary>
[FromTemplate]
public sealed class BattleCutins : BattleView, IBattleListener
{
    static readonly TimeSpan sisterSpacing = TimeSpan.FromSeconds(0.5);

    /// <summary>
    /// The sister at the head stays queued until her spacing has passed, so an empty queue means
    /// that ShowSisters isn't running.
    /// </summary>
    readonly Queue<ZORBattleSisterUnit> waitingSisters = [];

    public EffectCutinManager manager = null!;
    Cutin common = null!;
    Cutin warning = null!;
    EffectSisterCutin[] sisters = [];

    /// <summary>
    /// Counts up for the whole fight; modulo the number of views it gives the next one, so two
    /// views alternate 0, 1, 0.
    /// </summary>
    int sisterCutinIndex;

    public static bool IsTransformed(ZORBattleNote note) => note.Effects.Has(SkillType.PassiveTransform);

    /// <summary>Returns an enemy's skeleton from the battlefield. Enemies have no drawings of their own for cut-ins.</summary>
    public SkeletonData? BodyOf(ZORBattleNote enemy) => Assets.Get<SkeletonData>(BodyPath(enemy.UnitData.IllustId));

    static string BodyPath(int id) => LoadCharacterSkeleton.GetCharacterSkeletonPath(id, "_m1");

    static string SisterPath(int id) => LoadCharacterSkeleton.Small(LoadSisterSkeleton.GetSisterSkeletonPath(id));

    /// <summary>
    /// Enemies are loaded twice: their cut-in art, which some may have, and the battlefield
    /// skeleton that BodyOf returns. The sister list can be null.
    /// </summary>
    protected internal override Task Prepare() =>
        Task.WhenAll(
            manager.LoadCutin(SetUp.player_unit_list.Concat(SetUp.enemy_unit_list).Select(unit => unit.unit_illust_id), Assets),
            Assets.LoadAll<SkeletonData>(SetUp.enemy_unit_list.Select(unit => BodyPath(unit.unit_illust_id))),
            Assets.LoadAll<SkeletonData>((SetUp.player_sister_list ?? []).Select(unit => SisterPath(unit.unit_illust_id)))
        );

    /// <summary>
    /// Without art for the attacker, the manager calls onInterrupt at once, so the attack still
    /// starts.
    /// </summary>
    public void NormalCutin(NormalBlow attack, Action onInterrupt) =>
        manager
            .SetNormalCutin(
                attack.Attacker.UnitData.IllustId,
                attack.CanSkill,
                attack.IsCritical,
                IsTransformed(attack.Attacker),
                onInterrupt
            )
            .Forget();

    public void ExCutin(ExSkillUse use, Action onEnd)
    {
        (int id, string title, bool modeChange) = (use.User.UnitData.IllustId, use.Skill.skill_name, IsTransformed(use.User));
        // Players always take this path. Without EX art their task is already complete, and onEnd
        // runs immediately. Enemies without EX art get the common cut-in below.
        if (use.User.IsPlayer || manager.CheckCutinData(id))
        {
            Report(use.IsBurst ? manager.SetExBurstCutin(id, title, modeChange) : manager.SetExCutin(id, title, modeChange), onEnd);
            return;
        }
        common.Title = title;
        common.Place.AnchoredPosition = Screen.PointOf(use.User);
        // Here onEnd runs at the interrupt moment of the timeline, not when the cut-in is over.
        common.Show(onInterrupt: onEnd).Forget();
    }

    /// <summary>
    /// The order matters: the first member is shown as the leader, in the middle.
    /// </summary>
    public void UnisonCutin(IReadOnlyList<ZORBattleNote> members, Action onEnd) =>
        Report(manager.SetUnisonCutin(members.Select(note => (note.UnitData.IllustId, IsTransformed(note)))), onEnd);

    /// <summary>Warns of a boss's special skill, and shows how to stop it.</summary>
    public void WarningCutin(ZORBattleNote boss, Action onEnd) =>
        Report(SetExWarningCutin(boss, "Warning", Fight.Enemy.WeakGauge.NowWeakGauge?.Detail), onEnd);

    public void SpSkillCutin(ZORBattleNote boss, Action onEnd) => Report(SetExWarningCutin(boss, "Special"), onEnd);

    /// <summary>Stops the sisters' cut-ins, so that they don't talk during the finish.</summary>
    public void FinishingBlow(DamageAttackType kind) => Array.ForEach(sisters, sister => sister.Stop());

    /// <summary>Shows a sister's cut-in. Several sisters are shown one after the other, and the battle doesn't wait for them.</summary>
    public void SisterActed(ZORBattleSisterUnit sister)
    {
        if (Screen.IsWon)
            return;
        waitingSisters.Enqueue(sister);
        // A count of 1 means the queue was empty, so a loop must be started. With more, the
        // running loop reaches the new sister itself.
        if (waitingSisters.Count == 1)
            ShowSisters().Forget();
    }

    async Task ShowSisters()
    {
        // Dequeues only after the delay. Removing her earlier would let SisterActed start a second
        // loop.
        for (; waitingSisters.TryPeek(out ZORBattleSisterUnit? sister) && !Screen.IsWon; waitingSisters.Dequeue())
        {
            EffectSisterCutin cutin = sisters[sisterCutinIndex++ % sisters.Length];
            SkeletonData? figure = Assets.Get<SkeletonData>(SisterPath(sister.UnitData.IllustId));
            cutin.Title = sister.ActiveSkill?.skill_name ?? "";
            cutin.PlayCutin(figure, (SisterSkillType)(sister.ActiveSkill?.sister_skill_type ?? 0)).Forget();
            SoundManager.Instance.PlayVoice(sister.AssistVoiceId, sister.UnitData.VoiceId, channel: 0);
            // Spaces the starts, not the ends: the cut-in isn't awaited, so a longer one overlaps
            // the next.
            await Clock.Delay(sisterSpacing, Gone);
        }
    }

    Task SetExWarningCutin(ZORBattleNote boss, string clip, string? advice = null)
    {
        // Without a current weak gauge, advice is null and only the boss's name is shown.
        warning.Title =
            boss.UnitData.CharacterName + (advice is null ? "" : $"\n<size=26>弱点ゲージをけずって止めよう！\n弱点：{advice}</size>");
        warning.Object.GetInChildren<BattleSkeleton>()!.Present(BodyOf(boss));
        return warning.Show(clip);
    }

    /// <summary>
    /// Turns a task into a callback. If the task is already complete, onEnd runs before this method
    /// returns.
    /// </summary>
    static void Report(Task cutin, Action onEnd)
    {
        Wait().Forget();

        async Task Wait()
        {
            await cutin;
            onEnd();
        }
    }
}

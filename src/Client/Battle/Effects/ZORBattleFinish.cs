/*
 * Plays the winning blow's animation, sound and shouts, and slows the battle for that blow and for
 * a broken weak gauge. Prepare must have created the finish effect before FinishingBlow uses it.
 * Both moments go through SlowDown, whose running count decides Light, which ZORBattleAttackView
 * reads in each LateUpdate.
 */
using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>Shows two moments in slow motion: the blow that wins the battle, and the break of a weak gauge.</summary>
[FromTemplate]
public sealed class ZORBattleFinish : BattleView, IBattleListener
{
    public const float BATTLE_FINISH_HITSTOP_FRAME = 0.25f;
    const float BATTLE_FINISH_HITSTOP_DELAY = 0.1f;
    const float BATTLE_FINISH_HITSTOP_TIME = 0.65f;
    const int NormalShout = 91;
    const int GreatShout = 92;

    static readonly SKColor slowLight = new(70, 44, 90);

    ZORBattleFinishEffect finishEffect = null!;

    /// <summary>
    /// A count and not a flag, because a gauge break and the final blow can overlap: the light
    /// stays until the last one ends.
    /// </summary>
    int slowMotions;

    public bool IsFinishEnd { get; private set; }

    /// <summary>The light on the ground during slow motion; null at normal speed.</summary>
    public SKColor? Light => slowMotions > 0 ? slowLight : null;

    protected internal override async Task Prepare()
    {
        if (await Assets.Load<Template>($"Assets/Battle_New/QTE/FinishTypeWin{SetUp.finish_pattern}.prefab") is { } own && !IsDestroyed)
            finishEffect = own.Instantiate<ZORBattleFinishEffect>(Object, active: false);
    }

    public void FinishingBlow(DamageAttackType kind)
    {
        // Only the first call counts, so sound, shouts and slow motion can't start twice.
        if (IsFinishEnd)
            return;
        IsFinishEnd = true;
        BattleSe.Play(SoundData.BattleSe.Finish);
        finishEffect.SetEffect(kind);
        Fight.Player.Units.ForEach(note => BattleSounds.Say(note, kind == DamageAttackType.Normal ? NormalShout : GreatShout));
        // The delay is subtracted so that the slow motion ends 0.65 after the blow: 0.1 + 0.55.
        After(BATTLE_FINISH_HITSTOP_DELAY, () => SlowDown(BATTLE_FINISH_HITSTOP_TIME - BATTLE_FINISH_HITSTOP_DELAY));
    }

    public void WeakGaugeChanged(ZORBattleTeamWeakGauge gauge, WeakGaugeChange change)
    {
        if (change == WeakGaugeChange.Broken)
            SlowDown(BATTLE_FINISH_HITSTOP_TIME);
    }

    void SlowDown(float gameSeconds)
    {
        IDisposable slow = Screen.Config.Force(BATTLE_FINISH_HITSTOP_FRAME, Gone);
        slowMotions++;
        After(gameSeconds, () =>
        {
            slowMotions--;
            slow.Dispose();
        });
    }
}

/*
 * Answers the battle's requests by queuing their callbacks and adding up the seconds that each
 * would have been shown. InstantBattle flushes the queue after each update, so no callback runs
 * inside the request that caused it. The sum is added to the time of the steps for the outcome.
 */
namespace VEM.Rules.Battle;

/// <summary>A stage that shows nothing and takes no time. Its signals are queued until the end of the step, as on a real stage.</summary>
public sealed class InstantStage(PlayerInput input) : IBattleStage
{
    readonly Queue<Action> signals = [];

    /// <summary>Roughly how long a real stage would have taken at normal speed.</summary>
    public double ShownSeconds { get; private set; }

    /// <summary>Sends the queued signals, and those that they cause.</summary>
    public void Flush()
    {
        // Callbacks may make new requests; these join the end of the queue and still run in this
        // flush.
        while (signals.TryDequeue(out var signal))
            signal();
    }

    public void OpenWave(BattleStartWaveListEntity wave, Action onReady) => After(0.7, onReady);

    public void CloseWave(Action onClosed) => After(0.7, onClosed);

    public void BossAppearance(ZORBattleNote boss, BattleVoice? greeting, Action onEnded) => After(4, onEnded);

    /// <summary>
    /// The tap is read when the callback runs, not when it is requested. The type needs its
    /// namespace here because this method has the same name.
    /// </summary>
    public void TimingTap(Action<Timing> onJudged) => After(Battle.TimingTap.ShrinkSeconds, () => onJudged(input.Tap));

    /// <summary>
    /// Without a command handler the request stays unanswered, but its 2 seconds count.
    /// </summary>
    public void SelectCommand(CommandRequest request) => After(2, () => input.Command?.Invoke(request));

    public void NormalCutin(NormalBlow attack, Action onInterrupt) => After(0.6, onInterrupt);

    public void SelectSkill(SkillOffer offer) => After(0, () => input.PickSkill?.Invoke(offer));

    public void NormalAttackEffect(NormalBlow attack, EffectSignals signals) => Play(attack.Attacker.IsPlayer ? 2.2 : 1.2, signals);

    public void ExCutin(ExSkillUse use, Action onEnd) => After(1.2, onEnd);

    public void ExSkillEffect(ExSkillUse use, EffectSignals signals) => Play(2, signals);

    public void UnisonCutin(IReadOnlyList<ZORBattleNote> members, Action onEnd) => After(1.8, onEnd);

    public void UnisonEffect(ZORBattleNote leader, int unitCount, EffectSignals signals) => Play(2.2, signals);

    public void RumbleClash(Rumble rumble, Action onEnd) => After(3, onEnd);

    public void RumbleEffect(Rumble rumble, EffectSignals signals) => Play(1.5, signals);

    public void WarningCutin(ZORBattleNote boss, Action onEnd) => After(2, onEnd);

    public void SpSkillCutin(ZORBattleNote boss, Action onEnd) => After(2, onEnd);

    public void TimeUpEffect(EffectSignals signals) => Play(2.5, signals);

    void Play(double seconds, EffectSignals effect)
    {
        // The whole duration is booked on the damage signal. What that signal requests runs only
        // after the other two, which are already queued.
        After(seconds, effect.Damage);
        After(0, effect.Next);
        After(0, effect.End);
    }

    void After(double seconds, Action signal)
    {
        // Durations add up even for requests of the same step: a clash of 3 and its effect of 1.5
        // give 4.5.
        ShownSeconds += seconds;
        signals.Enqueue(signal);
    }
}

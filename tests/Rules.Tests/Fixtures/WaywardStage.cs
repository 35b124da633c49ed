namespace VEM.Rules.Tests;

/// <summary>
/// A stage with the worst behaviour that the rules must cope with. It answers immediately or many steps later, and sends signals in the
/// wrong order and more than once.
/// </summary>
sealed class WaywardStage(PlayerInput input, int seed) : IBattleStage
{
    readonly Random whim = new(seed);
    readonly PriorityQueue<Action, int> due = new();
    int now;
    Action? pick;

    public void Step()
    {
        now++;
        while (due.TryPeek(out _, out int step) && step <= now)
            due.Dequeue()();
    }

    public void OpenWave(BattleStartWaveListEntity wave, Action onReady) => Later(onReady);

    public void CloseWave(Action onClosed) => Later(onClosed);

    public void BossAppearance(ZORBattleNote boss, BattleVoice? greeting, Action onEnded) => Later(onEnded);

    public void TimingTap(Action<Timing> onJudged) => Later(() => onJudged(input.Tap));

    public void SelectCommand(CommandRequest request) => Later(() => input.Command?.Invoke(request));

    public void NormalCutin(NormalBlow attack, Action onInterrupt) => Later(onInterrupt);

    public void SelectSkill(SkillOffer offer) => pick = () => input.PickSkill?.Invoke(offer);

    /// <summary>Lets the player choose a skill either before the hit or after it.</summary>
    public void NormalAttackEffect(NormalBlow attack, EffectSignals signals)
    {
        var picking = pick;
        pick = null;
        Later(() =>
        {
            if (whim.Next(2) == 0)
                signals.Damage();
            picking?.Invoke();
            Play(signals);
        });
    }

    public void ExCutin(ExSkillUse use, Action onEnd) => Later(onEnd);

    public void ExSkillEffect(ExSkillUse use, EffectSignals signals) => Play(signals);

    public void UnisonCutin(IReadOnlyList<ZORBattleNote> members, Action onEnd) => Later(onEnd);

    public void UnisonEffect(ZORBattleNote leader, int unitCount, EffectSignals signals) => Play(signals);

    public void RumbleClash(Rumble rumble, Action onEnd) => Later(onEnd);

    public void RumbleEffect(Rumble rumble, EffectSignals signals) => Play(signals);

    public void WarningCutin(ZORBattleNote boss, Action onEnd) => Later(onEnd);

    public void SpSkillCutin(ZORBattleNote boss, Action onEnd) => Later(onEnd);

    public void TimeUpEffect(EffectSignals signals) => Play(signals);

    void Play(EffectSignals signals)
    {
        Later(signals.Damage);
        Later(signals.Next);
        Later(signals.End);
    }

    void Later(Action signal)
    {
        due.Enqueue(signal, now + whim.Next(40));
        if (whim.Next(4) == 0)
            signal();
        else
            due.Enqueue(signal, now + whim.Next(200));
    }
}

namespace VEM.Rules.Battle;

/// <summary>
/// Everything that the rules wait for. It doesn't matter how long a stage takes: the outcome is the same. Callbacks that come twice, or
/// after the fight was given up, are ignored.
/// </summary>
public interface IBattleStage
{
    /// <summary>Shows the enemies with the wave's background and music. For later waves it also opens the banner.</summary>
    void OpenWave(BattleStartWaveListEntity wave, Action onReady);

    /// <summary>Closes the banner over a beaten wave.</summary>
    void CloseWave(Action onClosed);

    /// <param name="greeting">The special boss's line while its name is shown.</param>
    void BossAppearance(ZORBattleNote boss, BattleVoice? greeting, Action onEnded);

    void TimingTap(Action<Timing> onJudged);

    /// <summary>Lets the player answer the request. Auto battle can answer it first.</summary>
    void SelectCommand(CommandRequest request);

    /// <summary>Only called for the player's units.</summary>
    void NormalCutin(NormalBlow attack, Action onInterrupt);

    /// <summary>
    /// Opens the skill picker during the animation of a normal attack. Nothing waits for it: the animation's "next" signal closes the
    /// offer.
    /// </summary>
    void SelectSkill(SkillOffer offer);

    void NormalAttackEffect(NormalBlow attack, EffectSignals signals);

    void ExCutin(ExSkillUse use, Action onEnd);

    void ExSkillEffect(ExSkillUse use, EffectSignals signals);

    /// <summary>Only called for the player's team. The first member is the leader.</summary>
    void UnisonCutin(IReadOnlyList<ZORBattleNote> members, Action onEnd);

    /// <summary>Also used for a boss's SP skill, which looks like a unison of five.</summary>
    void UnisonEffect(ZORBattleNote leader, int unitCount, EffectSignals signals);

    /// <summary>Shows the two groups with their total attacks, and the winner.</summary>
    void RumbleClash(Rumble rumble, Action onEnd);

    void RumbleEffect(Rumble rumble, EffectSignals signals);

    /// <summary>A boss starts its countdown.</summary>
    void WarningCutin(ZORBattleNote boss, Action onEnd);

    /// <summary>A boss's countdown has ended.</summary>
    void SpSkillCutin(ZORBattleNote boss, Action onEnd);

    /// <summary>The final blow of a battle in which only the damage counts.</summary>
    void TimeUpEffect(EffectSignals signals);
}

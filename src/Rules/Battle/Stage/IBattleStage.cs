namespace VEM.Rules.Battle;

/// <summary>
/// Everything that the rules wait for. A stage may take as long as it likes: the fight comes out the same. A report that comes
/// twice, or after the fight was given up, is ignored.
/// </summary>
public interface IBattleStage
{
    /// <summary>The enemies stand on their lanes. Shows them with the wave's ground and music, and opens the banner of a later wave.</summary>
    void OpenWave(BattleStartWaveListEntity wave, Action onReady);

    /// <summary>Draws the banner over a beaten wave.</summary>
    void CloseWave(Action onClosed);

    /// <param name="greeting">What a special boss says while its name is shown.</param>
    void BossAppearance(ZORBattleNote boss, BattleVoice? greeting, Action onEnded);

    void TimingTap(Action<Timing> onJudged);

    /// <summary>Lets the player answer the request. Auto battle may answer it first.</summary>
    void SelectCommand(CommandRequest request);

    /// <summary>Only the player's units have one.</summary>
    void NormalCutin(NormalBlow attack, Action onInterrupt);

    /// <summary>Opens the picker beside the effect of a normal attack. Nothing waits for it: the effect's "next" closes the offer.</summary>
    void SelectSkill(SkillOffer offer);

    void NormalAttackEffect(NormalBlow attack, EffectSignals signals);

    void ExCutin(ExSkillUse use, Action onEnd);

    void ExSkillEffect(ExSkillUse use, EffectSignals signals);

    /// <summary>Only the player's unisons have one. The leader comes first.</summary>
    void UnisonCutin(IReadOnlyList<ZORBattleNote> members, Action onEnd);

    /// <summary>Also a boss's SP skill, which looks like a unison of five.</summary>
    void UnisonEffect(ZORBattleNote leader, int unitCount, EffectSignals signals);

    /// <summary>The two groups and their sums, up to the winner.</summary>
    void RumbleClash(Rumble rumble, Action onEnd);

    void RumbleEffect(Rumble rumble, EffectSignals signals);

    /// <summary>A boss begins its countdown.</summary>
    void WarningCutin(ZORBattleNote boss, Action onEnd);

    /// <summary>Its countdown has run out.</summary>
    void SpSkillCutin(ZORBattleNote boss, Action onEnd);

    /// <summary>The blow that ends a battle for damage.</summary>
    void TimeUpEffect(EffectSignals signals);
}

/*
 * Counts the events that a battle reports to its listener and forgets their arguments, so a test
 * can tell how much would have been shown without drawing anything. Each event method adds one to
 * the same counter. Words of the rules take a separate path: Ran hands them to a log, and Saw asks
 * that log later, so neither of them changes the count.
 */
using VEM.Rules.Battle;

namespace VEM.Server.Tests;

/// <summary>Counts what a battle tells its screen, and notes which words of the rules it uses.</summary>
sealed class EventCount : IBattleListener
{
    /// <summary>
    /// Filled only through Ran and read only through Saw.
    /// </summary>
    readonly VocabularyLog words = new();

    /// <summary>
    /// Starts at zero and is never reset, so a test that wants the count of one battle needs a new
    /// instance for it.
    /// </summary>
    public int Events { get; private set; }

    /// <summary>
    /// Takes a plain Enum, so one method can be asked about words of different enum types.
    /// </summary>
    public bool Saw(Enum word) => words.Saw(word);

    /// <summary>
    /// The constraint admits only concrete enum types. A word that ran is no event, so Events stays
    /// as it was.
    /// </summary>
    public void Ran<T>(T word)
        where T : struct, Enum => words.Ran(word);

    public void SceneChanged(MainScene scene) => Events++;

    public void Spoke(ZORBattleNote note, BattleVoice voice) => Events++;

    public void SpokeLastWords(ZORBattleNote boss, int line) => Events++;

    public void FinishingBlow(DamageAttackType kind) => Events++;

    public void UnitChanged(ZORBattleNote note) => Events++;

    public void NoteGlided(ZORBattleNote note, bool isBackwards) => Events++;

    public void NoteMoved(ZORBattleNote note, NoteMotion motion, int from) => Events++;

    public void NoteFlinched(ZORBattleNote note, bool isRumble) => Events++;

    /// <summary>
    /// The hit may be null, and the loss still counts as one event.
    /// </summary>
    public void OwnHpLost(ZORBattleNote note, Hit? hit) => Events++;

    public void EffectPlaced(ZORBattleNote note, ZORBattleSkillData effect) => Events++;

    public void EffectRemoved(ZORBattleNote note, ZORBattleSkillData effect, bool isReleased) => Events++;

    public void LookChanged(ZORBattleNote note, bool isTransformed) => Events++;

    public void Awakened(ZORBattleNote note) => Events++;

    public void BombExploded(ZORBattleNote note) => Events++;

    public void TeamInitialized(ZORBattleTeam team) => Events++;

    public void HpChanged(ZORBattleTeam team, HpChange change) => Events++;

    public void DamageShown(ZORBattleTeam team, Hit hit, bool isInvalid) => Events++;

    public void CompatibilityShown(ZORBattleTeam team, AbilityCompatibility compatibility) => Events++;

    /// <summary>
    /// A series is one event however many hits it lists: three hits add 1, not 3.
    /// </summary>
    public void SeriesShown(ZORBattleNote target, IReadOnlyList<Hit> hits) => Events++;

    public void OverKilled() => Events++;

    public void DamageReflected(ZORBattleTeam team) => Events++;

    public void StunGaugeChanged(ZORBattleTeam team, int from) => Events++;

    public void TeamDowned(ZORBattleTeam team) => Events++;

    public void ExGaugeChanged(ZORBattleTeam team) => Events++;

    public void BarrierChanged(ZORBattleTeam team) => Events++;

    public void RushCounted(ZORBattleTeam team, IReadOnlyList<int> counts) => Events++;

    public void DefenceShown(ZORBattleTeam team, string effectName) => Events++;

    public void EffectsGranted(ZORBattleTeam team, IReadOnlyList<SkillType> types) => Events++;

    public void SisterActed(ZORBattleSisterUnit sister) => Events++;

    public void WeakGaugeChanged(ZORBattleTeamWeakGauge gauge, WeakGaugeChange change) => Events++;
}

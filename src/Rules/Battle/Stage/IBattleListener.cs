namespace VEM.Rules.Battle;

/// <summary>
/// Hears what happens in a fight, in order to show it. What merely is (counts, marks, the time left of an effect) is read from
/// the notes and teams. A listener changes nothing, and a fight needs none.
/// </summary>
public interface IBattleListener
{
    // The fight

    void SceneChanged(MainScene scene) { }
    void Spoke(ZORBattleNote note, BattleVoice voice) { }

    /// <summary>A special boss with a finish of its own says one of five last lines, counted from 0.</summary>
    void SpokeLastWords(ZORBattleNote boss, int line) { }
    void FinishingBlow(DamageAttackType kind) { }

    // Notes

    /// <summary>A lane was given a unit, or emptied.</summary>
    void UnitChanged(ZORBattleNote note) { }

    /// <summary>A fixed step has carried the note a fifth of a cell.</summary>
    void NoteGlided(ZORBattleNote note, bool isBackwards) { }
    void NoteMoved(ZORBattleNote note, NoteMotion motion, int from) { }
    void NoteFlinched(ZORBattleNote note, bool isRumble) { }

    /// <summary>An enemy with HP of its own has lost some; slip damage has no hit.</summary>
    void OwnHpLost(ZORBattleNote note, Hit? hit) { }
    void EffectPlaced(ZORBattleNote note, ZORBattleSkillData effect) { }

    /// <param name="isReleased">It was taken away, and did not just run out or make room.</param>
    void EffectRemoved(ZORBattleNote note, ZORBattleSkillData effect, bool isReleased) { }
    void LookChanged(ZORBattleNote note, bool isTransformed) { }
    void Awakened(ZORBattleNote note) { }
    void BombExploded(ZORBattleNote note) { }

    // Teams

    void TeamInitialized(ZORBattleTeam team) { }
    void HpChanged(ZORBattleTeam team, HpChange change) { }

    /// <param name="isInvalid">A weak gauge has taken the blow, or its HP marker has stopped it.</param>
    void DamageShown(ZORBattleTeam team, Hit hit, bool isInvalid) { }
    void CompatibilityShown(ZORBattleTeam team, AbilityCompatibility compatibility) { }

    /// <summary>The numbers of a skill that has struck several times, without those that a weak gauge has taken.</summary>
    void SeriesShown(ZORBattleNote target, IReadOnlyList<Hit> hits) { }
    void OverKilled() { }
    void StunGaugeChanged(ZORBattleTeam team, int from) { }
    void TeamDowned(ZORBattleTeam team) { }
    void ExGaugeChanged(ZORBattleTeam team) { }

    /// <summary>The barrier was raised, struck or dropped.</summary>
    void BarrierChanged(ZORBattleTeam team) { }

    /// <summary>One count, or one for each hit of a series.</summary>
    void RushCounted(ZORBattleTeam team, IReadOnlyList<int> counts) { }

    // Skills

    /// <param name="effectName">Such as "BE_15018_2".</param>
    void DefenceShown(ZORBattleTeam team, string effectName) { }

    /// <summary>The banners for what an EX skill has done to a side.</summary>
    void EffectsGranted(ZORBattleTeam team, IReadOnlyList<SkillType> types) { }
    void SisterActed(ZORBattleSisterUnit sister) { }
    void WeakGaugeChanged(ZORBattleTeamWeakGauge gauge, WeakGaugeChange change) { }

    /// <summary>A word of one of the vocabularies has had its say: a skill type ran, a condition held, a trigger fired.</summary>
    void Ran<T>(T word)
        where T : struct, Enum { }
}

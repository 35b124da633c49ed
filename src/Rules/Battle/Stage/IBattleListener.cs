namespace VEM.Rules.Battle;

/// <summary>
/// Gets the events of a fight in order to show them. Everything that is a state (counts, marks, the remaining time of an effect) can be
/// read from the notes and teams. A listener must not change the fight, and is optional.
/// </summary>
public interface IBattleListener
{
    // The fight

    void SceneChanged(MainScene scene) { }
    void Spoke(ZORBattleNote note, BattleVoice voice) { }

    /// <summary>A special boss says one of five last lines, counted from 0.</summary>
    void SpokeLastWords(ZORBattleNote boss, int line) { }
    void FinishingBlow(DamageAttackType kind) { }

    // Notes

    /// <summary>A lane has got a unit, or is now empty.</summary>
    void UnitChanged(ZORBattleNote note) { }

    /// <summary>The note has moved by a fifth of a cell in a fixed step.</summary>
    void NoteGlided(ZORBattleNote note, bool isBackwards) { }
    void NoteMoved(ZORBattleNote note, NoteMotion motion, int from) { }
    void NoteFlinched(ZORBattleNote note, bool isRumble) { }

    /// <summary>An enemy has lost some of its own HP. Damage over time has no hit.</summary>
    void OwnHpLost(ZORBattleNote note, Hit? hit) { }
    void EffectPlaced(ZORBattleNote note, ZORBattleSkillData effect) { }

    /// <param name="isReleased">Whether it was removed, and has not just expired or been replaced.</param>
    void EffectRemoved(ZORBattleNote note, ZORBattleSkillData effect, bool isReleased) { }
    void LookChanged(ZORBattleNote note, bool isTransformed) { }
    void Awakened(ZORBattleNote note) { }
    void BombExploded(ZORBattleNote note) { }

    // Teams

    void TeamInitialized(ZORBattleTeam team) { }
    void HpChanged(ZORBattleTeam team, HpChange change) { }

    /// <param name="isInvalid">Whether a weak gauge has absorbed the blow, or its HP marker has stopped it.</param>
    void DamageShown(ZORBattleTeam team, Hit hit, bool isInvalid) { }
    void CompatibilityShown(ZORBattleTeam team, AbilityCompatibility compatibility) { }

    /// <summary>The damage numbers of a skill that hits several times, without hits on a weak gauge.</summary>
    void SeriesShown(ZORBattleNote target, IReadOnlyList<Hit> hits) { }
    void OverKilled() { }

    /// <summary>A team has lost HP because an enemy has thrown its damage back.</summary>
    void DamageReflected(ZORBattleTeam team) { }
    void StunGaugeChanged(ZORBattleTeam team, int from) { }
    void TeamDowned(ZORBattleTeam team) { }
    void ExGaugeChanged(ZORBattleTeam team) { }

    /// <summary>The barrier was raised, hit or removed.</summary>
    void BarrierChanged(ZORBattleTeam team) { }

    /// <summary>One count, or one for each hit of a series.</summary>
    void RushCounted(ZORBattleTeam team, IReadOnlyList<int> counts) { }

    // Skills

    /// <param name="effectName">Such as "BE_15018_2".</param>
    void DefenceShown(ZORBattleTeam team, string effectName) { }

    /// <summary>The banners for the effects of an EX skill on a team.</summary>
    void EffectsGranted(ZORBattleTeam team, IReadOnlyList<SkillType> types) { }
    void SisterActed(ZORBattleSisterUnit sister) { }
    void WeakGaugeChanged(ZORBattleTeamWeakGauge gauge, WeakGaugeChange change) { }

    /// <summary>A member of a vocabulary enum was used: a skill type was executed, a condition was met, or a trigger was raised.</summary>
    void Ran<T>(T word)
        where T : struct, Enum { }
}

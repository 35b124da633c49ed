using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>Passes the events of a fight on to all views that listen, in the order of the template.</summary>
sealed class BattleAudience(List<IBattleListener> listeners) : IBattleListener
{
    public void SceneChanged(MainScene scene) => listeners.ForEach(each => each.SceneChanged(scene));

    public void Spoke(ZORBattleNote note, BattleVoice voice) => listeners.ForEach(each => each.Spoke(note, voice));

    public void SpokeLastWords(ZORBattleNote boss, int line) => listeners.ForEach(each => each.SpokeLastWords(boss, line));

    public void FinishingBlow(DamageAttackType kind) => listeners.ForEach(each => each.FinishingBlow(kind));

    public void UnitChanged(ZORBattleNote note) => listeners.ForEach(each => each.UnitChanged(note));

    public void NoteGlided(ZORBattleNote note, bool isBackwards)
    {
        foreach (IBattleListener each in listeners)
            each.NoteGlided(note, isBackwards);
    }

    public void NoteMoved(ZORBattleNote note, NoteMotion motion, int from) => listeners.ForEach(each => each.NoteMoved(note, motion, from));

    public void NoteFlinched(ZORBattleNote note, bool isRumble) => listeners.ForEach(each => each.NoteFlinched(note, isRumble));

    public void OwnHpLost(ZORBattleNote note, Hit? hit) => listeners.ForEach(each => each.OwnHpLost(note, hit));

    public void EffectPlaced(ZORBattleNote note, ZORBattleSkillData effect) => listeners.ForEach(each => each.EffectPlaced(note, effect));

    public void EffectRemoved(ZORBattleNote note, ZORBattleSkillData effect, bool isReleased) =>
        listeners.ForEach(each => each.EffectRemoved(note, effect, isReleased));

    public void LookChanged(ZORBattleNote note, bool isTransformed) => listeners.ForEach(each => each.LookChanged(note, isTransformed));

    public void Awakened(ZORBattleNote note) => listeners.ForEach(each => each.Awakened(note));

    public void BombExploded(ZORBattleNote note) => listeners.ForEach(each => each.BombExploded(note));

    public void TeamInitialized(ZORBattleTeam team) => listeners.ForEach(each => each.TeamInitialized(team));

    public void HpChanged(ZORBattleTeam team, HpChange change) => listeners.ForEach(each => each.HpChanged(team, change));

    public void DamageShown(ZORBattleTeam team, Hit hit, bool isInvalid) =>
        listeners.ForEach(each => each.DamageShown(team, hit, isInvalid));

    public void CompatibilityShown(ZORBattleTeam team, AbilityCompatibility compatibility) =>
        listeners.ForEach(each => each.CompatibilityShown(team, compatibility));

    public void SeriesShown(ZORBattleNote target, IReadOnlyList<Hit> hits) => listeners.ForEach(each => each.SeriesShown(target, hits));

    public void OverKilled() => listeners.ForEach(each => each.OverKilled());

    public void DamageReflected(ZORBattleTeam team) => listeners.ForEach(each => each.DamageReflected(team));

    public void StunGaugeChanged(ZORBattleTeam team, int from) => listeners.ForEach(each => each.StunGaugeChanged(team, from));

    public void TeamDowned(ZORBattleTeam team) => listeners.ForEach(each => each.TeamDowned(team));

    public void ExGaugeChanged(ZORBattleTeam team) => listeners.ForEach(each => each.ExGaugeChanged(team));

    public void BarrierChanged(ZORBattleTeam team) => listeners.ForEach(each => each.BarrierChanged(team));

    public void RushCounted(ZORBattleTeam team, IReadOnlyList<int> counts) => listeners.ForEach(each => each.RushCounted(team, counts));

    public void DefenceShown(ZORBattleTeam team, string effectName) => listeners.ForEach(each => each.DefenceShown(team, effectName));

    public void EffectsGranted(ZORBattleTeam team, IReadOnlyList<SkillType> types) =>
        listeners.ForEach(each => each.EffectsGranted(team, types));

    public void SisterActed(ZORBattleSisterUnit sister) => listeners.ForEach(each => each.SisterActed(sister));

    public void WeakGaugeChanged(ZORBattleTeamWeakGauge gauge, WeakGaugeChange change) =>
        listeners.ForEach(each => each.WeakGaugeChanged(gauge, change));
}

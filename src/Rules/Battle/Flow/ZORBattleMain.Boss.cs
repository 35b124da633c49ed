/*
 * Plays a boss's warning and SP skill through the stage, which calls back when each cut-in is
 * over. The warning leads to the skill if the gauge says that it is due, otherwise back to `Move`.
 * `BossSpSkillEnd` then settles knockback and bombs before it asks whether the wave has ended.
 */
namespace VEM.Rules.Battle;

// A boss's warning and its SP skill, which interrupt the timeline and are nobody's turn.
public sealed partial class ZORBattleMain
{
    void BossSpSkillWarning()
    {
        var gauge = Enemy.WeakGauge;
        Scene = MainScene.BossSpSkillWarningWait;
        gauge.TriggerBossAbilities();
        Stage.WarningCutin(gauge.SpBossNote, GoTo(gauge.IsSpSkillDue ? MainScene.BossSpSkill : MainScene.Move));
    }

    void BossSpSkill()
    {
        var gauge = Enemy.WeakGauge;
        Scene = MainScene.BossSpSkillWait;
        gauge.TriggerBossAbilities();
        var signals = new EffectSignals(Fight, gauge.ExecuteSpSkill, onNext: null, BossSpSkillEnd);
        Stage.SpSkillCutin(gauge.SpBossNote, Fight.Once(() => Stage.UnisonEffect(gauge.SpBossNote, ZORBattleTeam.LaneCount, signals)));
    }

    void BossSpSkillEnd()
    {
        ClearUnisonMarks();
        foreach (var note in Player.Units)
        {
            note.UpdateKnockBack();
            if (note.IsWait && (note.NoteCount > 0 || note.IsStun))
                note.NoteForceMove();
            note.ApplyBombSkill();
        }
        Enemy.Units.ForEach(note => note.ApplyBombSkill());
        Scene = MainScene.BossSpSkillEndWait;
        Player.SetTotalDamage();
        // The next scene is chosen before the pause, not when the pause ends.
        Pause(BossPauseSeconds, GoTo(ChaeckWaveEnd() ? MainScene.WaveEnd : MainScene.Move));
    }
}

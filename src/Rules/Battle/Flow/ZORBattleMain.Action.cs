/*
 * Carries a turn from its attack or rumble to the knockback. `Attack` and `Rumble` hand over to
 * code that plays out and calls back; `EndAttack` and `EndRumble` then both set `ActionEnd`. That
 * step does the turn's bookkeeping, refills beaten enemy lanes and leads to `KnockBack`, which
 * returns to `MoveStart`, unless the wave is over. `AttackTeam` and the two arrival lists, filled
 * while the command was chosen, tell each step who acted.
 */
namespace VEM.Rules.Battle;

// Attacks and rumbles, what is updated after them, and the knockback.
public sealed partial class ZORBattleMain
{
    const float ReserveEntrySeconds = 0.2f;

    ZORBattleTeam ActingTeam => AttackTeam == TeamType.Player ? Player : Enemy;

    void Attack()
    {
        // Set before the attack starts, so that it can't overwrite the `ActionEnd` that the
        // callback sets through `EndAttack`.
        Scene = MainScene.AttackAction;
        Fight.Tutorial.JoinAttack(arrivedPlayers);
        Fight.Attack.SetAttackNormal(Acting, attack.Leader, attack.Target!, () =>
            Fight.Tutorial.Run(TutorialPhase.Battle_1_KnockBack, then: EndAttack)
        );
    }

    void EndAttack()
    {
        foreach (var note in Acting)
        {
            if (Fight.Tutorial.CellAfterAttack(note) is { } cell)
                note.ForceDeployNote(cell);
            else
                note.DeployNote();
            note.SetTurnUpdate();
        }
        Player.InitStunGague();
        Enemy.InitStunGague();
        Scene = MainScene.ActionEnd;
    }

    void Rumble()
    {
        var rumble = new Rumble(Fight, arrivedPlayers, arrivedEnemies);
        // The winner counts as the acting team from here on, so the loser's side is the one that
        // `KnockBack` pushes back.
        AttackTeam = rumble.IsPlayerWin ? TeamType.Player : TeamType.Enemy;
        Scene = MainScene.RumbleWait;
        rumble.Play(onEnd: () => Pause(BreathSeconds, EndRumble));
        Fight.Tutorial.Run(TutorialPhase.Battle_3_Rumble);
    }

    void EndRumble()
    {
        Scene = MainScene.ActionEnd;
        Fight.Tutorial.Run(TutorialPhase.Battle_3_Stan1);
    }

    void ActionEnd()
    {
        ActingTeam.EnemyTeam.SetTotalDamage();
        ActingTeam.ActionCount += Acting.Count;
        bool wasRumble = arrivedPlayers.Count > 0 && arrivedEnemies.Count > 0;
        // After a rumble, effects limited by the note's own actions are not counted down; those
        // limited by a target action are, for the arrived notes of both teams.
        if (!wasRumble)
            Acting.ForEach(note => note.Effects.CheckRemoveSkillSelfActionCount());
        foreach (var note in Player.Units.Concat(Enemy.Units))
        foreach (var actor in Arrived)
            note.Effects.CheckRemoveSkillTargetActionCount(actor);
        // This must come last, because it empties the arrival lists that `Acting` and `Arrived`
        // read above.
        ReplaceBeatenEnemies(then: () =>
        {
            PlayStunVoice();
            Scene = MainScene.KnockBack;
        });
    }

    /// <summary>Gives the lanes of beaten enemies to the reserve, or leaves them empty. Continues only if neither team is beaten.</summary>
    void ReplaceBeatenEnemies(Action then)
    {
        ClearArrivals();
        var beaten = Enemy.Units.FindAll(note => note.IsDead);
        foreach (var note in beaten)
        {
            if (note == Enemy.WeakGauge.SpBossNote)
                Enemy.WeakGauge.Initialize(boss: null);
            // With two beaten enemies and one place in reserve, the first lane gets the newcomer
            // and the second becomes empty.
            note.Initialize(reserve.TryDequeue(out var place) ? EnemyAt(place) : ZORBattleUnit.None);
            note.StartPassives();
        }
        // Decided after the refill, so that newcomers are already in their lanes.
        var next = ChaeckWaveEnd() ? GoTo(MainScene.WaveEnd) : then;
        if (beaten.Count > 0)
            Pause(ReserveEntrySeconds, next);
        else
            next();
    }

    void PlayStunVoice()
    {
        var stunned = Player.Units.Concat(Enemy.Units).Where(note => note.CanPlayStunVoice).ToList();
        // The flag is cleared for all of them, but only one random player note or special boss
        // speaks. Without such a note, no random number is drawn.
        stunned.ForEach(note => note.CanPlayStunVoice = false);
        if (stunned.FindAll(note => note.IsPlayer || note.IsSpecialBoss) is { Count: > 0 } speakers)
            Fight.Random.Pick(speakers).Say(BattleVoice.Stunned);
    }

    void KnockBack()
    {
        Scene = MainScene.KnockBackWait;
        if (AttackTeam == TeamType.Player)
            Fight.Sisters.Raise(SisterSkillTrigger.AllyActionAfter);
        ClearUnisonMarks();
        ActingTeam.EnemyTeam.Units.ForEach(note => note.UpdateKnockBack());
        Pause(BreathSeconds, () =>
        {
            // Sisters react to a player's action before the knockback, but to an enemy's only
            // after the knockback and the pause.
            if (AttackTeam == TeamType.Enemy)
                Fight.Sisters.Raise(SisterSkillTrigger.KnockbackAfter);
            Scene = MainScene.MoveStart;
        });
    }

    /// <summary>The last lane has no link, so it keeps its mark until the timeline restarts.</summary>
    void ClearUnisonMarks()
    {
        foreach (var note in Player.NoteList.SkipLast(1).Concat(Enemy.NoteList.SkipLast(1)))
            note.UnisonLink = null;
    }
}

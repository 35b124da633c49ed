/*
 * WaveEnd books the wave's result, then either lets the stage close the wave, whose callback
 * NextWave starts the next one, or settles the battle. Settling goes through the time-up effect or
 * through End, which picks a status and has a unit speak. Both lead to Finish, which stops the
 * loop.
 */
namespace VEM.Rules.Battle;

// The end of a wave, and of the battle.
public sealed partial class ZORBattleMain
{
    /// <summary>The finish pattern in which a beaten special boss has last words of its own.</summary>
    public const int FinishWithLastWords = 2;
    const int LastWordsCount = 5;

    bool ChaeckWaveEnd() => Player.IsTeamDead || Enemy.IsTeamDead;

    void WaveEnd()
    {
        // WaveInitialize resets the count to 0, so a wave decided before its first tick still
        // counts as one turn.
        Fight.TurnCount = Math.Max(Fight.TurnCount, 1);
        Fight.Result.AddWave(Enemy, Wave.enemy_team_position_list.Length, Fight.TurnCount);
        bool isCutShort = Player.IsTeamDead || TicksLeft <= 0;
        if (!isCutShort && Fight.NowWave < SetUp.wave_list.Length)
        {
            // The scene is set before the callback is handed over, so a stage that answers at once
            // isn't overwritten.
            Scene = MainScene.WaveChange;
            Stage.CloseWave(Fight.Once(NextWave));
            return;
        }
        Fight.Result.SetResultData(Player, qteTimingResult);
        if ((Enemy.IsFrozen || Enemy.IsDamageChallenge) && (isCutShort || Fight.NowWave == 1))
        {
            Scene = MainScene.DamageAttackTimeOverEffect;
            Stage.TimeUpEffect(new EffectSignals(Fight, Player.SetForceDamage, onNext: null, () => Finish(BattleEndStatus.TimeOver)));
        }
        else
            End();
    }

    void NextWave()
    {
        Fight.NowWave++;
        Scene = MainScene.WaveInitialize;
    }

    void End()
    {
        // The order decides ties: at limit_turn 30 and TurnCount 30, a beaten enemy team still
        // gives TimeOver.
        var status =
            Player.IsTeamDead ? BattleEndStatus.Lose
            : TicksLeft <= 0 ? BattleEndStatus.TimeOver
            : BattleEndStatus.Win;
        SpeakLastWords(status);
        if (Fight.Tutorial.IsPlaying)
            Scene = MainScene.TutorialSaveWait;
        Fight.Tutorial.RunEndPhase(then: () => Finish(status));
    }

    void SpeakLastWords(BattleEndStatus status)
    {
        bool isWin = status == BattleEndStatus.Win;
        if (Enemy.Units.Find(note => note.IsSpecialBoss) is { } boss)
        {
            boss.Say(isWin ? BattleVoice.Defeat : BattleVoice.BossTriumph);
            if (isWin && SetUp.finish_pattern == FinishWithLastWords)
            {
                // Drawn even without a listener, so listening doesn't change the random sequence.
                int line = Fight.Random.Range(0, LastWordsCount);
                Fight.Listener?.SpokeLastWords(boss, line);
            }
            return;
        }
        var speaker = Player.NoteList[attack.Target?.LaneId ?? 0] is { HasUnit: true } struck ? struck : Fight.Random.Pick(Player.Units);
        if (!isWin)
            speaker.Say(BattleVoice.Defeat);
    }
}

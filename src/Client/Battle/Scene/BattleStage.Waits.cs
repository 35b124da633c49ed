using VEM.Rules.Battle;

namespace VEM.Battle;

// Shows everything that the rules wait for. Before an attack, the enemy that attacks or is attacked is moved into the middle.
public sealed partial class BattleStage : IBattleStage
{
    /// <summary>Whether only one unit acts in this turn.</summary>
    bool IsAlone => Main.Arrived.Count() == 1;

    void IBattleStage.OpenWave(BattleStartWaveListEntity wave, Action onReady)
    {
        battleBg.Initialize(wave.bg_id);
        enemyView.Initialize();
        fieldEffects.Initialize();
        if (wave.is_boss != 0)
            enemyView.SetBossAppearanceWorkInit();
        waveView.Open(onReady);
    }

    void IBattleStage.CloseWave(Action onClosed) => waveView.Close(onClosed);

    void IBattleStage.BossAppearance(ZORBattleNote boss, BattleVoice? greeting, Action onEnded) =>
        bossAppearance.Play(boss, greeting, onEnded).Forget();

    void IBattleStage.TimingTap(Action<Timing> onJudged) => battleQTE.Play(onJudged);

    void IBattleStage.SelectCommand(CommandRequest request) => commandSelect.SetCommandSelect(request);

    void IBattleStage.SelectSkill(SkillOffer offer) => skillSelect.StartSkillSelect(offer);

    void IBattleStage.NormalCutin(NormalBlow attack, Action onInterrupt)
    {
        enemyView.Face(attack.Target);
        panels.ShowCards(isShown: false);
        cutInManager.NormalCutin(attack, onInterrupt);
    }

    void IBattleStage.NormalAttackEffect(NormalBlow attack, EffectSignals signals)
    {
        enemyView.Engage(attack.Attacker, attack.Target);
        enemyView.IsLastBlow = IsAlone && !attack.CanSkill;
        attackView.NormalAttackEffect(attack, signals);
    }

    void IBattleStage.ExCutin(ExSkillUse use, Action onEnd)
    {
        // For a skill of the player's team, show the targets before the cut-in. An enemy that uses a skill moves forward after its cut-in.
        if (use.User.IsPlayer)
            enemyView.Engage(use);
        cutInManager.ExCutin(use, onEnd);
    }

    void IBattleStage.ExSkillEffect(ExSkillUse use, EffectSignals signals)
    {
        enemyView.Engage(use);
        enemyView.IsLastBlow = IsAlone;
        attackView.ExSkillEffect(use, signals);
    }

    void IBattleStage.UnisonCutin(IReadOnlyList<ZORBattleNote> members, Action onEnd) => cutInManager.UnisonCutin(members, onEnd);

    void IBattleStage.UnisonEffect(ZORBattleNote leader, int unitCount, EffectSignals signals)
    {
        enemyView.EngageAll(leader);
        enemyView.IsLastBlow = true;
        panels.ShowCards(isShown: !leader.IsPlayer);
        attackView.UnisonEffect(leader, unitCount, signals);
    }

    void IBattleStage.RumbleClash(Rumble rumble, Action onEnd)
    {
        enemyView.SetMultiAction(rumble.Enemies);
        rumbleView.RumbleClash(rumble, onEnd);
    }

    void IBattleStage.RumbleEffect(Rumble rumble, EffectSignals signals)
    {
        enemyView.IsLastBlow = true;
        panels.ShowCards(isShown: !rumble.IsPlayerWin);
        attackView.RumbleEffect(rumble, signals);
    }

    void IBattleStage.WarningCutin(ZORBattleNote boss, Action onEnd) => cutInManager.WarningCutin(boss, onEnd);

    void IBattleStage.SpSkillCutin(ZORBattleNote boss, Action onEnd) => cutInManager.SpSkillCutin(boss, onEnd);

    void IBattleStage.TimeUpEffect(EffectSignals signals)
    {
        enemyView.EngageAll(Main.Fight.Enemy.Units[0]);
        attackView.TimeUpEffect(signals);
    }
}

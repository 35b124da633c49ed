using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>The banners for a unison, a stun, an over-kill, a break, and the effects of a skill.</summary>
[FromTemplate]
public sealed class BattleBanners : BattleView, IBattleListener
{
    TimelinePlayer unisonAnnounce = null!;
    TimelinePlayer playerStun = null!;
    TimelinePlayer enemyStun = null!;
    TimelinePlayer overKillObj = null!;
    TimelinePlayer weakBreakObject = null!;
    ZORBattleEffetTitleView playerTitles = null!;
    ZORBattleEffetTitleView enemyTitles = null!;

    /// <summary>Returns whether the banners of an action must disappear in this state.</summary>
    public static bool ClearsDisplay(MainScene scene) =>
        scene is MainScene.MoveStart or MainScene.ActionCommand or MainScene.WaveEnd or MainScene.End;

    public void SceneChanged(MainScene scene)
    {
        if (ClearsDisplay(scene))
            overKillObj.Object.SetActive(false);
        if (scene != MainScene.ActionCommandWait || Screen.Main.Arrived.Count() < 2)
            return;
        BattleSe.Play(SoundData.BattleSe.UnisonRumbleStart);
        Show(unisonAnnounce);
    }

    public void TeamDowned(ZORBattleTeam team)
    {
        TimelinePlayer banner = team.IsPlayer ? playerStun : enemyStun;
        if (banner.IsPlaying)
            return;
        BattleSe.Play(SoundData.BattleSe.Stun);
        Show(banner);
    }

    public void OverKilled()
    {
        if (overKillObj.Object.ActiveSelf)
            return;
        BattleSe.Play(SoundData.BattleSe.OverKill);
        Show(overKillObj);
    }

    public void WeakGaugeChanged(ZORBattleTeamWeakGauge gauge, WeakGaugeChange change)
    {
        if (change == WeakGaugeChange.Broken)
            Show(weakBreakObject);
    }

    public void EffectsGranted(ZORBattleTeam team, IReadOnlyList<SkillType> types) =>
        (team.IsPlayer ? playerTitles : enemyTitles).Initialize(Screen.IsWon ? [] : types);

    /// <summary>Hides the names of effects at the final blow, because they no longer matter.</summary>
    public void FinishingBlow(DamageAttackType kind)
    {
        playerTitles.Initialize([]);
        enemyTitles.Initialize([]);
    }

    static void Show(TimelinePlayer banner)
    {
        banner.Object.SetActive(true);
        banner.Play();
    }
}

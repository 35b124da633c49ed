using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>Shows and hides the panels according to the state of the fight.</summary>
[FromTemplate]
public sealed class BattlePanels : BattleView, IBattleListener
{
    FadingPanel lanes = null!;
    FadingPanel cards = null!;

    /// <summary>The marks at the enemies' feet.</summary>
    FadingPanel marks = null!;

    /// <summary>The panels that are only hidden during a boss's entrance and at the end of the fight.</summary>
    FadingPanel[] heads = [];

    public static bool ShowsLanes(MainScene scene) =>
        scene
            is MainScene.UpdateQTE
                or MainScene.MoveStart
                or MainScene.Move
                or MainScene.ActionCommand
                or MainScene.ActionCommandWait
                or MainScene.UnisonWait
                or MainScene.ChargeWait
                or MainScene.KnockBack
                or MainScene.KnockBackWait
                or MainScene.BossSpSkillEndWait;

    /// <summary>Shows the lanes even if the state of the fight would hide them.</summary>
    public void ShowLanes()
    {
        lanes.Shown = true;
        Screen.enemyView.StandAside();
    }

    /// <summary>Shows or hides the cards. They are hidden during the player's attacks, except for EX skills that help the team.</summary>
    public void ShowCards(bool isShown) => cards.Shown = isShown;

    public void SceneChanged(MainScene scene)
    {
        bool isBossEntrance =
            scene is MainScene.BossEffect or MainScene.BossEffectWait
            || (scene == MainScene.WaveInitializeWait && Screen.Main.Wave.is_boss != 0);
        bool isClear = isBossEntrance || scene is MainScene.WaveInitialize or MainScene.TutorialSaveWait or MainScene.End;
        bool isPlayersBlow =
            (scene is MainScene.Attack or MainScene.AttackAction or MainScene.ActionEnd) && Screen.Main.AttackTeam == TeamType.Player;
        bool isBusy =
            isPlayersBlow
            || scene
                is MainScene.ActionCommandWait
                    or MainScene.Rumble
                    or MainScene.RumbleWait
                    or MainScene.WaveEnd
                    or MainScene.WaveChange;
        lanes.Shown = ShowsLanes(scene);
        marks.Shown = lanes.Shown || ((isPlayersBlow || scene == MainScene.RumbleWait) && Fight.Enemy.HasOwnHp);
        bool isLost = (scene is MainScene.WaveEnd or MainScene.End) && Fight.Player.IsTeamDead;
        cards.Shown = isLost || (!isClear && !isBusy);
        foreach (FadingPanel head in heads)
            head.Shown = !isClear;
    }
}

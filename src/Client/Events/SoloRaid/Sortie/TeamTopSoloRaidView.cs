namespace VEM.Events;

/// <summary>The sortie screen's panel for a solo raid: the round, the boss's HP, and below them the rewards or the scores.</summary>
[FromTemplate]
public sealed class TeamTopSoloRaidView : Component
{
    SoloRaidPhaseIconView phaseIcon = null!;
    VEMTextLabel roundText = null!;
    Slider hpGauge = null!;
    VEMTextLabel bossHpText = null!;
    VEMTextLabel bossHpPercentText = null!;
    SceneObject battleImage = null!;
    SceneObject mockBattleImage = null!;

    [FromTemplate]
    public SoloRaidStageRewardView Rewards { get; private set; } = null!;

    [FromTemplate]
    public TeamTopSoloRaidScoreView Scores { get; private set; } = null!;

    public void UpdateView(SoloRaidEventStageData stage, SoloRaidStageDetailResultEntity detail, bool isMockBattle)
    {
        phaseIcon.UpdateView(stage, isLock: false);
        battleImage.SetActive(!isMockBattle);
        mockBattleImage.SetActive(isMockBattle);
        roundText.SetText($"ROUND  <size=24>{detail.wave_count}</size>/{detail.max_wave_count}");
        int full = Math.Max(1, detail.max_enemy_hp);
        hpGauge.Value = (float)detail.enemy_hp / full;
        bossHpText.SetText($"{detail.enemy_hp}");
        bossHpPercentText.SetText($"[{detail.enemy_hp * 100L / full}%]");

        bool isScoreStage = detail.wave_score_list.Length > 0;
        Rewards.Object.SetActive(!isScoreStage);
        Scores.Object.SetActive(isScoreStage);
        if (isScoreStage)
            Scores.UpdateView(detail.wave_score_list, detail.wave_high_score_list);
        else
            Rewards.UpdateView(stage.Rewards);
    }
}

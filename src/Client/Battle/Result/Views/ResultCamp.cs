namespace VEM.Battle;

/// <summary>The remaining HP of a camp's boss, and the remaining tries.</summary>
[FromTemplate]
public sealed class ResultCamp : Component
{
    public TimelinePlayer Timeline = null!;
    VEMTextLabel campStageName = null!;
    VEMTextLabel totalDamage = null!;
    VEMTextLabel remainHp = null!;
    Slider bossHpView = null!;
    AttributeIcon attributeIcon = null!;
    VEMTextLabel campRemainChallengeCount = null!;
    ZORBattleResultGauge playerRankLvUp = null!;
    CharacterView bossChara = null!;

    /// <param name="showsBoss">Whether to show the boss where a winner would be.</param>
    public void Show(CampResultData camp, BattleEndBattleResultDataEntity result, bool showsBoss)
    {
        campStageName.SetText(camp.StageName);
        totalDamage.SetText($"{camp.TotalDamage}");
        remainHp.SetText($"{camp.TeamHP}");
        bossHpView.Value = (float)((double)camp.TeamHP / Math.Max(1, camp.MaxEnemyTeamHP));
        campRemainChallengeCount.Object.SetActive(result.remain_challenge_count > 0 && camp.TeamHP > 0);
        campRemainChallengeCount.SetText($"あと{result.remain_challenge_count}回まで");
        playerRankLvUp.Initialize(
            ZORBattleResultUnitParamData.OfRank(result.user_data.before),
            ZORBattleResultUnitParamData.OfRank(result.user_data.after)
        );
        Object.SetActive(true);
        attributeIcon.Initialize(camp.Attribute);
        Timeline.Play();
        if (showsBoss && PartsPattern.Of(camp.PartsPatternId) is { } pattern)
            bossChara
                .UpdateEventChara(
                    LoadCharacterSkeleton.GetCharacterSkeletonPath(camp.BossID, pattern.Body),
                    null,
                    hasWeapon: false,
                    transformed: false,
                    isCard: false
                )
                .Forget();
    }
}

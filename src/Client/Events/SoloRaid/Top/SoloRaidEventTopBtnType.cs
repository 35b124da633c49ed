namespace VEM.Events;

/// <summary>The top's own buttons, in the order of its template.</summary>
public enum SoloRaidEventTopBtnType
{
    MockBattle,
    EnemyDetail,
    Reward,
    Ranking,
    RankingReward,
    Skip,
    BossRelease,
}

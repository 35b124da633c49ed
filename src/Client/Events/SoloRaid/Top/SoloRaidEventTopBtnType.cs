namespace VEM.Events;

/// <summary>The buttons that only a solo raid's main screen has, in the order of its template.</summary>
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

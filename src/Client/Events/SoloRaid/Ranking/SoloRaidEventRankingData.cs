namespace VEM.Events;

/// <summary>The player's rank in the ranking of a stage, and the rewards for the ranks.</summary>
public sealed class SoloRaidEventRankingData(SoloRaidEventRankingEntity ranking, SoloRaidRankingEntity myRanking)
{
    public SoloRaidRankingEntity MyRanking => myRanking;

    /// <summary>The date from which the rewards are handed out.</summary>
    public string AttentionText => ranking.reward_receive_start_date;

    public SoloRaidEventRankingRewardEntity[] RankingRewards => ranking.reward_data;
}

namespace VEM.Events;

/// <summary>Where the player stands in a stage's ranking, and what its bands earn.</summary>
public sealed class SoloRaidEventRankingData(SoloRaidEventRankingEntity ranking, SoloRaidRankingEntity myRanking)
{
    public SoloRaidRankingEntity MyRanking => myRanking;

    /// <summary>From when the rewards are handed out.</summary>
    public string AttentionText => ranking.reward_receive_start_date;

    public SoloRaidEventRankingRewardEntity[] RankingRewards => ranking.reward_data;
}

namespace VEM.Missions;

/// <summary>The reward that the player gets after collecting enough coins in a campaign.</summary>
public sealed class SpecialMissionCompleteRewardModel(SpecialMissionCompleteRewardEntity entity)
{
    /// <summary>The name of the coin's picture.</summary>
    public string IllustId => entity.mission_coin_data.illust_id;
    public int ClearCount => entity.mission_coin_data.have_count;
    public int MaxClearCount => entity.mission_coin_data.need_count;
    public bool IsReceived => entity.is_received.IsSet();
    public bool CanReceive => ClearCount >= MaxClearCount && !IsReceived;

    /// <summary>The reward; null if the server has sent none.</summary>
    public RewardDetail? Reward { get; } = entity.reward_list.Select(RewardDetail.Of).FirstOrDefault();
}

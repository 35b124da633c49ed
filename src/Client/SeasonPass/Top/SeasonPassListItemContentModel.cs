namespace VEM.SeasonPass;

/// <summary>The tracks of a season pass, each with its own rewards.</summary>
public enum SeasonPassContentType
{
    Nomal = 0,
    Premium = 1,
    Special = 2,
}

/// <summary>The reward that one track of a season pass has in one row.</summary>
/// <param name="Point">The points that are needed for the reward.</param>
/// <param name="IsOpen">Whether the player has this track.</param>
/// <param name="StockCount">How many times the player can receive the reward now.</param>
public sealed record SeasonPassListItemContentModel(
    RewardDetail Item,
    int Point,
    bool IsOpen,
    bool IsReceived,
    bool IsLock,
    bool IsLoop,
    int StockCount
)
{
    /// <returns>Null if the track has no reward here.</returns>
    public static SeasonPassListItemContentModel? Of(SeasonPassRewardDataEntity? track, bool isOpen) =>
        track?.reward_list is [var reward, ..]
            ? new(
                RewardDetail.Of(reward) with
                {
                    IsTransformed = true,
                },
                track.need_count,
                isOpen,
                IsReceived: reward.is_received.IsSet(),
                IsLock: reward.is_unlock < 1,
                IsLoop: track.is_loop.IsSet(),
                track.stock_count
            )
            : null;
}

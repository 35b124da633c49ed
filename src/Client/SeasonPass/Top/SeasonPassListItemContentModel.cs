namespace VEM.SeasonPass;

/// <summary>The tracks of a pass.</summary>
public enum SeasonPassContentType
{
    Nomal = 0,
    Premium = 1,
    Special = 2,
}

/// <summary>What one track pays in one row.</summary>
/// <param name="Point">The points that it needs.</param>
/// <param name="IsOpen">The player has its track.</param>
/// <param name="StockCount">How often it is due.</param>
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
    /// <returns>Null where the track pays nothing.</returns>
    public static SeasonPassListItemContentModel? Of(SeasonPassRewardDataEntity? track, bool isOpen) =>
        track?.reward_list is [var reward, ..]
            ? new(
                RewardDetail.Of(reward) with
                {
                    IsTransformed = true,
                },
                track.need_count,
                isOpen,
                IsReceived: reward.is_received > 0,
                IsLock: reward.is_unlock < 1,
                IsLoop: track.is_loop > 0,
                track.stock_count
            )
            : null;
}

namespace VEM.Gacha;

/// <param name="StampCount">The number of stamps that the player has already received on this card.</param>
/// <param name="StampRewardList">One reward for each stamp, in the card's order.</param>
public sealed record GachaStampCardDataModel(int StampCount, RewardDetail[] StampRewardList)
{
    public static GachaStampCardDataModel Of(GachaStampCardDataEntity card) =>
        new(
            card.stamp_count,
            [
                .. card
                    .stamp_list.SelectMany(stamp => stamp.reward_list.Take(1))
                    .Select(reward => RewardDetail.Of(reward) with { IsTransformed = true }),
            ]
        );
}

/*
 * Describes a stamp card as one running count plus a list that gives each numbered stamp its own
 * rewards.
 */
namespace VEM.Network.Domain;

public class GachaStampCardDataEntity
{
    public int gacha_stamp_card_id;

    /// <summary>The stamps collected so far.</summary>
    public int stamp_count;
    public StampDataEntity[] stamp_list = [];
}

public class StampDataEntity
{
    public int stamp_no;
    public RewardItemEntity[] reward_list = [];
}

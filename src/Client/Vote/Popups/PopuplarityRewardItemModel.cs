namespace VEM.Vote;

/// <summary>A reward for a certain number of votes. It is shown without an attribute.</summary>
public sealed class PopuplarityRewardItemModel(PopuplarityRewardEntity entity, int position)
    : RewardListItemModel(RewardDetail.Of(entity) with { AttrType = 0 }, position)
{
    public int NeedCount => entity.need_value;
    public bool IsGet => entity.is_get.IsSet();
}

namespace VEM.Vote;

/// <summary>A reward for having cast so many votes. These are shown without an element.</summary>
public sealed class PopuplarityRewardItemModel(PopuplarityRewardEntity entity, int position)
    : RewardListItemModel(RewardDetail.Of(entity) with { AttrType = 0 }, position)
{
    public int NeedCount => entity.need_value;
    public bool IsGet => entity.is_get > 0;
}

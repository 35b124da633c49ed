namespace VEM.Popup;

/// <summary>One tile of the list.</summary>
/// <param name="remark">A line below the name.</param>
public sealed class PopupRewardListItemModel(RewardDetail reward, int position, string remark) : RewardListItemModel(reward, position)
{
    public string Remark => remark;
}

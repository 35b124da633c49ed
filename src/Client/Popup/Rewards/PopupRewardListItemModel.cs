namespace VEM.Popup;

/// <summary>One reward of the list, in the words of its popup.</summary>
public sealed class PopupRewardListItemModel(RewardDetail reward, int position, RewardWording wording)
    : RewardListItemModel(reward, position)
{
    public RewardWording Wording => wording;
}

/// <param name="Count">It stands at the right; "" where the name holds it.</param>
/// <param name="Remark">A line below the name.</param>
public sealed record RewardWording(string Name, string Count = "", string Remark = "");

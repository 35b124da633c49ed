namespace VEM.Events;

public sealed class PopupEnchantQuestRewardListItemModel(EnchantDropDataModel drop, int position) : PlainListItemModel(position)
{
    public EnchantDropDataModel Drop => drop;

    /// <summary>The reward whose icon a touch tells of.</summary>
    public static RewardDetail Touched(IListModel list, CustomEventData touch) =>
        ((PopupEnchantQuestRewardListItemModel)list.ListItems[touch.Id]).Drop.RewardItem[((CustomGroupItemEventData)touch).Id2];
}

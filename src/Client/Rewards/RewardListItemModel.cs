namespace VEM.Rewards;

/// <summary>A reward as a row of a list. The row's id is its position, because two rewards can have the same id.</summary>
public class RewardListItemModel(RewardDetail reward, int position) : PlainListItemModel(position)
{
    public RewardDetail Reward => reward;
    public override int Type => (int)reward.Type;

    /// <summary>Creates a row for each of the server's records, in their order.</summary>
    public static List<IListItemModel> Rows(IEnumerable<object> records) =>
        [.. records.Select((record, position) => new RewardListItemModel(RewardDetail.Of(record), position))];

    /// <summary>Returns the reward of the touched row.</summary>
    public static RewardDetail Touched(IListModel list, CustomEventData touch) => ((RewardListItemModel)list.ListItems[touch.Id]).Reward;
}

namespace VEM.Items;

/// <summary>What expires soon, and the way to use it before.</summary>
public sealed class PopupItemExpirationWarningModel(PopupLayer layer, int[] buttonIds, string[] seNames, bool autoHide)
    : PopupModel(layer, buttonIds, seNames, autoHide)
{
    public ListModel SubListModel { get; } = new(CustomeEventType.Click);

    /// <summary>Leaves for a gacha.</summary>
    public Func<int, Task> GoToGachaAction { get; private set; } = _ => Task.CompletedTask;

    public void InjectData(HomeNearingExpirationItemDataEntity[] items, Func<int, Task> goToGacha)
    {
        SubListModel.SetListItems([.. items.Select(Row)]);
        GoToGachaAction = goToGacha;
    }

    /// <summary>For what the player is about to get.</summary>
    public void InjectData(IEnumerable<ProductModel.DetailModel> rewards, int selectCount) =>
        SubListModel.SetListItems([.. rewards.Select(reward => Row(reward, selectCount))]);

    static IListItemModel Row(ProductModel.DetailModel detail, int count)
    {
        RewardDetail reward = detail.Reward;
        ItemExpirationWarningListItemModel row = Row(
            new HomeNearingExpirationItemDataEntity
            {
                item_id = reward.Id,
                item_name = reward.Name,
                item_type = (int)reward.Type,
                rarity = reward.Rarity,
                illust_id = reward.IllustId,
                detail = reward.Detail,
                have_count = reward.HaveCount,
                limit_date_text = detail.RemainingTime,
                end_date = reward.UsingPeriod,
            }
        );
        row.Item.SetCount(count);
        return row;
    }

    static ItemExpirationWarningListItemModel Row(HomeNearingExpirationItemDataEntity item)
    {
        var row = new ItemExpirationWarningListItemModel();
        row.InjectData(item);
        return row;
    }

    public override void Dispose()
    {
        SubListModel.Dispose();
        base.Dispose();
    }
}

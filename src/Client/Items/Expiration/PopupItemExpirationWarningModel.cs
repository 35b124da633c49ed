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

    static IListItemModel Row(HomeNearingExpirationItemDataEntity item)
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

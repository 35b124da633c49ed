namespace VEM.Items;

/// <summary>What expires soon. Where the player is asked whether to get it all the same, <see cref="DialogButton.Yes"/> agrees.</summary>
/// <param name="goToGacha">Leaves for the gacha of a ticket that the player wants to use; rows without tickets need none.</param>
public sealed class PopupItemExpirationWarningModel(IEnumerable<ItemExpirationWarningListItemModel> rows, Func<int, Task>? goToGacha = null)
    : PopupQuestionModel
{
    public ListModel SubListModel { get; } = ListOf(rows);

    public Task GoToGacha(int gachaId) => goToGacha?.Invoke(gachaId) ?? Task.CompletedTask;

    static ListModel ListOf(IEnumerable<ItemExpirationWarningListItemModel> rows)
    {
        var list = new ListModel(CustomeEventType.Click);
        list.SetListItems([.. rows]);
        return list;
    }

    public override void Dispose()
    {
        SubListModel.Dispose();
        base.Dispose();
    }
}

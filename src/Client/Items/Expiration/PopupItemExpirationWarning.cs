namespace VEM.Items;

/// <summary>What expires soon. Where the player is asked whether to get it all the same, <see cref="DialogButton.Yes"/> agrees.</summary>
/// <param name="goToGacha">Leaves for the gacha of a ticket that the player wants to use; rows without tickets need none.</param>
public sealed class PopupItemExpirationWarningModel(IEnumerable<ItemExpirationWarningListItemModel> rows, Func<int, Task>? goToGacha = null)
    : PopupQuestionModel
{
    public ListModel SubListModel { get; } = ListOf(rows);

    public Task GoToGachaAction(int gachaId) => goToGacha?.Invoke(gachaId) ?? Task.CompletedTask;

    static ListModel ListOf(IEnumerable<ItemExpirationWarningListItemModel> rows)
    {
        var list = new ListModel(CustomeEventType.Click);
        list.SetListItems([.. rows]);
        return list;
    }
}

[FromTemplate]
public sealed class PopupItemExpirationWarningView : PopupViewBase
{
    ListView listView = null!;

    public Observable<ItemExpirationWarningListItemModel> OnClickRow(RowPart part) =>
        listView.OnClickRow<ItemExpirationWarningListItemModel>(part);

    public override Task UpdateView(IModel model)
    {
        listView.Initialize(((PopupItemExpirationWarningModel)model).SubListModel);
        FitWindow(listView);
        return base.UpdateView(model);
    }
}

/// <summary>Warns of items that expire soon. A touch of one tells more about it; a ticket leads to its gacha.</summary>
public class PopupItemExpirationWarningPresenter(string layout)
    : PopupPresenterBase<PopupItemExpirationWarningModel, PopupItemExpirationWarningView>(layout)
{
    public PopupItemExpirationWarningPresenter()
        : this("Assets/Prefabs/Popup/Home/ExpirationWarning/PopupItemExpirationWarningView.prefab") { }

    protected override Task Setup(PopupItemExpirationWarningModel model, PopupItemExpirationWarningView view)
    {
        On(view.OnClickRow(RowPart.Button), row => model.GoToGachaAction(row.GachaId), Se.Decide);
        On(view.OnClickRow(RowPart.Icon), row => OpenRewardDetail(row.Item), Se.Decide);
        return view.UpdateView(model);
    }
}

namespace VEM.Items;

/// <summary>
/// The items that expire soon. In the shop, the popup also asks whether the player wants them: <see cref="DialogButton.Yes"/> then means
/// yes.
/// </summary>
/// <param name="goToGacha">
/// Opens the gacha of a ticket that the player wants to use. Not needed if there are no tickets among the rows.
/// </param>
public sealed class PopupItemExpirationWarningModel(IEnumerable<ItemExpirationWarningListItemModel> rows, Func<int, Task>? goToGacha = null)
    : PopupQuestionModel
{
    public ListModel SubListModel { get; } = ListOf(rows);
    public override bool IsShownOnce => !IsAskedFor;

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

/// <summary>
/// Warns about items that expire soon. A tap on an icon shows the item's details, and the button of a ticket opens its gacha.
/// </summary>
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

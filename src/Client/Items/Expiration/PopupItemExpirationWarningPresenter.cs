namespace VEM.Items;

/// <summary>Warns of items that expire soon. A touch of one tells more about it; a ticket leads to its gacha.</summary>
public class PopupItemExpirationWarningPresenter(string layout)
    : PopupPresenterBase<PopupItemExpirationWarningModel, PopupItemExpirationWarningView>(layout)
{
    public PopupItemExpirationWarningPresenter()
        : this("Assets/Prefabs/Popup/Home/ExpirationWarning/PopupItemExpirationWarningView.prefab") { }

    protected override Task Setup(PopupItemExpirationWarningModel model, PopupItemExpirationWarningView view)
    {
        On(view.OnClickRow(RowPart.Button), row => model.GoToGacha(row.GachaId), Se.Decide);
        On(view.OnClickRow(RowPart.Icon), row => OpenRewardDetail(row.Item), Se.Decide);
        return view.UpdateView(model);
    }
}

namespace VEM.Items;

/// <summary>Warns of items that expire soon. A touch of one tells more about it; a ticket leads to its gacha.</summary>
public sealed class PopupItemExpirationWarningPresenter : PopupPresenterBase
{
    const string TemplatePath = "Assets/Prefabs/Popup/Home/ExpirationWarning/PopupItemExpirationWarningView.prefab";

    new PopupItemExpirationWarningModel model => (PopupItemExpirationWarningModel)base.model;

    public override async Task<Observable<IPopupData>?> Show(int idx, SceneObject parent, bool immediately = false)
    {
        if (await CreateView<PopupItemExpirationWarningView>(TemplatePath, parent) is not { } warning)
            return null;
        warning.Initialize(new PopupData(idx, 0), model.ButtonIds, model.SeNames);
        warning.UpdateView(model).Forget();
        SubscribeBtn(warning);
        return await base.Show(idx, parent, immediately);
    }

    void SubscribeBtn(PopupItemExpirationWarningView warning) =>
        warning.OnClickList.Take(1).Subscribe(touch => OnClickRow(warning, touch).Forget());

    async Task OnClickRow(PopupItemExpirationWarningView warning, CustomEventData touch)
    {
        GameUtility.PlaySe("SE_2002");
        if (touch.Type == (int)ItemExpirationWarningListItemBtnType.Use)
            await model.GoToGachaAction(touch.Id);
        else
        {
            var row = (ItemExpirationWarningListItemModel)model.SubListModel.GetItem(touch.Id)!;
            await PopupItemDetailPresenter.Open(row.Item, PopupLayer.First, warning.Gone, row.UsingPeriod);
        }
        SubscribeBtn(warning);
    }
}

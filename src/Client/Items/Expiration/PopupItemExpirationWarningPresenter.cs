namespace VEM.Items;

/// <summary>Warns of items that expire soon. A touch of one tells more about it; a ticket leads to its gacha.</summary>
public class PopupItemExpirationWarningPresenter : PopupPresenterBase
{
    protected virtual string TemplatePath => "Assets/Prefabs/Popup/Home/ExpirationWarning/PopupItemExpirationWarningView.prefab";

    new PopupItemExpirationWarningModel model => (PopupItemExpirationWarningModel)base.model;

    public override async Task<Observable<IPopupData>?> Show(int idx, SceneObject parent, bool immediately = false)
    {
        if (await CreateView<PopupItemExpirationWarningView>(TemplatePath, parent) is not { } warning)
            return null;
        warning.Initialize(new PopupData(idx, 0), model.ButtonIds, model.SeNames);
        warning.UpdateView(model).Forget();
        On(warning.OnClickList, OnClickRow, Se.Decide);
        return await base.Show(idx, parent, immediately);
    }

    Task OnClickRow(CustomEventData touch)
    {
        if (touch.Type == (int)ItemExpirationWarningListItemBtnType.Use)
            return model.GoToGachaAction(touch.Id);
        var row = (ItemExpirationWarningListItemModel)model.SubListModel.GetItem(touch.Id)!;
        return OpenRewardDetail(RewardDetail.Of(row.Item) with { Type = RewardType.Item, UsingPeriod = row.UsingPeriod });
    }
}

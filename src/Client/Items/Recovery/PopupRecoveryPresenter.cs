namespace VEM.Items;

/// <summary>Lets the player choose what to refill something with. An icon tells more about its item.</summary>
public abstract class PopupRecoveryPresenter(string templatePath) : PopupPresenterBase
{
    new PopupRecoveryModel model => (PopupRecoveryModel)base.model;

    public override async Task<Observable<IPopupData>?> Show(int idx, SceneObject parent, bool immediately = false)
    {
        if (await CreateView<PopupRecoveryView>(templatePath, parent) is not { } ways)
            return null;
        ways.Initialize(new PopupData(idx, 0), model.ButtonIds, model.SeNames);
        await ways.UpdateView(model);
        On(ways.OnClickUseButton, OnRow, Se.Decide);
        return await base.Show(idx, parent, immediately);
    }

    async Task OnRow(CustomEventData touch)
    {
        if (touch.Type == (int)RowPart.Icon)
        {
            await OpenRewardDetail(((IRecoveryWay)model.Materials.GetItem(touch.Id)!).Item);
            return;
        }
        model.SetSelectItemId(touch.Id);
        Answer((int)PopupRecoveryModel.ButtonType.MaterialSelect);
    }
}

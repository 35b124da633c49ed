namespace VEM.Items;

/// <summary>Lets the player choose what to refill something with. An icon tells more about its item.</summary>
public abstract class PopupRecoveryPresenter(string templatePath) : PopupPresenterBase<PopupRecoveryModel, PopupRecoveryView>(templatePath)
{
    protected override Task Setup(PopupRecoveryModel model, PopupRecoveryView view)
    {
        On(view.OnClickUseButton, touch => OnRow(model, touch), Se.Decide);
        return view.UpdateView(model);
    }

    async Task OnRow(PopupRecoveryModel model, CustomEventData touch)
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

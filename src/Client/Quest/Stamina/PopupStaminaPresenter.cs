namespace VEM.Quest;

/// <summary>Lets the player choose how to refill stamina.</summary>
public sealed class PopupStaminaPresenter : PopupPresenterBase
{
    new PopupStaminaModel model => (PopupStaminaModel)base.model;

    public override async Task<Observable<IPopupData>?> Show(int idx, SceneObject parent, bool immediately = false)
    {
        const string Path = "Assets/Prefabs/Popup/Common/PopupDialogStaminaSelect.prefab";
        if (await CreateView<PopupStaminaView>(Path, parent) is not { } ways)
            return null;
        ways.Initialize(new PopupData(idx, 0), model.ButtonIds, model.SeNames);
        await ways.UpdateView(model);
        On(ways.OnClickUseButton, OnRow, Se.Decide);
        return await base.Show(idx, parent, immediately);
    }

    async Task OnRow(CustomEventData touch)
    {
        if (touch.Type == StaminaListItemView.Icon)
        {
            var item = (IStaminaMaterialModel)model.Materials.GetItem(touch.Id)!;
            await Ask<PopupDialogPresenter>(Dialog(item.ItemName, $"{item.Detail}\n所持数: {item.HasCount}", TextType.CLOSE));
            return;
        }
        model.SetSelectItemId(touch.Id);
        Answer((int)PopupStaminaModel.ButtonType.MaterialSelect);
    }
}

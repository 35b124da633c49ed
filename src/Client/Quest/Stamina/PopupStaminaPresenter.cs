namespace VEM.Quest;

/// <summary>Lets the player choose how to refill stamina.</summary>
public sealed class PopupStaminaPresenter : PopupPresenterBase
{
    IDisposable? rows;

    new PopupStaminaModel model => (PopupStaminaModel)base.model;

    public override async Task<Observable<IPopupData>?> Show(int idx, SceneObject parent, bool immediately = false)
    {
        const string Path = "Assets/Prefabs/Popup/Common/PopupDialogStaminaSelect.prefab";
        if (await CreateView<PopupStaminaView>(Path, parent) is not { } ways)
            return null;
        ways.Initialize(new PopupData(idx, 0), model.ButtonIds, model.SeNames);
        await ways.UpdateView(model);
        rows = ways.OnClickUseButton.Subscribe(touch => OnRow(touch, idx));
        return await base.Show(idx, parent, immediately);
    }

    void OnRow(CustomEventData touch, int idx)
    {
        if (PopupController.IsOpeningPopup)
            return;
        GameUtility.PlaySe("SE_2002");
        if (touch.Type == StaminaListItemView.Icon)
        {
            ShowDetail(touch.Id);
            return;
        }
        // The choice is made: further touches must not change it.
        rows?.Dispose();
        model.SetSelectItemId(touch.Id);
        viewSubject.OnNext(new PopupData(idx, (int)PopupStaminaModel.ButtonType.MaterialSelect));
    }

    void ShowDetail(int itemId)
    {
        var item = (IStaminaMaterialModel)model.Materials.GetItem(itemId)!;
        string text = $"{item.Detail}\n所持数: {item.HasCount}";
        var detail = new PopupDialogModel(PopupLayer.Second, [TextType.CLOSE], item.ItemName, text, [0, 1], true, ["SE_2004", "SE_2004"]);
        PopupController.Show<PopupDialogPresenter>(detail).Forget();
    }
}

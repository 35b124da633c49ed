namespace VEM.Equipment;

/// <summary>
/// The base of sub-screens that list the equipment for one part of the body at a time. The player sets the order and the filter.
/// </summary>
public abstract class EquipPartListPresenter(EquipTopModel model, EquipTopView view, EquipRootModel parentModel)
    : EquipPresenterBase(model, view, parentModel)
{
    protected EquipSubListModel Rows => model.SubListModel;

    protected void SubscribeParts(EquipPartListView parts, Action<EquipDataModel> choose, Action<EquipPartType> switchPart)
    {
        On(parts.List.OnClick, touch => choose(Rows[touch.Id].EquipData), Se.Select);
        On(parts.List.OnHold_S, touch => OpenEquipDetailPopup(Rows[touch.Id].EquipData.Id));
        On(parts.OnClickTab, switchPart, Se.Select);
        On(parts.OnClickSort, ChooseSettings, Se.Select);
        On(parts.OnClickOrder, Reverse, Se.Select);
        On(view.OnClearFilter, ClearFilter, Se.Select);
    }

    /// <summary>Creates the rows again with the current settings.</summary>
    protected abstract void Arrange();

    protected abstract void UpdateList();

    protected virtual void UpdateSelect(EquipDataModel? piece)
    {
        Rows.Mark(piece is null ? [] : [piece]);
        ShowStatus(piece);
        UpdateList();
    }

    protected void UpdateNotHaveText()
    {
        EquipPartType part = parentModel.CurrentPartType;
        view.SetNotHaveText(model.GetNotHaveText(part), model.IsFilteredOut(part));
    }

    async Task ChooseSettings()
    {
        if (await ShowFillterPopup())
            ShowAnew();
    }

    void ClearFilter()
    {
        Keep(model.Settings with { Filter = EquipListUtility.NoFilter });
        ShowAnew();
    }

    void ShowAnew()
    {
        Arrange();
        UpdateSelect(Rows.Find(parentModel.SelectEquip)?.EquipData);
    }

    /// <summary>Reverses the order. The selected piece stays in the status window, although its row is no longer marked.</summary>
    void Reverse()
    {
        OrderButtonAction();
        Arrange();
        UpdateList();
    }
}

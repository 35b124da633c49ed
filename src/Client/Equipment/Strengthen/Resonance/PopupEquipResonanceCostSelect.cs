namespace VEM.Equipment;

/// <summary>Lets the player fill the places of a resonance from the list of candidates.</summary>
public sealed class PopupEquipResonanceCostSelectPresenter()
    : PopupPresenterBase<PopupEquipResonanceCostSelectModel, PopupEquipResonanceCostSelectView>(
        "Assets/Prefabs/Popup/Equip/Strengthen/PopupEquipResonanceCostSelect.prefab"
    )
{
    protected override Task Setup(PopupEquipResonanceCostSelectModel model, PopupEquipResonanceCostSelectView view)
    {
        EquipCandidates candidates = model.Candidates;
        view.Show(model);
        On(view.Slots.OnClickFilled, place => Toggle(candidates.ChosenRows[place]), Se.Select);
        On(view.List.OnClick, touch => Toggle(candidates.Rows[touch.Id]), Se.Select);
        On(view.List.OnHold_S, touch => OpenRewardDetail(candidates.DetailOf(candidates.Rows[touch.Id])), Se.Select);
        return Task.CompletedTask;

        void Toggle(EquipSubListItemModel row)
        {
            if (row.EquipData.IsLock)
            {
                OpenSimplePopup(EquipCandidates.LockedNote);
                return;
            }
            candidates.Toggle(row, most: model.NeedCount);
            view.ShowChoice(model);
        }
    }
}

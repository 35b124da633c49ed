namespace VEM.Equipment;

/// <param name="candidates">
/// The possible materials. The popup changes which are chosen, so the caller must restore the previous choice unless the answer is yes.
/// </param>
public sealed class PopupEquipResonanceCostSelectModel(EquipCandidates candidates, int needCount) : PopupQuestionModel
{
    public EquipCandidates Candidates => candidates;
    public int NeedCount => needCount;
}

[FromTemplate]
public sealed class PopupEquipResonanceCostSelectView : PopupViewBase
{
    SceneObject noneTextRoot = null!;

    [FromTemplate]
    public EquipMaterialSlots Slots { get; private set; } = null!;

    [FromTemplate]
    public ListView List { get; private set; } = null!;

    public void Show(PopupEquipResonanceCostSelectModel model)
    {
        List.Initialize(model.Candidates.Rows);
        bool isEmpty = model.Candidates.Rows.ListItems.Count == 0;
        noneTextRoot.SetActive(isEmpty);
        if (!isEmpty)
            FitWindow(List);
        ShowChoice(model);
    }

    public void ShowChoice(PopupEquipResonanceCostSelectModel model)
    {
        Slots.Show(model.Candidates.Chosen, places: model.NeedCount);
        List.UpdateView(model.Candidates.Rows);
    }
}

/// <summary>Lets the player choose the materials for a resonance.</summary>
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
        On(view.List.OnClick.WithoutDoubles(), touch => Toggle(candidates.Rows[touch.Id]), Se.Select);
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

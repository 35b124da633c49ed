namespace VEM.Equipment;

public sealed class PopupEquipResonanceCostSelectView : PopupViewBase
{
    [FromTemplate]
    SceneObject noneTextRoot = null!;

    [FromTemplate]
    public EquipMaterialSlots Slots { get; private set; } = null!;

    [FromTemplate]
    public ListView List { get; private set; } = null!;

    public void Show(PopupEquipResonanceCostSelectModel model)
    {
        List.Initialize(model.Candidates.Rows);
        noneTextRoot.SetActive(model.Candidates.Rows.ListItems.Count == 0);
        ShowChoice(model);
    }

    public void ShowChoice(PopupEquipResonanceCostSelectModel model)
    {
        Slots.Show(model.Candidates.Chosen, places: model.NeedCount);
        List.UpdateView(model.Candidates.Rows);
    }
}

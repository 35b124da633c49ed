namespace VEM.Equipment;

[FromTemplate]
public sealed class EquipResonanceView : Component
{
    VEMTextLabel beforeResonanceCountText = null!;
    VEMTextLabel afterResonanceCountText = null!;
    SceneObject costRoot = null!;
    SceneObject noneTextRoot = null!;
    CostListView costItem = null!;
    VEMTextLabel costItemNameText = null!;
    ButtonWrapper resonanceButton = null!;

    [FromTemplate]
    public EquipMaterialSlots Slots { get; private set; } = null!;

    public Observable<RewardDetail> OnClickItemIcon => costItem.OnClickItem;
    public Observable<Unit> OnClickResonance => resonanceButton.OnClick;

    public void Show(int count, EquipResonanceDataModel data)
    {
        beforeResonanceCountText.SetText($"{count}");
        afterResonanceCountText.SetText($"{data.Next?.resonance_count ?? count}");
        costRoot.SetActive(data.Next is not null);
        noneTextRoot.SetActive(data.Next is null);
        if (data.Next is null)
            return;
        costItem.Show([data.CostItem]);
        costItemNameText.SetText(data.CostItem.Detail.Name);
        Slots.Show(data.Candidates.Chosen, places: data.NeedEquipCount);
        // A grey button still reacts: it tells the player what is missing.
        resonanceButton.SetGrayOut(data.Lack is not null);
    }
}

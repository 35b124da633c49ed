namespace VEM.Equipment;

/// <summary>The piece before and after the awakening, and the cost.</summary>
[FromTemplate]
public sealed class EquipAwakeView : Component
{
    EquipCommonIconView beforeIcon = null!;
    EquipCommonIconView afterIcon = null!;
    CostListView costs = null!;
    ButtonWrapper questButton = null!;
    ButtonWrapper awakeButton = null!;

    public Observable<RewardDetail> OnClickItemIcon => costs.OnClickItem;
    public Observable<Unit> OnClickQuest => questButton.OnClick;
    public Observable<Unit> OnClickAwake => awakeButton.OnClick;

    public void Show(EquipDataModel piece, EquipAwakeDataModel data)
    {
        EquipDataModel shown = piece.Copy();
        shown.NoticeCanEquipAwake = false;
        shown.IsLock = false;
        shown.EquippedUnit = EquippedUnit.Nobody;
        beforeIcon.Show(shown).Forget();
        shown.IsEquipAwake = true;
        afterIcon.Show(shown).Forget();
        costs.Show(data.MaterialModels);
        awakeButton.UpdateInteractable(data.CanAwake);
    }
}

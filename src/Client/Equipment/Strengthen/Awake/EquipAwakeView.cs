namespace VEM.Equipment;

/// <summary>The piece as it is and as it will be, and what lies between.</summary>
public sealed class EquipAwakeView : Component
{
    [FromTemplate]
    EquipCommonIconView beforeIcon = null!;

    [FromTemplate]
    EquipCommonIconView afterIcon = null!;

    [FromTemplate]
    CostListView costs = null!;

    [FromTemplate]
    ButtonWrapper questButton = null!;

    [FromTemplate]
    ButtonWrapper awakeButton = null!;

    public Observable<RewardDetail> OnClickItemIcon => costs.OnClickItem;
    public Observable<Unit> OnClickQuest => questButton.OnClick;
    public Observable<Unit> OnClickAwake => awakeButton.OnClick;

    public void Show(EquipDataModel piece, EquipAwakeDataModel data)
    {
        EquipDataModel shown = piece.Copy();
        (shown.NoticeCanEquipAwake, shown.IsLock, shown.EquippedUnit) = (false, false, EquippedUnit.Nobody);
        beforeIcon.Show(shown).Forget();
        shown.IsEquipAwake = true;
        afterIcon.Show(shown).Forget();
        costs.Show(data.MaterialModels);
        awakeButton.UpdateInteractable(data.CanAwake);
    }
}

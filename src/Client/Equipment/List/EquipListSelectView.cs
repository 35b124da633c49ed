namespace VEM.Equipment;

/// <summary>The equipment for one part of the body, with a button to buy more slots, and one that opens the smithy.</summary>
[FromTemplate]
public sealed class EquipListSelectView : EquipPartListView
{
    VEMTextLabel haveCountText = null!;
    ButtonWrapper haveExpansionButton = null!;
    ButtonWrapper strengthenButton = null!;

    public Observable<Unit> OnClickExpansion => haveExpansionButton.OnClick;
    public Observable<Unit> OnClickStrengthen => strengthenButton.OnClick;

    public override void Initialize()
    {
        base.Initialize();
        haveExpansionButton.Initialize();
        strengthenButton.Initialize();
    }

    public void UpdateHaveCount(int current, int max, bool canExpand)
    {
        haveCountText.SetText($"{current}/{max}");
        haveExpansionButton.UpdateInteractable(canExpand);
    }

    public void SetStrengButtonInteractable(bool value) => strengthenButton.UpdateInteractable(value);
}

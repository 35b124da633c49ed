/*
 * Shows a unit's equipment on buttons for the parts of the body and turns presses on them into
 * streams of parts. Awake stores each part as the id of its button, and OnClickEquip and
 * OnHoldEquip cast that id back, so both streams depend on Awake having run. UpdateView redraws
 * the page for a unit.
 */
namespace VEM.Equipment;

/// <summary>The page of the tab for a character's equipment.</summary>
[FromTemplate]
public sealed class CharaDetailEquipView : Component
{
    public const string Template = "Assets/Prefabs/View/Equip/Wearing/CharaDetailEquipView.prefab";

    CharaDetailEquip[] m_EquipInfo = [];

    /// <summary>One button for each part of the body.</summary>
    CustomEventView[] BtnEquips = [];

    ButtonWrapper BtnAllOut = null!;
    ButtonWrapper BtnAuto = null!;
    ButtonWrapper BtnToStrengthen = null!;
    ButtonWrapper BtnToShop = null!;

    public Observable<EquipPartType> OnClickEquip =>
        BtnEquips.Select(slot => slot.OnClick).Merge().Select(touch => (EquipPartType)touch.Id);
    public Observable<EquipPartType> OnHoldEquip =>
        BtnEquips.Select(slot => slot.OnHold_S).Merge().Select(touch => (EquipPartType)touch.Id);
    public Observable<Unit> OnClickAllOut => BtnAllOut.OnClick;
    public Observable<Unit> OnClickAuto => BtnAuto.OnClick;
    public Observable<Unit> OnClickToStrengthen => BtnToStrengthen.OnClick;
    public Observable<Unit> OnClickToShop => BtnToShop.OnClick;

    protected override void Awake()
    {
        // Zip pairs by position and stops at the shorter side, so the buttons must be in the order
        // of EquipChoices.Parts.
        foreach ((CustomEventView slot, EquipPartType part) in BtnEquips.Zip(EquipChoices.Parts))
        {
            slot.Initialize(CustomeEventType.Click, CustomeEventType.Hold_S);
            slot.UpdateView((int)part, type: 0);
        }
    }

    public void UpdateView(UnitModel unit)
    {
        CharaDetailEquip.ShowAll(m_EquipInfo, unit);
        BtnAllOut.UpdateInteractable(unit.Equips.Count > 0);
        // Without a product id above 0 the shop button is hidden, while BtnAllOut only stops being
        // interactable when nothing is worn.
        BtnToShop.Object.SetActive(unit.ExclusiveEquipShopData.product_id > 0);
    }
}

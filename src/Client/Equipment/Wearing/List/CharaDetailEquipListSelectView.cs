namespace VEM.Equipment;

/// <summary>
/// The panel on which a character's equipment is chosen. It shows the character, her three slots and her power, and below them the
/// equipment for one part of the body.
/// </summary>
[FromTemplate]
public sealed class CharaDetailEquipListSelectView : Component
{
    public const string Template = "Assets/Prefabs/View/Equip/Wearing/CharaDetailEquipListSelectView.prefab";
    const float JumpSeconds = 0.35f;
    const float JumpScale = 1.35f;

    CommonIconView m_CharacterIcon = null!;
    VEMTextLabel m_CharaNickName = null!;
    VEMTextLabel m_CaraName = null!;
    VEMTextLabel m_Power = null!;
    VEMTextLabel powerRise = null!;
    VEMTextLabel powerFall = null!;

    /// <summary>One icon for each part of the body. The next two arrays have the same order.</summary>
    EquipCommonIconView[] m_EquipIcons = [];

    ButtonWrapper[] m_PlusButtons = [];
    SceneObject[] selectCursors = [];
    ArrowButtonView arrows = null!;
    ButtonWrapper cancelButton = null!;
    ButtonWrapper acceptButton = null!;

    [FromTemplate]
    public EquipPartListView SelectView { get; private set; } = null!;

    public Observable<EquipPartType> OnClickSlot =>
        m_PlusButtons.Zip(EquipChoices.Parts, (slot, part) => slot.OnClick.WithoutDoubles().Select(_ => part)).Merge();

    /// <summary>Raised with -1 for the left arrow, and with 1 for the right one.</summary>
    public Observable<int> OnClickArrow => arrows.OnClick;
    public Observable<Unit> OnClickCancel => cancelButton.OnClick;
    public Observable<Unit> OnClickAccept => acceptButton.OnClick;

    public void Initialize(bool hasArrows)
    {
        SelectView.Initialize();
        arrows.SetActiveArrow(hasArrows);
    }

    public void SetChara(UnitModel unit)
    {
        m_CharaNickName.SetText(unit.NickName);
        m_CaraName.SetText(unit.Name);
        m_CharacterIcon
            .UpdateIcon(
                unit.Picture.GetThumbPath(CharaThumbType.ICON_L),
                unit.GetIdValue(),
                (int)ItemType.Chara,
                unit.Rarity,
                isCommon: false
            )
            .Forget();
        m_CharacterIcon.UpdateAttribute(unit.Attribute);
        m_CharacterIcon.UpdateRarity(unit.Rarity, unit.MaxRarity);
        m_CharacterIcon.UpdateRoleImage(unit.Role);
    }

    public void UpdateEquipSelect(EquipPartType current)
    {
        SelectView.UpdateTab(current);
        foreach ((SceneObject cursor, EquipPartType part) in selectCursors.Zip(EquipChoices.Parts))
            cursor.SetActive(part == current);
    }

    public void UpdateSet(CharaDetailEquipListSelectModel set)
    {
        foreach ((EquipCommonIconView icon, EquipPartType part) in m_EquipIcons.Zip(EquipChoices.Parts))
        {
            icon.Object.SetActive(set[part] is not null);
            if (set[part] is not { } piece)
                continue;
            icon.Show(piece).Forget();
            icon.UpdateHasReceived(false);
        }
        int power = set.Power();
        int gain = power - set.Unit.Power;
        m_Power.SetText($"{power}");
        powerRise.SetTextOrHide(gain > 0 ? $"+{gain}" : "");
        powerFall.SetTextOrHide(gain < 0 ? $"{gain}" : "");
    }

    /// <summary>Animates the slot that has received a piece, and the power.</summary>
    public void Jump(EquipPartType part)
    {
        foreach (SceneObject jumping in (SceneObject[])[m_PlusButtons[part - EquipPartType.Weapon].Object, m_Power.Object])
            UIUtility.Scale(jumping, JumpSeconds, JumpScale, 1, easeType: Ease.OutBack);
    }
}

namespace VEM.Equipment;

/// <summary>The icon of a piece of equipment, with marks for its growth and its state.</summary>
/// <remarks>The mark that means "received" on other icons means here that a character wears the piece.</remarks>
[FromTemplate]
public sealed class EquipCommonIconView : CommonIconView
{
    const int Stars = (int)EquipRarity.Star3;

    SceneObject SelectedIconRoot = null!;
    SceneObject CheckMark = null!;
    VEMTextLabel LimitText = null!;
    SceneObject SpecialWeaponIconRoot = null!;
    SceneObject LockIconRoot = null!;
    SceneObject countTextContent = null!;
    SceneObject awakeFrame = null!;
    RarityView awakeRarity = null!;
    SceneObject awakeTextRoot = null!;
    SceneObject resonanceBadge = null!;
    VEMTextLabel resonanceText = null!;

    /// <summary>
    /// Shows a piece with all its marks. Only the picture is loaded later, so an icon that is reused never shows anything of the previous
    /// piece.
    /// </summary>
    /// <param name="figure">The list's sort type. If it is a parameter, the icon shows that value instead of the level.</param>
    public Task Show(EquipDataModel piece, EquipSortType figure = EquipSortType.Level)
    {
        EquipParameterType? parameter = EquipOrder.Of(figure)?.Parameter;
        UpdateCountTitleText(EquipListUtility.GetEquipSortTypeIconText(parameter is null ? EquipSortType.Level : figure));
        int value = parameter is { } type ? piece.ValueOf(type) : piece.EquipLevel;
        // Equipment reduces the wait, so the value is shown with the opposite sign, as in the status window.
        UpdateCountText($"{(parameter == EquipParameterType.WAIT ? -value : value)}");
        ShowMarks(piece);
        string path = EquipListUtility.GetEquipIconPath(CharaThumbType.ICON_L, piece.EquipIllustId);
        return UpdateIcon(path, piece.Id, 0, piece.EquipRarity, isCommon: false);
    }

    /// <summary>
    /// Shows an item that can be used as material instead of a piece of equipment. The item's illustration id is the whole path of its
    /// picture.
    /// </summary>
    public Task ShowMaterial(EquipDataModel item)
    {
        UpdateCountTitleText("");
        UpdateCountText("");
        ShowMarks(item);
        return UpdateIcon(item.EquipIllustId, item.Id, 0, item.EquipRarity, isCommon: false);
    }

    void ShowMarks(EquipDataModel piece)
    {
        UpdateRarity(piece.EquipRarity, piece.IsEquipAwake);
        SetPlus(piece.LimitBreakCount, piece.ResonanceCount, piece.IsEquipAwake);
        UpdateEquipType((int)piece.EquipPart, (int)piece.EquipType);
        UpdateHasReceived(piece.IsWorn);
        SetLock(piece.IsLock);
        SetSpecialWeapon(piece.IsSpFlg);
        SetAwakeTextRoot(piece.NoticeCanEquipAwake);
        awakeFrame.SetActive(piece.IsEquipAwake);
    }

    /// <summary>Shows the stars. An awakened piece has different ones.</summary>
    public void UpdateRarity(int rarity, bool isAwake)
    {
        UpdateRarity(isAwake ? 0 : rarity, Stars);
        awakeRarity.UpdateRarity(isAwake ? rarity : 0, Stars, isForceActive: false);
    }

    /// <summary>Shows the number of limit breaks or, for an awakened piece, the number of resonances.</summary>
    public void SetPlus(int plus, int resonancePlus, bool isAwake)
    {
        LimitText.SetTextOrHide(plus > 0 && !isAwake ? $"+{plus}" : "");
        resonanceBadge.SetActive(resonancePlus > 0);
        resonanceText.SetText($"{resonancePlus}");
    }

    public void SetSelected(bool isSelect) => SelectedIconRoot.SetActive(isSelect);

    public void SetCheckMark(bool isCheck)
    {
        CheckMark.SetActive(isCheck);
        GrayOut(isCheck);
    }

    public void SetLock(bool isLock) => LockIconRoot.SetActive(isLock);

    public void SetSpecialWeapon(bool isSpecialWeapon) => SpecialWeaponIconRoot.SetActive(isSpecialWeapon);

    public void SetAwakeTextRoot(bool canAwake) => awakeTextRoot.SetActive(canAwake);

    public void GrayOut(bool isOut) => icon.Object.GetInChildren<ChangeColorChildren>()!.GrayOut(isOut);

    /// <summary>Sets whether the icon reacts to touches. Unlike the base method, this never makes it grey.</summary>
    public void UpdateClickInteractable(bool interactable)
    {
        UpdateInteractable(interactable);
        GrayOut(isOut: false);
    }

    public override void UpdateCountText(string? text)
    {
        base.UpdateCountText(text);
        countTextContent.SetActive(!string.IsNullOrEmpty(text));
    }

    public override void UpdateToBlank()
    {
        ShowMarks(new EquipDataModel());
        UpdateCountTitleText("");
        base.UpdateToBlank();
    }
}

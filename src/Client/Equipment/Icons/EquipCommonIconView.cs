namespace VEM.Equipment;

/// <summary>The icon of a piece of equipment, with the marks of its growth and of its state.</summary>
/// <remarks>The mark that other icons show for "received" says here that the piece is worn.</remarks>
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
    /// Shows a piece with all that it says of itself. Only the picture comes later, so an icon that is used again meanwhile
    /// never shows anything of the piece before.
    /// </summary>
    /// <param name="figure">The order of the list: where that is by a parameter, the icon shows it in place of the level.</param>
    public Task Show(EquipDataModel piece, EquipSortType figure = EquipSortType.Level)
    {
        EquipParameterType? parameter = EquipOrder.Of(figure)?.Parameter;
        UpdateCountTitleText(EquipListUtility.GetEquipSortTypeIconText(parameter is null ? EquipSortType.Level : figure));
        int value = parameter is { } type ? piece.ValueOf(type) : piece.EquipLevel;
        // A piece's wait is taken off its wearer's, and its status says so too.
        UpdateCountText($"{(parameter == EquipParameterType.WAIT ? -value : value)}");
        ShowMarks(piece);
        string path = EquipListUtility.GetEquipIconPath(CharaThumbType.ICON_L, piece.EquipIllustId);
        return UpdateIcon(path, piece.Id, 0, piece.EquipRarity, isCommon: false);
    }

    /// <summary>Shows an item that stands in for a piece; its illustration is the whole path of its picture.</summary>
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

    /// <summary>An awakened piece has stars of its own.</summary>
    public void UpdateRarity(int rarity, bool isAwake)
    {
        UpdateRarity(isAwake ? 0 : rarity, Stars);
        awakeRarity.UpdateRarity(isAwake ? rarity : 0, Stars, isForceActive: false);
    }

    /// <summary>Limit breaks show until the piece awakens, resonances from then on.</summary>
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

    /// <summary>Stops the touches without greying the icon.</summary>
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

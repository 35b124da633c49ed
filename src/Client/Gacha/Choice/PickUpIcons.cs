namespace VEM.Gacha;

/// <summary>Shows pick-up characters as icons, without stars and texts.</summary>
static class PickUpIcons
{
    public static void ShowCandidate(this CommonIconView icon, UnitModel unit)
    {
        icon.UpdateCountText("");
        icon.UpdateRarity(0, 0);
        icon.UpdateIcon(unit.Picture.GetThumbPath(CharaThumbType.ICON_L), unit.GetIdValue(), type: 0, unit.Rarity, isCommon: false)
            .Forget();
    }

    /// <param name="count">The number of slots to show. Slots without a character are blank.</param>
    public static void ShowChoice(this CommonIconView[] slots, IReadOnlyList<UnitModel> chosen, int count)
    {
        foreach (var (i, slot) in slots.Index())
        {
            slot.Object.SetActive(i < count);
            slot.SetEnableAddIcon(i >= chosen.Count);
            if (i < chosen.Count)
                slot.ShowCandidate(chosen[i]);
            else
                slot.UpdateToBlank();
        }
    }
}

namespace VEM.Quest;

public static class DailySkipSisterIcons
{
    /// <summary>Shows sisters in the slots, from the first one on. The other slots stay empty.</summary>
    public static void ShowSisters(this CommonIconView[] slots, IEnumerable<DailySkipSisterListEntity> sisters)
    {
        foreach ((int place, CommonIconView slot) in slots.Index())
            slot.ShowSister(sisters.ElementAtOrDefault(place));
    }

    public static void ShowSister(this CommonIconView icon, DailySkipSisterListEntity? sister)
    {
        icon.UpdateToBlank();
        if (sister is null)
            return;
        string face = TeamSisterUtility.GetPath(
            sister.unit_illust_id,
            CharaThumbType.ICON_L,
            CharaViewType.Battle,
            CharaThumbPattern.Default
        );
        icon.UpdateIcon(face, sister.sister_unit_id, (int)ItemType.Sister, SisterModel.Rarity, isCommon: false).Forget();
    }
}

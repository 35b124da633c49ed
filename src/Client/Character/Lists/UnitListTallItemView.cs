namespace VEM.Character;

/// <summary>The tall card of the roster and the picture book. A sister's has neither stars nor power.</summary>
[FromTemplate]
public sealed class UnitListTallItemView : RosterItemViewBase
{
    TallIconView icon = null!;

    /// <summary>What the list is sorted by.</summary>
    VEMTextLabel sortText = null!;

    /// <summary>The player can pay for one of her steps now.</summary>
    SceneObject canGrow = null!;

    protected override CommonIconView Icon => icon;

    public void UpdateElementsHide() => icon.UpdateElementsHide();

    public void UpdateNotice(bool notice) => icon.SetNotice(notice);

    protected override string PictureOf(RosterEntry entry) =>
        entry is SisterModel ? entry.Picture.GetSisterThumbPath(CharaThumbType.SD_ICON) : entry.Picture.GetThumbPath(CharaThumbType.TALL_B);

    protected override void DrawMarks(RosterEntry? entry)
    {
        var unit = entry as UnitModel;
        icon.UpdateNickNameText(unit?.NickName ?? (entry as SisterModel)?.SisterName);
        icon.UpdateNameText(entry?.Name);
        icon.UpdatePowerText($"{unit?.Power}");
        icon.UpdateCampImage(entry?.Union ?? 0);
        icon.UpdateColorRate(unit?.ColorRate ?? 1);
        UpdateNotice(entry?.NoticeFlg == true);
        // Every card tells her power, and only the player's own have other figures.
        sortText.SetTextOrHide(
            unit is { U_UnitId: > 0, SortType: not UnitSortType.Power }
                ? $"<size=-5>{unit.GetStatusTitleBySortType()}</size> {unit.GetStatusValueBySortType()}"
                : ""
        );
        canGrow.SetActive(unit is not null && Enum.GetValues<CharaDetailTabType>().Any(tab => CharaDetailUtility.HasBadge(tab, unit)));
    }
}

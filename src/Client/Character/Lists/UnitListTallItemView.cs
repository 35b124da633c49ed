namespace VEM.Character;

/// <summary>The tall card of a character or a sister in the roster. Sisters have neither stars nor power.</summary>
[FromTemplate]
public sealed class UnitListTallItemView : RosterItemViewBase
{
    TallIconView icon = null!;

    /// <summary>The value by which the list is sorted.</summary>
    VEMTextLabel sortText = null!;

    /// <summary>The mark which shows that the player can pay for one of the character's next steps of growth.</summary>
    SceneObject growthMark = null!;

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
        // Don't repeat the power, which the character's card always shows. Characters that the player doesn't own have no other values.
        sortText.SetTextOrHide(
            unit is { U_UnitId: > 0, SortType: not UnitSortType.Power }
                ? $"<size=-5>{unit.GetStatusTitleBySortType()}</size> {unit.GetStatusValueBySortType()}"
                : ""
        );
        growthMark.SetActive(unit is not null && Enum.GetValues<CharaDetailTabType>().Any(tab => CharaDetailUtility.HasBadge(tab, unit)));
    }
}

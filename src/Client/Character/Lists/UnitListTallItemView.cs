namespace VEM.Character;

/// <summary>The tall card of the roster and the picture book. A sister's has neither stars nor power.</summary>
public sealed class UnitListTallItemView : RosterItemViewBase
{
    [FromTemplate]
    TallIconView icon = null!;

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
    }
}

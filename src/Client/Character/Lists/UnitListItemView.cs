namespace VEM.Character;

/// <summary>
/// The square cell of the lists from which a team is chosen. An entry that can't be chosen is dimmed, and the cell shows the reason.
/// </summary>
[FromTemplate]
public class UnitListItemView : RosterItemViewBase
{
    static readonly SKColor dim = new(128, 128, 128);

    CommonIconView icon = null!;

    /// <summary>The part of the cell that is dimmed. The name and the reason are outside it.</summary>
    CanvasGroup face = null!;

    VEMTextLabel statusTitle = null!;
    VEMTextLabel statusValue = null!;

    [FromTemplate(Optional = true)]
    VEMTextLabel? charaName;

    [FromTemplate(Optional = true)]
    SceneObject? assigned;

    [FromTemplate(Optional = true)]
    SceneObject? changeTarget;

    SceneObject UsedText = null!;
    SceneObject prohibitedText = null!;

    [FromTemplate(Optional = true)]
    SceneObject? unowned;

    TeamTopCharaTheme themeEffRoot = null!;
    SceneObject effectValueObject = null!;
    VEMTextLabel effectValueText = null!;

    /// <summary>The cursor's parent. It is outside <see cref="face"/>, so that the cursor is never dimmed.</summary>
    SceneObject cursorRoot = null!;

    public bool IsGray => face.Tint == dim;

    protected override CommonIconView Icon => icon;

    public SceneObject GetSelectCursorRoot() => cursorRoot;

    protected override string PictureOf(RosterEntry entry) =>
        entry is SisterModel ? entry.Picture.GetSisterThumbPath(CharaThumbType.ICON_L) : entry.Picture.GetThumbPath(CharaThumbType.ICON_L);

    protected virtual bool WearsRentalMark(RosterEntry? entry) =>
        entry is UnitModel { IsRental: true, Assigned: true, ChangeTarget: true } or SisterModel { IsRental: true, IsSelectList: false };

    /// <summary>Returns whether the entry is dimmed because it is already in the team.</summary>
    protected virtual bool IsTaken(RosterEntry? entry) => entry is { Assigned: true } or { ChangeTarget: true };

    protected override void DrawMarks(RosterEntry? entry)
    {
        var unit = entry as UnitModel;
        charaName?.SetText(entry?.Name ?? "");
        statusTitle.SetText(unit?.GetStatusTitleBySortType() ?? "");
        statusValue.SetText(unit?.GetStatusValueBySortType() ?? "");
        icon.UpdateCampImage(unit?.Union ?? 0);
        icon.SetRentalMarkEnable(WearsRentalMark(entry));
        icon.SetRentalLimitText((entry as SisterModel)?.RentalLimitText);
        cursorRoot.SetActive(entry?.IsSelect == true);
        DrawBonus(unit?.ShownEffectRate ?? entry?.EffectRate ?? 0, unit?.ThemeEventBuffList);
        DrawHindrances(entry);
    }

    /// <summary>Shows the bonus of an event or, if there is none, the icons for the bonuses of a theme event.</summary>
    void DrawBonus(int rate, IEnumerable<ThemeEventBuffEntity>? theme)
    {
        effectValueObject.SetActive(rate > 0);
        effectValueText.SetText($"{rate}%");
        if (rate > 0)
            themeEffRoot.Hide();
        else
            themeEffRoot.SetEffect(theme);
    }

    void DrawHindrances(RosterEntry? entry)
    {
        bool isMissing = entry is IMaybeOwned { IsHave: false };
        bool isProhibited = entry is UnitModel { IsProhibited: true };
        assigned?.SetActive(entry is { Assigned: true, ChangeTarget: false });
        changeTarget?.SetActive(entry is { ChangeTarget: true });
        UsedText.SetActive(entry is { IsUsed: true });
        prohibitedText.SetActive(isProhibited);
        unowned?.SetActive(isMissing);
        face.Tint = isMissing || isProhibited || IsTaken(entry) || entry is { IsUsed: true } ? dim : SKColors.White;
    }
}

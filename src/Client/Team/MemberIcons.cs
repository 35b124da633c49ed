namespace VEM.Team;

public static class MemberIcons
{
    /// <summary>Shows the face and the marks of a character or a sister; for null, an empty place.</summary>
    public static void ShowMember(this CommonIconView icon, RosterEntry? member)
    {
        if (member is null or SisterModel { IllustId: 0 })
        {
            icon.UpdateToBlank();
            return;
        }
        var unit = member as UnitModel;
        string face = unit?.Picture.GetThumbPath(CharaThumbType.ICON_L) ?? member.Picture.GetSisterThumbPath(CharaThumbType.ICON_L);
        icon.UpdateIcon(face, member.GetIdValue(), (int)ItemType.Chara, unit?.Rarity ?? SisterModel.Rarity, isCommon: false).Forget();
        icon.UpdateAttribute(member.Attribute);
        icon.UpdateRoleImage(member.Role);
        icon.UpdateCampImage(unit?.Union ?? 0);
        icon.UpdateRarity(unit?.Rarity ?? 0, unit?.MaxRarity ?? 0);
        icon.UpdateCoreLvIcon(unit?.CoreLv ?? 0);
    }
}

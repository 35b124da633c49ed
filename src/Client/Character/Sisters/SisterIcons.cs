namespace VEM.Character;

public static class SisterIcons
{
    /// <summary>Shows a sister with her attribute and her role, or an empty place.</summary>
    public static Task UpdateSister(this CommonIconView icon, SisterModel sister)
    {
        if (sister.IllustId == 0)
        {
            icon.UpdateToBlank();
            return Task.CompletedTask;
        }
        icon.UpdateAttribute(sister.Attribute);
        icon.UpdateRoleImage(sister.Role);
        string path = sister.Picture.GetSisterThumbPath(CharaThumbType.ICON_L);
        return icon.UpdateIcon(path, sister.GetIdValue(), sister.Type, SisterModel.Rarity, isCommon: false);
    }
}

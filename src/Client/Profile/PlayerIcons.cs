namespace VEM.Profile;

/// <summary>Shows players as icons: their favourite character in a frame.</summary>
public static class PlayerIcons
{
    /// <summary>Shows the icon of a player. Values that the model doesn't contain are left out.</summary>
    public static Task UpdatePlayer(this CommonIconView icon, ProfilePreviewIconModel player)
    {
        UnitModel unit = player.UnitModel;
        icon.UpdateRarity(0, 0);
        icon.UpdateAttribute(unit.Attribute);
        icon.UpdateCountText(unit.LvLimitCount > 0 ? $"{unit.LvLimitCount}" : "");
        return Task.WhenAll(
            icon.UpdateIcon(unit.Picture.GetThumbPath(CharaThumbType.ICON_L), unit.GetIdValue(), type: 0, unit.Rarity, isCommon: false),
            icon.UpdateIconFrameView(player.IconFrameModel)
        );
    }
}

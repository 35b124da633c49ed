namespace VEM.Network.Domain;

/// <summary>A player's character as an icon, in the player's frame.</summary>
public class ProfileUnitIconEntity
{
    public int unit_id;
    public int unit_illust_id;

    /// <summary>2 shows the transformed picture.</summary>
    public int unit_view_type;
    public int lv;
    public int attr_type;
    public int rarity;
    public int max_rarity;

    /// <summary>The player's frame; "" for none.</summary>
    public string icon_frame_illust_id = "";
    public int icon_frame_is_skeleton;
}

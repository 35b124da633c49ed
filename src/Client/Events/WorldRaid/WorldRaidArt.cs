namespace VEM.Events;

/// <summary>The paths of the world raid's pictures and figures.</summary>
static class WorldRaidArt
{
    const string Sprites = "Assets/AssetBundles/Sprites/WorldRaidEvent/";
    const string Effects = "Assets/AssetBundles/WorldRaid/";

    public static string Wind => Figure(Effects, "event_boss_btn_eff");
    public static string Destruction => Figure(Effects, "boss_destruction");
    public static string Completion => Figure($"{Effects}complete_anim/", "completion");

    public static string Gate(string id) => $"{Sprites}event_wave_img_{id}.png";

    public static string Weather(string bgId, int lapStatus) => Figure($"{Sprites}SkeletonBg/{bgId}/", $"event_bg_{bgId}{lapStatus}");

    public static string ButtonFace(int boss) => $"{Sprites}Button/general/{boss}/event_boss_btn_ch_{boss}_SkeletonData.asset";

    public static string ButtonStill(int boss) => $"{Sprites}ButtonSprite/event_boss_btn_{boss}.png";

    public static string HpBar(int boss) => $"{Sprites}event_boss_hp_{boss}.png";

    public static string Portrait(int boss) => $"{Sprites}event_boss_img_{boss}.png";

    public static string PortraitSky(int boss) => $"{Sprites}event_boss_img_bg_{boss}.png";

    public static string RowPortrait(int boss) => $"{EventDataModel.AssetPath}CampBoss/quest_panel_bossimg_{boss}.png";

    public static string RowSky(int boss) => $"{EventDataModel.AssetPath}PanelBG/quest_panel_stageimg_{boss}.png";

    static string Figure(string folder, string name) => $"{folder}{name}/{name}_SkeletonData.asset";
}

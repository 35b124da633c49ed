namespace VEM.Network.Domain;

/// <summary>The boss on an event's top screen.</summary>
public class EventEnemyDataEntity
{
    public int unit_illust_id;
    public int attr_type;
    public string character_name = "";
    public string unit_name = "";
    public int lv;
    public int hp;
    public int max_hp;
    public int unit_view_type;
    public int x_coordinate;
    public int y_coordinate;

    /// <summary>Percent.</summary>
    public int scale;

    /// <summary>Voice lines for when the screen opens.</summary>
    public EventVoiceFileDataEntity[] play_voice_list = [];

    /// <summary>Voice lines for when the boss is tapped.</summary>
    public EventVoiceFileDataEntity[] voice_list = [];
}

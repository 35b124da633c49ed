namespace VEM.Network.Domain;

/// <summary>The boss who stands on an event's top screen.</summary>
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

    /// <summary>Lines for the screen's opening.</summary>
    public EventVoiceFileDataEntity[] play_voice_list = [];

    /// <summary>Lines for a tap on the boss.</summary>
    public EventVoiceFileDataEntity[] voice_list = [];
}

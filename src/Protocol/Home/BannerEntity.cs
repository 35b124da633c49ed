namespace VEM.Network.Domain;

public class BannerEntity
{
    /// <summary>The position of the banner in the rotation, in ascending order.</summary>
    public int order_no;
    public string file_name = "";

    /// <summary>An address outside of the game; "" for a banner that leads to a screen.</summary>
    public string url = "";

    /// <summary>19 opens the questionnaire whose id is <see cref="move_value"/>.</summary>
    public int move_type;
    public int move_value;
    public int move_value_2;
    public int is_release_contents;
    public string contents_unlock_condition_text = "";
    public EventScheduleEntity period_data = new();
}

namespace VEM.Network.Domain;

public class BannerEntity
{
    /// <summary>Banners turn in this order, the smallest first.</summary>
    public int order_no;
    public string file_name = "";

    /// <summary>An address outside the game; "" for a banner that leads to a screen.</summary>
    public string url = "";

    /// <summary>19 opens the questionnaire whose id is <see cref="move_value"/>.</summary>
    public int move_type;
    public int move_value;
    public int move_value_2;
    public int is_release_contents;
    public string contents_unlock_condition_text = "";
    public EventScheduleEntity period_data = new();
}

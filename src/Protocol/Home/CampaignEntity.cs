/*
 * Describes one campaign on the home screen, with move_type and move_value together naming where
 * it leads.
 */
namespace VEM.Network.Domain;

public class CampaignEntity
{
    public string name = "";
    public string detail = "";
    public string limit_time = "";
    public string icon_id = "";
    public int move_type;
    public int move_value;
    public int is_release_contents;
    public string contents_unlock_condition_text = "";
}

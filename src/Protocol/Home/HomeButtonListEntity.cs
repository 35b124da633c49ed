/*
 * Holds the state of the home screen's buttons, delivered as button_data of HomeDataResultEntity.
 * The members start as objects, so a button absent from the JSON keeps its default values instead
 * of being null.
 */
namespace VEM.Network.Domain;

public class HomeButtonListEntity
{
    public HomeButtonEntity info = new();
    public HomeButtonEntity mission = new();
    public SpecialMissionButtonEntity beginner_mission = new();
    public SpecialMissionButtonEntity special_mission = new();
    public HomeButtonEntity present = new();
    public HomeMenuEntity menu = new();
    public HomeSeasonPassBtnEntity season_pass = new();
    public SpecialMissionButtonEntity comeback_mission = new();
}

public class HomeButtonEntity
{
    public int is_batch;
    public int batch_count;
}

/// <summary>
/// Adds the target group to the inherited badge fields.
/// </summary>
public class SpecialMissionButtonEntity : HomeButtonEntity
{
    /// <summary>0 if the button currently leads nowhere.</summary>
    public int mission_group_id;
}

public class HomeMenuEntity
{
    public int is_item_batch;
    public int is_trophy_lock;
}

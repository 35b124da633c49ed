/*
 * Holds the state of the beginner mission button, copied from the server's entity; a mission group
 * id of 0 makes the button inactive.
 */
namespace VEM.Home;

public class HomeBeginnerMissionModel : ModelBase
{
    public int MissionGroupId { get; private set; }
    public bool IsActive { get; private set; }
    public bool IsBatch { get; private set; }
    public int BatchCount { get; private set; }

    public void InjectData(SpecialMissionButtonEntity entity)
    {
        MissionGroupId = entity.mission_group_id;
        IsActive = entity.mission_group_id > 0;
        IsBatch = entity.is_batch.IsSet();
        BatchCount = entity.batch_count;
    }
}

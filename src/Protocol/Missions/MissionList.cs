/*
 * Delivers the mission screen in one answer, with special missions kept apart because they are
 * grouped under banners.
 */
namespace VEM.Network.Domain;

public class MissionListRepository : IResult
{
    public MissionListEntity result = new();
}

public class MissionListEntity
{
    public int is_bulk_receive;
    public MissionSeasonPassDataEntity season_pass = new();
    public MissionEntity[] mission_tab_list = [];
    public SpecialMissionEntity special_mission_tab = new();
}

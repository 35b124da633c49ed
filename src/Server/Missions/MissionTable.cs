/*
 * Reads the mission lists once, keyed by id, and hands them to the running-mission code through a
 * nested mission keeper.
 */
namespace VEM.Server;

/// <summary>The missions of <c>content/World/Missions</c>.</summary>
public static class MissionTable
{
    static readonly IReadOnlyDictionary<int, MissionList> lists = Tables.ReadRows("World/Missions", (MissionList list) => list.Id);

    public static IEnumerable<MissionList> All => lists.Values;

    sealed class Keeper : IMissionKeeper
    {
        public IEnumerable<MissionList> Lists => All;
    }
}

namespace VEM.Server;

/// <summary>A feature with missions that no table can say. Plain ones are rows in <c>content/World/Missions</c> instead.</summary>
public interface IMissionKeeper : IFeature
{
    /// <summary>No id may be another list's.</summary>
    IEnumerable<MissionList> Lists { get; }
}

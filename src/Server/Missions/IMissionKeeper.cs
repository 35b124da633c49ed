namespace VEM.Server;

/// <summary>A feature whose missions can't be written as a table. All others are rows in <c>content/World/Missions</c>.</summary>
public interface IMissionKeeper : IFeature
{
    /// <summary>The ids must be unique among all features.</summary>
    IEnumerable<MissionList> Lists { get; }
}

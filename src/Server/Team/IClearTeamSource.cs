using VEM.Network.Domain;

namespace VEM.Server;

/// <param name="Level">About that of the teams.</param>
/// <param name="Stars">The most that a clear can earn, where there are any.</param>
public sealed record ClearedStage(int Level, IEnumerable<Resident> By, int Stars = 0);

/// <summary>A family whose sortie screen shows the teams with which others have cleared a stage.</summary>
public interface IClearTeamSource : IQuestFamily
{
    /// <returns>Null for a stage that has no such list.</returns>
    ClearedStage? ClearsOf(Call call, StageClearTeamListRequestEntity request);
}

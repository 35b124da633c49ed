using VEM.Network.Domain;

namespace VEM.Server;

/// <param name="Level">The approximate level of the teams.</param>
/// <param name="Stars">The highest number of stars that a clear can earn; 0 for a stage without stars.</param>
public sealed record ClearedStage(int Level, IEnumerable<Resident> By, int Stars = 0);

/// <summary>A quest family whose team screen shows the teams with which others have cleared a stage.</summary>
public interface IClearTeamSource : IQuestFamily
{
    /// <returns>Null for a stage without such a list.</returns>
    ClearedStage? ClearsOf(Call call, StageClearTeamListRequestEntity request);
}

using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>What another feature shows on the mission screen, such as the season pass its button.</summary>
interface IMissionListPart : IFeature
{
    void Fill(Call call, MissionListEntity list);
}

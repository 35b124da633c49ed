using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Another feature's part of the mission screen, such as the season pass's button.</summary>
interface IMissionListPart : IFeature
{
    void Fill(Call call, MissionListEntity list);
}

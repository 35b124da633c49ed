using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>A feature's part of the envelope that goes with every answer to a player.</summary>
public interface IEnvelopePart : IFeature
{
    void Fill(Call call, CommonRepository envelope);
}

using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>A feature's part of the envelope that goes with every answer to a player.</summary>
public interface IEnvelopePart
{
    void Fill(CommonRepository envelope, Player player, World world);
}

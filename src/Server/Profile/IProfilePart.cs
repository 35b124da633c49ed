using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>A feature's counts on a profile, which may belong to an account or a resident.</summary>
public interface IProfilePart : IFeature
{
    void Fill(Call call, Person person, ProfileDataEntity profile);
}

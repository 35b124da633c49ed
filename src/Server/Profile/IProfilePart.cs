using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>A feature's counts on a profile, which may be anybody's: an account's or a resident's.</summary>
public interface IProfilePart : IFeature
{
    void Fill(Call call, Person person, ProfileDataEntity profile);
}

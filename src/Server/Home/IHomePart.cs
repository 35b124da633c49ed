using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>A feature's part of the home screen's data, such as the badge of its button. Every implementation is called.</summary>
interface IHomePart : IFeature
{
    /// <summary>Parts with a higher order run later, for example when they count what other parts give.</summary>
    int Order => 0;

    void Fill(Call call, HomeDataResultEntity home);
}

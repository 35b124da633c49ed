using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>What a feature shows on the home screen, such as the badge of its button. All that there are are asked.</summary>
interface IHomePart : IFeature
{
    /// <summary>Parts with a higher one are asked later; for those that count what others give.</summary>
    int Order => 0;

    void Fill(Call call, HomeDataResultEntity home);
}

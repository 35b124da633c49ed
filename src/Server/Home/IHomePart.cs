using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>What a feature shows on the home screen, such as the badge of its button. All that there are are asked.</summary>
interface IHomePart : IFeature
{
    void Fill(Call call, HomeDataResultEntity home);
}

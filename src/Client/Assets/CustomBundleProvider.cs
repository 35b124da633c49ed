namespace VEM.Assets;

/// <summary>
/// Provides the game's encrypted bundles. The download on the title screen only stores them. All other loads also open them, so that their
/// assets can be read.
/// </summary>
public sealed class CustomBundleProvider(BundleCache cache, string password) : BundleProvider(cache, password)
{
    public override async Task<IBundleResource> Provide(BundleRequest request)
    {
        try
        {
            IBundleResource resource = await base.Provide(request);
            VEMDebug.Log($"暗号データのDL進捗\nDLProgress Name:{request.Location.Name}\nTotalBytes:{request.Location.Length}");
            return resource;
        }
        catch (RemoteException error)
        {
            VEMDebug.LogWarning(error.Message);
            throw;
        }
    }

    public override void Release(BundleLocation location, IBundleResource? resource)
    {
        if (resource is null)
            VEMDebug.LogWarning(
                $"Releasing null asset bundle from location {location}.  This is an indication that the bundle failed to load."
            );
        base.Release(location, resource);
    }
}

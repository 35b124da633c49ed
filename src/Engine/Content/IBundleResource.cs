namespace VEM.Engine;

/// <summary>The result of a bundle provider.</summary>
public interface IBundleResource
{
    /// <returns>Null if the bundle was only downloaded, not opened.</returns>
    AssetBundle? GetAssetBundle();
}

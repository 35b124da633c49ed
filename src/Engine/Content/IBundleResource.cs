namespace VEM.Engine;

/// <summary>What a bundle provider gives for a bundle.</summary>
public interface IBundleResource
{
    /// <returns>Null if the bundle was only downloaded, not opened.</returns>
    AssetBundle? GetAssetBundle();
}

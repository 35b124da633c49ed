namespace VEM.Engine;

/// <summary>What a bundle provider gives for a bundle.</summary>
public interface IBundleResource
{
    /// <returns>None when the bundle was only to be downloaded.</returns>
    AssetBundle? GetAssetBundle();
}

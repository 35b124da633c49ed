namespace VEM.Assets;

/// <summary>A loaded asset that several views can share. A view that has loaded it must dispose of it, once for each load.</summary>
public interface IDisposableAsset<out T> : IDisposable
{
    T Value { get; }

    /// <summary>Always false: a cancelled load returns no asset.</summary>
    bool IsCanceled { get; }

    /// <summary>The path from which the asset was loaded. It can be a variant for the rating, instead of the requested path.</summary>
    string Path { get; }

    /// <summary>The number of loads that have not been released yet.</summary>
    int ReferenceCount { get; set; }
}

namespace VEM.Assets;

/// <summary>A loaded asset that several views may hold. Each gives it back once for each of its loads.</summary>
public interface IDisposableAsset<out T> : IDisposable
{
    T Value { get; }

    /// <summary>Always false: a cancelled load gives no asset at all.</summary>
    bool IsCanceled { get; }

    /// <summary>Where it was loaded from, which may be the rating's own variant of the wanted path.</summary>
    string Path { get; }

    /// <summary>How many hold it.</summary>
    int ReferenceCount { get; set; }
}

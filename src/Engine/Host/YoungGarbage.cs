namespace VEM.Engine;

/// <summary>
/// Collects young garbage after quick frames. Otherwise the runtime would do so while a screen is built: then nearly everything is still in
/// use, and moving it makes the slowest frame even slower.
/// </summary>
sealed class YoungGarbage
{
    /// <summary>Below this many bytes, the fixed costs of a collection are too high.</summary>
    const long Worthwhile = 1 << 20;

    /// <summary>A collection takes 3 to 10 ms, and the next frame waits for it.</summary>
    static readonly TimeSpan quickFrame = TimeSpan.FromMilliseconds(25);

    int collections;
    long allocated;

    /// <summary>Must be called between two frames.</summary>
    /// <param name="worked">How long the last frame took.</param>
    public void Tidy(TimeSpan worked)
    {
        long now = GC.GetTotalAllocatedBytes();
        if (GC.CollectionCount(0) != collections)
            (collections, allocated) = (GC.CollectionCount(0), now);
        else if (now - allocated > Worthwhile && worked < quickFrame)
            GC.Collect(0, GCCollectionMode.Forced, blocking: true);
    }
}

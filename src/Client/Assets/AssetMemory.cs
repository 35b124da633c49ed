namespace VEM.Assets;

/// <summary>Returns unused memory to the system. The cache of assets has its own limit.</summary>
public static class AssetMemory
{
    /// <summary>The growth of the runtime's heap after which it is compacted again, in bytes.</summary>
    const long Growth = 12 << 20;

    /// <summary>How much the heap's usual size can rise with each compaction, in bytes.</summary>
    const long Rise = 3 << 20;

    /// <summary>
    /// The heap's usual size after a compaction. After a battle the heap is larger, because the battle's assets are still in the cache. If
    /// that counted in full, the heap would not be compacted when they are gone.
    /// </summary>
    static long packed = 24 << 20;

    static long Heap => GC.GetGCMemoryInfo().TotalCommittedBytes;

    /// <summary>
    /// Returns memory to the system, and compacts the heap if it has grown. Call it between two screens, because a compaction stops the
    /// game for some frames. The runtime's normal collections don't return memory, so it triggers none.
    /// </summary>
    public static void UnloadUnused()
    {
        NativeHeap.ReturnHoles();
        if (Heap - packed < Growth)
            return;
        GameLoop.Current.Sound.PackHeap();
        packed = Math.Min(Heap, packed + Rise);
    }
}

namespace VEM.Assets;

/// <summary>Returns unused memory to the system. It doesn't release cached assets: their cache has its own limit.</summary>
public static class AssetMemory
{
    /// <summary>The growth of the runtime's heap after which it is compacted again, in bytes.</summary>
    const long Growth = 12 << 20;

    /// <summary>How much the heap's usual size can rise with each compaction, in bytes.</summary>
    const long Rise = 3 << 20;

    /// <summary>
    /// The heap's usual size after a compaction. It only rises slowly: after a battle the heap is larger for a while, because the battle's
    /// assets are still cached, and it must be compacted again when they are gone.
    /// </summary>
    static long packed = 24 << 20;

    static long Heap => GC.GetGCMemoryInfo().TotalCommittedBytes;

    /// <summary>
    /// Returns memory to the system, and compacts the heap if it has grown. Call it between two screens, because a compaction stops the
    /// game for some frames. It doesn't start a normal garbage collection, because that returns no memory.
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

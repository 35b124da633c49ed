namespace VEM.Assets;

/// <summary>Frees what nobody uses any more. Assets that rest for their next use keep to a limit of their own.</summary>
public static class AssetMemory
{
    /// <summary>Bytes that the runtime may hold beyond what its objects take.</summary>
    const long Slack = 16 << 20;

    /// <summary>Packing a larger heap would be a pause that the player feels.</summary>
    const long QuickToPack = 96 << 20;

    public static void UnloadUnused()
    {
        NativeHeap.ReturnHoles();
        GCMemoryInfo heap = GC.GetGCMemoryInfo();
        long used = heap.HeapSizeBytes - heap.FragmentedBytes;
        // Only a collection that the next screen waits for gives memory back to the system; the usual one runs in the background.
        if (heap.TotalCommittedBytes - used > Slack && used < QuickToPack)
            GameLoop.Current.Sound.PackHeap();
        else
            GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
    }
}

namespace VEM.Assets;

/// <summary>Frees what nobody uses any more. Assets that rest for their next use keep to a limit of their own.</summary>
public static class AssetMemory
{
    /// <summary>How many bytes the runtime's heap may grow before it is packed again.</summary>
    const long Growth = 12 << 20;

    /// <summary>The heap's size after it was last packed; at first, its usual size when the title opens.</summary>
    static long packed = 24 << 20;

    static long Heap => GC.GetGCMemoryInfo().TotalCommittedBytes;

    /// <summary>
    /// Must be called between two screens, because packing the heap stops the game for some frames. Only that gives memory back to the
    /// system. The runtime's usual collections don't, and one at every change of screen would only delay the next.
    /// </summary>
    public static void UnloadUnused()
    {
        NativeHeap.ReturnHoles();
        if (Heap - packed < Growth)
            return;
        GameLoop.Current.Sound.PackHeap();
        packed = Heap;
    }
}

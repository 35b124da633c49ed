namespace VEM.Assets;

/// <summary>Frees what nobody uses any more. Assets that rest for their next use keep to a limit of their own.</summary>
public static class AssetMemory
{
    /// <summary>How many bytes the runtime's heap may grow before it is packed again.</summary>
    const long Growth = 12 << 20;

    /// <summary>How many bytes of what is left after packing can count as the heap's new usual size.</summary>
    const long Rise = 3 << 20;

    /// <summary>
    /// The heap's usual size after packing. After a battle there is more, because the battle's assets still rest for their next use. If that
    /// counted in full, the heap would not be packed again when they have gone.
    /// </summary>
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
        packed = Math.Min(Heap, packed + Rise);
    }
}

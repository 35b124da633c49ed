using System.Runtime.InteropServices;

namespace VEM.Engine;

/// <summary>
/// Makes the C library of Linux return freed pictures to the system. By default, after the first large block has been freed, it puts all
/// later ones into its heap, and the gaps there are never returned.
/// </summary>
public static unsafe class NativeHeap
{
    const int TrimThreshold = -1;
    const int TopPad = -2;
    const int MapThreshold = -3;
    const int ArenaLimit = -8;

    /// <summary>Blocks from this size on are allocated from the system, and returned to it.</summary>
    const int LargeBlock = 128 << 10;

    /// <summary>
    /// How much free memory can stay at the end of a heap. The frames of some screens allocate and free more than 6 MB. If that were
    /// returned, each frame would get it as new pages again, and take twice as long.
    /// </summary>
    const int Slack = 12 << 20;

    /// <summary>How much of that stays when the rest is returned: what a usual frame allocates and frees.</summary>
    const int FrameShare = 3 << 20;

    /// <summary>The number of heaps. By default every thread gets its own, and each of them keeps free memory.</summary>
    const int Heaps = 2;

    /// <summary>Whether the C library supports these settings. The heap belongs to the process, so this is static.</summary>
    internal static bool IsTuned { get; private set; }

    /// <summary>Must be called before the program starts any thread.</summary>
    public static void Tune()
    {
        if (!OperatingSystem.IsLinux())
            return;
        try
        {
            _ = mallopt(MapThreshold, LargeBlock);
            _ = mallopt(TrimThreshold, Slack);
            _ = mallopt(TopPad, FrameShare);
            _ = mallopt(ArenaLimit, Heaps);
            IsTuned = true;
        }
        catch (Exception error) when (error is DllNotFoundException or EntryPointNotFoundException)
        {
            // Another C library, which doesn't have this problem.
        }
    }

    /// <summary>Returns the gaps that smaller pictures have left to the system. This can take as long as a few frames.</summary>
    public static void ReturnHoles()
    {
        if (IsTuned)
            _ = malloc_trim(FrameShare);
    }

    /// <summary>Returns all free memory of a program to the system, whether its heap is tuned or not.</summary>
    public static void ReturnAll()
    {
        if (OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libc.so.6", out _))
            _ = malloc_trim(0);
    }

    /// <summary>Allocates blocks from this size on as new pages from the system, after all free ones have been returned.</summary>
    internal static void TakeFreshFrom(int size)
    {
        _ = malloc_trim(0);
        _ = mallopt(MapThreshold, size);
    }

    internal static void TakeFreshAsUsual() => _ = mallopt(MapThreshold, LargeBlock);

    /// <summary>Requests large memory pages, if the system supports them and the block is large enough.</summary>
    internal static void AdviseLargePages(void* block, nuint size)
    {
        const int largePages = 14;
        if (IsTuned)
            _ = madvise(block, size, largePages);
    }

    [DllImport("libc.so.6")]
    static extern int malloc_trim(nuint slack);

    [DllImport("libc.so.6")]
    static extern int madvise(void* start, nuint length, int advice);

    [DllImport("libc.so.6")]
    static extern int mallopt(int setting, int value);
}

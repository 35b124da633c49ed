using System.Runtime.InteropServices;

namespace VEM.Engine;

/// <summary>
/// Makes the C library of Linux give freed pictures back to the system. Left alone, it learns from the first large block that
/// is freed to put all later ones into its heap, where their holes stay with the process for good.
/// </summary>
public static unsafe class NativeHeap
{
    const int TrimThreshold = -1;
    const int TopPad = -2;
    const int MapThreshold = -3;
    const int ArenaLimit = -8;

    /// <summary>Blocks from this size on come from the system and return to it.</summary>
    const int LargeBlock = 128 << 10;

    /// <summary>What may lie free at a heap's end.</summary>
    const int Slack = 5 << 20;

    /// <summary>
    /// What stays free there when the rest goes back: the two megabytes and more that every frame takes and frees. It would
    /// otherwise get them as fresh pages each time, and those are dear.
    /// </summary>
    const int FrameShare = 3 << 20;

    /// <summary>Left alone it gives every thread a heap of its own, and each keeps its slack.</summary>
    const int Heaps = 2;

    /// <summary>Whether the C library is one that can be told. The heap is the process's, and so is what is known of it.</summary>
    internal static bool IsTuned { get; private set; }

    /// <summary>To be called before the program starts any thread.</summary>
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
            // Another C library, without the habit.
        }
    }

    /// <summary>Gives back the holes that smaller pictures have left. It takes up to a few frames.</summary>
    public static void ReturnHoles()
    {
        if (IsTuned)
            _ = malloc_trim(FrameShare);
    }

    /// <summary>Lets blocks come fresh from the system that are smaller than the usual ones, after all free ones have gone back.</summary>
    internal static void TakeFreshFrom(int size)
    {
        _ = malloc_trim(0);
        _ = mallopt(MapThreshold, size);
    }

    internal static void TakeFreshAsUsual() => _ = mallopt(MapThreshold, LargeBlock);

    /// <summary>Asks for large pages, where the system has them and the block is large enough for some.</summary>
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

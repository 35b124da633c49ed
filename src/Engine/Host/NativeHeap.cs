using System.Runtime.InteropServices;

namespace VEM.Engine;

/// <summary>
/// Makes the C library of Linux give freed pictures back to the system. Left alone, it learns from the first large block that
/// is freed to put all later ones into its heap, where their holes stay with the process for good.
/// </summary>
static class NativeHeap
{
    const int TrimThreshold = -1;
    const int MapThreshold = -3;

    /// <summary>Blocks from this size on come from the system and return to it.</summary>
    const int LargeBlock = 512 << 10;

    /// <summary>What may lie free at the heap's end: every frame takes and frees some.</summary>
    const int Slack = 8 << 20;

    static bool isTuned;

    public static void ReturnLargeBlocks()
    {
        if (!OperatingSystem.IsLinux())
            return;
        try
        {
            _ = mallopt(MapThreshold, LargeBlock);
            _ = mallopt(TrimThreshold, Slack);
            isTuned = true;
        }
        catch (Exception error) when (error is DllNotFoundException or EntryPointNotFoundException)
        {
            // Another C library, without the habit.
        }
    }

    /// <summary>Gives back the holes that smaller pictures have left. It takes a few milliseconds.</summary>
    public static void ReturnHoles()
    {
        if (isTuned)
            _ = malloc_trim(Slack);
    }

    [DllImport("libc.so.6")]
    static extern int malloc_trim(nuint slack);

    [DllImport("libc.so.6")]
    static extern int mallopt(int setting, int value);
}

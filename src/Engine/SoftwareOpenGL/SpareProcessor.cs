using System.Runtime.InteropServices;

namespace VEM.Engine;

/// <summary>
/// One processor for the background threads. Software graphics draw on all of them at once, and a frame is as late as the last:
/// a thread that reads a picture held one of them up for the 4 ms of its turn, many times in a frame.
/// </summary>
static unsafe class SpareProcessor
{
    const int ThisThread = 0;
    const int Most = 1024;

    /// <summary>With fewer processors the graphics need them all.</summary>
    const int EnoughToSpareOne = 6;

    /// <summary>By number, whether this program may use it; none where all do everything.</summary>
    static readonly bool[]? usable = Find();
    static readonly int spare = Array.LastIndexOf(usable ?? [], true);

    static volatile bool isSpared;

    /// <summary>Keeps this thread off it, and those that it starts.</summary>
    public static void Leave()
    {
        isSpared = true;
        Use(number => usable![number] && number != spare);
    }

    /// <summary>Lets this thread use all of them again, as other threads then always do.</summary>
    public static void Return()
    {
        isSpared = false;
        Use(number => usable![number]);
    }

    /// <summary>Moves this thread there for good, if it is spared.</summary>
    public static void Take()
    {
        if (isSpared)
            Use(number => number == spare);
    }

    static bool[]? Find()
    {
        // Elsewhere the graphics have a processor of their own.
        if (!OperatingSystem.IsLinux())
            return null;
        byte* set = stackalloc byte[Most / 8];
        try
        {
            if (sched_getaffinity(ThisThread, Most / 8, set) != 0)
                return null;
        }
        catch (Exception error) when (error is DllNotFoundException or EntryPointNotFoundException)
        {
            // Another C library.
            return null;
        }
        bool[] found = new bool[Most];
        for (int number = 0; number < Most; number++)
            found[number] = (set[number / 8] >> (number % 8) & 1) == 1;
        return found.Count(isUsable => isUsable) >= EnoughToSpareOne ? found : null;
    }

    static void Use(Func<int, bool> isWanted)
    {
        if (usable is null)
            return;
        byte* set = stackalloc byte[Most / 8];
        for (int number = 0; number < Most; number++)
            set[number / 8] |= (byte)(isWanted(number) ? 1 << (number % 8) : 0);
        _ = sched_setaffinity(ThisThread, Most / 8, set);
    }

    [DllImport("libc.so.6")]
    static extern int sched_getaffinity(int thread, nint size, byte* set);

    [DllImport("libc.so.6")]
    static extern int sched_setaffinity(int thread, nint size, byte* set);
}

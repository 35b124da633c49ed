using System.Runtime.InteropServices;

namespace VEM.Engine;

/// <summary>
/// Reserves one processor for background threads and the local server. Software graphics draw on all processors at once, and a frame has
/// to wait for the slowest. A thread that reads a picture would delay one of them by 4 ms, several times in a frame.
/// </summary>
public static unsafe class SpareProcessor
{
    const int ThisThread = 0;
    const int OneThread = 0;
    const int Patient = 10;
    const int Most = 1024;

    /// <summary>With fewer processors, the graphics need all of them.</summary>
    const int EnoughToSpareOne = 6;

    /// <summary>Which processors this program may use, by number; null if none is reserved.</summary>
    static readonly bool[]? usable = Find();
    static readonly int spare = Array.LastIndexOf(usable ?? [], true);

    static volatile bool isSpared;

    /// <summary>Excludes the reserved processor for this thread, and for those that it starts.</summary>
    internal static void Leave()
    {
        isSpared = usable is not null;
        Use(number => usable![number] && number != spare);
    }

    /// <summary>Allows all processors again for this thread, and no longer moves others to the reserved one.</summary>
    internal static void Return()
    {
        isSpared = false;
        Use(number => usable![number]);
    }

    /// <summary>
    /// Moves this thread permanently to the reserved processor, if there is one. There it lets borrowers go first. Threads that it starts
    /// get the same low priority, so don't start any from it.
    /// </summary>
    internal static void Take()
    {
        if (!isSpared)
            return;
        Use(number => number == spare);
        _ = setpriority(OneThread, ThisThread, Patient);
    }

    /// <summary>
    /// Moves this thread to the reserved processor until the result is disposed of, for short work that the player waits for. On any other
    /// processor it often has to wait 3 ms or more for the drawing.
    /// </summary>
    /// <returns>Null if no processor is reserved.</returns>
    public static IDisposable? Borrow()
    {
        if (!isSpared)
            return null;
        Use(number => number == spare);
        return new Loan();
    }

    sealed class Loan : IDisposable
    {
        public void Dispose() => Use(number => usable![number]);
    }

    /// <summary>
    /// Gives each thread of the driver a processor of its own. Otherwise the system often lets two of them share one while another is idle,
    /// and the frame has to wait 8 ms longer. Must be called when the driver has started them.
    /// </summary>
    internal static void SeparateDrawing()
    {
        if (usable is null)
            return;
        int[] processors = [.. Enumerable.Range(0, Most).Where(number => usable[number] && number != spare)];
        int[] threads = [.. Directory.GetDirectories("/proc/self/task").Where(IsDrawing).Select(path => int.Parse(Path.GetFileName(path)))];
        foreach ((int i, int thread) in threads.Index())
            Use(number => number == processors[i % processors.Length], thread);
    }

    static bool IsDrawing(string thread)
    {
        try
        {
            return File.ReadAllText(Path.Combine(thread, "comm")).StartsWith("llvmpipe-", StringComparison.Ordinal);
        }
        catch (IOException)
        {
            // Another thread, which has just ended.
            return false;
        }
    }

    static bool[]? Find()
    {
        // On other systems the graphics don't use the processors.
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

    static void Use(Func<int, bool> isWanted, int thread = ThisThread)
    {
        if (usable is null)
            return;
        byte* set = stackalloc byte[Most / 8];
        for (int number = 0; number < Most; number++)
            set[number / 8] |= (byte)(isWanted(number) ? 1 << (number % 8) : 0);
        _ = sched_setaffinity(thread, Most / 8, set);
    }

    [DllImport("libc.so.6")]
    static extern int setpriority(int kind, int thread, int niceness);

    [DllImport("libc.so.6")]
    static extern int sched_getaffinity(int thread, nint size, byte* set);

    [DllImport("libc.so.6")]
    static extern int sched_setaffinity(int thread, nint size, byte* set);
}

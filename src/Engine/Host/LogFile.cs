using System.Diagnostics;
using System.Text;

namespace VEM.Engine;

/// <summary>
/// Writes everything that is traced into a file, so that players can send it when something went wrong. When the file is full, and at the
/// next start, it is renamed to "old", and the former old one is deleted. What comes again and again is written only ten times an hour: an
/// error in every frame would push out all others.
/// </summary>
/// <remarks>Never trace passwords, tokens, masks or a player's number: others will read the file.</remarks>
public sealed class LogFile(string path) : TraceListener
{
    const int Longest = 1 << 20;
    const int MostRepeats = 10;

    readonly Lock gate = new();
    readonly Dictionary<int, int> times = [];
    long hour;
    FileStream? file;

    /// <summary>Logs every unhandled exception, and a first line. It doesn't wait for the disk.</summary>
    public void Begin(string line)
    {
        AppDomain.CurrentDomain.UnhandledException += (_, crash) => WriteLine($"{crash.ExceptionObject}");
        Task.Run(() => WriteLine(line));
    }

    public override void TraceEvent(TraceEventCache? cache, string source, TraceEventType kind, int id, string? message) =>
        WriteLine($"{kind}: {message}");

    public override void WriteLine(string? message)
    {
        lock (gate)
        {
            long now = Environment.TickCount64 / 3_600_000;
            if (now != hour)
                times.Clear();
            hour = now;
            int hash = (message ?? "").GetHashCode();
            if ((times[hash] = times.GetValueOrDefault(hash) + 1) <= MostRepeats)
                Write($"{DateTime.Now:yyyy-MM-dd HH:mm:ss} {message}{Environment.NewLine}");
        }
    }

    public override void Write(string? message)
    {
        byte[] text = Encoding.UTF8.GetBytes(message ?? "");
        lock (gate)
        {
            try
            {
                if (file is null || file.Length + text.Length > Longest)
                    file = Renew();
                file.Write(text.AsSpan(0, Math.Min(text.Length, Longest)));
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                // The game goes on without a log. The next line may fit again.
            }
        }
    }

    FileStream Renew()
    {
        file?.Dispose();
        file = null;
        times.Clear();
        try
        {
            File.Move(path, Path.ChangeExtension(path, ".old.txt"), overwrite: true);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // There is none yet, or another program has the old one open. Then the new log replaces the last one.
        }
        FileLink.Remove(path);
        // On Windows, a second game with the same folder could otherwise neither write its log nor rename this one.
        return new FileStream(path, FileMode.Create, FileAccess.Write, FileShare.ReadWrite | FileShare.Delete, bufferSize: 0);
    }

    protected override void Dispose(bool disposing)
    {
        lock (gate)
            file?.Dispose();
        base.Dispose(disposing);
    }
}

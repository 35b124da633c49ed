using System.Diagnostics;

namespace VEM.Automation;

/// <summary>Counts the errors that the client and the local server write to the log.</summary>
sealed class LoggedErrors : TraceListener
{
    int count;

    public int Count => count;

    public override void TraceEvent(TraceEventCache? cache, string source, TraceEventType kind, int id, string? message)
    {
        if (kind <= TraceEventType.Error)
            Interlocked.Increment(ref count);
    }

    public override void TraceEvent(
        TraceEventCache? cache,
        string source,
        TraceEventType kind,
        int id,
        string? format,
        params object?[]? values
    ) => TraceEvent(cache, source, kind, id, format);

    public override void Write(string? message) { }

    public override void WriteLine(string? message) { }
}

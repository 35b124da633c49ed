using System.Diagnostics;

namespace VEM.Core;

/// <summary>
/// The client's log. The shipped build has none, not even the making of the texts; a development build writes to the trace
/// listeners.
/// </summary>
public static class VEMDebug
{
    [Conditional("DEBUG")]
    public static void Log(object? value) => Write("info", value);

    [Conditional("DEBUG")]
    public static void LogWarning(object? value) => Write("warning", value);

    [Conditional("DEBUG")]
    public static void LogError(object? value) => Trace.TraceError($"{value}");

    [Conditional("DEBUG")]
    public static void LogAssert(object? value) => Write("assert", value);

    static void Write(string kind, object? value) => Trace.WriteLine($"{kind}: {value}");
}

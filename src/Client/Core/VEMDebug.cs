using System.Diagnostics;

namespace VEM.Core;

/// <summary>
/// The client's log. Development builds write to the trace listeners. Release builds log nothing, and don't even build the texts.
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

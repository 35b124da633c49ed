using System.Diagnostics;

namespace VEM.Core;

/// <summary>The client's log. It writes nothing in the shipped build; a development build writes to the trace listeners.</summary>
public static class VEMDebug
{
    public static void Log(object? value) => Write("info", value);

    public static void LogWarning(object? value) => Write("warning", value);

    public static void LogError(object? value) => Write("error", value);

    public static void LogAssert(object? value) => Write("assert", value);

    [Conditional("DEBUG")]
    static void Write(string kind, object? value) => Trace.WriteLine($"{kind}: {value}");
}

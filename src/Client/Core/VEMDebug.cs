using System.Diagnostics;

namespace VEM.Core;

/// <summary>
/// The client's log, which goes to the trace listeners. A player's game writes only warnings and errors, and doesn't even build the other
/// texts. Players send the log to others: it must not contain passwords, tokens or the bodies of requests.
/// </summary>
public static class VEMDebug
{
    [Conditional("DEBUG")]
    public static void Log(object? value) => Trace.WriteLine($"info: {value}");

    /// <summary>For what can happen to any player, such as a broken connection.</summary>
    public static void LogWarning(object? value) => Trace.TraceWarning($"{value}");

    /// <summary>For what must not happen: it fails tours.</summary>
    public static void LogError(object? value) => Trace.TraceError($"{value}");

    [Conditional("DEBUG")]
    public static void LogAssert(object? value) => Trace.WriteLine($"assert: {value}");
}

using System.Diagnostics;

namespace VEM.Core;

/// <summary>
/// Writes the client's log to the trace listeners. Release builds only write warnings and errors. Players send the log to others: it must
/// not contain passwords, tokens or the bodies of requests.
/// </summary>
public static class VEMDebug
{
    [Conditional("DEBUG")]
    public static void Log(object? value) => Trace.WriteLine($"info: {value}");

    /// <summary>Logs something that can happen to any player, such as a broken connection.</summary>
    public static void LogWarning(object? value) => Trace.TraceWarning($"{value}");

    /// <summary>Logs something that must never happen. Automatic tours of the game fail on it.</summary>
    public static void LogError(object? value) => Trace.TraceError($"{value}");

    [Conditional("DEBUG")]
    public static void LogAssert(object? value) => Trace.WriteLine($"assert: {value}");
}

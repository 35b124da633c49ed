using System.Diagnostics;
using System.Runtime.InteropServices;

namespace VEM.Desktop;

/// <summary>
/// Closes the game properly on Ctrl+C, if its terminal is closed, and if the system shuts down. A second signal ends it immediately.
/// </summary>
sealed class EndingSignals : IDisposable
{
    readonly Action close;
    readonly PosixSignalRegistration[] registrations;
    volatile bool isClosing;

    public EndingSignals(Action close)
    {
        this.close = close;
        registrations =
        [
            .. ((PosixSignal[])[PosixSignal.SIGINT, PosixSignal.SIGTERM, PosixSignal.SIGHUP]).Select(signal =>
                PosixSignalRegistration.Create(signal, End)
            ),
        ];
    }

    void End(PosixSignalContext context)
    {
        if (context.Signal == PosixSignal.SIGHUP)
            LeaveTerminal();
        context.Cancel = !isClosing;
        isClosing = true;
        close();
        // Windows ends the program when this method returns, so wait here. Windows allows a few seconds for that.
        if (OperatingSystem.IsWindows() && context.Signal != PosixSignal.SIGINT)
            Thread.Sleep(Timeout.Infinite);
    }

    /// <summary>Stops writing to the terminal: if it was closed, that would be an error.</summary>
    static void LeaveTerminal()
    {
        foreach (var terminal in Trace.Listeners.OfType<ConsoleTraceListener>().ToArray())
            Trace.Listeners.Remove(terminal);
        Console.SetOut(TextWriter.Null);
        Console.SetError(TextWriter.Null);
    }

    public void Dispose()
    {
        // On Windows this would wait for `End`, which waits for the program's end.
        if (!OperatingSystem.IsWindows() || !isClosing)
            Array.ForEach(registrations, registration => registration.Dispose());
    }
}

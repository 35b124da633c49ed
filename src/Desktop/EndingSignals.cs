using System.Diagnostics;
using System.Runtime.InteropServices;

namespace VEM.Desktop;

/// <summary>Lets Ctrl+C, a closed terminal and the system's end close the game as its window does. A second one ends it at once.</summary>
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
        // Windows ends the program as soon as this returns, whatever it has been told, and waits a few seconds for that.
        if (OperatingSystem.IsWindows() && context.Signal != PosixSignal.SIGINT)
            Thread.Sleep(Timeout.Infinite);
    }

    /// <summary>Writing to a terminal that is gone is an error.</summary>
    static void LeaveTerminal()
    {
        foreach (var terminal in Trace.Listeners.OfType<ConsoleTraceListener>().ToArray())
            Trace.Listeners.Remove(terminal);
        Console.SetOut(TextWriter.Null);
        Console.SetError(TextWriter.Null);
    }

    public void Dispose()
    {
        // Windows would let this wait for End, which waits for the program's end.
        if (!OperatingSystem.IsWindows() || !isClosing)
            Array.ForEach(registrations, registration => registration.Dispose());
    }
}

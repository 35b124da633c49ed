namespace VEM.Core;

/// <summary>
/// Calls <see cref="SignalAction"/> when a timeline sends a signal: <c>&lt;With.Signal at="0.5" call="CallSignal"/&gt;</c> on the same
/// object.
/// </summary>
public sealed class CustomSignalEvent : Component
{
    public Action? SignalAction { get; set; }

    public void CallSignal() => SignalAction?.Invoke();
}

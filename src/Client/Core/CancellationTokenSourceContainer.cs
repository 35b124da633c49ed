namespace VEM.Core;

/// <summary>Owns one cancellation source, and an action for when it is used.</summary>
public sealed class CancellationTokenSourceContainer(Action? onCancelled = null) : IDisposable
{
    Action? onCancelled = onCancelled;
    bool disposed;

    /// <summary>Null once disposed.</summary>
    public CancellationTokenSource? Cts { get; private set; } = new();

    public void Cancel()
    {
        onCancelled?.Invoke();
        Dispose();
    }

    public void Dispose()
    {
        if (disposed)
            return;
        disposed = true;
        onCancelled = null;
        Cts?.Cancel();
        Cts?.Dispose();
        Cts = null;
    }
}

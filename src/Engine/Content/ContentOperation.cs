using System.Runtime.CompilerServices;

namespace VEM.Engine;

public enum ContentStatus
{
    Running,
    Succeeded,
    Failed,
}

/// <summary>
/// Something that the catalogue was asked for. Awaiting it raises nothing: its status tells how it ended. To stop waiting
/// earlier, await <c>Completion.WaitAsync(token)</c>.
/// </summary>
public abstract class ContentOperation
{
    public abstract Task Completion { get; }

    public abstract Exception? Error { get; }

    public ContentStatus Status =>
        !Completion.IsCompleted ? ContentStatus.Running
        : Error is null ? ContentStatus.Succeeded
        : ContentStatus.Failed;

    /// <summary>True until it is released.</summary>
    public bool IsValid { get; private set; } = true;

    public TaskAwaiter GetAwaiter() => Completion.GetAwaiter();

    /// <summary>Gives back what it holds; later calls do nothing.</summary>
    public void Release()
    {
        if (!IsValid)
            return;
        IsValid = false;
        OnRelease();
    }

    private protected virtual void OnRelease() { }
}

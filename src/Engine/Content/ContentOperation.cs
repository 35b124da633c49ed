using System.Runtime.CompilerServices;

namespace VEM.Engine;

public enum ContentStatus
{
    Running,
    Succeeded,
    Failed,
}

/// <summary>
/// An operation of the catalogue. Awaiting it never throws: check its status afterwards. To stop waiting earlier, await
/// <c>Completion.WaitAsync(token)</c>.
/// </summary>
public abstract class ContentOperation
{
    public abstract Task Completion { get; }

    public abstract Exception? Error { get; }

    public ContentStatus Status =>
        !Completion.IsCompleted ? ContentStatus.Running
        : Error is null ? ContentStatus.Succeeded
        : ContentStatus.Failed;

    /// <summary>Whether the operation has not been released yet.</summary>
    public bool IsValid { get; private set; } = true;

    public TaskAwaiter GetAwaiter() => Completion.GetAwaiter();

    /// <summary>Releases the assets of the operation. Further calls do nothing.</summary>
    public void Release()
    {
        if (!IsValid)
            return;
        IsValid = false;
        OnRelease();
    }

    private protected virtual void OnRelease() { }
}

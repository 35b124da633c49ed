namespace VEM.Core;

/// <summary>Cancels the previous operation when a new one begins, so that only the newest counts.</summary>
sealed class LatestOperation
{
    CancellationTokenSource? current;

    /// <param name="owner">A token that cancels the operation too.</param>
    public CancellationToken Begin(CancellationToken owner = default)
    {
        Cancel();
        current = CancellationTokenSource.CreateLinkedTokenSource(owner);
        return current.Token;
    }

    public void Cancel()
    {
        using CancellationTokenSource? ended = current;
        current = null;
        ended?.Cancel();
    }
}

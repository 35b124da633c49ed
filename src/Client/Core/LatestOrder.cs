namespace VEM.Core;

/// <summary>Of several orders that take their time, only the newest counts: it cancels the one before.</summary>
sealed class LatestOrder
{
    CancellationTokenSource? current;

    /// <param name="owner">Cancels the order too.</param>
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

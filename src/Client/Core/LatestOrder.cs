namespace VEM.Core;

/// <summary>Of several orders that take their time, only the newest counts: it cancels the one before.</summary>
sealed class LatestOrder
{
    CancellationTokenSource? current;

    public CancellationToken Begin()
    {
        Cancel();
        current = new CancellationTokenSource();
        return current.Token;
    }

    public void Cancel()
    {
        current?.Cancel();
        current = null;
    }
}

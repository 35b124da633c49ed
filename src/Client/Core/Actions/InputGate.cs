namespace VEM.SceneManagement;

/// <summary>Says whether a screen or a popup takes input: it does while nothing holds the gate shut.</summary>
/// <param name="opened">Runs when the last one has let go.</param>
sealed class InputGate(Action opened)
{
    int holds;

    public bool IsOpen => holds == 0;

    /// <summary>Whether an action behind this gate has covered the picture, whichever of the presenters that share the gate it belongs to.</summary>
    public bool HasCovered { get; set; }

    /// <summary>Keeps the gate shut until the result is disposed of, or its holder has ended.</summary>
    public IDisposable Hold(CancellationToken holder)
    {
        holds++;
        IDisposable hold = Disposable.Create(Release);
        return Disposable.Combine(holder.Register(hold.Dispose), hold);
    }

    void Release()
    {
        if (--holds == 0)
            opened();
    }
}

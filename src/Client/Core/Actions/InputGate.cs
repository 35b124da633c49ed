namespace VEM.SceneManagement;

/// <summary>Blocks the input of a screen or a popup while an action runs.</summary>
/// <param name="opened">Called when the input is no longer blocked.</param>
sealed class InputGate(Action opened)
{
    int holds;

    public bool IsOpen => holds == 0;

    /// <summary>The press that has started the running action; null if the player has started none.</summary>
    public PointerPress? Starter { get; set; }

    /// <summary>
    /// Whether an action has covered the screen with the loading overlay or a fade. All presenters that share the gate share this value.
    /// </summary>
    public bool HasCovered { get; set; }

    /// <summary>Blocks input until the result is disposed of or <paramref name="holder"/> is cancelled.</summary>
    public IDisposable Hold(CancellationToken holder)
    {
        holds++;
        IDisposable hold = Disposable.Create(Release);
        return Disposable.Combine(holder.Register(hold.Dispose), hold);
    }

    void Release()
    {
        if (--holds > 0)
            return;
        Starter = null;
        opened();
    }
}

using System.Diagnostics.CodeAnalysis;

namespace VEM.SceneManagement;

/// <summary>
/// The base of the presenters of screens, sub-screens and popups. <c>On</c> runs an action for an event. Only one action runs at a time:
/// other events are ignored meanwhile. When an action ends, even by an error, the overlay is removed and input works again.
/// </summary>
/// <remarks>
/// Write only the success path of an action. The methods that it awaits (<c>Fetch</c>, <c>Ask</c>, <c>Load</c>, the dialogs) don't return
/// when the server has refused or the presenter has ended. They end the action by an <see cref="OperationCanceledException"/>, which nobody
/// needs to catch.
/// </remarks>
public abstract partial class ActionPresenter : IDisposable
{
    readonly CancellationTokenSource life = new();
    CancellationTokenSource visit = new();

    protected bool disposed;

    protected ActionPresenter() => Gate = new InputGate(OnGateOpen);

    /// <summary>
    /// Cancelled when the presenter is disposed of, and when the player leaves its screen or sub-screen. Pass it to everything you await.
    /// </summary>
    protected internal CancellationToken Gone => visit.Token;

    /// <summary>The lock for the player's input. A screen, its sub-screens and its parts share one.</summary>
    internal InputGate Gate { get; set; }

    /// <summary>
    /// The press that has asked for what the running action shows: the one that has started the action, or a later one in a popup. Presses
    /// elsewhere are ignored meanwhile. Null if the player has started no action.
    /// </summary>
    internal PointerPress? AskingPress =>
        Gate.Starter is { } starter && PopupController.LastPress is { } answer && answer.Time > starter.Time ? answer : Gate.Starter;

    private protected virtual bool TakesInput => Gate.IsOpen && !IsOver(Gone);

    // Triggers -----------------------------------------------------------------------------------------------------

    /// <summary>Runs an action for each event, unless another action is running.</summary>
    /// <param name="sound">One of <see cref="Se"/>. It is played when the action starts.</param>
    protected void On<T>(Observable<T> trigger, Func<T, Task> action, string? sound = null) =>
        Bind(trigger, value => Trigger(() => action(value), sound));

    /// <inheritdoc cref="On{T}(Observable{T}, Func{T, Task}, string?)"/>
    protected void On<T>(Observable<T> trigger, Func<Task> action, string? sound = null) => On(trigger, _ => action(), sound);

    /// <inheritdoc cref="On{T}(Observable{T}, Func{T, Task}, string?)"/>
    protected void On<T>(Observable<T> trigger, Action<T> action, string? sound = null) => On(trigger, AtOnce(action), sound);

    /// <inheritdoc cref="On{T}(Observable{T}, Func{T, Task}, string?)"/>
    protected void On<T>(Observable<T> trigger, Action action, string? sound = null) => On(trigger, AtOnce<T>(_ => action()), sound);

    static Func<T, Task> AtOnce<T>(Action<T> action) =>
        value =>
        {
            action(value);
            return Task.CompletedTask;
        };

    /// <summary>
    /// Calls <paramref name="show"/> for each value, even while an action runs or the popup is still opening. Use it for the model's
    /// values, for a pointer that only hovers, and for controls that show a choice by themselves, such as toggles.
    /// </summary>
    /// <param name="sound">One of <see cref="Se"/>.</param>
    protected void Bind<T>(Observable<T> values, Action<T> show, string? sound = null) =>
        values
            .TakeUntil(Gone)
            .Subscribe(value =>
            {
                if (sound is not null)
                    PlaySe(sound);
                show(value);
            });

    /// <summary>Runs an action that the player has not started, such as a timer's. It waits until no other action is running.</summary>
    protected void Run(Func<Task> action)
    {
        InTurn(Gone).Forget();

        async Task InTurn(CancellationToken gone)
        {
            while (!TakesInput)
                await Clock.NextFrame(gone);
            await Act(action);
        }
    }

    private protected void Trigger(Func<Task> action, string? sound)
    {
        if (!TakesInput)
            return;
        if (sound is not null)
            PlaySe(sound);
        Gate.Starter = GameLoop.Current.Input.CurrentPress;
        Act(action).Forget();
    }

    private protected async Task Act(Func<Task> action)
    {
        using IDisposable hold = Gate.Hold(Gone);
        await action();
    }

    /// <summary>Runs a function. If it fails, the error is reported and the caller continues.</summary>
    /// <returns>Whether the function succeeded.</returns>
    internal static async Task<bool> Attempt(Func<Task> step)
    {
        try
        {
            await step();
            return true;
        }
        catch (Exception error)
        {
            Task.FromException(error).Forget();
            return false;
        }
    }

    /// <summary>
    /// Waits for the next frame if this one has already taken long and the player is watching. Call it between two large steps of building
    /// a screen: reading the server's answer, creating the view, filling it.
    /// </summary>
    internal Task EaseFrame() => LoadingController.MustPlayerWait ? Task.CompletedTask : Clock.EaseFrame(Gone);

    // Ending -------------------------------------------------------------------------------------------------------

    /// <summary>Ends the running action here, in the same way as when the server refuses a call.</summary>
    [DoesNotReturn]
    protected static void Abandon() => throw new OperationCanceledException();

    /// <summary>
    /// Ends the running action if the presenter has ended. Call it after waiting for something to which <see cref="Gone"/> can't be passed.
    /// </summary>
    protected void StopIfOver() => StopIfOver(Gone);

    internal static void StopIfOver(CancellationToken gone)
    {
        if (IsOver(gone))
            Abandon();
    }

    static bool IsOver(CancellationToken gone) => gone.IsCancellationRequested || HttpClient.IsRestarting;

    /// <summary>
    /// Creates a new <see cref="Gone"/> when the player opens the screen. It is also cancelled when <paramref name="host"/> is cancelled.
    /// </summary>
    private protected void BeginVisit(CancellationToken host)
    {
        EndVisit();
        visit.Dispose();
        visit = CancellationTokenSource.CreateLinkedTokenSource(host);
    }

    /// <summary>Ends the event subscriptions and the running action.</summary>
    internal void EndVisit() => visit.Cancel();

    public virtual void Dispose()
    {
        disposed = true;
        EndVisit();
        life.Cancel();
    }

    protected static void PlaySe(string name) => GameUtility.PlaySe(name);
}

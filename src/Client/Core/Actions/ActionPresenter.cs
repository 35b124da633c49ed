using System.Diagnostics.CodeAnalysis;

namespace VEM.SceneManagement;

/// <summary>
/// What the presenters of screens, sub-screens and popups share: the one way to answer the player. <c>On</c> ties a trigger to an
/// action. While an action runs no other trigger counts, and however it ends, the overlay goes and input is back.
/// </summary>
/// <remarks>
/// An action is written as the road on which all goes well. What it awaits of this class (<c>Fetch</c>, <c>Ask</c>, <c>Load</c>,
/// the dialogs) does not return when the server has refused or the presenter has ended meanwhile: it ends the action, by an
/// <see cref="OperationCanceledException"/> that nobody needs to catch.
/// </remarks>
public abstract partial class ActionPresenter : IDisposable
{
    readonly CancellationTokenSource life = new();
    CancellationTokenSource visit = new();

    protected bool disposed;

    protected ActionPresenter() => Gate = new InputGate(OnGateOpen);

    /// <summary>Cancelled when the presenter ends, and when the player leaves its screen or sub-screen. Give it to every wait.</summary>
    protected internal CancellationToken Alive => visit.Token;

    /// <summary>A screen and its sub-screens have one together.</summary>
    internal InputGate Gate { get; set; }

    private protected virtual bool TakesInput => Gate.IsOpen && !IsOver(Alive);

    // Triggers -----------------------------------------------------------------------------------------------------

    /// <summary>Runs an action for each event that comes while the presenter takes input.</summary>
    /// <param name="sound">One of <see cref="Se"/>; it is heard when the event counts.</param>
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
    /// Follows a value of the model, a pointer that only hovers, or a control that shows a choice by itself, such as a toggle: also
    /// while an action runs, or the popup is still opening.
    /// </summary>
    /// <param name="sound">One of <see cref="Se"/>.</param>
    protected void Bind<T>(Observable<T> values, Action<T> show, string? sound = null) =>
        values
            .TakeUntil(Alive)
            .Subscribe(value =>
            {
                if (sound is not null)
                    PlaySe(sound);
                show(value);
            });

    /// <summary>Runs an action that no touch has asked for, such as a timer's, as soon as no other one runs.</summary>
    protected void Run(Func<Task> action)
    {
        InTurn(Alive).Forget();

        async Task InTurn(CancellationToken alive)
        {
            while (!TakesInput)
                await Clock.NextFrame(alive);
            await Act(action);
        }
    }

    private protected void Trigger(Func<Task> action, string? sound)
    {
        if (!TakesInput)
            return;
        if (sound is not null)
            PlaySe(sound);
        Act(action).Forget();
    }

    private protected async Task Act(Func<Task> action)
    {
        using IDisposable hold = Gate.Hold(Alive);
        await action();
    }

    /// <summary>Runs a step after which its caller goes on in any case. An error of the step is reported.</summary>
    /// <returns>Whether the step came to its end.</returns>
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

    /// <summary>A player who watches sees a large screen built in one frame and drawn for the first time in another, instead of a slow one.</summary>
    private protected static Task EaseFrame() => LoadingController.MustPlayerWait ? Task.CompletedTask : Clock.EaseFrame();

    // Ending -------------------------------------------------------------------------------------------------------

    /// <summary>Ends the running action here, as a refusal does.</summary>
    [DoesNotReturn]
    protected static void Abandon() => throw new OperationCanceledException();

    /// <summary>Ends the running action if the presenter has ended; for after a wait that could not be given <see cref="Alive"/>.</summary>
    protected void StopIfOver() => StopIfOver(Alive);

    internal static void StopIfOver(CancellationToken alive)
    {
        if (IsOver(alive))
            Abandon();
    }

    static bool IsOver(CancellationToken alive) => alive.IsCancellationRequested || HttpClient.IsRestarting;

    /// <summary>Gives a presenter that is used again a new <see cref="Alive"/>, which lasts no longer than its host's.</summary>
    private protected void BeginVisit(CancellationToken host)
    {
        EndVisit();
        visit.Dispose();
        visit = CancellationTokenSource.CreateLinkedTokenSource(host);
    }

    /// <summary>Ends the triggers, the bindings and the running action.</summary>
    internal void EndVisit() => visit.Cancel();

    public virtual void Dispose()
    {
        disposed = true;
        EndVisit();
        life.Cancel();
        GC.SuppressFinalize(this);
    }

    protected static void PlaySe(string name) => GameUtility.PlaySe(name);
}

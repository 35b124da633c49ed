using System.Collections.Concurrent;
using System.Diagnostics;

namespace VEM.Server;

/// <summary>The whole state of the server: its features, accounts, clock and random numbers.</summary>
public sealed class World : IDisposable
{
    readonly DocumentStore store;
    readonly Lock turn = new();
    readonly RunEnds ends;
    readonly ConcurrentQueue<Exception> faults = [];
    bool isLossTold;

    internal World(ServerOptions options)
    {
        Options = options;
        Features = new Features(options.Extras);
        ends = new RunEnds(this);
        Chance = new Chance(options.Seed);
        store = Open(options);
        State = new ServerState(store);
        Accounts = new Accounts(store, State);
        try
        {
            Masks = Transact(() =>
            {
                NoteLoss(store);
                return State.Get<SecretBook>().Masks;
            });
        }
        catch
        {
            // The disk may be full. The file must be closed for the next try.
            store.Dispose();
            throw;
        }
    }

    static DocumentStore Open(ServerOptions options)
    {
        if (options.Original is not { } original)
            return DocumentStore.Open(options.WorldFile, options.Upgrades);
        using (DocumentStore usual = DocumentStore.Open(original, options.Upgrades))
        {
            // The loss is only found once, so note it in the usual world too: the player must also be told there.
            NoteLoss(usual);
            usual.Keep();
            usual.CopyTo(options.WorldFile);
        }
        return DocumentStore.Open(options.WorldFile, options.Upgrades, keepsCopy: false);
    }

    static void NoteLoss(DocumentStore store)
    {
        if (store.Loss is { } loss)
            new ServerState(store).Get<LossBook>().News = loss;
    }

    public ServerOptions Options { get; }
    public Features Features { get; }
    public Chance Chance { get; internal set; }
    public ServerState State { get; }
    public Accounts Accounts { get; }
    public WireMasks Masks { get; }

    /// <summary>
    /// The run in which each player was last shown each offer, for <see cref="ShownRuns"/>. It isn't in a document, because a refused
    /// request saves nothing, and the refusal must be remembered.
    /// </summary>
    internal Dictionary<(long Player, string Offer), int> LastShown { get; } = [];

    /// <summary>The server's address, for answers that link to one of its pages.</summary>
    public string Address { get; internal set; } = "";
    public DateTimeOffset Now => Options.Time.GetLocalNow();

    /// <summary>What the player must still be told about lost progress; null when there is nothing.</summary>
    internal string? TakeNewsOfLoss()
    {
        var loss = State.Get<LossBook>();
        if (loss.News is null || isLossTold)
            return loss.News = null;
        isLossTold = true;
        return loss.News;
    }

    /// <inheritdoc cref="GameServer.Faults"/>
    internal IReadOnlyCollection<Exception> Faults => faults;

    internal void Report(string feature, Exception error)
    {
        Trace.TraceError($"{feature}: {error}");
        faults.Enqueue(new InvalidOperationException($"The server crashed in {feature}.", error));
    }

    /// <summary>
    /// Begins a request, as the first step of its transaction. The first one of a day settles what has ended, before anything new replaces it.
    /// </summary>
    internal Call CallOf(Player? player)
    {
        DateTimeOffset now = Now;
        if (player is not null)
            ends.Settle(now);
        return new Call(this, player, now);
    }

    /// <summary>Runs work as a transaction, one at a time. All of its changes are saved, or none when it throws.</summary>
    /// <remarks>Don't call it while a request is handled: it would also save what that has changed so far.</remarks>
    internal T Transact<T>(Func<T> work)
    {
        lock (turn)
        {
            try
            {
                T result = work();
                store.Keep();
                return result;
            }
            catch
            {
                store.Drop();
                throw;
            }
        }
    }

    public void Dispose()
    {
        lock (turn)
            store.Dispose();
    }
}

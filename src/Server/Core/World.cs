namespace VEM.Server;

/// <summary>Everything that the server knows: its features, its accounts, its time and its chance.</summary>
public sealed class World : IDisposable
{
    readonly DocumentStore store;
    readonly Lock turn = new();
    bool isLossTold;

    internal World(ServerOptions options)
    {
        Options = options;
        Features = new Features(options.Extras);
        Chance = new Chance(options.Seed);
        store = Open(options);
        State = new ServerState(store);
        Accounts = new Accounts(store, State);
        try
        {
            Masks = Transact(() =>
            {
                if (store.Loss is { } loss)
                    State.Get<LossBook>().News = loss;
                return State.Get<SecretBook>().Masks;
            });
        }
        catch
        {
            // The disk may be full. The file must be free for the next try.
            store.Dispose();
            throw;
        }
    }

    static DocumentStore Open(ServerOptions options)
    {
        if (options.Original is not { } original)
            return DocumentStore.Open(options.WorldFile, options.Upgrades);
        using (DocumentStore usual = DocumentStore.Open(original, options.Upgrades))
            usual.CopyTo(options.WorldFile);
        return DocumentStore.Open(options.WorldFile, options.Upgrades, keepsCopy: false);
    }

    public ServerOptions Options { get; }
    public Features Features { get; }
    public Chance Chance { get; internal set; }
    public ServerState State { get; }
    public Accounts Accounts { get; }
    public WireMasks Masks { get; }

    /// <summary>Where clients reach the server, for answers that name one of its pages.</summary>
    public string Address { get; internal set; } = "";
    public DateTimeOffset Now => Options.Time.GetLocalNow();

    /// <summary>What the player must hear before they go on; none when they have heard it.</summary>
    internal string? TakeNewsOfLoss()
    {
        var loss = State.Get<LossBook>();
        if (loss.News is null || isLossTold)
            return loss.News = null;
        isLossTold = true;
        return loss.News;
    }

    internal Call CallOf(Player? player) => new(this, player, Now);

    /// <summary>Changes the world, one piece of work at a time: all that it did is kept, or nothing when it throws.</summary>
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

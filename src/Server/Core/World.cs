namespace VEM.Server;

/// <summary>Everything that the server knows: its features, its accounts, its time and its chance.</summary>
public sealed class World : IDisposable
{
    readonly DocumentStore store;
    readonly Lock turn = new();
    bool isLossUntold;

    /// <summary>Made once for each world.</summary>
    [Document("secrets")]
    sealed class Secrets
    {
        public WireMasks Masks { get; set; } = WireMasks.Make();
    }

    internal World(ServerOptions options)
    {
        Options = options;
        Features = new Features(options.Extras);
        Chance = new Chance(options.Seed);
        store = DocumentStore.Open(options.WorldFile, options.Upgrades);
        State = new ServerState(store);
        Accounts = new Accounts(store, State);
        try
        {
            Masks = Transact(() => State.Get<Secrets>().Masks);
        }
        catch
        {
            // The disk may be full. The file must be free for the next try.
            store.Dispose();
            throw;
        }
        isLossUntold = WorldFile.HasOneAside(options.WorldFile) && !Accounts.HasEverHadOne;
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

    /// <summary>True once, in a world that nobody has entered yet and that stands in for one that could not be read.</summary>
    internal bool TakeNewsOfLoss() => Interlocked.Exchange(ref isLossUntold, false);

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

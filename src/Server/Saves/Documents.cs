namespace VEM.Server;

/// <summary>
/// The saved data of one owner, as plain objects. A feature gets its document by type and changes it, and the change is saved with
/// the request. Get it again in every request, and don't keep it in a field.
/// </summary>
public abstract record Documents
{
    readonly DocumentStore store;

    private protected Documents(DocumentStore store, long id)
    {
        this.store = store;
        Id = id;
    }

    public long Id { get; }

    /// <typeparam name="T">A class with a <see cref="DocumentAttribute"/>. An owner without one gets a new object.</typeparam>
    public T Get<T>()
        where T : class, new() => store.Get<T>(Id);
}

/// <summary>One account.</summary>
public sealed record Player : Documents
{
    internal Player(DocumentStore store, long id)
        : base(store, id) { }

    /// <summary>The number that other players see, and with which another device asks for this account.</summary>
    public string OpenId => $"{Accounts.FirstOpenId + Id}";
}

/// <summary>The documents of the server itself, which belong to no account.</summary>
public sealed record ServerState : Documents
{
    internal ServerState(DocumentStore store)
        : base(store, 0) { }
}

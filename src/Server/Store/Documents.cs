namespace VEM.Server;

/// <summary>
/// What one owner has, as plain objects: a feature asks for its own by type and changes it, and the change is written with
/// the request. Ask anew in every request, and keep none in a field.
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

    /// <typeparam name="T">A class that is marked as a <see cref="DocumentAttribute"/>; it begins as its constructor leaves it.</typeparam>
    public T Get<T>()
        where T : class, new() => store.Get<T>(Id);
}

/// <summary>One account.</summary>
public sealed record Player : Documents
{
    internal Player(DocumentStore store, long id)
        : base(store, id) { }

    /// <summary>The number by which players know each other, and by which another device asks for this account.</summary>
    public string OpenId => $"{Accounts.FirstOpenId + Id}";
}

/// <summary>What belongs to the server itself and not to an account.</summary>
public sealed record ServerState : Documents
{
    internal ServerState(DocumentStore store)
        : base(store, 0) { }
}

using System.Text.Json;

namespace VEM.Server;

/// <summary>
/// What one owner has, as plain objects: a feature asks for its own by type, changes it, and the change is written with
/// the request. Each type is one text in the file, named after the type.
/// </summary>
public abstract class Documents
{
    static readonly JsonSerializerOptions json = new() { IncludeFields = true };
    readonly Dictionary<Type, (object Value, string Text)> open = [];
    readonly WorldFile file;

    private protected Documents(WorldFile file, long id)
    {
        this.file = file;
        Id = id;
    }

    public long Id { get; }

    public T Get<T>()
        where T : class, new()
    {
        if (open.TryGetValue(typeof(T), out var known))
            return (T)known.Value;
        string text = file.Read(Id, typeof(T).Name) ?? "";
        T value = text.Length == 0 ? new T() : JsonSerializer.Deserialize<T>(text, json) ?? new T();
        open[typeof(T)] = (value, text);
        return value;
    }

    internal void Save()
    {
        foreach (var (type, (value, before)) in open.ToArray())
        {
            string text = JsonSerializer.Serialize(value, type, json);
            if (text == before)
                continue;
            file.Write(Id, type.Name, text);
            open[type] = (value, text);
        }
    }

    /// <summary>Drops changes that were not written.</summary>
    internal void Forget() => open.Clear();
}

/// <summary>One account.</summary>
public sealed class Player : Documents
{
    internal Player(WorldFile file, long id)
        : base(file, id) { }

    /// <summary>The number by which players know each other, and by which another device asks for this account.</summary>
    public string OpenId => $"{Accounts.FirstOpenId + Id}";
    public string AccessToken => Get<Login>().AccessToken;
    public string GameToken => Get<Login>().GameToken;
}

/// <summary>What belongs to the server itself and not to an account.</summary>
public sealed class ServerState : Documents
{
    internal ServerState(WorldFile file)
        : base(file, 0) { }
}

using System.Diagnostics;
using System.Text.Json;
using System.Text.Json.Serialization;
using Microsoft.Data.Sqlite;

namespace VEM.Server;

/// <summary>
/// Everybody's documents. It notes each one that is handed out, whoever owns it, so that a request is kept or dropped as a
/// whole, also when it has changed other accounts than its caller's.
/// </summary>
sealed class DocumentStore : IDisposable
{
    /// <summary>Enums go by their names, so that a new member may stand anywhere.</summary>
    internal static readonly JsonSerializerOptions Json = new()
    {
        IncludeFields = true,
        IgnoreReadOnlyProperties = true,
        Converters = { new JsonStringEnumConverter() },
    };

    readonly WorldFile file;
    readonly Dictionary<Key, Entry> open = [];
    readonly HashSet<Key> handedOut = [];
    readonly HashSet<long> deleted = [];

    // Tests look at documents from their own thread.
    readonly Lock gate = new();

    readonly record struct Key(long Owner, Type Type);

    /// <param name="Text">As it stands in the file.</param>
    sealed record Entry(object Value, string? Text);

    DocumentStore(WorldFile file) => this.file = file;

    /// <summary>Opens a world. One that cannot be read is never overwritten: it is set aside, and a new one begins.</summary>
    public static DocumentStore Open(string path, IReadOnlyList<Upgrade> upgrades)
    {
        try
        {
            return Read(path, upgrades);
        }
        catch (Exception error) when (error is JsonException or InvalidDataException || WorldFile.IsDamage(error))
        {
            Trace.TraceWarning($"The world cannot be read ({error.Message}). It is kept as {WorldFile.SetAside(path)}.");
            return Read(path, upgrades);
        }
    }

    /// <summary>Reads all at once: damage shows now and not in the middle of play, and no answer waits for a first reading.</summary>
    static DocumentStore Read(string path, IReadOnlyList<Upgrade> upgrades)
    {
        int latest = upgrades.Version();
        var store = new DocumentStore(new WorldFile(path, latest));
        try
        {
            Upgrade[] due = [.. upgrades.Skip(store.file.Version - 1)];
            StoredDocument[] documents = [.. store.file.ReadAll().Select(stored => due.Carry(stored)).OfType<StoredDocument>()];
            foreach (var (owner, name, text) in documents)
            {
                if (DocumentAttribute.Kinds.TryGetValue(name, out Type? type))
                    store.open[new Key(owner, type)] = Parse(text, type);
            }
            // Only now that all could be read: a world that an upgrade fails on stays as it was.
            if (due.Length > 0)
                store.file.Rewrite(documents, latest);
            return store;
        }
        catch
        {
            store.Dispose();
            throw;
        }
    }

    static Entry Parse(string text, Type type) =>
        new(JsonSerializer.Deserialize(text, type, Json) ?? throw new JsonException($"null is no {type.Name}."), text);

    public T Get<T>(long owner)
        where T : class, new()
    {
        var key = new Key(owner, typeof(T));
        lock (gate)
        {
            if (!open.TryGetValue(key, out Entry? entry))
            {
                string? text = file.Read(owner, DocumentAttribute.NameOf(key.Type));
                open[key] = entry = text is null ? new Entry(new T(), null) : Parse(text, key.Type);
            }
            handedOut.Add(key);
            return (T)entry.Value;
        }
    }

    /// <summary>All of an owner's documents go when the request is kept.</summary>
    public void Delete(long owner)
    {
        lock (gate)
            deleted.Add(owner);
    }

    /// <summary>Writes all that has changed, in one transaction. When it fails, nothing is written.</summary>
    public void Keep()
    {
        lock (gate)
        {
            using SqliteTransaction transaction = file.Begin();
            foreach (Key key in handedOut)
                WriteIfChanged(key);
            foreach (long owner in deleted)
                file.Delete(owner);
            transaction.Commit();
            foreach (Key key in open.Keys.Where(key => deleted.Contains(key.Owner)))
                open.Remove(key);
            handedOut.Clear();
            deleted.Clear();
        }
    }

    void WriteIfChanged(Key key)
    {
        Entry entry = open[key];
        string text = JsonSerializer.Serialize(entry.Value, key.Type, Json);
        if (text == entry.Text)
            return;
        file.Write(key.Owner, DocumentAttribute.NameOf(key.Type), text);
        open[key] = entry with { Text = text };
    }

    /// <summary>Forgets all changes since the last <see cref="Keep"/>.</summary>
    public void Drop()
    {
        lock (gate)
        {
            foreach (Key key in handedOut)
                open.Remove(key);
            handedOut.Clear();
            deleted.Clear();
        }
    }

    public void Dispose() => file.Dispose();
}

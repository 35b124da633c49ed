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

    const string TotalLoss =
        "保存されていたデータを読み込めなかったため、\n新しいデータではじめます。\nもとのファイルは、名前を変えて残してあります。";

    /// <summary>Changes wait at most so long until they are in the world's own file, and not only in the log beside it.</summary>
    static readonly TimeSpan foldingTime = TimeSpan.FromSeconds(10);

    readonly WorldFile file;
    readonly Timer folding;
    bool isFoldingDue;
    bool isClosed;
    readonly Dictionary<Key, Entry> open = [];
    readonly HashSet<Key> handedOut = [];
    readonly HashSet<long> deleted = [];

    // Tests look at documents from their own thread.
    readonly Lock gate = new();

    readonly record struct Key(long Owner, Type Type);

    /// <param name="Text">As it stands in the file.</param>
    sealed record Entry(object Value, string? Text);

    DocumentStore(WorldFile file)
    {
        this.file = file;
        folding = new Timer(_ => Fold());
    }

    static string LossUpTo(DateTime day) =>
        $"保存されていたデータを読み込めなかったため、\n{day.Month}月{day.Day}日に残したコピーから再開します。\nもとのファイルがあれば、名前を変えて残してあります。";

    /// <summary>What the player must hear: the world could not be read, and this is what they go on with.</summary>
    public string? Loss { get; private init; }

    /// <summary>
    /// Opens a world. A damaged file is set aside, and play goes on from the last <see cref="DailyCopy"/>. One that only this
    /// version can't read stays where it is.
    /// </summary>
    /// <exception cref="UnplayableWorldException">This version can't read it.</exception>
    public static DocumentStore Open(string path, IReadOnlyList<Upgrade> upgrades, bool keepsCopy = true)
    {
        for (string? loss = null; ; )
        {
            loss = DailyCopy.TakeWhereMissing(path) is { } day ? LossUpTo(day) : loss;
            try
            {
                return Read(path, upgrades, keepsCopy, loss);
            }
            catch (Exception error) when (WorldFile.IsDamage(error))
            {
                Trace.TraceWarning($"The world is damaged ({error.Message}). It is kept as {WorldFile.SetAside(path)}.");
                loss = TotalLoss;
            }
        }
    }

    /// <summary>Reads all at once: damage shows now and not in the middle of play, and no answer waits for a first reading.</summary>
    static DocumentStore Read(string path, IReadOnlyList<Upgrade> upgrades, bool keepsCopy, string? loss)
    {
        int latest = upgrades.Version();
        var store = new DocumentStore(new WorldFile(path, latest)) { Loss = loss };
        try
        {
            Upgrade[] due = [.. upgrades.Skip(store.file.Version - 1)];
            StoredDocument[] stored = [.. store.file.ReadAll()];
            StoredDocument[] documents = [.. stored.Select(document => store.Take(document, due)).OfType<StoredDocument>()];
            // Only now that all could be read: a copy is worth having, and a world that an upgrade fails on stays as it was.
            if (keepsCopy && stored.Length > 0)
                DailyCopy.Keep(store.file, path, isUrgent: due.Length > 0);
            store.file.BeginLog();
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

    /// <returns>The document as this version writes it; none when it is dropped on the way.</returns>
    StoredDocument? Take(StoredDocument stored, Upgrade[] due)
    {
        try
        {
            StoredDocument? carried = due.Carry(stored);
            if (carried is var (owner, name, text) && DocumentAttribute.Kinds.TryGetValue(name, out Type? type))
                open[new Key(owner, type)] = Parse(text, type);
            return carried;
        }
        catch (Exception error)
        {
            throw UnplayableWorldException.Unreadable(file.Name, stored.Name, error);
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
            if (!isFoldingDue)
                folding.Change(foldingTime, Timeout.InfiniteTimeSpan);
            isFoldingDue = true;
        }
    }

    void Fold()
    {
        lock (gate)
        {
            isFoldingDue = false;
            if (isClosed)
                return;
            try
            {
                file.Fold();
            }
            catch (SqliteException error)
            {
                // Nothing is lost: the log keeps what the disk would not take.
                Trace.TraceWarning($"The world's log could not be folded: {error.Message}");
            }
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

    /// <summary>Writes the world as it is into another file.</summary>
    public void CopyTo(string path) => file.CopyTo(path);

    public void Dispose()
    {
        lock (gate)
        {
            isClosed = true;
            folding.Dispose();
            file.Dispose();
        }
    }
}

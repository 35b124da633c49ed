using System.Diagnostics;
using Microsoft.Data.Sqlite;

namespace VEM.Server;

/// <summary>
/// The documents of all accounts. It remembers each one that a request has got, no matter which account owns it, so that all changes of the
/// request are saved or dropped together.
/// </summary>
sealed class DocumentStore : IDisposable
{
    const string TotalLoss =
        "保存されていたデータを読み込めなかったため、\n新しいデータではじめます。\nもとのファイルは、名前を変えて残してあります。";

    /// <summary>How long changes may stay in the log beside the world's file until they are written into the file itself.</summary>
    static readonly TimeSpan foldingTime = TimeSpan.FromSeconds(10);

    readonly WorldFile file;
    readonly Timer folding;

    /// <summary>The world's path, if it gets a daily copy.</summary>
    string? copied;

    readonly DateTime opened = DateTime.Today;
    bool isFoldingDue;
    bool isClosed;
    readonly Dictionary<Key, Entry> open = [];
    readonly HashSet<Key> handedOut = [];
    readonly HashSet<long> deleted = [];

    // Tests read documents on their own thread.
    readonly Lock gate = new();

    readonly record struct Key(long Owner, Type Type);

    /// <param name="Text">The JSON in the file; null for a document that isn't there yet.</param>
    sealed record Entry(object Value, string? Text);

    DocumentStore(WorldFile file)
    {
        this.file = file;
        folding = new Timer(_ => Fold());
    }

    static string LossSince(DateTime made) =>
        $"保存されていたデータを読み込めなかったため、\n{TimeText.Until(made)}の記録のコピーから再開します。\nもとのファイルがあれば、名前を変えて残してあります。";

    /// <summary>
    /// The message for the player if the world could not be read: it says how the game continues. Null if the world was read.
    /// </summary>
    public string? Loss { get; private init; }

    /// <summary>
    /// Opens a world. A damaged file is renamed, and the last <see cref="DailyCopy"/> takes its place. One that only this version
    /// can't read is left alone.
    /// </summary>
    /// <exception cref="UnplayableWorldException">This version can't read it.</exception>
    public static DocumentStore Open(string path, IReadOnlyList<Upgrade> upgrades, bool keepsCopy = true)
    {
        for (string? loss = null; ; )
        {
            loss = DailyCopy.TakeWhereMissing(path) is { } made ? LossSince(made) : loss;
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

    /// <summary>
    /// Reads all documents at once, so that damage is found now and not during play, and no request has to wait for the file.
    /// </summary>
    static DocumentStore Read(string path, IReadOnlyList<Upgrade> upgrades, bool keepsCopy, string? loss)
    {
        int latest = upgrades.Version();
        var store = new DocumentStore(new WorldFile(path, latest)) { Loss = loss };
        try
        {
            Upgrade[] due = [.. upgrades.Skip(store.file.Version - 1)];
            StoredDocument[] stored = [.. store.file.ReadAll()];
            StoredDocument[] documents = [.. stored.Select(document => store.Take(document, due)).OfType<StoredDocument>()];
            // Only after all could be read: now the backup is good, and a world whose upgrade fails isn't changed.
            CheckPages(store.file, stored, keepsCopy ? path : null);
            if (keepsCopy && stored.Length > 0)
                DailyCopy.Keep(store.file, path);
            if (keepsCopy && due.Length > 0)
                DailyCopy.KeepBefore(latest, store.file, path);
            store.file.BeginLog();
            if (due.Length > 0)
                store.file.Rewrite(documents, latest);
            store.copied = keepsCopy ? path : null;
            return store;
        }
        catch
        {
            store.Dispose();
            throw;
        }
    }

    /// <summary>Fails if a page is damaged. Since all documents could be read, the game can go on from a copy of them.</summary>
    /// <param name="copied">The world's path, if it gets a daily copy.</param>
    static void CheckPages(WorldFile file, StoredDocument[] stored, string? copied)
    {
        try
        {
            file.CheckPages();
        }
        catch (SqliteException) when (copied is not null)
        {
            DailyCopy.Renew(file, stored, copied);
            throw;
        }
    }

    /// <returns>The upgraded document; null when an upgrade drops it.</returns>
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

    static Entry Parse(string text, Type type) => new(DocumentJson.Read(text, type), text);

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

    /// <summary>Deletes all of an owner's documents when the request is saved.</summary>
    public void Delete(long owner)
    {
        lock (gate)
            deleted.Add(owner);
    }

    /// <summary>Saves all changes in one transaction. When it fails, nothing is written.</summary>
    public void Keep()
    {
        lock (gate)
        {
            (Key, Entry)[] changed = [.. Changes()];
            // Most requests only read.
            if (changed.Length > 0 || deleted.Count > 0)
                Write(changed);
            handedOut.Clear();
            deleted.Clear();
        }
    }

    IEnumerable<(Key, Entry)> Changes() =>
        from key in handedOut
        let entry = open[key]
        let text = DocumentJson.Write(entry.Value)
        where text != entry.Text
        select (key, entry with { Text = text });

    void Write((Key Key, Entry Entry)[] changed)
    {
        using SqliteTransaction transaction = file.Begin();
        foreach (var (key, entry) in changed)
            file.Write(key.Owner, DocumentAttribute.NameOf(key.Type), entry.Text!);
        foreach (long owner in deleted)
            file.Delete(owner);
        transaction.Commit();
        foreach (var (key, entry) in changed)
            open[key] = entry;
        foreach (Key key in open.Keys.Where(key => deleted.Contains(key.Owner)))
            open.Remove(key);
        if (!isFoldingDue)
            folding.Change(foldingTime, Timeout.InfiniteTimeSpan);
        isFoldingDue = true;
    }

    void Fold()
    {
        lock (gate)
        {
            isFoldingDue = false;
            // Some never close the game: they get the copy of a new day here.
            if (!isClosed)
                Fold(copies: opened != DateTime.Today);
        }
    }

    void Fold(bool copies)
    {
        try
        {
            // The copy comes first: the log that begins with the fold must not pass for the copy's own.
            if (copies && copied is not null)
                DailyCopy.Keep(file, copied);
            file.Fold();
        }
        catch (SqliteException error)
        {
            // Nothing is lost: the changes stay in the log.
            Trace.TraceWarning($"The world's log could not be folded: {error.Message}");
        }
    }

    /// <summary>Drops all changes since the last <see cref="Keep"/>.</summary>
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

    /// <summary>Copies the world as it is now to another file.</summary>
    public void CopyTo(string path) => file.CopyTo(path);

    public void Dispose()
    {
        lock (gate)
        {
            // A new world has no copy yet. While it is empty, it must not get one: an empty copy would pass for that of the day.
            if (copied is not null && open.Count > 0 && !isClosed)
                Fold(copies: true);
            isClosed = true;
            folding.Dispose();
            file.Dispose();
        }
    }
}

using System.Buffers.Binary;
using System.Diagnostics;
using Microsoft.Data.Sqlite;
using Microsoft.Win32.SafeHandles;

namespace VEM.Server;

/// <summary>
/// The file in which the server saves its world: JSON texts by owner and name. A request's changes are written in one transaction
/// before the answer is sent, so a killed process loses nothing that was answered.
/// </summary>
/// <remarks>
/// SQLite writes changes into a log beside the file. When a game is killed, its log stays behind, and SQLite would mix it into any
/// other file that the player puts there. So a log and its file have the same random mark, and a new one each time the log is written into
/// the file: a copy that the player has made before has an older one.
/// </remarks>
sealed class WorldFile : IDisposable
{
    const string AsideMark = ".unreadable-";
    const string Log = "-wal";
    const string Table =
        "CREATE TABLE document (owner INTEGER NOT NULL, name TEXT NOT NULL, text TEXT NOT NULL, PRIMARY KEY (owner, name)) WITHOUT ROWID";

    /// <summary>The tables of statistics. Tools for databases add them to a file, often without asking.</summary>
    const string Statistics = "'CREATE TABLE sqlite_stat1(tbl,idx,stat)', 'CREATE TABLE sqlite_stat4(tbl,idx,neq,nlt,ndlt,sample)'";

    const int Busy = 5;
    const int Corrupt = 11;
    const int NotADatabase = 26;

    /// <summary>How many seconds to wait for a game that was just closed and still has the file open.</summary>
    const int LockTimeout = 2;

    int mark;
    readonly SqliteConnection connection;

    /// <param name="latest">The version that a new file gets.</param>
    /// <exception cref="UnplayableWorldException">The file isn't a world, or is one of a later version.</exception>
    /// <exception cref="IOException">Another game has the file open.</exception>
    public WorldFile(string path, int latest)
    {
        if (HasForeignLog(path))
        {
            string aside = FreePlaceAside(path) + Log;
            Trace.TraceWarning($"The log beside the world belongs to another one. It is kept as {aside}.");
            File.Move(path + Log, aside);
        }
        var place = new SqliteConnectionStringBuilder
        {
            DataSource = path,
            Pooling = false,
            DefaultTimeout = LockTimeout,
        };
        connection = new SqliteConnection(place.ToString());
        try
        {
            connection.Open();
            Prepare(latest);
        }
        catch (Exception error)
        {
            connection.Dispose();
            if (error is SqliteException { SqliteErrorCode: Busy })
                throw new IOException($"Another game is open that plays in {path}.", error);
            throw;
        }
    }

    public string Name => Path.GetFileName(connection.DataSource);

    /// <summary>Counted from 1; see <see cref="Upgrades"/>.</summary>
    public int Version => (int)(long)Run("PRAGMA user_version")!;

    void Prepare(int latest)
    {
        // A server keeps all documents in memory, so two servers on one file would overwrite each other's changes.
        Run("PRAGMA locking_mode = EXCLUSIVE");
        bool isNew = Run("SELECT count(*) FROM sqlite_master") is 0L;
        if (!isNew && Version > latest)
            throw UnplayableWorldException.Later();
        if (!isNew && (Version < 1 || !IsWorld))
            throw UnplayableWorldException.Foreign();
        Run("PRAGMA synchronous = NORMAL");
        if (!isNew)
            return;
        using SqliteTransaction transaction = Begin();
        Run(Table);
        Run($"PRAGMA user_version = {latest}");
        transaction.Commit();
    }

    /// <summary>
    /// Whether the file has a world's table and nothing else, except tables of statistics. In anything else, even in the conditions of
    /// another table, whoever has made the file could have hidden endless work.
    /// </summary>
    bool IsWorld =>
        Run($"SELECT count(*) = 1 AND sum(sql = $table) = 1 FROM sqlite_master WHERE sql NOT IN ({Statistics})", ("$table", Table)) is 1L;

    /// <summary>
    /// Writes what a killed game has left in the log into the file, and starts a new log. Call it before the first change.
    /// </summary>
    public void BeginLog()
    {
        // There is no log for a moment, so that the file and its log never have different marks.
        Run("PRAGMA journal_mode = DELETE");
        ChangeMark();
        Run("PRAGMA journal_mode = WAL");
        Run("PRAGMA wal_autocheckpoint = 0");
        WriteMark();
    }

    /// <summary>Writes the log's changes into the file, which then contains the whole world.</summary>
    public void Fold()
    {
        ChangeMark();
        Run("PRAGMA wal_checkpoint(TRUNCATE)");
        WriteMark();
    }

    void ChangeMark()
    {
        mark = Random.Shared.Next(1, int.MaxValue);
        WriteMark();
    }

    void WriteMark() => Run($"PRAGMA application_id = {mark}");

    /// <summary>
    /// Whether the log belongs to another file. The file has the log's first mark, or a later one when the game was killed while the log was
    /// written into it. A log without a mark was left by an earlier version and is trusted.
    /// </summary>
    static bool HasForeignLog(string path)
    {
        const int MarkInPage = 68;
        if (!File.Exists(path) || !File.Exists(path + Log))
            return false;
        using FileStream file = OpenToRead(path);
        using FileStream log = OpenToRead(path + Log);
        return NumberAt(file, MarkInPage) is { } own && MarksIn(log, MarkInPage).ToArray() is { Length: > 0 } marks && !marks.Contains(own);
    }

    /// <summary>The marks in all versions of the first page that the log has, if it begins with that page.</summary>
    static IEnumerable<int> MarksIn(FileStream log, int markInPage)
    {
        const int PageSize = 8;
        const int FirstFrame = 32;
        const int FrameHeader = 24;
        if (NumberAt(log, PageSize) is not ({ } size and >= 512 and <= 65536) || NumberAt(log, FirstFrame) != 1)
            yield break;
        for (long frame = FirstFrame; NumberAt(log, frame) is { } page; frame += FrameHeader + size)
        {
            if (page == 1 && NumberAt(log, frame + FrameHeader + markInPage) is { } mark)
                yield return mark;
        }
    }

    static FileStream OpenToRead(string path) => new(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete, 0);

    /// <returns>Null when the file is too short.</returns>
    static int? NumberAt(FileStream file, long place)
    {
        byte[] number = new byte[4];
        file.Position = place;
        return file.ReadAtLeast(number, number.Length, throwOnEndOfStream: false) == number.Length
            ? BinaryPrimitives.ReadInt32BigEndian(number)
            : null;
    }

    /// <summary>Whether the file itself is damaged, and not only in use or forbidden.</summary>
    public static bool IsDamage(Exception error) => error is SqliteException { SqliteErrorCode: Corrupt or NotADatabase };

    /// <returns>The file's new path.</returns>
    public static string SetAside(string path)
    {
        string aside = FreePlaceAside(path);
        foreach (string part in (string[])[Log, "-shm", "-journal", ""])
        {
            if (File.Exists(path + part))
                File.Move(path + part, aside + part);
        }
        return aside;
    }

    static string FreePlaceAside(string path) =>
        Enumerable
            .Range(1, int.MaxValue)
            .Select(number => path + AsideMark + number)
            .First(free => !File.Exists(free) && !File.Exists(free + Log));

    /// <summary>Copies the world as it is now to another file. When that fails, the other file isn't changed.</summary>
    public void CopyTo(string path)
    {
        string next = path + ".new";
        File.Delete(next);
        Run("VACUUM INTO $file", ("$file", next));
        // Otherwise a power failure could leave an empty file where the last good copy was.
        using (SafeFileHandle copy = File.OpenHandle(next, FileMode.Open, FileAccess.ReadWrite))
            RandomAccess.FlushToDisk(copy);
        File.Delete(path + Log);
        File.Move(next, path, overwrite: true);
    }

    public SqliteTransaction Begin() => connection.BeginTransaction();

    public string? Read(long owner, string name) =>
        (string?)Run("SELECT text FROM document WHERE owner = $owner AND name = $name", ("$owner", owner), ("$name", name));

    /// <summary>Fails if a page is damaged. That can be an unused one, which a later change would need.</summary>
    public void CheckPages()
    {
        if (Run("PRAGMA quick_check(1)") is not "ok")
            throw new SqliteException("A page is damaged.", Corrupt);
    }

    /// <summary>
    /// Returns all documents. Fails if one is damaged. SQLite notices damage to the structure of its pages, but not to the texts in them.
    /// </summary>
    public IEnumerable<StoredDocument> ReadAll()
    {
        using SqliteCommand command = Command(
            "SELECT owner, name, text, typeof(owner) = 'integer' AND typeof(name) = 'text' AND json_valid(text) IS 1 FROM document"
        );
        using SqliteDataReader reader = command.ExecuteReader();
        while (reader.Read())
        {
            // Bytes that are no text are read as this character. The server itself never writes it, because its JSON is ASCII.
            if (!reader.GetBoolean(3) || reader.GetString(2).Contains('\uFFFD'))
                throw new SqliteException("A document is damaged.", Corrupt);
            yield return new(reader.GetInt64(0), reader.GetString(1), reader.GetString(2));
        }
    }

    public void Write(long owner, string name, string text) =>
        Run("INSERT OR REPLACE INTO document VALUES ($owner, $name, $text)", ("$owner", owner), ("$name", name), ("$text", text));

    /// <summary>Replaces the version and all documents in one transaction.</summary>
    public void Rewrite(IEnumerable<StoredDocument> documents, int version)
    {
        using SqliteTransaction transaction = Begin();
        Run("DELETE FROM document");
        foreach (var (owner, name, text) in documents)
            Write(owner, name, text);
        Run($"PRAGMA user_version = {version}");
        transaction.Commit();
    }

    public void Delete(long owner) => Run("DELETE FROM document WHERE owner = $owner", ("$owner", owner));

    object? Run(string text, params (string Name, object Value)[] values)
    {
        using SqliteCommand command = Command(text);
        foreach (var (name, value) in values)
            command.Parameters.AddWithValue(name, value);
        return command.ExecuteScalar();
    }

    SqliteCommand Command(string text)
    {
        SqliteCommand command = connection.CreateCommand();
        command.CommandText = text;
        return command;
    }

    public void Dispose() => connection.Dispose();
}

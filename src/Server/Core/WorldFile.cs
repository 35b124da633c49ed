/*
 * Holds a single SQLite connection from construction to Dispose, and all statements run on it. The
 * constructor opens the file and creates the table that the other methods rely on. Statements on
 * documents get their commands from Command; between Begin and the commit they belong to that
 * transaction.
 */
using Microsoft.Data.Sqlite;

namespace VEM.Server;

/// <summary>
/// The one file that the server keeps. It holds texts by owner and name; what a request changes is written as a whole
/// before the answer leaves, so that a killed process loses nothing that was answered.
/// </summary>
sealed class WorldFile : IDisposable
{
    readonly SqliteConnection connection;

    public WorldFile(string path)
    {
        // The builder escapes the path, so that a semicolon in it can't start another setting.
        // Without pooling, Dispose closes the file instead of returning an open connection to a
        // pool.
        connection = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = path, Pooling = false }.ToString());
        connection.Open();
        Run("PRAGMA journal_mode = WAL");
        Run("PRAGMA synchronous = NORMAL");
        Run(
            "CREATE TABLE IF NOT EXISTS document (owner INTEGER NOT NULL, name TEXT NOT NULL, text TEXT NOT NULL, PRIMARY KEY (owner, name)) WITHOUT ROWID"
        );
    }

    /// <summary>
    /// Commands created on the connection while this is open join it by themselves. Disposing of it
    /// without a commit rolls their changes back.
    /// </summary>
    public SqliteTransaction Begin() => connection.BeginTransaction();

    public string? Read(long owner, string name)
    {
        using SqliteCommand command = Command("SELECT text FROM document WHERE owner = $owner AND name = $name", owner, name);
        // ExecuteScalar gives null if there is no row. The column is NOT NULL, so DBNull can't
        // reach the cast.
        return (string?)command.ExecuteScalar();
    }

    /// <summary>All who have a document of that name.</summary>
    public List<long> Owners(string name)
    {
        using SqliteCommand command = Command("SELECT owner FROM document WHERE name = $name ORDER BY owner", 0, name);
        using SqliteDataReader reader = command.ExecuteReader();
        var owners = new List<long>();
        while (reader.Read())
            owners.Add(reader.GetInt64(0));
        return owners;
    }

    public void Write(long owner, string name, string text)
    {
        using SqliteCommand command = Command(
            "INSERT INTO document VALUES ($owner, $name, $text) ON CONFLICT (owner, name) DO UPDATE SET text = $text",
            owner,
            name
        );
        command.Parameters.AddWithValue("$text", text);
        command.ExecuteNonQuery();
    }

    public void Delete(long owner)
    {
        using SqliteCommand command = Command("DELETE FROM document WHERE owner = $owner", owner, "");
        command.ExecuteNonQuery();
    }

    /// <summary>
    /// Binds both values for all callers. Owners has no $owner in its text and Delete no $name;
    /// SQLite's provider ignores such extra parameters.
    /// </summary>
    SqliteCommand Command(string text, long owner, string name)
    {
        SqliteCommand command = connection.CreateCommand();
        command.CommandText = text;
        command.Parameters.AddWithValue("$owner", owner);
        command.Parameters.AddWithValue("$name", name);
        return command;
    }

    void Run(string text)
    {
        using SqliteCommand command = connection.CreateCommand();
        command.CommandText = text;
        command.ExecuteNonQuery();
    }

    public void Dispose() => connection.Dispose();
}

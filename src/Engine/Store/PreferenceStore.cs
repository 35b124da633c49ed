using System.Diagnostics;
using System.Globalization;
using System.Text.Json;

namespace VEM.Engine;

/// <summary>
/// Small values by key (32-bit integers, floats and texts) that outlive the process. Changes are seen at once and kept
/// by <see cref="Save"/>; a process killed at any moment leaves a saved state whole.
/// </summary>
public sealed class PreferenceStore
{
    readonly string file;
    readonly string backup;
    readonly Dictionary<string, object> entries;
    bool isFileSound;

    /// <summary>What the disk has yet to take; none when its turn has come.</summary>
    byte[]? unsaved;
    Task<bool> saving = Task.FromResult(true);

    public PreferenceStore(string file)
    {
        this.file = file;
        backup = file + ".bak";
        Dictionary<string, object>? saved = Read(file);
        isFileSound = saved is not null;
        entries = saved ?? Read(backup) ?? [];
    }

    /// <summary>The game's own store, set by the program at its start.</summary>
    public static PreferenceStore? Main { get; set; }

    public bool Has(string key) => entries.ContainsKey(key);

    public int GetInt(string key, int absent = 0) => entries.GetValueOrDefault(key) is int number ? number : absent;

    public float GetFloat(string key, float absent = 0) =>
        entries.GetValueOrDefault(key) switch
        {
            float number => number,
            int number => number,
            _ => absent,
        };

    public string GetText(string key, string absent = "") => entries.GetValueOrDefault(key) as string ?? absent;

    public void Set(string key, int value) => entries[key] = value;

    public void Set(string key, float value) => entries[key] = value;

    public void Set(string key, string value) => entries[key] = value;

    public void Delete(string key) => entries.Remove(key);

    public void DeleteAll() => entries.Clear();

    /// <summary>Begins to make all changes durable on a background thread: a disk can take longer than several frames.</summary>
    public void Save()
    {
        using var content = new MemoryStream();
        Write(content);
        Interlocked.Exchange(ref unsaved, content.ToArray());
        saving = saving.ContinueWith(
            before => Interlocked.Exchange(ref unsaved, null) is { } next ? Keep(next) : before.Result,
            TaskScheduler.Default
        );
    }

    /// <summary>Waits until the disk has answered; to be called before the program ends.</summary>
    /// <returns>False when it did not take the last changes; they stay visible in this run.</returns>
    public bool FinishSaving() => saving.Result;

    bool Keep(byte[] content)
    {
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
            string next = file + ".new";
            using (var stream = new FileStream(next, FileMode.Create))
            {
                stream.Write(content);
                stream.Flush(flushToDisk: true);
            }
            // Between the two steps only the backup exists, and it is the last saved state. A damaged file never becomes it.
            if (isFileSound && File.Exists(file))
                File.Move(file, backup, overwrite: true);
            File.Move(next, file, overwrite: true);
            return isFileSound = true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Trace.TraceError($"Settings could not be saved: {error.Message}");
            return false;
        }
    }

    void Write(Stream stream)
    {
        using var json = new Utf8JsonWriter(stream, new JsonWriterOptions { Indented = true });
        json.WriteStartObject();
        foreach (var (key, value) in entries)
        {
            json.WriteStartObject(key);
            if (value is int number)
                json.WriteNumber("int", number);
            else if (value is float real)
                json.WriteString("float", real.ToString("R", CultureInfo.InvariantCulture));
            else if (value is JsonProperty unknown)
                unknown.WriteTo(json);
            else
                json.WriteString("text", (string)value);
            json.WriteEndObject();
        }
        json.WriteEndObject();
    }

    /// <returns>Null if there is no such file or it is damaged. One that may not be read is an error: what it holds is not lost.</returns>
    static Dictionary<string, object>? Read(string file)
    {
        try
        {
            return JsonElement
                .Parse(File.ReadAllBytes(file))
                .EnumerateObject()
                .ToDictionary(entry => entry.Name, entry => Value(entry.Value));
        }
        catch (Exception error)
            when (error
                    is FileNotFoundException
                        or DirectoryNotFoundException
                        or JsonException
                        or FormatException
                        or InvalidOperationException
            )
        {
            return null;
        }
    }

    static object Value(JsonElement entry)
    {
        JsonProperty value = entry.EnumerateObject().First();
        return value.Name switch
        {
            "int" => value.Value.GetInt32(),
            "float" => float.Parse(value.Value.GetString()!, CultureInfo.InvariantCulture),
            "text" => value.Value.GetString()!,
            // A later version's. It is written back as it was.
            _ => value,
        };
    }
}

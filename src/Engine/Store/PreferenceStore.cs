using System.Diagnostics;
using System.Globalization;
using System.Text.Json;

namespace VEM.Engine;

/// <summary>
/// Saves small values by key: integers, floats and texts. Changes are visible immediately, and are written to disk by <see cref="Save"/>.
/// If the process is killed, a complete saved state is always left.
/// </summary>
public sealed class PreferenceStore
{
    readonly string file;
    readonly string backup;
    readonly Dictionary<string, object> entries;
    bool isFileSound;

    /// <summary>The data that still has to be written; null if the writing has started.</summary>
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

    /// <summary>Starts to write all changes on a background thread, because the disk can take longer than several frames.</summary>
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

    /// <summary>Waits until everything is written. Must be called before the program ends.</summary>
    /// <returns>False if the last changes could not be saved. They stay visible in this run.</returns>
    public bool FinishSaving() => saving.Result;

    bool Keep(byte[] content)
    {
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
            string next = file + ".new";
            FileLink.Remove(next);
            using (var stream = new FileStream(next, FileMode.Create))
            {
                stream.Write(content);
                stream.Flush(flushToDisk: true);
            }
            // Between the two steps only the backup exists, which is the last saved state. A damaged file must never replace it, and
            // is kept: it can be another program's.
            if (File.Exists(file))
                File.Move(file, isFileSound ? backup : file + ".unreadable", overwrite: true);
            File.Move(next, file, overwrite: true);
            isFileSound = true;
            return true;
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

    /// <returns>
    /// Null if the file doesn't exist or is damaged. A file without read permission is an error, because its contents are not lost.
    /// </returns>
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
            if (error is not (FileNotFoundException or DirectoryNotFoundException))
                Trace.TraceWarning($"{Path.GetFileName(file)} can't be read and will be set aside: {error.GetType().Name}");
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
            // From a later version. It is written back unchanged.
            _ => value,
        };
    }
}

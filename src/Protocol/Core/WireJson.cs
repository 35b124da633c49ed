using System.Buffers;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace VEM.Network.Domain;

/// <summary>Reads and writes the wire's JSON: a record's public fields under their own names, those of its base first.</summary>
public static class WireJson
{
    static readonly JsonWriterOptions plain = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping, SkipValidation = true };

    public static string Write(object record) => Encoding.UTF8.GetString(WriteBytes(record));

    public static byte[] WriteBytes(object record)
    {
        var json = new ArrayBufferWriter<byte>();
        Write(json, record);
        return json.WrittenSpan.ToArray();
    }

    /// <summary>Writes one object, in which the keys of all the records stand side by side.</summary>
    public static void Write(IBufferWriter<byte> to, params ReadOnlySpan<object> records)
    {
        using var json = new Utf8JsonWriter(to, plain);
        json.WriteStartObject();
        foreach (object record in records)
            WireShape.Of(record.GetType()).WriteFields(json, record);
        json.WriteEndObject();
    }

    /// <summary>
    /// Reads a record: unknown keys are passed over, missing ones leave the field at its default, and so does null for
    /// a text, a list or a record. A number may come as a text.
    /// </summary>
    /// <exception cref="JsonException">The text is no JSON object of this shape.</exception>
    public static T Read<T>(string json) => (T)Read(json, typeof(T));

    /// <inheritdoc cref="Read{T}"/>
    public static object Read(string json, Type type)
    {
        var reader = new Utf8JsonReader(Encoding.UTF8.GetBytes(json));
        try
        {
            reader.Read();
            object record = WireShape.Of(type).Read(ref reader) ?? throw new JsonException($"null is no {type.Name}.");
            // Whatever follows the object is an error of the reader's.
            reader.Read();
            return record;
        }
        catch (Exception error) when (error is InvalidOperationException or FormatException or OverflowException)
        {
            throw new JsonException($"This is no {type.Name} at byte {reader.TokenStartIndex}: {error.Message}", error);
        }
    }
}

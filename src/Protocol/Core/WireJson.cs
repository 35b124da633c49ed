using System.Buffers;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace VEM.Network.Domain;

/// <summary>
/// Reads and writes the protocol's JSON. The keys are the names of a record's public fields, starting with those of the base class.
/// </summary>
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

    /// <summary>Writes a record, with a value of the given type in the additional key <c>result</c>.</summary>
    /// <param name="resultType">Null to leave the key out.</param>
    public static void Write(IBufferWriter<byte> to, object record, Type? resultType = null, object? result = null)
    {
        using var json = new Utf8JsonWriter(to, plain);
        json.WriteStartObject();
        WireSerializer.Of(record.GetType()).WriteFields(json, record);
        if (resultType is not null)
        {
            json.WritePropertyName("result");
            WireSerializer.Of(resultType).Write(json, result);
        }
        json.WriteEndObject();
    }

    /// <summary>
    /// Reads a record. Unknown keys are ignored. A field keeps its default value if its key is missing, or if it is null for a string, a
    /// list or a record. Numbers can be sent as strings.
    /// </summary>
    /// <exception cref="JsonException">The text is no JSON object of this shape.</exception>
    public static T Read<T>(string json) => (T)Read(json, typeof(T));

    /// <inheritdoc cref="Read{T}"/>
    public static object Read(string json, Type type) => Read(Encoding.UTF8.GetBytes(json), type, null).First;

    /// <summary>Reads two records from the one object into which <c>Write</c> has put them.</summary>
    /// <returns>The second is null if the object has nothing for it.</returns>
    /// <exception cref="JsonException">The text is no JSON object of this shape.</exception>
    public static (object First, object? Second) Read(ReadOnlySpan<byte> json, Type first, Type? second)
    {
        var reader = new Utf8JsonReader(json);
        try
        {
            if (!reader.Read() || reader.TokenType != JsonTokenType.StartObject)
                throw new JsonException($"This is no {first.Name}.");
            (object, object?) records = WireSerializer.Of(first).ReadRecords(ref reader, second is null ? null : WireSerializer.Of(second));
            // Throws if anything follows the object.
            reader.Read();
            return records;
        }
        catch (Exception error) when (error is InvalidOperationException or FormatException or OverflowException)
        {
            throw new JsonException($"This is no {first.Name} at byte {reader.TokenStartIndex}: {error.Message}", error);
        }
    }
}

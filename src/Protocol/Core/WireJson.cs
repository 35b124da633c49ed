using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace VEM.Network.Domain;

/// <summary>
/// Reads and writes the wire's JSON. The serialisers are generated when the project is built, so that the first call
/// costs no start-up time; each feature folder lists its records in a context of its own.
/// </summary>
public static class WireJson
{
    static readonly JsonSerializerOptions options = new()
    {
        IncludeFields = true,
        NumberHandling = JsonNumberHandling.AllowReadingFromString,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        TypeInfoResolver = JsonTypeInfoResolver
            .Combine([.. Contexts.All])
            .WithAddedModifier(KeepDefaultsForNull)
            .WithAddedModifier(PutBaseFieldsFirst),
    };

    public static string Write<T>(T record)
        where T : notnull => JsonSerializer.Serialize(record, options.GetTypeInfo(record.GetType()));

    public static byte[] WriteBytes(object record) => JsonSerializer.SerializeToUtf8Bytes(record, options.GetTypeInfo(record.GetType()));

    /// <summary>
    /// Reads a record: unknown keys are passed over, missing ones leave the field at its default, and so does null for
    /// a text, a list or a record.
    /// </summary>
    /// <exception cref="JsonException">The text is no JSON object of this shape.</exception>
    public static T Read<T>(string json) => (T)Read(json, typeof(T));

    public static object Read(string json, Type type) =>
        JsonSerializer.Deserialize(json, options.GetTypeInfo(type)) ?? throw new JsonException($"null is no {type.Name}");

    static void KeepDefaultsForNull(JsonTypeInfo type)
    {
        foreach (JsonPropertyInfo field in type.Properties)
        {
            if (field.PropertyType.IsValueType || field.Set is not { } set)
                continue;
            field.Set = (record, value) =>
            {
                if (value is not null)
                    set(record, value);
            };
        }
    }

    static void PutBaseFieldsFirst(JsonTypeInfo type)
    {
        foreach (JsonPropertyInfo field in type.Properties)
        {
            for (Type? parent = field.DeclaringType.BaseType; parent is not null; parent = parent.BaseType)
                field.Order++;
        }
    }
}

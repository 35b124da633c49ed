using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace VEM.Server;

/// <summary>The JSON of saved documents. Every request writes all that it has got, to see what has changed.</summary>
static class DocumentJson
{
    /// <summary>Enum members are saved by name, so that new ones can be added anywhere.</summary>
    static readonly JsonSerializerOptions options = new()
    {
        IncludeFields = true,
        IgnoreReadOnlyProperties = true,
        Converters = { new JsonStringEnumConverter() },
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { UseFields } },
    };

    public static string Write(object document) => JsonSerializer.Serialize(document, document.GetType(), options);

    /// <exception cref="JsonException">The text is no such document.</exception>
    public static object Read(string text, Type type) =>
        JsonSerializer.Deserialize(text, type, options) ?? throw new JsonException($"null is no {type.Name}.");

    /// <summary>Without code generation, as in the game, reading a property takes twice as long as reading its field.</summary>
    static void UseFields(JsonTypeInfo type)
    {
        foreach (JsonPropertyInfo each in type.Properties)
        {
            if (each.AttributeProvider is PropertyInfo property && FieldOf(property) is { } field)
                each.Get = field.GetValue;
        }
    }

    /// <returns>Null if the property has code of its own.</returns>
    static FieldInfo? FieldOf(PropertyInfo property) =>
        property.GetMethod?.IsDefined(typeof(CompilerGeneratedAttribute)) == true
            ? property.DeclaringType!.GetField($"<{property.Name}>k__BackingField", BindingFlags.NonPublic | BindingFlags.Instance)
            : null;
}

using System.Collections;
using System.Collections.Concurrent;
using System.Globalization;
using System.Reflection;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace VEM.Network.Domain;

/// <summary>
/// Reads and writes one type of the protocol. The framework's serializer would generate a dozen generic types and some code for
/// each of a thousand records: tens of megabytes in all, and a delay at every first call. The protocol needs none of its features.
/// </summary>
sealed class WireSerializer
{
    static readonly ConcurrentDictionary<Type, WireSerializer> known = [];

    readonly Type type;
    readonly TypeCode kind;

    sealed record Key(JsonEncodedText Name, FieldInfo Field, WireSerializer Shape);

    WireSerializer(Type type)
    {
        (this.type, kind) = (type, Type.GetTypeCode(type));
        // Any other type would be treated as a record and written without its value.
        bool isPlain = (kind is TypeCode.Int32 or TypeCode.Int64 or TypeCode.Single or TypeCode.Boolean or TypeCode.String) && !type.IsEnum;
        bool isListOrRecord = type.IsSZArray || (type.IsClass && !type.IsAssignableTo(typeof(IEnumerable)));
        if (!isPlain && !isListOrRecord)
            throw new NotSupportedException($"The protocol has no form for a {type.Name}.");
    }

    // Looked up at first use, because a record may contain others of its own type.
    Key[] Keys => field ??= [.. FieldsOf(type).Select(each => new Key(JsonEncodedText.Encode(each.Name), each, Of(each.FieldType)))];
    WireSerializer Element => field ??= Of(type.GetElementType()!);

    public static WireSerializer Of(Type type) => known.GetOrAdd(type, static type => new WireSerializer(type));

    static IEnumerable<FieldInfo> FieldsOf(Type? type) =>
        type is null
            ? []
            : FieldsOf(type.BaseType)
                .Concat(type.GetFields(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly))
                .Where(each => !each.IsDefined(typeof(JsonIgnoreAttribute)));

    public void WriteFields(Utf8JsonWriter json, object record)
    {
        foreach (Key key in Keys)
        {
            switch (key.Field.GetValue(record))
            {
                // Nearly all fields. Writing the key and the value at once is faster.
                case int number:
                    json.WriteNumber(key.Name, number);
                    break;
                case string text:
                    json.WriteString(key.Name, text);
                    break;
                case var value:
                    json.WritePropertyName(key.Name);
                    key.Shape.Write(json, value);
                    break;
            }
        }
    }

    public void Write(Utf8JsonWriter json, object? value)
    {
        switch (value)
        {
            case null:
                json.WriteNullValue();
                break;
            case int number:
                json.WriteNumberValue(number);
                break;
            case string text:
                json.WriteStringValue(text);
                break;
            case long number:
                json.WriteNumberValue(number);
                break;
            case float number:
                json.WriteNumberValue(number);
                break;
            case bool flag:
                json.WriteBooleanValue(flag);
                break;
            case Array list:
                json.WriteStartArray();
                for (int i = 0; i < list.Length; i++)
                    Element.Write(json, list.GetValue(i));
                json.WriteEndArray();
                break;
            case IWrittenRecord record:
                json.WriteRawValue(record.Json, skipInputValidation: true);
                break;
            default:
                json.WriteStartObject();
                WriteFields(json, value);
                json.WriteEndObject();
                break;
        }
    }

    /// <summary>Reads a value. The reader must be at the value's first token, and is at its last one afterwards.</summary>
    public object? Read(ref Utf8JsonReader json) =>
        (kind, json.TokenType) switch
        {
            (TypeCode.Int32, JsonTokenType.Number) => (object)json.GetInt32(),
            (TypeCode.Int64, JsonTokenType.Number) => json.GetInt64(),
            (TypeCode.Single, JsonTokenType.Number) => json.GetSingle(),
            (TypeCode.Int32 or TypeCode.Int64 or TypeCode.Single, JsonTokenType.String) => Convert.ChangeType(
                json.GetString(),
                kind,
                CultureInfo.InvariantCulture
            ),
            (TypeCode.Boolean, _) => json.GetBoolean(),
            (TypeCode.String, _) => json.GetString(),
            (TypeCode.Object, JsonTokenType.Null) => null,
            (TypeCode.Object, JsonTokenType.StartArray) when type.IsArray => ReadList(ref json),
            (TypeCode.Object, JsonTokenType.StartObject) when !type.IsArray => ReadRecords(ref json).Own,
            _ => throw new FormatException($"{json.TokenType} stands for a {type.Name}."),
        };

    Array ReadList(ref Utf8JsonReader json)
    {
        var values = new List<object?>();
        while (json.Read() && json.TokenType != JsonTokenType.EndArray)
            values.Add(Element.Read(ref json));
        var list = Array.CreateInstanceFromArrayType(type, values.Count);
        for (int i = 0; i < values.Count; i++)
            list.SetValue(values[i], i);
        return list;
    }

    /// <summary>Reads an object, some of whose keys may belong to a second record.</summary>
    /// <returns>The second record is null if the object has nothing for it.</returns>
    public (object Own, object? Second) ReadRecords(ref Utf8JsonReader json, WireSerializer? second = null)
    {
        object own = Activator.CreateInstance(type)!;
        object? other = null;
        int next = 0;
        while (json.Read() && json.TokenType != JsonTokenType.EndObject)
        {
            Key? ownKey = Find(ref json, ref next);
            Key? key = ownKey ?? second?.Find(ref json, ref next);
            json.Read();
            if (key is null)
                json.Skip();
            else if (key.Shape.Read(ref json) is { } value)
                key.Field.SetValue(ownKey is null ? other ??= Activator.CreateInstance(second!.type)! : own, value);
        }
        return (own, other);
    }

    /// <param name="next">The start of the search. The keys are usually in the order of the fields.</param>
    Key? Find(ref Utf8JsonReader json, ref int next)
    {
        Key[] keys = Keys;
        for (int i = 0; i < keys.Length; i++)
        {
            Key key = keys[next++ % keys.Length];
            if (json.ValueTextEquals(key.Name.EncodedUtf8Bytes))
                return key;
        }
        return null;
    }
}

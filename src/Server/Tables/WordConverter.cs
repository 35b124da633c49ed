/*
 * Wraps the usual enum converter so that a misspelt word in a table yields a message listing the
 * valid ones. The factory makes one Of for each enum type, which checks the word and then leaves
 * the reading to the usual converter.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace VEM.Server;

/// <summary>Reads enum members by name, and names all that there are when a word is none of them.</summary>
sealed class WordConverter : JsonConverterFactory
{
    static readonly JsonStringEnumConverter names = new();

    public override bool CanConvert(Type type) => type.IsEnum;

    /// <summary>
    /// The enum type is known only at run time, hence the reflection.
    /// </summary>
    public override JsonConverter CreateConverter(Type type, JsonSerializerOptions options) =>
        (JsonConverter)Activator.CreateInstance(typeof(Of<>).MakeGenericType(type), names.CreateConverter(type, options))!;

    sealed class Of<T>(JsonConverter<T> usual) : JsonConverter<T>
        where T : struct, Enum
    {
        public override T Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
        {
            // Check doesn't advance the reader, so the usual converter still finds the same token.
            Check(reader);
            return usual.Read(ref reader, type, options);
        }

        public override T ReadAsPropertyName(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
        {
            Check(reader);
            return usual.ReadAsPropertyName(ref reader, type, options);
        }

        public override void Write(Utf8JsonWriter writer, T value, JsonSerializerOptions options) => usual.Write(writer, value, options);

        public override void WriteAsPropertyName(Utf8JsonWriter writer, T value, JsonSerializerOptions options) =>
            usual.WriteAsPropertyName(writer, value, options);

        static void Check(in Utf8JsonReader reader)
        {
            // Other tokens, such as numbers, are left to the usual converter.
            if (reader.TokenType is not (JsonTokenType.String or JsonTokenType.PropertyName))
                return;
            string word = reader.GetString()!;
            // Case is ignored, but the message shows camel case: "unti" for a StoryKind gives
            // "unti" is none of main, event, unit.
            if (!Enum.TryParse<T>(word, ignoreCase: true, out _))
                throw new JsonException(
                    $"\"{word}\" is none of {string.Join(", ", Enum.GetNames<T>().Select(JsonNamingPolicy.CamelCase.ConvertName))}."
                );
        }
    }
}

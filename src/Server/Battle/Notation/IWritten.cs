using System.Text.Json;
using System.Text.Json.Serialization;

namespace VEM.Server;

/// <summary>Something that tables contain as a line of text.</summary>
public interface IWritten<TSelf>
{
    /// <exception cref="FormatException">The line contains something impossible, or lacks something that is required.</exception>
    static abstract TSelf Parse(string line);
}

/// <summary>Reads an <see cref="IWritten{TSelf}"/> as part of its table, so that errors are reported with file and line.</summary>
sealed class WrittenConverter : JsonConverterFactory
{
    public override bool CanConvert(Type type) => true;

    public override JsonConverter CreateConverter(Type type, JsonSerializerOptions options) =>
        (JsonConverter)Activator.CreateInstance(typeof(Of<>).MakeGenericType(type))!;

    sealed class Of<T> : JsonConverter<T>
        where T : IWritten<T>
    {
        public override T Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
        {
            string line = reader.GetString()!;
            try
            {
                return T.Parse(line);
            }
            catch (FormatException error)
            {
                throw new JsonException($"\"{line}\": {error.Message}");
            }
        }

        public override void Write(Utf8JsonWriter writer, T value, JsonSerializerOptions options) =>
            throw new NotSupportedException("Tables are only read.");
    }
}

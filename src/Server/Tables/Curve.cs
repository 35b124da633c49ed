using System.Text.Json;
using System.Text.Json.Serialization;

namespace VEM.Server;

/// <summary>
/// A value that changes evenly from the first level to the last. Tables write <c>[400, 3200]</c>, or one number for a constant value.
/// </summary>
[JsonConverter(typeof(Converter))]
public readonly record struct Curve(int First, int Last)
{
    /// <summary>Above the last level, it continues at the same rate.</summary>
    public int At(int level, int lastLevel) => First + (int)((long)(Last - First) * (level - 1) / (lastLevel - 1));

    sealed class Converter : JsonConverter<Curve>
    {
        public override Curve Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
        {
            if (reader.TokenType == JsonTokenType.Number)
                return new Curve(reader.GetInt32(), reader.GetInt32());
            return JsonSerializer.Deserialize<int[]>(ref reader, options) is [int first, int last]
                ? new Curve(first, last)
                : throw new JsonException("A curve is one number, or two: the first and the last.");
        }

        public override void Write(Utf8JsonWriter writer, Curve curve, JsonSerializerOptions options) =>
            JsonSerializer.Serialize(writer, new[] { curve.First, curve.Last }, options);
    }
}

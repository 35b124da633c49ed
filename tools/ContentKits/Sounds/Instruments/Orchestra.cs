namespace VEM.ContentBuilding.Sounds;

/// <summary>All instruments by name.</summary>
sealed class Orchestra
{
    static readonly JsonSerializerOptions options = new()
    {
        PropertyNamingPolicy = JsonNamingPolicy.CamelCase,
        UnmappedMemberHandling = System.Text.Json.Serialization.JsonUnmappedMemberHandling.Disallow,
        AllowOutOfOrderMetadataProperties = true,
        ReadCommentHandling = JsonCommentHandling.Skip,
    };

    readonly Dictionary<string, Instrument> instruments;

    public Orchestra(string json) =>
        instruments = JsonSerializer.Deserialize<Dictionary<string, Instrument>>(json, options)
            ?? throw new InvalidDataException("No instruments.");

    public Instrument this[string name] =>
        instruments.TryGetValue(name, out Instrument? instrument)
            ? instrument
            : throw new FormatException($"There is no instrument {name}.");
}

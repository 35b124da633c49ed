using System.Text.Json.Serialization;

namespace VEM.Network.Domain;

[JsonSourceGenerationOptions(IncludeFields = true)]
[JsonSerializable(typeof(SeasonPassGetRequest))]
[JsonSerializable(typeof(SeasonPassGetRepository))]
[JsonSerializable(typeof(SeasonPassRequest))]
[JsonSerializable(typeof(SeasonPassTopRepository))]
sealed partial class SeasonPassJson : JsonSerializerContext;

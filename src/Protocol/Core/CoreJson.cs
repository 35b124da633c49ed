using System.Text.Json.Serialization;

namespace VEM.Network.Domain;

[JsonSourceGenerationOptions(IncludeFields = true)]
[JsonSerializable(typeof(RequestBase))]
[JsonSerializable(typeof(CommonRepository))]
sealed partial class CoreJson : JsonSerializerContext;

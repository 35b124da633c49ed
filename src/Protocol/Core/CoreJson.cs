using System.Text.Json.Serialization;

namespace VEM.Network.Domain;

[JsonSourceGenerationOptions(IncludeFields = true)]
[JsonSerializable(typeof(RequestBase))]
[JsonSerializable(typeof(encrptionData))]
[JsonSerializable(typeof(CommonRepository))]
[JsonSerializable(typeof(EmptyRepository))]
sealed partial class CoreJson : JsonSerializerContext;

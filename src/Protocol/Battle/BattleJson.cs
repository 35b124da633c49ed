using System.Text.Json.Serialization;

namespace VEM.Network.Domain;

[JsonSourceGenerationOptions(IncludeFields = true)]
[JsonSerializable(typeof(BattleEndRepository))]
[JsonSerializable(typeof(BattleEndRequestEntity))]
[JsonSerializable(typeof(BattleSkipRequestEntity))]
[JsonSerializable(typeof(BattleSkipRepository))]
[JsonSerializable(typeof(BattleStartRepository))]
[JsonSerializable(typeof(BattleStartRequestEntity))]
sealed partial class BattleJson : JsonSerializerContext;

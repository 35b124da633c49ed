using System.Text.Json.Serialization;

namespace VEM.Network.Domain;

[JsonSourceGenerationOptions(IncludeFields = true)]
[JsonSerializable(typeof(QuestStageDetailRequestEntity))]
[JsonSerializable(typeof(QuestStageDetailRepository))]
[JsonSerializable(typeof(StageClearTeamListRequestEntity))]
[JsonSerializable(typeof(StageClearTeamListRepository))]
sealed partial class QuestJson : JsonSerializerContext;

using System.Text.Json.Serialization;

namespace VEM.Network.Domain;

[JsonSourceGenerationOptions(IncludeFields = true)]
[JsonSerializable(typeof(QuestStageListRepository))]
[JsonSerializable(typeof(QuestStageDetailRequestEntity))]
[JsonSerializable(typeof(QuestStageDetailRepository))]
[JsonSerializable(typeof(QuestTopRepository))]
[JsonSerializable(typeof(StageClearTeamListRequestEntity))]
[JsonSerializable(typeof(StageClearTeamListRepository))]
sealed partial class QuestJson : JsonSerializerContext;

using System.Text.Json.Serialization;

namespace VEM.Network.Domain;

[JsonSourceGenerationOptions(IncludeFields = true)]
[JsonSerializable(typeof(QuestStageListRepository))]
[JsonSerializable(typeof(QuestStageDetailRequestEntity))]
[JsonSerializable(typeof(QuestStageDetailRepository))]
[JsonSerializable(typeof(QuestTopRepository))]
[JsonSerializable(typeof(StageClearTeamListRequestEntity))]
[JsonSerializable(typeof(StageClearTeamListRepository))]
[JsonSerializable(typeof(FinisAttributeTowerListRequestEntity))]
[JsonSerializable(typeof(ExtraFinisStageListRequestEntity))]
[JsonSerializable(typeof(FinisQuestStageListRepository))]
[JsonSerializable(typeof(FinisTowerListRepository))]
[JsonSerializable(typeof(QuestDailySkipDataRequest))]
[JsonSerializable(typeof(QuestDailySkipDataRepository))]
[JsonSerializable(typeof(QuestDailySkipExecRequest))]
[JsonSerializable(typeof(DailySkipSisterSaveRequest))]
[JsonSerializable(typeof(SearchQuestListRepository))]
[JsonSerializable(typeof(SearchQuestRecoveryRequestEntity))]
[JsonSerializable(typeof(SearchQuestRecoveryRepository))]
sealed partial class QuestJson : JsonSerializerContext;

using System.Text.Json.Serialization;

namespace VEM.Network.Domain;

[JsonSourceGenerationOptions(IncludeFields = true)]
[JsonSerializable(typeof(HomeDataRepository))]
[JsonSerializable(typeof(HomeUnitListRepository))]
[JsonSerializable(typeof(HomeUnitChangeRequestEntity))]
[JsonSerializable(typeof(HomeUnitChangeRepository))]
[JsonSerializable(typeof(HomeUnitOnlyRepository))]
[JsonSerializable(typeof(HomeReportRepository))]
[JsonSerializable(typeof(HomeStaminaDataRepository))]
[JsonSerializable(typeof(HomeStaminaRecoveryRequestEntity))]
[JsonSerializable(typeof(HomeStaminaRecoveryRepository))]
[JsonSerializable(typeof(HomeUnlockVoiceRequestEntity))]
[JsonSerializable(typeof(HomeUnlockVoiceRepository))]
[JsonSerializable(typeof(InfoNewCheckRepository))]
[JsonSerializable(typeof(JukeboxMusicListRepository))]
[JsonSerializable(typeof(JukeboxRequest))]
[JsonSerializable(typeof(JukeboxRequestRepository))]
[JsonSerializable(typeof(QuestionnaireDataRquest))]
[JsonSerializable(typeof(QuestionnaireDataRepository))]
[JsonSerializable(typeof(SaveQuestionnaireAnswerRquest))]
[JsonSerializable(typeof(SaveQuestionnaireAnswerRepository))]
sealed partial class HomeJson : JsonSerializerContext;

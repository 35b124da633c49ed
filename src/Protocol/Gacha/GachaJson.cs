using System.Text.Json.Serialization;

namespace VEM.Network.Domain;

[JsonSourceGenerationOptions(IncludeFields = true)]
[JsonSerializable(typeof(GachaDetailRequestEntity))]
[JsonSerializable(typeof(GachaDetailRepository))]
[JsonSerializable(typeof(GachaExecutionRequestEntity))]
[JsonSerializable(typeof(GachaExecutionRepository))]
[JsonSerializable(typeof(TutorialGachaFixRepository))]
[JsonSerializable(typeof(GachaHistoryRepository))]
[JsonSerializable(typeof(GachaListRepository))]
[JsonSerializable(typeof(GachaUpdateNoticeRequestEntity))]
[JsonSerializable(typeof(GachaUpdateNoticeRepository))]
[JsonSerializable(typeof(GachaRateRequestEntity))]
[JsonSerializable(typeof(GachaRateRepository))]
[JsonSerializable(typeof(GachaRequest))]
[JsonSerializable(typeof(GachaSelectUnitListRepository))]
[JsonSerializable(typeof(GachaSelectSaveRequest))]
[JsonSerializable(typeof(GachaSelectUnitSaveRepository))]
[JsonSerializable(typeof(GachaUnitDetailRequestEntity))]
[JsonSerializable(typeof(GachaUnitDetailListRepository))]
sealed partial class GachaJson : JsonSerializerContext;

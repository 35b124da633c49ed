using System.Text.Json.Serialization;

namespace VEM.Network.Domain;

[JsonSourceGenerationOptions(IncludeFields = true)]
[JsonSerializable(typeof(EventQuestMissionListRequest))]
[JsonSerializable(typeof(EventQuestMissionListRepository))]
[JsonSerializable(typeof(EventQuestMissionReciveRequest))]
[JsonSerializable(typeof(EventQuestMissionReciveRepository))]
[JsonSerializable(typeof(LoginBonusListRepository))]
[JsonSerializable(typeof(MissionListRepository))]
[JsonSerializable(typeof(MissionReciveRequest))]
[JsonSerializable(typeof(MissionReceiveRepository))]
[JsonSerializable(typeof(SpecialMissionRequestEntity))]
[JsonSerializable(typeof(SpecialMissionListRepository))]
[JsonSerializable(typeof(SpecialMissionReceiveRequest))]
[JsonSerializable(typeof(SpecialMissionCompleteReceiveRequest))]
[JsonSerializable(typeof(SpecialMissionReceiveRepository))]
[JsonSerializable(typeof(TrophyDetailRequest))]
[JsonSerializable(typeof(TrophyDetailRepository))]
[JsonSerializable(typeof(TrophyTopRequest))]
[JsonSerializable(typeof(TrophyTopRepository))]
[JsonSerializable(typeof(QuestCampMissionReceiveRequset))]
sealed partial class MissionsJson : JsonSerializerContext;

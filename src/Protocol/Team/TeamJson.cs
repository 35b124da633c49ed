using System.Text.Json.Serialization;

namespace VEM.Network.Domain;

[JsonSourceGenerationOptions(IncludeFields = true)]
[JsonSerializable(typeof(CampTeamAutoRequestEntity))]
[JsonSerializable(typeof(ChangeTeamNameEntity))]
[JsonSerializable(typeof(ChangeTeamNameRepository))]
[JsonSerializable(typeof(PreparationTopRepository))]
[JsonSerializable(typeof(SoloRaidTeamUpdateRequestEntity))]
[JsonSerializable(typeof(TeamAutoRequestEntity))]
[JsonSerializable(typeof(EventTeamAutoRequestEntity))]
[JsonSerializable(typeof(AttributeTowerTeamAutoRequestEntity))]
[JsonSerializable(typeof(TeamAutoRepository))]
[JsonSerializable(typeof(TeamListRequest))]
[JsonSerializable(typeof(TutorialTeamListRequestEntity))]
[JsonSerializable(typeof(TeamListRepository))]
[JsonSerializable(typeof(TeamSaveEntity))]
[JsonSerializable(typeof(TeamSaveRepository))]
[JsonSerializable(typeof(TeamUnitListRepository))]
[JsonSerializable(typeof(TeamUpdateRequestEntity))]
[JsonSerializable(typeof(TeamUpdateRepository))]
[JsonSerializable(typeof(WorldRaidTeamUpdateRequestEntity))]
[JsonSerializable(typeof(AttributeFinisTeamListRequestEntity))]
[JsonSerializable(typeof(AttributeFinisTeamUpdateRequestEntity))]
sealed partial class TeamJson : JsonSerializerContext;

using System.Text.Json.Serialization;

namespace VEM.Network.Domain;

[JsonSourceGenerationOptions(IncludeFields = true)]
[JsonSerializable(typeof(AppealMovieRepository))]
[JsonSerializable(typeof(AppealMoviePlayRequest))]
[JsonSerializable(typeof(UnlockEventStoryRequest))]
[JsonSerializable(typeof(EventStoryListRepository))]
[JsonSerializable(typeof(MainStoryListRepository))]
[JsonSerializable(typeof(MainStoryPartUnlockViewRequestEntity))]
[JsonSerializable(typeof(MainStoryPartUnlockViewRepository))]
[JsonSerializable(typeof(PlayStoryRequestEntity))]
[JsonSerializable(typeof(PlayStoryRepository))]
[JsonSerializable(typeof(StoryGetStageRequest))]
[JsonSerializable(typeof(StoryGetStageRepository))]
[JsonSerializable(typeof(StorySaveDataRequest))]
[JsonSerializable(typeof(StorySaveDataRepository))]
[JsonSerializable(typeof(StoryTopRepository))]
[JsonSerializable(typeof(UnitStoryListRepository))]
sealed partial class StoryJson : JsonSerializerContext;

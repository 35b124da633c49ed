using System.Text.Json.Serialization;

namespace VEM.Network.Domain;

[JsonSourceGenerationOptions(IncludeFields = true)]
[JsonSerializable(typeof(GroupItemDetailRequest))]
[JsonSerializable(typeof(GroupItemDetailRepository))]
[JsonSerializable(typeof(PresentBoxHistoryListRepository))]
[JsonSerializable(typeof(PresentBoxReciveItemRequest))]
[JsonSerializable(typeof(PresentBoxReciveListRepository))]
[JsonSerializable(typeof(PresentBoxReciveRequeset))]
[JsonSerializable(typeof(PresentBoxReciveRepository))]
[JsonSerializable(typeof(UseGroupItemRequest))]
[JsonSerializable(typeof(UseGroupItemRepository))]
[JsonSerializable(typeof(FixSelectGroupItemRequest))]
[JsonSerializable(typeof(FixSelectGroupItemRepository))]
[JsonSerializable(typeof(WarehouseRepository))]
sealed partial class ItemsJson : JsonSerializerContext;

using System.Text.Json.Serialization;

namespace VEM.Network.Domain;

[JsonSourceGenerationOptions(IncludeFields = true)]
[JsonSerializable(typeof(GetProductRequestEntity))]
[JsonSerializable(typeof(GetProductRepository))]
[JsonSerializable(typeof(RecommendShopProductListRepository))]
[JsonSerializable(typeof(RecommendConfirmedRequestEntity))]
[JsonSerializable(typeof(RecommendConfirmedRepository))]
[JsonSerializable(typeof(ShopCheckRequestEntity))]
[JsonSerializable(typeof(ShopCheckRepository))]
[JsonSerializable(typeof(ShopListRequestEntity))]
[JsonSerializable(typeof(ShopListRepository))]
[JsonSerializable(typeof(ShopTopRepository))]
[JsonSerializable(typeof(StoneDetailRepository))]
sealed partial class ShopJson : JsonSerializerContext;

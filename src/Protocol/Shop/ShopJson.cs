using System.Text.Json.Serialization;

namespace VEM.Network.Domain;

[JsonSourceGenerationOptions(IncludeFields = true)]
[JsonSerializable(typeof(ShopTopRepository))]
[JsonSerializable(typeof(ShopListRequestEntity))]
[JsonSerializable(typeof(ShopListRepository))]
[JsonSerializable(typeof(ShopCheckRequestEntity))]
[JsonSerializable(typeof(ShopCheckRepository))]
[JsonSerializable(typeof(GetProductRequestEntity))]
[JsonSerializable(typeof(GetProductRepository))]
[JsonSerializable(typeof(StoneDetailRepository))]
[JsonSerializable(typeof(RecommendShopProductListRepository))]
[JsonSerializable(typeof(RecommendConfirmedRequestEntity))]
[JsonSerializable(typeof(RecommendConfirmedRepository))]
sealed partial class ShopJson : JsonSerializerContext;

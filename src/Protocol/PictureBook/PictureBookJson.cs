using System.Text.Json.Serialization;

namespace VEM.Network.Domain;

[JsonSourceGenerationOptions(IncludeFields = true)]
[JsonSerializable(typeof(PictureBookListRepository))]
[JsonSerializable(typeof(PictureBookEquipNoticeRepository))]
[JsonSerializable(typeof(PictureBookUnitNoticeRequest))]
[JsonSerializable(typeof(PictureBookUnitNoticeRepository))]
[JsonSerializable(typeof(PictureBookAlubumNoticeRequest))]
[JsonSerializable(typeof(PictureBookAlbumNoticeRepository))]
sealed partial class PictureBookJson : JsonSerializerContext;

using System.Text.Json.Serialization;

namespace VEM.Network.Domain;

[JsonSourceGenerationOptions(IncludeFields = true)]
[JsonSerializable(typeof(PopuplarityVoteResultRepository))]
[JsonSerializable(typeof(PopuplarityVoteResultCheckRepository))]
[JsonSerializable(typeof(PopuplarityTopRepository))]
[JsonSerializable(typeof(PopuplarityVoteExecRequest))]
[JsonSerializable(typeof(PopuplarityVoteExecRepository))]
sealed partial class VoteJson : JsonSerializerContext;

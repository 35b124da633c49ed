using System.Text.Json.Nodes;
using VEM.Network.Domain;

namespace VEM.Server.Tests;

/// <summary>A request, with what has to happen before it.</summary>
sealed record Errand(ApiName Name, JsonObject Body)
{
    public Action<Call>? Prepare { get; init; }

    /// <summary>Whether the request is only tried and then undone, for example because the game couldn't go on after it.</summary>
    public bool IsOnlyTried { get; init; } = Name is ApiName.AccountDelete or ApiName.DataLinkExec or ApiName.GameToke;

    public static Errand Of(ApiName name, IRequest request) => new(name, JsonNode.Parse(WireJson.Write(request))!.AsObject());

    public override string ToString() => $"{Name} {string.Concat(Body.ToJsonString().Take(400))}";
}

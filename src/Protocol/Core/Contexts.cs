using System.Text.Json.Serialization.Metadata;

namespace VEM.Network.Domain;

/// <summary>The generated serialisers of all feature folders.</summary>
static class Contexts
{
    public static readonly IJsonTypeInfoResolver[] All =
    [
        CoreJson.Default,
        BattleJson.Default,
        QuestJson.Default,
        TeamJson.Default,
    ];
}

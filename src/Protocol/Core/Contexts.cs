/*
 * Gathers the source-generated contexts' shared instances as resolvers, through which a record's
 * JSON metadata can be looked up without knowing which folder declares it.
 */
using System.Text.Json.Serialization.Metadata;

namespace VEM.Network.Domain;

/// <summary>The generated serialisers of all feature folders.</summary>
static class Contexts
{
    /// <summary>
    /// Nothing fills this list by itself: a new folder's context has to be added by hand.
    /// </summary>
    public static readonly IJsonTypeInfoResolver[] All =
    [
        CoreJson.Default,
        BattleJson.Default,
        CharacterJson.Default,
        DebugJson.Default,
        EquipmentJson.Default,
        EventsJson.Default,
        GachaJson.Default,
        HomeJson.Default,
        ItemsJson.Default,
        MissionsJson.Default,
        PictureBookJson.Default,
        ProfileJson.Default,
        QuestJson.Default,
        SeasonPassJson.Default,
        ShopJson.Default,
        StoryJson.Default,
        TeamJson.Default,
        TitleJson.Default,
        VoteJson.Default,
    ];
}

namespace VEM.Server;

/// <summary>The tabs of the trophy screen, in order.</summary>
public enum TrophyCategory
{
    Event,
    Trial,
    Together,
}

/// <summary>The effect around a trophy. The numbers are the protocol's <c>effect_type</c>.</summary>
public enum TrophyEffect
{
    None = 0,
    Gold = 1,
    God = 2,
    Pink = 3,
}

/// <param name="Id">The id in its recipe.</param>
/// <param name="Zeal">The lowest <see cref="Resident.Zeal"/> of residents who have it.</param>
public sealed record Trophy(int Id, int Stage, int Zeal, TrophyEffect Effect = TrophyEffect.None);

/// <param name="Type">The protocol's <c>quest_type</c>.</param>
/// <param name="Trophies">Its trophies; the best one is the last.</param>
public sealed record TrophyEvent(
    int Quest,
    int Type,
    TrophyCategory Category,
    string Name,
    [Asset("Sprites/EventQuest/LOGO/event_logo_{0}.png")] string Banner,
    Trophy[] Trophies
);

/// <summary>The part of a trophy's recipe that the server needs.</summary>
public sealed record TrophyLook(int Id, [Asset("Sprites/Trophy/{0}.png")] string Illust, string Name, string Text, int Rarity);

/// <summary>All events that award trophies, from <c>content/World/Trophies</c>.</summary>
public static class TrophyTable
{
    sealed record Recipes(TrophyLook[]? Trophies = null);

    static readonly IReadOnlyDictionary<int, TrophyEvent> events = Tables.ReadRows("World/Trophies", (TrophyEvent row) => row.Quest);
    static readonly Dictionary<int, TrophyLook> looks = Tables
        .ReadRecipes<Recipes>("Items")
        .SelectMany(file => file.Trophies ?? [])
        .ToDictionary(look => look.Id);

    public static IEnumerable<TrophyEvent> Events => events.Values;

    public static TrophyLook LookOf(int trophy) => looks[trophy];

    public static TrophyEvent? EventOf(int trophy) => Events.FirstOrDefault(each => each.Trophies.Any(own => own.Id == trophy));
}

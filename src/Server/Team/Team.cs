using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Who goes into battle together, from the left.</summary>
public sealed record Team([KeyOf(typeof(CharacterTable))] int[] Characters, Team.Supporter[] Sisters)
{
    public const int MostCharacters = 5;
    public const int MostSisters = 2;

    public sealed record Supporter([KeyOf(typeof(SisterTable))] int Id, bool IsBorrowed = false);

    public static Team Empty { get; } = new([], []);

    /// <summary>As a request names it.</summary>
    public static Team Of(int[] characters, SisterRequestEntity[] sisters) =>
        new(characters, [.. sisters.Select(sister => new Supporter(sister.sister_unit_id, sister.is_rental > 0))]);
}

/// <summary>Teams that are kept together. A family with teams of its own has a set, and needs no code for them.</summary>
/// <param name="Name">Its key in the player's document.</param>
public sealed record TeamSet(string Name, int FirstId = 1, int Count = 10)
{
    public static TeamSet Ordinary { get; } = new("ordinary");

    /// <summary>A set whose teams cannot be renamed shares the ordinary names by id.</summary>
    public bool HasOwnNames { get; init; } = true;

    /// <summary>Who may join.</summary>
    public Func<Character, bool> Admits { get; init; } = _ => true;
    public IEnumerable<int> Ids => Enumerable.Range(FirstId, Count);

    /// <param name="id">May come straight from a request.</param>
    /// <exception cref="Refusal">The set has no such team.</exception>
    internal string KeyOf(int id) => Ids.Contains(id) ? $"{Name} {id}" : throw Refusal.Notice("そのチームは見つかりません。");
}

/// <summary>A player's teams of all sets.</summary>
[Document("teams")]
public sealed class SavedTeams
{
    public Dictionary<string, Team> Teams { get; set; } = [];
    public Dictionary<string, string> Names { get; set; } = [];

    /// <summary>Of borrowed sisters.</summary>
    public DailyCount Rentals { get; set; } = new();

    public Team Get(TeamSet set, int id) => Teams.GetValueOrDefault(set.KeyOf(id), Team.Empty);

    public void Set(TeamSet set, int id, Team team) => Teams[set.KeyOf(id)] = team;

    /// <summary>Teams of a set that were never formed begin as the ordinary ones of their numbers.</summary>
    public void BeginAsOrdinary(TeamSet set)
    {
        foreach (int id in set.Ids.Where(id => Teams.ContainsKey(TeamSet.Ordinary.KeyOf(id))))
            Teams.TryAdd(set.KeyOf(id), Get(TeamSet.Ordinary, id));
    }

    public string NameOf(TeamSet set, int id) =>
        Names.GetValueOrDefault((set.HasOwnNames ? set : TeamSet.Ordinary).KeyOf(id), $"チーム{id - set.FirstId + 1}");
}

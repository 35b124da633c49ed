using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The characters and sisters who fight together, from left to right.</summary>
public sealed record Team([KeyOf(typeof(CharacterTable))] int[] Characters, Team.Supporter[] Sisters)
{
    public const int MostCharacters = 5;
    public const int MostSisters = 2;

    public sealed record Supporter([KeyOf(typeof(SisterTable))] int Id, bool IsBorrowed = false);

    public static Team Empty { get; } = new([], []);

    /// <summary>Creates the team that a request describes.</summary>
    public static Team Of(int[] characters, SisterRequestEntity[] sisters) =>
        new(characters, [.. sisters.Select(sister => new Supporter(sister.sister_unit_id, sister.is_rental.IsSet()))]);
}

/// <summary>A group of saved teams. A quest family with its own teams has its own set, and needs no further code for them.</summary>
/// <param name="Name">Its key in the player's document.</param>
public sealed record TeamSet(string Name, int FirstId = 1, int Count = 10)
{
    public static TeamSet Ordinary { get; } = new("ordinary");

    /// <summary>Whether a team that the player has never changed here is the ordinary one with the same number.</summary>
    public bool BeginsAsOrdinary { get; init; }

    /// <summary>Whether its teams always have the names of the ordinary ones, because that is where a new name is saved.</summary>
    public bool SharesNames { get; init; }

    /// <summary>Which characters can join the teams.</summary>
    public Func<Character, bool> Admits { get; init; } = _ => true;
    public IEnumerable<int> Ids => Enumerable.Range(FirstId, Count);

    /// <param name="id">May come straight from a request.</param>
    /// <exception cref="Refusal">The set has no such team.</exception>
    internal string KeyOf(int id) => Ids.Contains(id) ? $"{Name} {id}" : throw Refusal.Notice("そのチームは見つかりません。");
}

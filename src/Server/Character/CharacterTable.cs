namespace VEM.Server;

/// <summary>Who a character is.</summary>
public sealed record Character(int Id, string Name, string Nickname, int Rarity);

/// <summary>All characters that players can have.</summary>
public static class CharacterTable
{
    sealed record Recipes(Character[] Characters);

    sealed record Values(int Rarity);

    static readonly Dictionary<int, Character> characters = Read();

    public static IReadOnlyCollection<Character> All => characters.Values;

    public static Character Get(int id) => characters[id];

    static Dictionary<int, Character> Read()
    {
        var values = Tables.Read<Dictionary<int, Values>>("World/Characters");
        Character[] people = Tables.Read<Recipes>("Recipes/Characters").Characters;
        return people.ToDictionary(each => each.Id, each => each with { Rarity = values[each.Id].Rarity });
    }
}

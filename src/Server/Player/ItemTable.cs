namespace VEM.Server;

/// <summary>One kind of item.</summary>
/// <param name="Illust">The name of its picture.</param>
/// <param name="Use">What it is for, such as <c>stamina</c>.</param>
public sealed record Item(int Id, string Illust, string Name, string Text, int Rarity, string Use);

/// <summary>All kinds of items.</summary>
public static class ItemTable
{
    public const int Stone = 1001;
    public const int Currency = 1002;
    public const int PaidStone = 99001;

    sealed record Recipes(Item[] Items);

    static readonly Dictionary<int, Item> items = Tables.Read<Recipes>("Recipes/Items").Items.ToDictionary(item => item.Id);

    public static IReadOnlyCollection<Item> All => items.Values;

    public static Item? Find(int id) => items.GetValueOrDefault(id);
}

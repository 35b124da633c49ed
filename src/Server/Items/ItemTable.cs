namespace VEM.Server;

/// <summary>What an item is for.</summary>
public enum ItemUse
{
    Money,
    Stamina,
    Potion,
    Growth,
    Attribute,
    Awaken,
    Skill,
    Smith,
    Ticket,
    Key,
    Coin,

    /// <summary>A pack, which the player opens to get its contents.</summary>
    Box,
    Present,
    Food,
    Find,

    /// <summary>What the player gets instead of a character whom they own already.</summary>
    Piece,
}

/// <summary>The item categories of the client: the protocol's <c>item_type</c>.</summary>
public enum ItemClass
{
    None = 0,
    Stone = 1,
    Plain = 2,
    Piece = 16,
    Pack = 90,
    PaidStone = 99,
}

/// <summary>One kind of item.</summary>
/// <param name="Illust">The name of its picture.</param>
public sealed record Item(int Id, [Asset("Sprites/Item/L/{0}.png")] string Illust, string Name, string Text, int Rarity, ItemUse Use)
{
    /// <summary>The highest number that a player can hold.</summary>
    public int Limit { get; init; } = 99_999;

    /// <summary>The gacha that it pays for; 0 for none.</summary>
    public int Gacha { get; init; }

    /// <summary>The calendar row with whose run it expires, wherever it comes from; null for an item that doesn't expire.</summary>
    public string? Period { get; init; }

    public ItemClass Class =>
        (Id, Use) switch
        {
            (ItemTable.Stone, _) => ItemClass.Stone,
            (ItemTable.PaidStone, _) => ItemClass.PaidStone,
            (_, ItemUse.Piece) => ItemClass.Piece,
            (_, ItemUse.Box) => ItemClass.Pack,
            _ => ItemClass.Plain,
        };
}

/// <summary>All kinds of items. Their recipes define them, and <c>content/World/ItemRules</c> adds special rules for some.</summary>
public static class ItemTable
{
    public const int Stone = 1001;
    public const int PaidStone = 1002;
    public const int Coin = 2001;

    sealed record Recipes(Item[]? Items = null, Item[]? Pieces = null);

    sealed record Rules(
        [KeyOf(typeof(ItemTable))] int Id,
        int? Limit = null,
        [KeyOf(typeof(GachaTable))] int Gacha = 0,
        [KeyOf(typeof(Calendar))] string? Period = null
    );

    static readonly Dictionary<int, Item> items = Read();

    public static IReadOnlyCollection<Item> All => items.Values;

    public static Item? Find(int id) => items.GetValueOrDefault(id);

    public static Item Get(int id) => items[id];

    static Dictionary<int, Item> Read()
    {
        IReadOnlyDictionary<int, Rules> special = Tables.ReadRows("World/ItemRules", (Rules rules) => rules.Id);
        return Tables
            .ReadRecipes<Recipes>("Items")
            .SelectMany(file => (file.Items ?? []).Concat(file.Pieces ?? []))
            .Select(item =>
                special.TryGetValue(item.Id, out Rules? rules)
                    ? item with
                    {
                        Limit = rules.Limit ?? item.Limit,
                        Gacha = rules.Gacha,
                        Period = rules.Period,
                    }
                    : item
            )
            .ByKey("Recipes/Items", item => item.Id);
    }
}

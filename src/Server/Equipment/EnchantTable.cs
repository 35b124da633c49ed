namespace VEM.Server;

/// <param name="Id">The protocol's <c>effect_type</c>.</param>
/// <param name="Unit">The unit after its value.</param>
/// <param name="Power">How much it adds to the wearer's power at its highest value.</param>
/// <param name="IsRare">Whether it is drawn for the last frame and works in battle. The others raise the status.</param>
/// <param name="Role">If it is set, it is only drawn for ornaments of characters with this role.</param>
public sealed record EnchantKind(
    int Id,
    string Name,
    string Unit,
    float Least,
    float Most,
    [Asset("Sprites/Icon/Enchant/enchantment_{0:0000}.png")] int Icon,
    int Power = 0,
    bool IsRare = false,
    Role? Role = null
);

/// <summary>The enchant in a frame of an awakened piece.</summary>
public sealed record Enchant([KeyOf(typeof(EnchantTable))] int Id, float Value)
{
    const int Tiers = 5;

    public EnchantKind Kind => EnchantTable.Get(Id);

    /// <summary>1 for values at the top of the range.</summary>
    public int Tier => Math.Min(Tiers, 1 + (int)(Tiers * (Kind.Most - Value) / (Kind.Most - Kind.Least)));
}

/// <summary>
/// The result of replacing enchantments at random: all enchantments of the piece of equipment, and the numbers of the replaced ones.
/// </summary>
public sealed record EnchantDraw(Enchant[] Enchants, int[] Frames);

/// <summary>All kinds of enchants, from <c>content/World/Enchants</c>.</summary>
public static class EnchantTable
{
    static readonly IReadOnlyDictionary<int, EnchantKind> kinds = Tables.ReadRows("World/Enchants", (EnchantKind kind) => kind.Id);

    public static IEnumerable<EnchantKind> All => kinds.Values;

    public static EnchantKind? Find(int id) => kinds.GetValueOrDefault(id);

    public static EnchantKind Get(int id) => kinds[id];
}

namespace VEM.Server;

/// <summary>The rules for growing, storing and selling equipment: <c>content/World/Growth/Equipment.json</c>.</summary>
/// <param name="Grades">Indexed by the number of stars.</param>
/// <param name="ResonanceLevels">How much each resonance raises the maximum level.</param>
/// <param name="SaleMedal">The item that the player gets for selling the best pieces, in addition to coins: the paw coins.</param>
/// <param name="SaleShop">The exchange shop for that item.</param>
public sealed record EquipmentGrowth(
    Dictionary<int, EquipmentGrowth.Grade> Grades,
    int ResonanceLevels,
    Reward[] AwakeningCost,
    EquipmentGrowth.Space Slots,
    [KeyOf(typeof(ItemTable))] int SaleMedal,
    int SaleShop,
    int MostInASale
)
{
    /// <param name="Caps">The maximum level before the first limit break, after it, and so on.</param>
    /// <param name="Coins">The price for selling it at level 1; <paramref name="CoinsPerLevel"/>: for each further level.</param>
    /// <param name="Medals">The paw coins for selling it, for each copy that was used for it, including itself.</param>
    public sealed record Grade(ExpCurve Exp, int[] Caps, int Coins, int CoinsPerLevel, int Medals = 0)
    {
        public int MaxLimitBreaks => Caps.Length - 1;
    }

    /// <summary>The number of slots for each part.</summary>
    /// <param name="Step">How many are bought together, for <paramref name="Price"/> coins.</param>
    public sealed record Space(int First, int Most, int Step, int Price);

    public static EquipmentGrowth Values { get; } = Tables.Read<EquipmentGrowth>("World/Growth/Equipment");
}

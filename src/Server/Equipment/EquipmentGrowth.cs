namespace VEM.Server;

/// <summary>How all equipment grows, is kept and is sold: <c>content/World/Growth/Equipment.json</c>.</summary>
/// <param name="Grades">By the number of stars.</param>
/// <param name="ResonanceLevels">What each resonance adds to the cap.</param>
/// <param name="SaleMedal">The item that the best pieces yield beside coins.</param>
/// <param name="SaleShop">The exchange that takes that item.</param>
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
    /// <param name="Caps">The highest level before the first limit break, after it, and so on.</param>
    /// <param name="Coins">What a sale yields at level 1; <paramref name="CoinsPerLevel"/> for each level more.</param>
    /// <param name="Medals">What it yields for each piece that has gone into it, itself included.</param>
    public sealed record Grade(ExpCurve Exp, int[] Caps, int Coins, int CoinsPerLevel, int Medals = 0)
    {
        public int MaxLimitBreaks => Caps.Length - 1;
    }

    /// <summary>The slots of each part.</summary>
    /// <param name="Step">How many are bought at once, for <paramref name="Price"/> coins.</param>
    public sealed record Space(int First, int Most, int Step, int Price);

    public static EquipmentGrowth Values { get; } = Tables.Read<EquipmentGrowth>("World/Growth/Equipment");
}

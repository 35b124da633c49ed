using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The prices of the smithy: <c>content/World/Growth/Smithy.json</c>.</summary>
/// <param name="StandIn">The item that can replace a copy.</param>
/// <param name="LimitBreakCoins">By stars, for the first limit break. The n-th one costs n times as much.</param>
/// <param name="Draws">In the order of <see cref="EnchantPrice"/>.</param>
public sealed record SmithyPrices(
    SmithyPrices.Ore[] Ores,
    int CoinsPerExp,
    [KeyOf(typeof(ItemTable))] int StandIn,
    Dictionary<int, int> LimitBreakCoins,
    [KeyOf(typeof(ItemTable))] int ResonanceItem,
    SmithyPrices.Resonance[] Resonances,
    [KeyOf(typeof(ItemTable))] int Powder,
    SmithyPrices.Draw[] Draws
)
{
    public sealed record Ore([KeyOf(typeof(ItemTable))] int Item, int Exp);

    public sealed record Resonance(int Copies, int Items);

    public sealed record Draw(int Powder, int Coins);

    public static SmithyPrices Values { get; } = Tables.Read<SmithyPrices>("World/Growth/Smithy");

    public Draw Of(EnchantPrice draw) => Draws[(int)draw - 1];
}

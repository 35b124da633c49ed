using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The exchanges of pieces and of characters. They follow the table of characters, so nobody is forgotten.</summary>
public sealed class CharacterShops : IShopKeeper
{
    /// <summary>Where every character's pieces are to be had. The client knows both shops by their ids.</summary>
    public const int Pieces = 2006;

    public const int Characters = 2007;

    /// <param name="PiecePrices">Of one piece, by the stars that she comes with.</param>
    /// <param name="ToObtain">The pieces for which she joins, by the same.</param>
    /// <param name="Limited">Those who do not join for pieces.</param>
    /// <param name="Added">When those came who came later than the shops.</param>
    sealed record Table(
        Dictionary<int, Reward> PiecePrices,
        int PieceStock,
        Dictionary<int, int> ToObtain,
        [KeyOf(typeof(CharacterTable))] int[] Limited,
        [KeyOf(typeof(CharacterTable), Keys = true)] Dictionary<int, DateOnly?> Added
    );

    static readonly Table table = Tables.Read<Table>("World/CharacterShops");

    public IEnumerable<Storefront> Shops(Call call)
    {
        yield return new Storefront(Pieces, ShopKind.Exchange, "ピース交換所", [.. CharacterTable.All.Select(PieceOf)])
        {
            Banner = "shop_2006",
        };
        Product[] joining = [.. CharacterTable.All.Where(who => !table.Limited.Contains(who.Id)).Select(who => Herself(call, who))];
        yield return new Storefront(Characters, ShopKind.Exchange, "Orvane交換所", joining) { Banner = "shop_2007" };
    }

    /// <summary>Null for one who was there from the beginning.</summary>
    internal static DateOnly? AddedOn(int character) => table.Added.GetValueOrDefault(character);

    static Product PieceOf(Character who) =>
        new(who.Piece, [Reward.Item(who.Piece)], table.PiecePrices[who.Rarity], who.Reading)
        {
            Stock = table.PieceStock,
            Refill = Calendar.Month,
            Added = AddedOn(who.Id),
        };

    /// <summary>One who is there already would turn many pieces into few: she costs half of what the pieces that she becomes do.</summary>
    static Product Herself(Call call, Character who)
    {
        Reward price = call.Player.Get<CharacterBook>().Find(who.Id) is null
            ? Reward.Item(who.Piece, table.ToObtain[who.Rarity])
            : table.PiecePrices[who.Rarity].Times(CharacterGrowth.Values.PiecesForASecond[who.Rarity] / 2);
        return new Product(who.Id, [Reward.Character(who.Id)], price, who.Reading)
        {
            Stock = 1,
            Refill = Calendar.Month,
            Added = AddedOn(who.Id),
        };
    }

    /// <summary>
    /// What a character's pieces are still good for. The first step is a code: no stars for one who has yet to join, fewer than
    /// none for one who never does for pieces, and a cost below 0 for one who is fully grown.
    /// </summary>
    internal static UnitRarityUpCostEntity[] StepsOf(Call call, Character who)
    {
        if (call.Player.Get<CharacterBook>().Find(who.Id) is not { } owned)
            return table.Limited.Contains(who.Id) ? [Step(-1, 0, -1)] : [Step(0, 0, table.ToObtain[who.Rarity]), .. Open(who.Rarity, 0)];
        UnitRarityUpCostEntity[] open = [.. Open(owned.Stars, owned.CoreLevel)];
        return open.Length > 0 ? open : [Step(owned.Stars, owned.CoreLevel, -1)];
    }

    static IEnumerable<UnitRarityUpCostEntity> Open(int stars, int coreLevel)
    {
        CharacterGrowth growth = CharacterGrowth.Values;
        for (int next = stars + 1; next <= growth.MaxStars; next++)
            yield return Step(next, 0, growth.Stars[next].Pieces);
        for (int next = coreLevel + 1; next <= growth.MaxCoreLevel; next++)
            yield return Step(growth.MaxStars, next, growth.Cores[next - 1].Pieces);
    }

    static UnitRarityUpCostEntity Step(int stars, int coreLevel, int pieces) =>
        new()
        {
            rarity = stars,
            // The wire counts two levels before the core's first.
            unique_skill_lv = coreLevel + 2,
            cost_count = pieces,
        };
}

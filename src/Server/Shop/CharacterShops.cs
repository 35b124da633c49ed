using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>
/// The exchanges for pieces and for characters. Their products are created from the character table, so they are always complete.
/// </summary>
public sealed class CharacterShops : IShopKeeper
{
    /// <summary>The exchange that sells every character's pieces. The client refers to both shops by id.</summary>
    public const int PieceShopId = 2006;

    public const int CharacterShopId = 2007;

    /// <param name="PiecePrices">The price of one piece, by the character's initial stars.</param>
    /// <param name="ForAReturn">What the player gets for a piece of a character who is fully grown.</param>
    /// <param name="ToObtain">The number of pieces that she costs, by her initial stars.</param>
    /// <param name="Limited">The characters who can't be obtained with pieces.</param>
    sealed record Table(
        Dictionary<int, Reward> PiecePrices,
        int PieceStock,
        Reward ForAReturn,
        Dictionary<int, int> ToObtain,
        [KeyOf(typeof(CharacterTable))] int[] Limited
    );

    static readonly Table table = Tables.Read<Table>("World/CharacterShops");

    static readonly Storefront pieces = new(PieceShopId, ShopKind.Exchange, "ピース交換所", [.. CharacterTable.All.Select(PieceOf)])
    {
        Banner = "shop_2006",
    };

    /// <summary>The exchange for characters, without the products, which depend on whom the player has.</summary>
    static readonly Storefront characters = new(CharacterShopId, ShopKind.Exchange, "Orvane交換所", []) { Banner = "shop_2007" };

    public IEnumerable<Storefront> Fronts => [pieces, characters];

    public IEnumerable<Storefront> Shops(Call call)
    {
        IEnumerable<Character> joining = CharacterTable.All.Where(who => !table.Limited.Contains(who.Id) && !IsComplete(call, who.Id));
        return [pieces, characters with { Products = [.. joining.Select(who => Herself(call, who))] }];
    }

    /// <summary>Takes back the pieces that are of no more use, because their character is fully grown.</summary>
    internal static IEnumerable<Product> Returns(Call call) =>
        call
            .Player.Get<CharacterBook>()
            .Characters.Where(owned => CharacterGrowth.Values.BreakCost(owned) is null && call.Held(owned.Who.Piece) > 0)
            .Select(owned => new Product(owned.Who.Piece, [table.ForAReturn], Reward.Item(owned.Who.Piece), owned.Who.Reading));

    static Product PieceOf(Character who) =>
        new(who.Piece, [Reward.Item(who.Piece)], table.PiecePrices[who.Rarity], who.Reading)
        {
            Stock = table.PieceStock,
            Refill = Calendar.Month,
            Added = who.Added,
        };

    /// <summary>
    /// A character whom the player owns already is converted into a few pieces, so her price is only half the price of these pieces.
    /// </summary>
    static Product Herself(Call call, Character who)
    {
        Reward price = call.Player.Get<CharacterBook>().Find(who.Id) is null
            ? Reward.Item(who.Piece, table.ToObtain[who.Rarity])
            : table.PiecePrices[who.Rarity].Times(CharacterGrowth.Values.PiecesForASecond[who.Rarity] / 2);
        return new Product(who.Id, [Reward.Character(who.Id)], price, who.Reading)
        {
            Stock = 1,
            Refill = Calendar.Month,
            Added = who.Added,
        };
    }

    /// <summary>Whether the player owns a character and needs no more of her pieces, so that a second copy would be worth nothing.</summary>
    internal static bool IsComplete(Call call, int character) =>
        call.Player.Get<CharacterBook>().Find(character) is { } owned && !Open(owned.Stars, owned.CoreLevel).Any();

    /// <summary>
    /// What a character's pieces can still be used for. The client reads the first step as a code: 0 stars if the player doesn't own her
    /// yet, -1 star if she can't be obtained with pieces, and a cost of -1 if she has reached the maximum.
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
            // In the protocol, the core's first level has the number 3.
            unique_skill_lv = coreLevel + 2,
            cost_count = pieces,
        };
}

using System.Text.Json;
using System.Text.Json.Nodes;
using VEM.Harness;
using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

public sealed class ShopTests : ServerTestBase
{
    const int Recommended = 1001;
    const int StoneShop = 1002;
    const int Daily = 1003;
    const int Medals = 2001;
    const int Fair = 3001;
    const int Medal = 19002;

    /// <summary>In the data of a test, these values mean one more than the stock, and one more than the player can pay.</summary>
    const int OverStock = -101,
        OverBudget = -102;

    /// <summary>The protocol's number for rewards that are characters.</summary>
    const int Character = 2;

    protected override ServerOptions Change(ServerOptions options) => options with { Start = Start.Seasoned };

    async Task<ShopListResultEntity> List(ShopKind kind) =>
        (await Ask<ShopListRepository>(ApiName.ShopList, new ShopListRequestEntity { shop_type = (int)kind })).result;

    async Task<ProductEntity> Find(int shop, int product) =>
        (await List(shop < Medals ? ShopKind.Purchase : ShopKind.Exchange))
            .shop_list.Single(each => each.shop_id == shop)
            .product_list.Single(each => each.product_id == product);

    async Task<GetProductResultEntity> Buy(int shop, int product, int count = 1, params (int Product, int Count)[] bulk)
    {
        var request = new GetProductRequestEntity
        {
            shop_id = shop,
            product_id = product,
            select_count = count,
            bulk_exchange_product_list =
            [
                .. bulk.Select(line => new GetProductList { product_id = line.Product, select_count = line.Count }),
            ],
        };
        return (await Ask<GetProductRepository>(ApiName.ShopGetProduct, request)).result;
    }

    async Task<int[]> Offers() =>
        [
            .. (await Ask<RecommendShopProductListRepository>(ApiName.RecommendShopProductList)).result.recommend_shop_product_list.Select(
                offer => offer.product_id
            ),
        ];

    [Theory]
    [InlineData(ShopKind.Purchase)]
    [InlineData(ShopKind.Exchange)]
    public async Task Every_product_can_be_shown_and_priced_and_every_shop_has_one_to_afford(ShopKind kind)
    {
        await SignIn();
        ShopListResultEntity list = await List(kind);
        Dictionary<int, int> held = list.cost_mtrl_list.ToDictionary(cost => cost.item_id, cost => cost.item_count);
        Assert.Contains(list.cost_mtrl_list, cost => cost is { item_id: ItemTable.PaidStone, cost_type: 99 });
        Assert.Distinct(list.shop_list.Select(shop => shop.shop_id));
        Assert.All(list.shop_list, shop =>
        {
            Assert.NotNull(ShopTable.Find(shop.shop_id));
            Assert.Distinct(shop.product_list.Select(product => product.product_id));
            Assert.All(shop.product_list, product => Assert.NotEmpty(product.product_detail_list));
            // Leave out characters: the shop shows the character herself, so the product needs no picture.
            Assert.All(shop.product_list.Where(product => product.product_detail_list[0].reward_type != Character), product =>
                Assert.Equal(kind == ShopKind.Purchase, product.illust_id != "")
            );
            // Leave out the exchanges of events and of the camp quest, which only accept what players earn there.
            if (EventTable.All.All(each => each.Shop != shop.shop_id) && EventTable.Find(shop.move_button.move_value) is null)
                Assert.Contains(shop.product_list, product => product.cost_count <= held[product.cost_id]);
        });
    }

    /// <summary>
    /// The list of exchanges shows only their banners, so texts can name an exchange only as its banner does. That of a gacha shows its
    /// gacha's banner.
    /// </summary>
    [Fact]
    public void The_banner_of_an_exchange_shows_its_name()
    {
        string banners = Path.Combine(Project.Root, "content", "Recipes", "Banners");
        var titles = Directory
            .GetFiles(banners)
            .SelectMany(file =>
                JsonNode.Parse(File.ReadAllText(file), documentOptions: new() { CommentHandling = JsonCommentHandling.Skip })!.AsArray()
            )
            .ToDictionary(banner => $"{banner!["name"]}", banner => string.Concat(banner!["title"]!.AsArray()));
        string[] faults =
        [
            .. from shop in ShopTable.All
            where shop.Kind == ShopKind.Exchange && shop.Link.Move != MoveType.Gacha
            let title = titles.GetValueOrDefault(shop.Banner)
            where title != shop.Name
            select $"The exchange {shop.Id} {shop.Name} has the banner {shop.Banner} with the title \"{title}\".",
        ];
        Assert.True(faults.Length == 0, string.Join('\n', faults));
    }

    [Theory]
    [InlineData(9999, 1, 1)]
    [InlineData(Medals, 999, 1)]
    [InlineData(Medals, 5, 0)]
    [InlineData(Medals, 5, -3)]
    [InlineData(Medals, 5, int.MaxValue)]
    [InlineData(Medals, 5, OverBudget)]
    [InlineData(Medals, 2, OverStock)]
    [InlineData(Daily, 5, 1)]
    [InlineData(Recommended, 101, 1)]
    [InlineData(Medals, -1, -1)]
    [InlineData(Medals, -1, -1, 2, 2)]
    [InlineData(Medals, -1, -1, 5, 1)]
    public async Task What_is_refused_changes_nothing(int shop, int product, int count, params int[] bulk)
    {
        await SignIn();
        Arrange(call => call.Pay(Reward.PaidStones(call.Held(ItemTable.PaidStone))));
        (int medals, int stones) = (Held(Medal), Held(ItemTable.Stone));
        if (count == OverStock)
            count = (await Find(shop, product)).now_stock + 1;
        else if (count == OverBudget)
            count = medals / (await Find(shop, product)).cost_count + 1;
        await Buy(shop, product, count, [.. bulk.Select(id => (id, 3))]);
        Assert.Equal(Refusal.NoticeOnly, Envelope.code);
        Assert.Equal((medals, stones), (Held(Medal), Held(ItemTable.Stone)));
        Assert.Empty(await Offers());
    }

    [Fact]
    public async Task Stock_comes_back_with_its_period_and_not_when_the_clock_is_set_back()
    {
        await SignIn();
        var full = await Stocks();
        await Buy(Medals, -1, -1, (8, full.Daily), (1, full.Once));
        await Buy(Fair, 2, full.Event);
        Assert.Equal((0, 0, 0), await Stocks());
        Time.Now -= TimeSpan.FromDays(2);
        Assert.Equal((0, 0, 0), await Stocks());
        Time.Now += TimeSpan.FromDays(3);
        Assert.Equal(full.Daily, (await Stocks()).Daily);
        Time.Now += TimeSpan.FromDays(14);
        Assert.Equal((full.Daily, 0, full.Event), await Stocks());

        async Task<(int Daily, int Once, int Event)> Stocks() =>
            ((await Find(Medals, 8)).now_stock, (await Find(Medals, 1)).now_stock, (await Find(Fair, 2)).now_stock);
    }

    [Fact]
    public async Task A_frame_that_came_from_elsewhere_is_sold_out()
    {
        await SignIn();
        Arrange(call => call.Grant(new Reward(RewardKind.Frame, 6), Reward.Item(Medal, 1000)));
        Assert.Equal(0, (await Find(Medals, 1)).now_stock);
        await Buy(Medals, 1);
        Assert.Equal(Refusal.NoticeOnly, Envelope.code);
    }

    [Fact]
    public async Task Paid_stones_end_after_150_days_and_the_oldest_go_first()
    {
        await SignIn();
        int before = Held(ItemTable.PaidStone);
        await Buy(StoneShop, 1);
        int gift = Held(ItemTable.PaidStone) - before;
        Time.Now += TimeSpan.FromDays(1);
        // The product begins anew each day, so the player must see it again.
        await Find(StoneShop, 1);
        await Buy(StoneShop, 1);
        Arrange(call => call.Pay(Reward.Stones(call.Held(ItemTable.Stone) + 4)));
        Assert.Equal([("2026/08/29 23:59", before + gift - 4), ("2026/08/30 23:59", gift)], await Lots());
        Time.Now += TimeSpan.FromDays(150);
        Assert.Equal([("2026/08/30 23:59", gift)], await Lots());

        async Task<(string, int)[]> Lots() =>
            [
                .. (await Ask<StoneDetailRepository>(ApiName.StoneDetail)).result.stone_detail_list.Select(lot =>
                    (lot.expire_date, lot.amount)
                ),
            ];
    }

    [Fact]
    public async Task An_owned_character_becomes_pieces_and_too_many_go_to_the_box()
    {
        await SignIn();
        ProductDetailEntity shown = (await Find(CharacterShops.CharacterShopId, 1006001)).product_detail_list[0];
        ProductDetailEntity got = Assert.Single((await Buy(CharacterShops.CharacterShopId, 1006001)).get_product_data_list);
        Assert.Equal((shown.convert_item_illust_id, shown.convert_item_count), (got.illust_id, got.reward_count));
        Assert.Equal(1, (await Buy(Medals, 3, 2)).send_present_box);
    }

    [Fact]
    public async Task Whoever_is_there_already_costs_less()
    {
        await SignIn();
        Product[] twice = [.. ShopTable.All.SelectMany(shop => shop.Products).Where(product => product.PriceAgain is not null)];
        Arrange(call => call.Grant(twice.SelectMany(product => product.Gives)));
        ShopListResultEntity list = await List(ShopKind.Exchange);
        Assert.All(twice, product =>
            Assert.Contains(list.shop_list.SelectMany(shop => shop.product_list), shown =>
                (shown.product_id, shown.cost_id, shown.cost_count) == (product.Id, product.PriceAgain!.Id, product.PriceAgain.Count)
            )
        );
    }

    [Theory]
    [InlineData(31014, "-1/2/-1")]
    [InlineData(31004, "0/2/{0} 4/2/{1} 5/2/{2} 5/3/{3} 5/4/{4} 5/5/{5}")]
    [InlineData(31001, "5/4/{4} 5/5/{5}")]
    [InlineData(31006, "5/5/-1")]
    public async Task Pieces_tell_what_they_are_good_for(int piece, string steps)
    {
        await SignIn();
        Arrange(call =>
            (call.Player.Get<CharacterBook>().Find(1006001)!.Stars, call.Player.Get<CharacterBook>().Find(1006001)!.CoreLevel) = (5, 3)
        );
        CharacterGrowth growth = CharacterGrowth.Values;
        int[] costs =
        [
            (await Find(CharacterShops.CharacterShopId, 1004001)).cost_count,
            growth.Stars[4].Pieces,
            growth.Stars[5].Pieces,
            .. growth.Cores.Select(core => core.Pieces),
        ];
        steps = string.Format(steps, [.. costs]);
        UnitRarityUpCostEntity[] sent = (await Find(CharacterShops.PieceShopId, piece)).product_detail_list[0].unit_rarity_up_cost_list;
        Assert.Equal(steps, string.Join(' ', sent.Select(step => $"{step.rarity}/{step.unique_skill_lv}/{step.cost_count}")));
    }

    [Fact]
    public async Task Offers_begin_once_a_day_come_up_until_seen_and_end_when_bought_or_over()
    {
        await SignIn();
        await Buy(Medals, 5);
        Assert.Equal(["01:00:00", "02:00:00"], Envelope.recommend_shop_product_list.Select(offer => offer.limit_time));
        var seen = new RecommendConfirmedRequestEntity { shop_id = Recommended, product_id = 101 };
        await Ask<RecommendConfirmedRepository>(ApiName.RecommendConfirmed, seen);
        Assert.Empty(Envelope.recommend_shop_product_list);
        await Buy(Recommended, 102);
        Assert.Equal(101, Assert.Single(await Offers()));
        Time.Now += TimeSpan.FromMinutes(41.5);
        // The hours are rounded down, so that nobody who relies on them comes too late.
        Assert.Equal("あと78分", (await Find(Recommended, 102)).limit_time);
        Time.Now += TimeSpan.FromHours(1);
        await Buy(Medals, 5);
        Assert.Empty(await Offers());
        Time.Now += TimeSpan.FromDays(1);
        await Buy(Medals, 5);
        Assert.Equal(2, Envelope.recommend_shop_product_list.Length);
    }

    [Fact]
    public async Task A_character_knows_where_her_own_equipment_is_sold()
    {
        await SignIn();
        ExclusiveEquipShopEntity link = Arrange(call =>
            call.Describe(call.Player.Get<CharacterBook>().Find(1001001)!)
        ).exclusive_exchange_shop_data;
        Assert.Equal(1001001, (await Find(link.shop_id, link.product_id)).product_detail_list[0].equip_unit_illust_id);
    }

    [Fact]
    public async Task Nothing_is_offered_during_the_tutorial()
    {
        await SignIn();
        Arrange(call => call.Player.Get<TutorialBook>().TutorialStep = 5);
        await Buy(Medals, 5);
        Assert.Empty(await Offers());
    }
}

/*
 * Checks the shop's models without a stage: how many times a product can be exchanged, how stones
 * are paid, how tabs are ordered, how a bulk exchange shares out the player's items, and how lists
 * are sorted and filtered. Product and Offer build the server's records from a few numbers and
 * wrap them in a ProductModel. Product serves the tests about amounts, while Offer fills the three
 * shared offers that Shown arranges and turns into a string of their numbers.
 */
namespace VEM.Tests;

public sealed class ShopModelTests
{
    const int Material = 5003;
    const int Stone = 1001;
    /// <summary>
    /// The pieces that one copy of a character turns into when the player already owns her.
    /// </summary>
    const int PiecesOfCharacter = 20;

    /// <param name="steps">
    /// For pieces of a character: three numbers for each step in which she grows, which are the stars, the skill level and the cost.
    /// </param>
    static ProductModel Product(
        int price,
        int stock,
        int held = 100,
        int costId = Material,
        int gives = 7,
        int has = 0,
        RewardType kind = RewardType.Item,
        params int[] steps
    )
    {
        // One exchange gives five of the reward, so the number of exchanges and the number of
        // things received differ by that factor.
        var reward = new ProductDetailEntity
        {
            reward_type = (int)kind,
            reward_id = gives,
            reward_count = 5,
            have_count = has,
            convert_item_count = PiecesOfCharacter,
            unit_rarity_up_cost_list =
            [
                .. steps
                    .Chunk(3)
                    .Select(step => new UnitRarityUpCostEntity
                    {
                        rarity = step[0],
                        unique_skill_lv = step[1],
                        cost_count = step[2],
                    }),
            ],
        };
        // The type follows from the id, so that price and holdings always describe the same
        // currency.
        int type = (int)(costId == Stone ? CostType.Stone : CostType.Item);
        // A negative stock means no limit, and the maximum then has to be -1 as well. A stock of 0
        // with a maximum of 10 is sold out.
        var record = new ProductEntity
        {
            cost_type = type,
            cost_id = costId,
            cost_count = price,
            now_stock = stock,
            max_stock = stock < 0 ? -1 : 10,
            product_detail_list = [reward],
        };
        // The second argument is what the player holds: a single entry in the currency of the
        // price.
        return new ProductModel(
            record,
            [
                new CostEntity
                {
                    cost_type = type,
                    item_id = costId,
                    item_count = held,
                },
            ]
        );
    }

    [Theory]
    [InlineData(3, 30, 5, 100, 0)]
    [InlineData(5, 10, 5, 100, 0)]
    [InlineData(5, 0, 5, 0, 0)]
    [InlineData(0, 101, -1, 100, 0)]
    [InlineData(3, 1, 10, 100, 15, 2, 0, 10, 3, 0, 20, 4, 0, 30)]
    [InlineData(10, 1, 10, 100, 8, 2, 0, 10)]
    [InlineData(0, 1, 10, 100, 10, 2, 0, 10)]
    [InlineData(0, 1, 10, 100, 0, 5, 5, -1)]
    [InlineData(10, 1, 10, 100, 0, -1, 0, -1)]
    public void The_count_is_limited_by_price_stock_and_the_next_step(int most, int price, int stock, int held, int has, params int[] steps)
    {
        // With 100 held, a price of 30 allows 3 and a price of 10 is cut from 10 to the stock of
        // 5; a price of 0 leaves the stock as the limit, and a price of 101 allows none. With 15
        // pieces and steps of 10, 20 and 30, three exchanges of 5 lead to 30, which is the sum of
        // the first two steps.
        var order = new PopupExchangeModel(Product(price, stock, held, has: has, steps: steps), isPieceShop: true);
        order.Step(StepCountBtn.MaxBtn);
        // One more step after the maximum must change nothing.
        order.Step(StepCountBtn.PlusBtn);
        // The count shown never falls below 1, even when no exchange is possible. Only CanExecute
        // tells the two cases apart.
        Assert.Equal((Math.Max(1, most), most > 0), (order.SelectCount, order.CanExecute));
    }

    /// <summary>Once the player owns the character, further copies become pieces, and may have another price.</summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(1, 10)]
    public void A_new_companion_is_exchanged_once_at_a_time(int has, int most) =>
        Assert.Equal(most, new PopupExchangeModel(Product(price: 10, stock: -1, has: has, kind: RewardType.Chara)).SelectCountMax);

    [Theory]
    [InlineData(120, 0, 30)]
    [InlineData(80, 20, 50)]
    [InlineData(155, 0, -5)]
    public void Paid_stones_make_up_for_free_ones(int price, int free, int paid)
    {
        // The player holds 100 free stones and, under another type and id, 50 paid ones.
        CostEntity[] held =
        [
            new()
            {
                cost_type = 1,
                item_id = Stone,
                item_count = 100,
            },
            new()
            {
                cost_type = 99,
                item_id = 1002,
                item_count = 50,
            },
        ];
        // Free stones go first and paid ones cover the rest: a price of 120 leaves 0 and 30. If
        // both are too few, the lack appears as a negative paid balance: 155 leaves 0 and -5.
        Assert.Equal([free, paid], Purse.For(Stone, held).After(price).Select(balance => balance.After));
        // Without an entry for paid stones there is only one balance, and it takes the whole
        // price: 120 leaves -20.
        Assert.Equal(100 - price, Assert.Single(Purse.For(Stone, held[..1]).After(price)).After);
    }

    [Fact]
    public void A_tab_that_is_sold_out_moves_to_the_end_and_stays_selected()
    {
        var list = new ShopListModel();
        // The order number equals the id, so tab 1 comes first and is the one selected on
        // entering.
        list.Enter(new ShopPresenterElementModel(ShopType.Purchase), new ShopListResultEntity { shop_list = [Tab(2, 1), Tab(1, 1)] });
        // Tab 1 is now sold out and moves behind tab 2, but the selection follows the shop and not
        // the position.
        list.InjectData(new GetProductResultEntity { shop_list = [Tab(2, 1), Tab(1, 0)] });
        Assert.Equal([(2, false), (1, true)], list.Shops.Select(shop => (shop.GetIdValue(), shop.Selected)));

        static ShopEntity Tab(int id, int stock) =>
            new()
            {
                shop_id = id,
                order_no = id,
                product_list = [new ProductEntity { now_stock = stock, max_stock = 1 }],
            };
    }

    [Fact]
    public void Each_pick_leaves_less_for_the_others_until_it_is_put_back()
    {
        int[] steps = [2, 0, 20, 3, 0, 30];
        var (dear, cheap) = (Product(30, 5), Product(20, 2));
        // Both give the same reward, number 9, and cost nothing, so they compete for the need of
        // the character and not for the material.
        var (pieces, samePieces) = (Product(0, 10, gives: 9, has: 12, steps: steps), Product(0, 10, gives: 9, has: 12, steps: steps));
        var (soldOut, endless, forStones, stones) = (
            Product(1, 0),
            Product(1, -1),
            Product(1, 3, costId: Stone),
            Product(1, 3, gives: Stone)
        );
        using var bulk = new BulkExchange([dear, cheap, pieces, samePieces, soldOut, endless, forStones, stones]);

        Assert.Equal([dear, pieces], bulk.PickAutomatically());
        // The dear product takes 3 * 30 = 90 of the 100 held. Seven exchanges of 5 bring the
        // pieces from 12 to 47, while an eighth would pass the 20 + 30 = 50 that the steps need.
        // Nothing is then left to do for the second offer of the same pieces.
        Assert.Equal([3, 7, 0], new[] { dear, pieces, samePieces }.Select(BulkExchange.PlanOf));
        Assert.Equal(90, bulk.ConsumptionCost(Material));
        // Toggle returns the reason why a product cannot be picked. The cheap one costs 20 with
        // only 10 left. Products without a stock limit, those paid in stones and those that give
        // stones are excluded from bulk exchange.
        Assert.Equal(
            [
                BulkObstacle.TooDear,
                BulkObstacle.NotNeeded,
                BulkObstacle.SoldOut,
                BulkObstacle.Excluded,
                BulkObstacle.Excluded,
                BulkObstacle.Excluded,
            ],
            new[] { cheap, samePieces, soldOut, endless, forStones, stones }.Select(bulk.Toggle)
        );
        // Refused picks change nothing, so the automatic choice still counts as applied.
        Assert.Equal(AutoSelectState.Applied, bulk.AutoSelect);

        // Toggling a picked product puts it back and frees its 90. The cheap one can then be
        // planned twice, limited by its stock of 2, and the automatic choice is on offer again.
        bulk.Toggle(dear);
        Assert.Equal((2, AutoSelectState.Ready), (BulkExchange.PlanOf(cheap), bulk.AutoSelect));
    }

    [Fact]
    public void A_bulk_exchange_announces_the_pieces_of_all_copies_of_a_character()
    {
        using var bulk = new BulkExchange([Product(10, 3, has: 1, kind: RewardType.Chara), Product(10, 2)]);
        Assert.Equal(2, bulk.PickAutomatically().Count());
        // The character is already owned, so her three copies become 3 * 20 = 60 pieces. The item
        // gives 2 * 5 = 10.
        Assert.Equal([3 * PiecesOfCharacter, 2 * 5], new PopupBulkExchangeModel(bulk).Rewards.Select(reward => reward.Reward.Count));
    }

    /// <summary>Offers, each with its number, its name in kana, and its first day. The third one contains no equipment.</summary>
    static readonly ProductModel[] offers =
    [
        Offer(1, "あ", "2027-01-03", offer => (offer.unit_init_rarity, offer.is_piece_unit_have) = (3, 1)),
        Offer(2, "い", "2027-01-01", offer => (offer.unit_camp, offer.unit_camp_list, offer.is_equip_unit_have) = (3, [1], 1)),
        Offer(3, "い", "2027-01-01", offer => offer.product_detail_list[0].equip_data = null),
    ];

    /// <summary>
    /// The number also sets the equipment's values: offer 1 has a limit break count of 2 and an
    /// awake value of 0, offer 3 has 6 and 2. The filter tests depend on these differences.
    /// </summary>
    static ProductModel Offer(int number, string reading, string start, Action<ProductEntity> fill)
    {
        var reward = new ProductDetailEntity
        {
            reward_type = (int)RewardType.Equip,
            equip_data = new(),
            equip_limit_break_count = number * 2,
            is_equip_awake = number - 1,
        };
        var record = new ProductEntity
        {
            order_no = number,
            product_name_kana = reading,
            start_date = start,
            product_detail_list = [reward],
        };
        // Runs last, so that an offer can replace what was set above. The third one removes its
        // equipment this way.
        fill(record);
        return new ProductModel(record, []);
    }

    /// <summary>
    /// Offers 2 and 3 share their name and first day. They stand as 3, 2 in both orders, so only
    /// the differing keys are turned round. An unknown sort type gives 3 2 1 even when ascending is
    /// asked for.
    /// </summary>
    [Theory]
    [InlineData(ShopListSortType.Default, OrderType.Decsending, "3 2 1")]
    [InlineData(ShopListSortType.Default, OrderType.Ascending, "1 2 3")]
    [InlineData(ShopListSortType.Name, OrderType.Decsending, "3 2 1")]
    [InlineData(ShopListSortType.Name, OrderType.Ascending, "1 3 2")]
    [InlineData(ShopListSortType.Newest, OrderType.Decsending, "1 3 2")]
    [InlineData(ShopListSortType.Newest, OrderType.Ascending, "3 2 1")]
    [InlineData((ShopListSortType)9, OrderType.Ascending, "3 2 1")]
    public void Products_are_sorted_and_equals_stand_alike_in_both_orders(ShopListSortType sort, OrderType order, string expected) =>
        Assert.Equal(expected, Shown(ShopFilterType.Unit, settings => settings with { SortType = (int)sort, Order = order }));

    /// <summary>
    /// Offer 3 has no equipment and passes every equipment filter tried here. In the last row,
    /// offer 2 is found by the 1 in its unit_camp_list although its unit_camp is 3.
    /// </summary>
    [Theory]
    [InlineData(ShopFilterType.Equip, 0, 2, "3 1")]
    [InlineData(ShopFilterType.Equip, 1, 0, "3 2")]
    [InlineData(ShopFilterType.Equip, 2, 0, "3")]
    [InlineData(ShopFilterType.Equip, 3, 1, "3 2")]
    [InlineData(ShopFilterType.Piece, 0, 0, "1")]
    [InlineData(ShopFilterType.Unit, (int)UnitFilterType.Rarity, 3, "1")]
    [InlineData(ShopFilterType.Unit, (int)UnitFilterType.Union, 1, "2")]
    public void Each_family_of_shops_has_filters_of_its_own(ShopFilterType family, int group, int flag, string expected) =>
        Assert.Equal(expected, Shown(family, settings => settings with { Filter = settings.Filter.With(group, flag) }));

    /// <summary>
    /// Starts from the settings stored for the family, applies the test's change and hands the
    /// result straight to Arrange without storing it. The expected strings therefore rest on the
    /// family's initial settings.
    /// </summary>
    static string Shown(ShopFilterType family, Func<ListSettings, ListSettings> choose) =>
        string.Join(
            ' ',
            ShopListUtitlity.Arrange(offers, family, choose(ShopListUtitlity.Store(family).Load())).Select(offer => offer.OrderNo)
        );
}

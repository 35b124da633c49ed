using VEM.Server;

namespace VEM.Tests;

public sealed class ShopRoadTests : ShopTestBase
{
    const int Recommended = 1001;

    /// <summary>Two products that are offered for a short time after the first exchange of a day.</summary>
    const int FirstOffer = 101,
        SecondOffer = 102;

    [Fact]
    public void The_top_loses_its_badges_when_every_new_tab_was_seen()
    {
        // Which exchanges are open depends on the events, so take the fourth one, whichever it is.
        play.Arrange(call =>
        {
            Storefront[] exchanges = call.OpenShops(ShopKind.Exchange);
            call.Player.Get<ShopBook>().Seen.Remove(exchanges[3].Id);
            foreach (Storefront shop in exchanges.Except([exchanges[3]]))
                call.Player.Get<ShopBook>().Seen[shop.Id] = shop.Period is { } period ? call.RunOf(period).Number : int.MaxValue;
        });
        play.GoTo(Presenter.Home);
        Tap("ショップ");
        AssertSees("ショップへようこそだ！", "期間限定商品");
        Assert.Equal([true, true], Badges());
        Tap("purchaseBtn");
        Assert.False(play.Sees("stoneBtn"));
        TapRow("shopList", 1);
        play.Back();
        Assert.Equal([false, true], Badges());
        Assert.True(play.Sees("stoneBtn"));
        Tap("exchangeBtn");
        TapRow("shopList", 3);
        // The footer's badge disappears immediately.
        Assert.DoesNotContain("!", play.Texts);
        play.Back();
        Assert.Equal([false, false], Badges());
        Assert.DoesNotContain("!", play.Texts);

        bool[] Badges() =>
            [
                .. new[] { "purchaseBtn", "exchangeBtn" }.Select(door =>
                    play.Find("badge", play.Find(door))?.GetInParents<ButtonWrapper>()?.Object.Name == door
                ),
            ];
    }

    [Fact]
    public void A_bundle_takes_free_stones_first_and_is_then_sold_out()
    {
        WithoutOffers();
        Product big = ProductOf(1004, 1);
        play.SetHeld(Reward.Stones(ProductOf(Recommended, 2).Price.Count + big.Price.Count - 500), Reward.PaidStones(500));
        Open(Recommended, product: 2);
        Tap("特定商取引法に基づく表示");
        Assert.Equal(2, Popups);
        play.Back();
        Tap("購入する");
        AssertSees("購入完了");
        play.Back();
        Assert.Equal((1, big.Price.Count - 500), (Requests, Held(ItemTable.Stone)));

        GainWatch gains = play.WatchGains();
        TapRow("shopList", 3);
        Tap(big.Name!);
        foreach (RewardKind kind in new[] { RewardKind.Equipment, RewardKind.Item })
        {
            TapRow("itemListView", PlaceOf(kind));
            Assert.Equal(2, Popups);
            play.Back();
        }
        TapRow("itemListView", PlaceOf(RewardKind.Sister));
        AssertSees("最大育成");
        play.Back();
        play.WaitFor("購入確認");
        Tap("購入する");
        play.Back();
        Assert.Empty(gains.TakeUntold());
        Assert.Equal((0, 0), (Held(ItemTable.Stone), Held(ItemTable.PaidStone)));
        Tap(big.Name!);
        AssertSees("購入済み商品のため、購入できません。");

        int PlaceOf(RewardKind kind) => Array.FindIndex(big.Gives, reward => reward.Kind == kind);
    }

    [Theory]
    [InlineData(1002, 4)]
    [InlineData(1003, 5)]
    public void What_is_too_dear_or_takes_paid_stones_alone_can_not_be_bought(int shop, int product)
    {
        play.Arrange(call => call.Pay(Reward.PaidStones(call.Held(ItemTable.PaidStone)), Reward.Coins(call.Held(ItemTable.Coin))));
        Open(shop, product);
        Assert.False(CanPress("購入する"));
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(-1, true)]
    public void A_price_that_can_not_be_paid_is_red(int more, bool isRed)
    {
        Reward dearest = play.Arrange(call =>
            call.FindShop(Medals)!.Products.Select(each => each.Price).Where(price => price.Id == Medal).MaxBy(price => price.Count)!
        );
        play.SetHeld(dearest with { Count = dearest.Count + more });
        Open(Medals);
        ProductListItemView[] cards = [.. play.Find("productList")!.Get<ListView>()!.GetItemViews().OfType<ProductListItemView>()];
        VEMTextLabel price = cards
            .SelectMany(card => card.Object.GetAllInChildren<VEMTextLabel>())
            .First(label => label.Object.Name == "costValueText" && label.Text == $"{dearest.Count}");
        Assert.Equal(isRed, price.Color == cards[0].Red);
    }

    [Theory]
    [InlineData(2, "使用期限の確認", "キャンセル", "交換する")]
    [InlineData(6, "{0}を{1}個使用し{2}を{3}個獲得しますがよろしいですか？", "いいえ", "はい")]
    public void Only_accepting_a_further_question_sends_the_request(int product, string question, string no, string yes)
    {
        Product offer = ProductOf(Medals, product);
        int price = offer.Price.Count * offer.Stock;
        question = string.Format(question, ItemTable.Get(Medal).Name, price, ItemTable.Get(offer.Gives[0].Id).Name, offer.Stock);
        Hold(Medal, price + 1);
        Open(Medals, product);
        Tap("最大");
        Tap("交換する");
        Assert.Contains(play.Texts, text => text.Replace("\n", "") == question);
        Tap(no);
        Assert.Equal((0, 1), (Requests, Popups));
        Tap("交換する");
        Tap(yes);
        AssertSees("交換完了");
        Assert.Equal((1, 1), (Requests, Held(Medal)));
    }

    [Fact]
    public void After_a_refusal_the_list_stands_and_answers()
    {
        Open(Medals, product: 5);
        Refused = ApiName.ShopGetProduct;
        Tap("交換する");
        play.Back();
        Tap(ItemTable.Get(ProductOf(Medals, 6).Gives[0].Id).Name);
        AssertSees("交換確認");
    }

    [Fact]
    public void An_offer_that_ends_while_its_popup_is_open_leaves_the_list()
    {
        play.Arrange(call =>
            (call.Player.Get<OfferBook>().Began, call.Player.Get<OfferBook>().Confirmed) = (call.Now, [FirstOffer, SecondOffer])
        );
        string second = ProductOf(Recommended, SecondOffer).Name!;
        Open(Recommended, FirstOffer);
        play.Time.Advance(TimeSpan.FromMinutes(61));
        Tap("購入する");
        AssertSees("この商品は販売を終了しました。");
        play.Back();
        Assert.Equal(second, Shown[0]);
    }

    [Theory]
    [InlineData(Mashiro, "Orvane獲得まであと")]
    [InlineData(Ruri, "★5まであと")]
    [InlineData(Akari, "コアLv3まであと")]
    public void A_link_to_pieces_opens_them_with_what_is_still_needed_and_leads_back(int character, string step)
    {
        CharacterGrowth growth = CharacterGrowth.Values;
        int needed = character switch
        {
            Mashiro => ProductOf(CharacterShops.CharacterShopId, Mashiro).Price.Count,
            Ruri => growth.Stars[5].Pieces,
            _ => growth.Cores[1].Pieces + growth.Cores[2].Pieces,
        };
        int piece = CharacterTable.Get(character).Piece;
        // Akari has enough pieces for her next core level, but not for the one after it.
        if (character == Akari)
            Hold(piece, growth.Cores[1].Pieces + 5);
        Open(CharacterShops.PieceShopId, item: piece, from: Presenter.Warehouse);
        // One piece is already chosen when the popup opens.
        AssertSees(step, $"{needed - Held(piece) - 1}");
        play.Back();
        play.Back();
        Assert.Equal(Presenter.Warehouse, play.Screen);
    }

    [Fact]
    public void Pieces_that_bring_nobody_are_asked_about()
    {
        Open(CharacterShops.PieceShopId, item: CharacterTable.Get(Yume).Piece);
        Tap("交換する");
        Assert.Contains(play.Texts, text => text.StartsWith("このピースはOrvane交換に使用することはできません。"));
    }

    [Fact]
    public void A_character_s_detail_returns_to_her_popup_and_an_owned_one_brings_pieces()
    {
        Open(CharacterShops.CharacterShopId, product: Chitose);
        (int piece, int pieces) = (CharacterTable.Get(Chitose).Piece, CharacterGrowth.Values.PiecesForASecond[2]);
        int expected = Held(piece) + pieces;
        Tap("commonIcon");
        Tap("★5最大育成");
        play.Back();
        play.WaitFor($"×{pieces}個に変換されます。");
        Tap("交換する");
        Assert.Equal(expected, Held(piece));
    }

    [Fact]
    public void A_gift_says_before_the_exchange_and_in_the_warehouse_who_accepts_it()
    {
        const int Lantern = 12;
        int gift = ProductOf(Fair, Lantern).Gives[0].Id;
        string[] friends =
        [
            .. CharacterTable
                .All.Where(who => Nourishment.Values.GiftsFor(who.Id).ContainsKey(gift))
                .Select(who => who.Name.Split(' ')[^1]),
        ];
        Open(Fair, Lantern);
        Assert.Equal(friends, Named());
        play.Arrange(call => call.Player.Get<ItemBook>().Lasting.Clear());
        Hold(gift, 7);
        play.GoTo(Presenter.Warehouse);
        play.ClosePopups();
        Tap("強化素材");
        Tap("×7");
        Assert.Equal(friends, Named());

        string[] Named() => play.Texts.Single(text => text.Contains("贈れる仲間：")).Split('：')[1].Split('、');
    }

    [Fact]
    public void A_purchase_says_beforehand_that_a_companion_becomes_pieces()
    {
        const int Invitations = 2103;
        Product guest = ProductOf(Invitations, 1);
        play.Arrange(call => call.Grant(guest.Gives));
        play.GoTo(Presenter.Shop, new ShopPresenterElementModel(ShopType.Purchase, Invitations, guest.Id));
        play.WaitFor("すでに仲間のため");
    }

    [Theory]
    [InlineData(31003, "0/3")]
    [InlineData(32002, "1/3")]
    [InlineData(30003, "4/4")]
    public void An_ornament_tells_how_far_the_best_copy_has_come(int ornament, string state)
    {
        Open(2012, ornament);
        AssertSees(state);
    }

    [Fact]
    public void An_unknown_tab_is_the_first_and_an_unknown_product_opens_nothing()
    {
        Open(2999, product: 999);
        Assert.Equal(0, Popups);
        Product ticket = ProductOf(Fair, 2);
        int left = Held(ticket.Price.Id) - ticket.Price.Count;
        Tap(ItemTable.Get(ticket.Gives[0].Id).Name);
        Tap("交換する");
        Assert.Equal(left, Held(ticket.Price.Id));
    }

    [Fact]
    public void Settings_are_kept_only_when_confirmed_and_shared_by_the_equipment_tabs()
    {
        string first = NameOf(play.Arrange(call => call.FindShop(2010)!.Products[0].Gives[0].Id));
        Open(2010);
        Assert.Equal(first, Shown[0]);
        Tap("displaySettingBtn");
        Tap("50音順");
        play.Back();
        Assert.Equal(first, Shown[0]);
        Tap("displaySettingBtn");
        Tap("50音順");
        Tap("フィルター");
        Tap("4回");
        Tap("決定");
        AssertSees("該当する商品がありません");
        Open(2012);
        Assert.Equal([NameOf(30003), NameOf(32002), NameOf(31003)], Shown);
        Tap("orderBtn");
        Assert.Equal(NameOf(31003), Shown[0]);

        // In the shop, the name of equipment for a single character also says whom it is for.
        string NameOf(int equipment) =>
            ShopTable.Selling(Reward.Equipment(equipment)) is var (shop, product) && ProductOf(shop, product).Name is { } name
                ? name
                : EquipmentTable.Get(equipment).Name;
    }

    [Fact]
    public void An_event_s_exchange_leads_to_its_event()
    {
        Open(Fair);
        Tap("イベントへ");
        play.WaitFor("討伐戦");
    }

    [Fact]
    public void A_bulk_exchange_is_one_request_that_takes_what_its_popup_has_shown()
    {
        Open(Fair);
        Tap("まとめて選択 OFF");
        Assert.False(CanPress("まとめて最大交換"));
        Tap(play.Texts.First(text => text.StartsWith($"{ItemTable.Get(ItemTable.Stone).Name} ×")));
        AssertSees("まとめて最大交換の対象外です。");
        play.Back();
        Tap("おまかせ選択");
        Tap("おまかせ解除");
        Assert.False(CanPress("まとめて最大交換"));
        Tap("おまかせ選択");
        Tap("まとめて最大交換");
        int[] currencies = [.. play.Arrange(call => call.FindShop(Fair)!.Products).Select(product => product.Price.Id).Distinct()];
        int[] before = [.. currencies.Select(Held)];
        string[] shown = [.. play.Texts];
        Tap("交換する");
        Assert.Equal(1, Requests);
        int[] spent = [.. currencies.Where((currency, place) => Held(currency) < before[place])];
        Assert.Equal(3, spent.Length);
        Assert.All(spent, currency => Assert.Contains($"{Held(currency)}", shown));
        AssertSees("交換完了", "まとめて選択 OFF", $"{Held(spent[0])}");
    }

    /// <summary>A button reports a click a moment after the touch. If another tab is open by then, the click must not count.</summary>
    [Theory]
    [InlineData(Fair, "おまかせ選択")]
    [InlineData(Fair, "まとめて最大交換")]
    [InlineData(2012, "orderBtn")]
    [InlineData(2012, "displaySettingBtn")]
    public void A_button_of_the_tab_before_does_nothing(int shop, string button)
    {
        Open(shop);
        if (shop == Fair)
        {
            Tap("まとめて選択 OFF");
            Tap("おまかせ選択");
            if (button == "おまかせ選択")
                Tap("おまかせ解除");
        }
        int[] tabs = play.Arrange(call => call.OpenShops(ShopKind.Exchange).Select(each => each.Id).ToArray());
        int medals = tabs.OrderByDescending(id => id == shop).ToList().IndexOf(Medals);
        Vector2 tab = StageSearch.MiddleOf(play.Find("shopList")!.Get<ListView>()!.GetItemViews().ElementAt(medals).Object);
        foreach (Vector2 place in new[] { StageSearch.MiddleOf(play.Find(button)!), tab })
        {
            play.Host.Loop.Input.Report(0, TouchPhase.Down, place);
            play.Host.Loop.Input.Report(0, TouchPhase.Up, place);
        }
        play.Settle();
        Assert.Equal((0, false), (Popups, play.Sees(button)));
    }

    /// <summary>The "+" of the window lies where she taps.</summary>
    [Theory]
    [InlineData(5, 0.4, "1", 0.02)]
    [InlineData(5, 0.4, "1", 0.2)]
    [InlineData(2, 0.7, "2", 0.1)]
    public void Steady_taps_on_a_product_leave_the_count_alone_until_she_pauses(int taps, double pause, string count, double frame)
    {
        Hold(Medal, 9000);
        WithoutOffers();
        Open(Medals);
        TapRow("productList", 0);
        Vector2 plus = StageSearch.MiddleOf(
            play.Find<StepCountView>()!.Object.GetAllInChildren<ButtonWrapper>()[(int)StepCountBtn.PlusBtn].Object
        );
        play.Back();
        play.Host.Run(2);
        play.Host.Click([frame], [.. Enumerable.Range(0, taps).Select(i => (plus, i * pause))]);
        Assert.Contains(count, play.Find<StepCountView>()!.Object.GetAllInChildren<VEMTextLabel>().Select(label => label.Text));
    }

    /// <summary>The window with the button appears under her pointer, and she hasn't seen it yet.</summary>
    /// <param name="wait">How many seconds after the first tap she goes on.</param>
    [Theory]
    [InlineData(0.1, 0.65)]
    [InlineData(0.2, 0.7)]
    [InlineData(0.25, 0.9)]
    [InlineData(0.3, 1.7)]
    public void Whoever_taps_a_product_again_and_again_while_its_window_loads_buys_nothing(double frame, double wait)
    {
        Hold(Medal, 9000);
        WithoutOffers();
        Open(Medals);
        TapRow("productList", 0);
        Vector2 place = StageSearch.MiddleOf(play.Find("交換する")!) + new Vector2(0, 30);
        play.Back();
        play.Host.Run(2);
        int before = Requests;
        // Each frame of a slow machine works long, and leaves the rest to the next one.
        play.Host.Loop.LongWork = TimeSpan.Zero;
        play.Host.Click([frame], [(place, 0), .. Enumerable.Range(0, 6).Select(i => (place, wait + i * 0.3))]);
        Assert.Equal((before, true), (Requests, play.Sees("交換する")));
    }

    [Fact]
    public void Offers_come_up_once_and_the_home_s_icon_reopens_them_until_they_end()
    {
        Open(Medals, product: 5);
        Tap("交換する");
        play.Back();
        (Product first, Product second) = (ProductOf(Recommended, FirstOffer), ProductOf(Recommended, SecondOffer));
        play.WaitFor(first.Name!);
        int pendant = Array.FindIndex(first.Gives, gift => gift.Kind == RewardKind.Equipment);
        TapRow("rewardList", pendant);
        AssertSees(EquipmentTable.Get(first.Gives[pendant].Id).Name);
        play.Back();
        Tap("rightBtn");
        AssertSees(second.Name!, "119");
        Tap("rightBtn");
        play.Back();
        play.GoTo(Presenter.Home);
        Assert.Equal(0, Popups);
        play.Host.Tap(StageSearch.MiddleOf(play.Find<HomeRecommendIconView>()!.Object));
        play.Settle();
        AssertSees(first.Name!);
        play.Back();
        Assert.Equal(2, calls.Count(call => call == ApiName.RecommendConfirmed));
        play.Time.Advance(TimeSpan.FromHours(2));
        play.GoTo(Presenter.Home);
        Assert.Null(play.Find<HomeRecommendIconView>());
    }

    [Fact]
    public void No_row_of_taps_leaves_a_dead_screen() => new Walk(play, Presenter.Shop).Take(taps: 1500, proof: () =>
        {
            // From a product's detail, the player goes back to the product's popup, and then to the list.
            for (int step = 0; step < 5 && play.Screen == Presenter.Shop && !play.Sees("purchaseBtn"); step++)
                play.Back();
            Assert.True(play.Screen != Presenter.Shop || play.Sees("purchaseBtn"));
        });
}

using VEM.Server;

namespace VEM.Tests;

public sealed class ShopRoadTests : ShopTest
{
    [Fact]
    public void The_top_loses_its_badges_when_every_new_tab_was_seen()
    {
        // Exchanges come and go with the events: whichever is the fourth stays new.
        play.Arrange(call =>
        {
            Storefront[] exchanges = call.OpenShops(ShopKind.Exchange);
            call.Player.Get<ShopBook>().Seen.Remove(exchanges[3].Id);
            foreach (Storefront shop in exchanges.Except([exchanges[3]]))
                call.Player.Get<ShopBook>().Seen[shop.Id] = int.MaxValue;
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
        // The footer knows at once.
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
        play.Arrange(call => call.Grant(Reward.PaidStones(500 - call.Held(ItemTable.PaidStone))));
        play.Arrange(call => call.Pay(Reward.Stones(1800)));
        Open(1001, product: 2);
        Tap("特定商取引法に基づく表示");
        Assert.Equal(2, Popups);
        play.Back();
        Tap("購入する");
        AssertSees("購入完了");
        play.Back();
        Assert.Equal((1, 1000), (Requests, Held(ItemTable.Stone)));

        TapRow("shopList", 3);
        Tap("旅立ちの大づつみ");
        foreach (int reward in new[] { 1, 2, 3 })
        {
            TapRow("itemListView", reward);
            Assert.Equal(2, Popups);
            play.Back();
        }
        TapRow("itemListView", 0);
        AssertSees("最大育成");
        play.Back();
        play.WaitFor("購入確認");
        Tap("購入する");
        play.Back();
        Assert.Equal((0, 0), (Held(ItemTable.Stone), Held(ItemTable.PaidStone)));
        Tap("旅立ちの大づつみ");
        AssertSees("購入済み商品のため、購入できません。");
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
    [InlineData(2, "使用期限の確認", "キャンセル", "交換する", 50)]
    [InlineData(6, "旅団の勲章を100個使用し\n見習いの技帳を20個獲得しますがよろしいですか？", "いいえ", "はい", 100)]
    public void Only_accepting_a_further_question_sends_the_request(int product, string question, string no, string yes, int price)
    {
        Open(Medals, product);
        Tap("最大");
        Tap("交換する");
        Assert.Contains(play.Texts, text => text.Replace("\n", "") == question.Replace("\n", ""));
        Tap(no);
        Assert.Equal((0, 1), (Requests, Popups));
        Tap("交換する");
        Tap(yes);
        AssertSees("交換完了");
        Assert.Equal((1, 480 - price), (Requests, Held(Medal)));
    }

    [Fact]
    public void After_a_refusal_the_list_stands_and_answers()
    {
        Open(Medals, product: 5);
        Refused = ApiName.ShopGetProduct;
        Tap("交換する");
        play.Back();
        Tap("見習いの技帳");
        AssertSees("交換確認");
    }

    [Fact]
    public void An_offer_that_ends_while_its_popup_is_open_leaves_the_list()
    {
        play.Arrange(call => (call.Player.Get<OfferBook>().Began, call.Player.Get<OfferBook>().Confirmed) = (call.Now, [101, 102]));
        Open(1001, product: 101);
        play.Time.Advance(TimeSpan.FromMinutes(61));
        Tap("購入する");
        AssertSees("この商品は販売を終了しました。");
        play.Back();
        Assert.Equal("星あかりの贈りもの", Shown[0]);
    }

    [Theory]
    [InlineData(31004, "Orvane獲得まであと", "73")]
    [InlineData(31002, "★5まであと", "101")]
    [InlineData(31001, "コアLv3まであと", "94")]
    public void A_link_to_pieces_opens_them_with_what_is_still_needed_and_leads_back(int piece, string step, string count)
    {
        Open(CharacterShops.Pieces, item: piece, from: Presenter.Warehouse);
        AssertSees(step, count);
        play.Back();
        play.Back();
        Assert.Equal(Presenter.Warehouse, play.Screen);
    }

    [Fact]
    public void Pieces_that_bring_nobody_are_asked_about()
    {
        Open(CharacterShops.Pieces, item: 31014);
        Tap("交換する");
        Assert.Contains(play.Texts, text => text.StartsWith("このピースはOrvane交換に使用することはできません。"));
    }

    [Fact]
    public void A_character_s_detail_returns_to_her_popup_and_an_owned_one_brings_pieces()
    {
        Open(CharacterShops.Characters, product: 1013001);
        int pieces = Held(31013);
        Tap("commonIcon");
        Tap("★5最大育成");
        play.Back();
        play.WaitFor("×15個に変換されます。");
        Tap("交換する");
        Assert.Equal(pieces + 15, Held(31013));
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
        Tap("星呼びの札");
        Tap("交換する");
        Assert.Equal(1140, Held(19004));
    }

    [Fact]
    public void Settings_are_kept_only_when_confirmed_and_shared_by_the_equipment_tabs()
    {
        Open(2010);
        Assert.Equal("星晶の聖剣", Shown[0]);
        Tap("displaySettingBtn");
        Tap("50音順");
        play.Back();
        Assert.Equal("星晶の聖剣", Shown[0]);
        Tap("displaySettingBtn");
        Tap("50音順");
        Tap("フィルター");
        Tap("4回");
        Tap("決定");
        AssertSees("該当する商品がありません");
        Open(2012);
        Assert.Equal(["竜の瞳の指輪", "ほうき星の耳かざり", "ふたごの心のペンダント"], Shown);
        Tap("orderBtn");
        Assert.Equal("ふたごの心のペンダント", Shown[0]);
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
        Tap("ヴァルネ晶 ×50");
        AssertSees("まとめて最大交換の対象外です。");
        play.Back();
        Tap("おまかせ選択");
        Tap("おまかせ解除");
        Assert.False(CanPress("まとめて最大交換"));
        Tap("おまかせ選択");
        Tap("まとめて最大交換");
        AssertSees("265", "8", "15");
        Tap("交換する");
        Assert.Equal((1, 265, 8, 15), (Requests, Held(19004), Held(22008), Held(22003)));
        AssertSees("交換完了", "まとめて選択 OFF", "265");
    }

    [Fact]
    public void Offers_come_up_once_and_the_home_s_icon_reopens_them_until_they_end()
    {
        Open(Medals, product: 5);
        Tap("交換する");
        play.Back();
        play.WaitFor("まいどありの贈りもの");
        TapRow("rewardList", 4);
        AssertSees("一番星のペンダント");
        play.Back();
        Tap("rightBtn");
        AssertSees("星あかりの贈りもの", "119");
        Tap("rightBtn");
        play.Back();
        play.GoTo(Presenter.Home);
        Assert.Equal(0, Popups);
        play.Host.Tap(StageSearch.MiddleOf(play.Find<HomeRecommendIconView>()!.Object));
        play.Settle();
        AssertSees("まいどありの贈りもの");
        play.Back();
        Assert.Equal(2, calls.Count(call => call == ApiName.RecommendConfirmed));
        play.Time.Advance(TimeSpan.FromHours(2));
        play.GoTo(Presenter.Home);
        Assert.Null(play.Find<HomeRecommendIconView>());
    }

    [Fact]
    public void No_row_of_taps_leaves_a_dead_screen() => new Walk(play, Presenter.Shop).Take(taps: 1500, proof: () =>
        {
            // From a detail the way leads over its product's popup and the list.
            for (int step = 0; step < 5 && play.Screen == Presenter.Shop && !play.Sees("purchaseBtn"); step++)
                play.Back();
            Assert.True(play.Screen != Presenter.Shop || play.Sees("purchaseBtn"));
        });
}

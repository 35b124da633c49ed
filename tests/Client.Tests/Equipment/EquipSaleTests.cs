using VEM.Server;

namespace VEM.Tests.Equipment;

public sealed class EquipSaleTests : EquipScreenTest
{
    const string LockedText = "装備がロック状態のため、売却できません";

    static readonly string[] warnings = ["EquippedAttention", "HighRareAttention", "exclusiveAttention"];

    /// <summary>The count and the two totals.</summary>
    string Totals => $"{Text("sellCount")} {string.Join(' ', new[] { "GetCurrencyCount", "GetCoinCount" }.Select(Amount))}";

    string Amount(string name) => play.Find(name)!.Child("label")!.Get<Label>()!.Text;

    void OpenSale()
    {
        play.GoTo(Presenter.Equip);
        play.Tap("売却へ");
    }

    [Fact]
    public void Taps_tick_and_untick_and_a_lock_keeps_a_piece_out()
    {
        Own(new() { Id = 10001, IsLocked = true }, new() { Id = 20001 }, new() { Id = 30003 });
        OpenSale();
        Assert.Equal(("0/50 0 0", false), (Totals, IsOn("売却")));
        TapCell(0);
        Assert.True(play.Sees(LockedText));
        play.Host.Run(3);
        TapCell(1);
        TapCell(2);
        Assert.Equal(("2/50 3100 10", true), (Totals, IsOn("売却")));
        play.Tap("lockButton");
        Assert.Equal("1/50 100 0", Totals);
        Assert.Equal([1], CellsWith("CheckMark"));
        TapCell(1);
        Assert.Equal(("0/50 0 0", false), (Totals, IsOn("売却")));
    }

    [Fact]
    public void The_automatic_choice_stops_at_the_limit_where_taps_only_show_a_piece()
    {
        OpenSale();
        play.Tap("自動選択");
        play.Tap("決定");
        Assert.StartsWith("50/50", Totals);
        // The worn pieces lead.
        TapCell(1);
        Assert.DoesNotContain(1, CellsWith("CheckMark"));
        Assert.True(play.Sees("wearerRoot"));

        play.Tap("自動選択");
        foreach (string choice in new[] { "★", "LV1", "+0", "防具", "決定" })
            play.Tap(choice);
        Assert.Equal("12/50 1200 0", Totals);
        play.Tap("リセット");
        Assert.Equal("0/50 0 0", Totals);
    }

    [Fact]
    public void A_sale_warns_pays_and_takes_the_pieces_away()
    {
        Own(new() { Id = 10001, Wearer = 1001001 }, new() { Id = 10001 }, new() { Id = 10003 }, new() { Id = 31003 });
        OpenSale();
        TapCell(1);
        play.Tap("売却");
        Assert.DoesNotContain(warnings, play.Sees);
        play.Tap("キャンセル");
        foreach (int place in new[] { 1, 0, 2, 3 })
            TapCell(place);
        play.Tap("売却");
        Assert.All(warnings, warning => Assert.True(play.Sees(warning)));
        play.Tap("売却する");
        play.Host.Run(1);
        Assert.Equal(("6100", "20"), (Amount("CurrencyText"), Amount("CoinText")));
        play.Back();

        Assert.Equal([2], Armory.Pieces.Select(piece => piece.Serial));
        Assert.Equal(("0/50 0 0", 1), (Totals, Cells.Length));
        Assert.True(play.Sees("装備を選択してください") && play.Sees($"{play.Arrange(call => call.Held(ItemTable.Coin))}"));
        play.Tap("一覧へ");
        Assert.Equal("1/100", Text("haveCountText"));
    }

    [Fact]
    public void A_sale_that_is_refused_leaves_the_choice_as_it_was()
    {
        Own(new OwnedEquipment { Id = 10001 });
        OpenSale();
        TapCell(0);
        play.Arrange(call => call.Player.Get<EquipmentBook>().Pieces[0].IsLocked = true);
        play.Tap("売却");
        play.Tap("売却する");
        ReadNotice("ロック中の装備は売却できません。");
        Assert.Equal("1/50 100 0", Totals);
        play.Tap("リセット");
        Assert.Equal("0/50 0 0", Totals);
    }

    [Fact]
    public void With_nothing_to_sell_there_is_nothing_to_choose()
    {
        Own();
        OpenSale();
        play.Tap("自動選択");
        Assert.True(play.Sees("装備を所持していません") && PopupController.GetPopupLength() == 0);
    }

    [Fact]
    public void From_the_exchange_the_way_leads_back_into_the_sale()
    {
        play.StandInFor(Presenter.Shop);
        OpenSale();
        List.SetVerticleNormalizedPosition(0.4f);
        play.Settle();
        TapCell(14);
        string shown = Text("equipName");
        play.Tap("交換所");
        var exchange = new ShopPresenterElementModel(ShopType.Exchange, EquipmentGrowth.Values.SaleShop);
        Assert.Equal(exchange, SceneController.CurrentPresenter!.PresenterElementsModel);
        play.Back();
        Assert.Equal(("0/50 0 0", shown), (Totals, Text("equipName")));
        Assert.Equal(0.4f, List.GetScrollRect().VerticalPosition, precision: 2);
    }
}

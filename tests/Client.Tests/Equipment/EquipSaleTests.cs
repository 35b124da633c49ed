/*
 * Plays through the sale of equipment: ticking pieces by hand or by the automatic choice,
 * confirming the sale, and having it refused. OpenSale enters by way of the list screen, so a test
 * that needs certain pieces calls Own before it. Totals reads the counter and both sums from the
 * screen, and TotalsOf works out the same text from the server's tables, so the client's sums are
 * checked against numbers that it did not produce.
 */
using VEM.Server;

namespace VEM.Tests.Equipment;

public sealed class EquipSaleTests : EquipScreenTestBase
{
    const int Plain = 10001;
    const int Precious = 10003;
    const int Exclusive = 31003;
    const string LockedText = "装備がロック状態のため、売却できません";

    static readonly string[] warnings = ["EquippedAttention", "HighRareAttention", "exclusiveAttention", "strengthenedAttention"];

    /// <summary>The number of chosen pieces, and the coins and paw coins that they bring.</summary>
    string Totals => $"{Text("sellCount")} {string.Join(' ', new[] { "GetCurrencyCount", "GetCoinCount" }.Select(Amount))}";

    /// <summary>Returns what <see cref="Totals"/> should be for pieces of these kinds that were never strengthened.</summary>
    static string TotalsOf(params int[] kinds) =>
        $"{kinds.Length}/{EquipmentGrowth.Values.MostInASale} {CoinsFor(kinds)} {MedalsFor(kinds)}";

    static int CoinsFor(int[] kinds) => kinds.Sum(kind => EquipmentTable.Get(kind).Grade.Coins);

    static int MedalsFor(int[] kinds) => kinds.Sum(kind => EquipmentTable.Get(kind).Grade.Medals);

    /// <summary>
    /// The name is that of a parent object; the figure itself is in its child called label.
    /// </summary>
    string Amount(string name) => play.Find(name)!.Child("label")!.Get<Label>()!.Text;

    void OpenSale()
    {
        play.GoTo(Presenter.Equip);
        play.Tap("売却へ");
    }

    [Fact]
    public void Taps_tick_and_untick_and_a_lock_keeps_a_piece_out()
    {
        Own(new() { Id = Plain, IsLocked = true }, new() { Id = Plain }, new() { Id = Precious });
        OpenSale();
        Assert.Equal((TotalsOf(), false), (Totals, IsOn("売却")));
        TapCell(0);
        Assert.True(play.Sees(LockedText));
        // Gives the message time to go away before the next cells are tapped.
        play.Host.Run(3);
        TapCell(1);
        TapCell(2);
        Assert.Equal((TotalsOf(Plain, Precious), true), (Totals, IsOn("売却")));
        // The button acts on the piece tapped last, here cell 2. Locking it also takes it out of
        // the choice, so one tick and its price remain.
        play.Tap("lockButton");
        Assert.Equal(TotalsOf(Plain), Totals);
        Assert.Equal([1], CellsWith("CheckMark"));
        TapCell(1);
        Assert.Equal((TotalsOf(), false), (Totals, IsOn("売却")));
    }

    [Fact]
    public void The_automatic_choice_stops_at_the_limit_where_taps_only_show_a_piece()
    {
        OpenSale();
        play.Tap("自動選択");
        Assert.False(IsOn("決定"));
        play.Tap("すべて");
        play.Tap("決定");
        Assert.StartsWith($"{EquipmentGrowth.Values.MostInASale}/{EquipmentGrowth.Values.MostInASale} ", Totals);
        // The first pieces in the list are worn by somebody, so they were not chosen for sale.
        TapCell(1);
        // With the choice full, the tap fills the status window but adds no tick.
        Assert.DoesNotContain(1, CellsWith("CheckMark"));
        Assert.True(play.Sees("wearerRoot"));

        play.Tap("自動選択");
        foreach (string choice in new[] { "★", "LV1", "+0", "防具", "決定" })
            play.Tap(choice);
        // The expected pieces come from the server's book, by the conditions tapped above and the
        // rule that worn and locked pieces stay out. The check that there are some keeps the
        // comparison from passing on an empty choice.
        OwnedEquipment[] plain = [.. Book.Of(EquipmentPart.Armor).Where(IsPlain)];
        Assert.NotEmpty(plain);
        Assert.Equal(TotalsOf([.. plain.Select(piece => piece.Id)]), Totals);
        play.Tap("リセット");
        Assert.Equal(TotalsOf(), Totals);

        static bool IsPlain(OwnedEquipment piece) =>
            piece is { Level: 1, LimitBreaks: 0, Wearer: 0, IsLocked: false } && piece.Kind.Rarity == 1;
    }

    [Fact]
    public void A_sale_warns_pays_and_takes_the_pieces_away()
    {
        int[] sold = [Plain, Precious, Exclusive];
        Own(new() { Id = Plain, Wearer = Akari }, new() { Id = Plain }, new() { Id = Precious, Level = 2 }, new() { Id = Exclusive });
        OpenSale();
        // Cell 1 holds the plain piece that nobody wears, so none of the warnings may show.
        TapCell(1);
        play.Tap("売却");
        Assert.DoesNotContain(warnings, play.Sees);
        play.Tap("キャンセル");
        // Cell 1 is still ticked after the cancel, so its tap unticks it. The other three are then
        // sold, each with a reason for a warning, and serial 2 stays.
        foreach (int place in new[] { 1, 0, 2, 3 })
            TapCell(place);
        play.Tap("売却");
        Assert.All(warnings, warning => Assert.True(play.Sees(warning)));
        play.Tap("売却する");
        play.Host.Run(1);
        // The precious piece has level 2, one above the first, so CoinsPerLevel is added once.
        int coins = CoinsFor(sold) + EquipmentTable.Get(Precious).Grade.CoinsPerLevel;
        Assert.Equal(($"{coins}", $"{MedalsFor(sold)}"), (Amount("CurrencyText"), Amount("CoinText")));
        play.Back();

        Assert.Equal([2], Book.Pieces.Select(piece => piece.Serial));
        Assert.Equal((TotalsOf(), 1), (Totals, Cells.Length));
        Assert.True(play.Sees("装備を選択してください") && play.Sees($"{play.Arrange(call => call.Held(ItemTable.Coin))}"));
        play.Tap("一覧へ");
        Assert.Equal("1/100", Text("haveCountText"));
    }

    [Fact]
    public void A_sale_that_is_refused_leaves_the_choice_as_it_was()
    {
        Own(new OwnedEquipment { Id = Plain });
        OpenSale();
        TapCell(0);
        // Locks the piece on the server after the client has ticked it. The client knows nothing
        // of the lock and still offers the sale, so the server has to refuse it.
        play.Arrange(call => call.Player.Get<EquipmentBook>().Pieces[0].IsLocked = true);
        play.Tap("売却");
        play.Tap("売却する");
        ReadNotice("ロック中の装備は売却できません。");
        Assert.Equal(TotalsOf(Plain), Totals);
        // The tick can still be cleared, which shows that the refusal did not leave the screen
        // blocked.
        play.Tap("リセット");
        Assert.Equal(TotalsOf(), Totals);
    }

    [Fact]
    public void With_nothing_to_sell_there_is_nothing_to_choose()
    {
        Own();
        OpenSale();
        play.Tap("自動選択");
        // An empty list is answered by a message, and the popup of the automatic choice must not
        // open over it.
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
        // This instance is compared with the one that the screen made, so the model has to be
        // equal by value.
        var exchange = new ShopPresenterElementModel(ShopType.Exchange, EquipmentGrowth.Values.SaleShop);
        Assert.Equal(exchange, SceneController.CurrentPresenter!.PresenterElementsModel);
        play.Back();
        // The choice is empty on the way back, while the piece shown and the scroll position are
        // restored.
        Assert.Equal(("0/50 0 0", shown), (Totals, Text("equipName")));
        Assert.Equal(0.4f, List.GetScrollRect().VerticalPosition, precision: 2);
    }
}

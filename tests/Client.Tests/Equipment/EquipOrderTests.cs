/*
 * Checks the rules by which equipment is ordered, filtered, greyed out and picked for sale,
 * without a screen or a server. A fixed set of seven pieces goes through these rules, while the
 * size of a sale is tried on 250 generated swords. Orders are compared as a string of serials, so
 * a failure shows at once which piece has moved.
 */
using static VEM.Tests.Equipment.Pieces;

namespace VEM.Tests.Equipment;

/// <summary>Tests of how equipment is sorted, filtered and chosen for sale.</summary>
public sealed class EquipOrderTests
{
    /// <summary>
    /// The serial is the index plus one. Pieces 5 and 7 are worn, 3 and 7 locked, 4 and 6 awakened;
    /// a change here shifts the expected strings of several tests.
    /// </summary>
    readonly EquipDataModel[] owned =
    [
        Sword(1, piece => (piece.EquipLevel, piece.EquipParameters) = (30, [new(EquipParameterType.EX, 9)])),
        Sword(2, piece => (piece.EquipRarity, piece.EquipParameters) = (3, [new(EquipParameterType.START_EX, 9)])),
        Sword(3, piece => (piece.LimitBreakCount, piece.IsLock, piece.NoticeCanEquipAwake) = (4, true, true)),
        Sword(4, piece => (piece.IsEquipAwake, piece.ExclusiveUnitId) = (true, Akari)),
        Sword(5, piece => (piece.EquippedUnit, piece.EquipType) = (ByAkari, EquipType.Wand)),
        Sword(6, piece => (piece.IsEquipAwake, piece.ResonanceCount, piece.EquipPart) = (true, 1, EquipPartType.Ornaments)),
        Sword(7, piece => (piece.EquippedUnit, piece.IsLock) = (ByRuri, true)),
    ];

    /// <summary>
    /// Ties matter here: by falling level, 1 leads the unworn with level 30, then 2 follows for its
    /// rarity, then 6 4 3 by falling serial. Ex reads START_EX and ExGauge reads EX, so 2 comes
    /// last when Ex ascends. With a character given, 5, 7 and 4 keep their places in both
    /// directions.
    /// </summary>
    [Theory]
    [InlineData(EquipSortType.Level, OrderType.Decsending, -1, "7 5 1 2 6 4 3")]
    [InlineData(EquipSortType.Level, OrderType.Ascending, -1, "5 7 3 4 6 2 1")]
    [InlineData(EquipSortType.Rarity, OrderType.Decsending, -1, "7 5 2 1 6 4 3")]
    [InlineData(EquipSortType.Puls, OrderType.Decsending, -1, "7 5 6 4 3 2 1")]
    [InlineData(EquipSortType.Ex, OrderType.Ascending, -1, "5 7 3 4 6 1 2")]
    [InlineData(EquipSortType.ExGauge, OrderType.Decsending, -1, "7 5 1 2 6 4 3")]
    [InlineData(EquipSortType.Get, OrderType.Decsending, Akari, "5 7 4 6 3 2 1")]
    [InlineData(EquipSortType.Get, OrderType.Ascending, Akari, "5 7 4 1 2 3 6")]
    public void Worn_pieces_lead_in_both_orders(EquipSortType type, OrderType order, int chara, string expected) =>
        Assert.Equal(expected, Serials(EquipListUtility.SortEquip(owned, type, order, chara)));

    [Fact]
    public void Only_what_belongs_to_somebody_else_is_grey_in_a_characters_list()
    {
        using var list = new EquipTopModel();
        list.SubListModel.Fill(owned);
        list.UpdateExclusiveList(Akari);
        Assert.DoesNotContain(list.SubListModel.Rows, row => row.IsGrayOut);
        // Piece 4 is exclusive to Akari and turns grey for Ruri, but piece 5, which Akari merely
        // wears, does not.
        list.UpdateExclusiveList(ByRuri.UnitId);
        Assert.Equal("4", Serials(list.SubListModel.Rows.Where(row => row.IsGrayOut).Select(row => row.EquipData)));
    }

    /// <summary>
    /// Bits of one group widen the result and bits of different groups narrow it. 1 &lt;&lt; 8 | 1
    /// &lt;&lt; 9 accepts locked and unlocked pieces and keeps all seven, while 1 &lt;&lt; 1 | 1
    /// &lt;&lt; 14 drops 2 for its rarity and the worn 5 and 7.
    /// </summary>
    [Theory]
    [InlineData(0, "1 2 3 4 5 6 7")]
    [InlineData(1 << 1 | 1 << 14, "1 3 4 6")]
    [InlineData(1 << 5, "5")]
    [InlineData(1 << 8, "3 7")]
    [InlineData(1 << 8 | 1 << 9, "1 2 3 4 5 6 7")]
    [InlineData(1 << 11, "3")]
    [InlineData(1 << 12, "4 6")]
    [InlineData(1 << 13, "6")]
    [InlineData(1 << 15, "5 7")]
    public void A_stored_filter_means_what_it_has_always_meant(int stored, string expected) =>
        Assert.Equal(expected, Serials(EquipListUtility.FilterEquips(owned, EquipListUtility.NoFilter.Unpack(stored))));

    /// <summary>
    /// plus4 finds nothing because 3, the piece with four limit breaks, is locked. ONE drops 1,
    /// whose level is 30.
    /// </summary>
    [Theory]
    [InlineData(EquipSellFilterType.None, 0, "4 6 1 2")]
    [InlineData(EquipSellFilterType.Rarity, 3, "2")]
    [InlineData(EquipSellFilterType.Lv, (int)EquipFilterLvType.ONE, "4 6 2")]
    [InlineData(EquipSellFilterType.Lv, (int)EquipFilterLvType.ALL, "4 6 1 2")]
    [InlineData(EquipSellFilterType.Plus, (int)EquipFilterPlusType.plus0, "1 2")]
    [InlineData(EquipSellFilterType.Plus, (int)EquipFilterPlusType.plus4, "")]
    [InlineData(EquipSellFilterType.Plus, (int)EquipFilterPlusType.ALL, "4 6 1 2")]
    [InlineData(EquipSellFilterType.Part, (int)EquipPartType.Ornaments, "6")]
    public void The_automatic_choice_never_takes_a_worn_or_locked_piece(EquipSellFilterType group, int flag, string expected)
    {
        var sale = new EquipListModel();
        // This is piece 5, which is worn. It is missing from the expected results, so the
        // automatic choice has to replace what was chosen before.
        sale.AddEquip(owned[4]);
        sale.EquipSellAutoSelectList(owned, EquipListUtility.NoSellFilter.With((int)group, flag), limit: 50);
        Assert.Equal(expected, Serials(sale.SellEquipList));
    }

    /// <summary>
    /// The sale has a ceiling of 100 of its own, so a limit of 200 is cut down to it.
    /// </summary>
    [Theory]
    [InlineData(50, 50)]
    [InlineData(200, 100)]
    public void The_automatic_choice_takes_no_more_than_a_sale_holds(int limit, int expected)
    {
        var sale = new EquipListModel();
        sale.EquipSellAutoSelectList(Enumerable.Range(1, 250).Select(serial => Sword(serial)), EquipListUtility.NoSellFilter, limit);
        Assert.Equal(expected, sale.SellEquipList.Count);
    }

    [Fact]
    public void The_sale_and_the_materials_have_orders_of_their_own()
    {
        Assert.Equal("7 5 3 4 6 1 2", Serials(EquipListUtility.SellSortEquip(owned)));
        // The worn or locked pieces 5, 7 and 3 lead the order of the sale but close that of the
        // materials.
        Assert.Equal("1 2 4 6 5 7 3", Serials(EquipListUtility.SortBreakLimitEquip(owned)));
    }
}

/*
 * Checks the rules behind the roster's settings directly: sorting with its tie-breaks, the order
 * of Japanese readings, filtering by groups of flags, and the stored form of the settings. Unit
 * builds small records whose remaining fields keep their defaults, so a result depends just on the
 * id and the fields a test fills in. The store's test alone starts a PlayHost, since it needs the
 * save manager.
 */
namespace VEM.Tests;

public sealed class SortAndFilterTests
{
    /// <summary>
    /// The character id is the unit id divided by ten: 11 and 12 are two units of character 1, and
    /// 21 belongs to character 2. The ties below rest on this.
    /// </summary>
    static UnitModel Unit(int id, Action<UnitEntity>? fill = null)
    {
        var entity = new UnitEntity { unit_id = id, character_id = id / 10 };
        fill?.Invoke(entity);
        return UnitModel.Of(entity);
    }

    static int[] Ids(IEnumerable<RosterEntry> entries) => [.. entries.Select(entry => entry.GetIdValue())];

    /// <summary>For each sort type, a change that gives a record a greater sort key.</summary>
    static readonly Dictionary<UnitSortType, Action<UnitEntity>> raise = new()
    {
        [UnitSortType.Lv] = unit => unit.lv = 1,
        [UnitSortType.Power] = unit => unit.power = int.MaxValue,
        [UnitSortType.Rarity] = unit => unit.rarity = 1,
        [UnitSortType.CoreLv] = unit => unit.core_lv = 1,
        [UnitSortType.Hp] = unit => unit.status_data.base_data.hp = 1L << 32,
        [UnitSortType.Atk] = unit => unit.status_data.base_data.attack = 1,
        [UnitSortType.InitEx] = unit => unit.status_data.base_data.init_ex_gauge = 1,
        [UnitSortType.Wait] = unit => unit.status_data.base_data.min_wt = 1,
        [UnitSortType.Critical] = unit => unit.status_data.base_data.critical = 1,
        [UnitSortType.RecoverEx] = unit => unit.status_data.base_data.ex_gauge_rate = 1,
        [UnitSortType.Love] = unit => unit.love_lv = 1,
        [UnitSortType.Japanese] = unit => unit.character_name_kana = "あ",
        [UnitSortType.GetOrder] = unit => unit.u_unit_id = 1,
    };

    /// <summary>
    /// Each row of raise lifts unit 21 above three equal ones. The HP row uses 1 shifted by 32
    /// bits, which would become 0 in a 32-bit key and fail as a tie.
    /// </summary>
    [Fact]
    public void Every_key_decides_in_both_directions_and_equals_stand_alike_in_both()
    {
        foreach (UnitSortType type in Enum.GetValues<UnitSortType>().Where(type => type != UnitSortType.Non))
        {
            // A sort type added without a row fails here with a clear message, before the lookup
            // below would throw.
            Assert.True(raise.ContainsKey(type), $"The table \"raise\" of this test has no row for {type}.");
            UnitModel[] units = [Unit(31), Unit(21, raise[type]), Unit(11), Unit(12)];

            // Unit 21 changes its end with the direction, but the equal units keep theirs: lower
            // character id first, and within a character the higher unit id first, so 12, 11, 31.
            Assert.Equal([21, 12, 11, 31], Ids(UnitListUtiility.SortUnits(units, type, OrderType.Decsending)));
            Assert.Equal([12, 11, 31, 21], Ids(UnitListUtiility.SortUnits(units, type, OrderType.Ascending)));
            // Non isn't a key and must hand the units back in the order given.
            Assert.Equal(Ids(units), Ids(UnitListUtiility.SortUnits(units, UnitSortType.Non, OrderType.Ascending)));
        }
    }

    [Fact]
    public void Readings_stand_as_in_a_dictionary()
    {
        // Hiragana and katakana count alike, and a long vowel mark stands near its vowel, as カード
        // after かあと. Voicing decides only between readings that are otherwise equal: がき follows かき
        // but precedes the longer かぎあな. A small や comes before a full one.
        string?[] sorted =
        [
            null,
            "あかり",
            "アキ",
            "かあと",
            "カード",
            "かい",
            "かき",
            "がき",
            "かぎあな",
            "きゃく",
            "きやく",
            "きゆ",
            "はは",
            "ばば",
            "ぱぱ",
            "ひ の",
            "ひは",
        ];

        // The sort is stable and starts from the reversed list, so two neighbours that compared as
        // equal would stay reversed and fail the test.
        Assert.Equal(sorted, sorted.Reverse().Order(Syllabary.Order));
    }

    [Fact]
    public void One_flag_of_a_group_is_enough_and_every_group_must_be_passed()
    {
        UnitModel[] units =
        [
            Unit(1, unit => (unit.rarity, unit.attr_type, unit.camp, unit.camp_list) = (3, 1, 1, [1, 2])),
            Unit(2, unit => (unit.rarity, unit.attr_type, unit.sp_equip_types) = (3, 2, [3])),
            Unit(3, unit => (unit.rarity, unit.attr_type, unit.strengthen_flag_list.lv_limit_flag) = (3, 9, 1)),
            Unit(4, unit => (unit.rarity, unit.attr_type, unit.role, unit.core_lv, unit.affiliation) = (4, 1, 5, 2, 8)),
        ];
        int[] Passing(FilterFlags filter) => Ids(UnitListUtiility.FilterUnits(units, filter));
        FilterFlags Only(UnitFilterType group, params int[] flags) => UnitListUtiility.NoFilter.With((int)group, flags);

        Assert.Equal([1, 2, 3, 4], Passing(UnitListUtiility.NoFilter));
        // Units 1, 2 and 3 have rarity 3. Unit 3 drops out because its attribute 9 is neither 1
        // nor 2.
        Assert.Equal([1, 2], Passing(Only(UnitFilterType.Rarity, 3).With((int)UnitFilterType.Attribute, 1, 2)));
        // Unit 1 has 1 as its camp and is found through the 2 in its camp_list.
        Assert.Equal([1], Passing(Only(UnitFilterType.Union, 2)));
        Assert.Equal([2], Passing(Only(UnitFilterType.AttackType, 0, 3)));
        Assert.Equal([3], Passing(Only(UnitFilterType.Strengthen, 1)));
        Assert.Equal([4], Passing(Only(UnitFilterType.Type, 5).With((int)UnitFilterType.Affiliation, 8)));
        // Flag 0 is a real choice here: it keeps the units whose core level is 0 and rejects unit
        // 4 with its 2.
        Assert.Equal([1, 2, 3], Passing(Only(UnitFilterType.CoreLv, 0)));
    }

    [Fact]
    public void Filters_lie_in_the_store_in_their_lists_formats()
    {
        using var play = new PlayHost();
        SaveManager store = GameUtility.GetSaveManager()!;
        ListSettingsStore units = UnitListUtiility.Store(
            SaveManager.Key.ChrListSort,
            SaveManager.Key.ChrListSort_Order,
            SaveManager.Key.ChrListFilter
        );
        ListSettingsStore sisters = SisterListUtility.Store(
            SaveManager.Key.SisterListSort,
            SaveManager.Key.SisterListSort_Order,
            SaveManager.Key.SisterListFilter
        );

        units.Save(new ListSettings(4, OrderType.Ascending, UnitListUtiility.NoFilter.With(0, 0, 2).With(1, 5)));
        sisters.Save(new ListSettings(2, OrderType.Decsending, SisterListUtility.NoFilter.With(0, 1).With(1, 3)));

        string[] keys = ["ChrListSort", "ChrListSort_Order", "ChrListFilter_0", "ChrListFilter_1", "ChrListFilter", "SisterListFilter"];
        // Characters have one mask per group: flags 0 and 2 give 1 + 4 = 5, and flag 5 gives 32,
        // while the key without a number stays 0. Sisters pack their groups into one number: flag
        // 1 of group 0 gives 2 and flag 3 of group 1 gives 512, together 514.
        Assert.Equal([4, 1, 5, 32, 0, 514], keys.Select(store.GetFilter));
        Assert.Equal(514, sisters.Load().Filter.Packed);

        // Another version may have stored unknown filter bits and an order that doesn't exist.
        store.SetFilter("ChrListFilter_2", 1 << 4);
        store.SetOrder(SaveManager.Key.ChrListSort_Order, 5);
        ListSettings loaded = units.Load();
        // The order 5 is read as ascending and the unknown bit of group 2 is dropped, while the
        // valid mask of group 0 is kept.
        Assert.Equal((OrderType.Ascending, 5, 0), (loaded.Order, loaded.Filter.GetMask(0), loaded.Filter.GetMask(2)));
    }
}

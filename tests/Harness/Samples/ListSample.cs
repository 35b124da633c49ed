/*
 * Builds a list model of Count rows and hands it to the ListView above it when the base class
 * starts the sample. Icons chooses one kind for the whole list: icon rows cut from a fixed table,
 * or plain rows with a date and a number. Everything shown is computed from the row's index, so
 * the same settings give the same rows.
 */
using R3;
using VEM.Engine;
using VEM.Rewards;
using VEM.Shop;
using VEM.Widgets;

namespace VEM.Harness;

/// <summary>Fills the surrounding list with rows, for screenshots of templates.</summary>
public sealed class ListSample : Sample
{
    static readonly (int Type, string Path, int Rarity, int Attribute, int Role)[] icons =
    [
        (1, "item_0010001", 2, 0, 0),
        (2, "chara_1001001_1_1", 3, 1, 1),
        (3, "equip_0010003", 3, 0, 0),
        (1, "item_0014002", 4, 0, 0),
        (2, "chara_1004001_1_1", 5, 4, 3),
        (1, "item_0012001", 1, 0, 0),
        (3, "equip_0030002", 2, 0, 0),
        (2, "chara_1002001_1_1", 4, 2, 5),
    ];

    public int Count { get; set; } = 10;

    /// <summary>The scroll position: 1 at the top, 0 at the bottom.</summary>
    public float Position { get; set; } = 1;
    public bool Icons { get; set; }

    protected override void Fill()
    {
        ListView list = Above<ListView>();
        var model = new ListModel(CustomeEventType.Click);
        model.SetListItems([.. Enumerable.Range(0, Count).Select(i => Icons ? Icon(i) : (IListItemModel)new Day(i))]);
        list.Initialize(model, vNSave: true, vNormalPosition: Position);
    }

    static PopupQuestDetailListItemModel Icon(int i)
    {
        // The table repeats when the list is longer: with its 8 entries, row 8 shows the first
        // icon again, but with a BottomCount of 9.
        var (type, path, rarity, attribute, role) = icons[i % icons.Length];
        // Rows 3, 10, 17 and so on get a condition rank of 4, the others 0.
        return new(i, (ItemType)type, path)
        {
            Rarity = rarity,
            Attribute = attribute,
            Role = role,
            ConditionRank = i % 7 == 3 ? 4 : 0,
            BottomCount = i + 1,
        };
    }

    sealed class Day(int number) : IListItemModel, IExpirationDateListItemModel
    {
        readonly ReactiveProperty<int> id = new(number);

        public ReadOnlyReactiveProperty<int> Id => id;
        public int Type => 0;

        public int GetIdValue() => id.Value;

        public string GetDateTextValue() => $"{new DateTime(2031, 4, 1).AddDays(number):yyyy/MM/dd} まで";

        /// <summary>
        /// Stays between 10 and 909: row 0 gives 10, and row 25 gives 925 % 900 + 10 = 35.
        /// </summary>
        public int GetItemCountValue() => number * 37 % 900 + 10;

        public void Dispose() => id.Dispose();
    }
}

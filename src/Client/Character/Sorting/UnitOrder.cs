namespace VEM.Character;

/// <summary>How characters can be sorted. The values are saved on players' computers, so they must not change.</summary>
public enum UnitSortType
{
    Lv = 0,
    Power = 1,
    Rarity = 2,
    CoreLv = 3,
    Hp = 4,
    Atk = 5,
    InitEx = 6,
    Wait = 7,
    Critical = 8,
    RecoverEx = 9,
    Love = 10,
    Japanese = 11,
    GetOrder = 12,
    Non = 13,
}

/// <summary>One way to sort characters.</summary>
/// <param name="Label">The text of the button.</param>
/// <param name="Figure">The value to sort by; null for the name in kana.</param>
/// <param name="Caption">The name of the value on the character's card; null if the card shows her level instead.</param>
sealed record UnitOrder(UnitSortType Type, string Label, Func<UnitModel, long>? Figure, string? Caption = null)
    : ListSort<UnitModel>((int)Type, Label, (units, order) => Figure is null ? units.ByReading(order) : units.ByFigure(Figure, order))
{
    /// <summary>All ways to sort characters, in the order of their buttons.</summary>
    public static UnitOrder[] All { get; } =
    [
        new(UnitSortType.Lv, "LV", unit => unit.Growth.Lv),
        new(UnitSortType.Power, "戦力", unit => unit.Power, "戦力"),
        new(UnitSortType.Rarity, "レアリティ", unit => unit.Rarity),
        new(UnitSortType.CoreLv, "コアLV", unit => unit.CoreLv, "コアLV"),
        new(UnitSortType.Hp, "HP", unit => unit.Status.Hp, "HP"),
        new(UnitSortType.Atk, "ATK", unit => unit.Status.Attack, "ATK"),
        new(UnitSortType.InitEx, "EX", unit => unit.Status.InitExGauge, "EX"),
        new(UnitSortType.Wait, "行動CT", unit => unit.Status.MinWait, "行動CT")
        {
            Text = unit => unit.Status.GetStatusTypeText(TeamStatusType.Wait),
        },
        new(UnitSortType.Critical, "クリティカル", unit => unit.Status.Critical, "ｸﾘﾃｨｶﾙ"),
        new(UnitSortType.RecoverEx, "EX上昇", unit => unit.Status.RecoverEx, "EX上昇"),
        new(UnitSortType.Love, "親愛Lv", unit => unit.LoveGrowth.Lv, "親愛LV"),
        new(UnitSortType.Japanese, "50音順", Figure: null),
        new(UnitSortType.GetOrder, "入手順", unit => unit.U_UnitId),
    ];

    /// <summary>Returns the value as the character's card shows it; null if the plain number is enough.</summary>
    public Func<UnitModel, string>? Text { get; init; }

    public static UnitOrder? Of(UnitSortType type) => Array.Find(All, order => order.Type == type);

    /// <summary>Returns the caption and the value below the character on her card.</summary>
    public (string Caption, string Value) OnCard(UnitModel unit) =>
        Caption is null ? ("LV", $"{unit.Growth.Lv}") : (Caption, Text?.Invoke(unit) ?? $"{Figure!(unit)}");
}

using static VEM.Core.SaveManager;

namespace VEM.Equipment;

/// <summary>The texts, the sorting, the filters and the saved settings of all lists of equipment.</summary>
public static partial class EquipListUtility
{
    /// <summary>
    /// Returns where the settings of a list are saved. Each part of the body has its own settings, except for the ascending or descending
    /// order, which all parts share.
    /// </summary>
    /// <param name="isCharaView">Whether the list is the one from which a character is equipped, which has settings of its own.</param>
    public static ListSettingsStore Store(EquipPartType part, bool isCharaView)
    {
        var (sort, filter) = (part, isCharaView) switch
        {
            (EquipPartType.Weapon, false) => (Key.EquipSort_Weapon, Key.EquipFilter_Weapon),
            (EquipPartType.Armor, false) => (Key.EquipSort_Armor, Key.EquipFilter_Armor),
            (EquipPartType.Ornaments, false) => (Key.EquipSort_Ornaments, Key.EquipFilter_Ornaments),
            (EquipPartType.Armor, true) => (Key.ChrDetailEquipSort_Armor, Key.ChrDetailEquipFilter_Armor),
            (EquipPartType.Ornaments, true) => (Key.ChrDetailEquipSort_Ornaments, Key.ChrDetailEquipFilter_Ornaments),
            _ => (Key.ChrDetailEquipSort_Weapon, Key.ChrDetailEquipFilter_Weapon),
        };
        Key order = isCharaView ? Key.ChrDetailEquipSort_Order : Key.EquipSort_Order;
        return new ListSettingsStore(sort, order, filter, NoFilter, FilterFormat.Packed);
    }

    /// <summary>Loads the settings of the list for a part of the body. A list that was never sorted is sorted by level.</summary>
    public static ListSettings LoadSettings(EquipPartType part, bool isCharaView)
    {
        ListSettings stored = Store(part, isCharaView).Load();
        return stored.SortType == (int)EquipSortType.None ? stored with { SortType = (int)EquipSortType.Level } : stored;
    }

    public static FilterFlags NoFilter => EquipChoices.Lists.NoFilter;
    public static FilterFlags NoSellFilter => EquipChoices.Sale.NoFilter;

    public static IEnumerable<EquipDataModel> FilterEquips(IEnumerable<EquipDataModel> pieces, FilterFlags filter) =>
        EquipChoices.Lists.Filter(pieces, filter);

    /// <summary>
    /// Returns the pieces that can be selected automatically for a sale: those that pass the filter, but no worn or locked ones.
    /// </summary>
    public static IEnumerable<EquipDataModel> FilterSellEquips(IEnumerable<EquipDataModel> pieces, FilterFlags filter) =>
        EquipChoices.Sale.Filter(pieces.Where(piece => !piece.IsWorn && !piece.IsLock), filter);

    public static string GetEquipSortTypeText(EquipSortType type) => EquipOrder.Of(type)?.Label ?? "並び替え";

    /// <summary>Returns the name of a sort type, which must be short enough for an icon.</summary>
    public static string GetEquipSortTypeIconText(EquipSortType type) => type == EquipSortType.Crt ? "ｸﾘﾃｨｶﾙ" : GetEquipSortTypeText(type);

    public static string GetEquipParamTypeText(EquipParameterType type) =>
        type switch
        {
            EquipParameterType.HP or EquipParameterType.ATK or EquipParameterType.EX => $"{type}",
            EquipParameterType.CRT => "クリティカル",
            _ => "",
        };

    public static string GetEquipPartTypeText(EquipPartType part) =>
        part switch
        {
            EquipPartType.Weapon => "武器",
            EquipPartType.Armor => "防具",
            EquipPartType.Ornaments => "装飾品",
            _ => "",
        };

    /// <summary>Returns the name of the part of the body. If only one character can wear the piece, her name comes first.</summary>
    public static string GetEquipPartTypeText(EquipDataModel piece) =>
        piece.ExclusiveUnitName.Length > 0
            ? $"<color=#ffffff>{piece.ExclusiveUnitName}専用</color> {GetEquipPartTypeText(piece.EquipPart)}"
            : GetEquipPartTypeText(piece.EquipPart);

    public static string GetEquipIconPath(CharaThumbType size, string illustId) =>
        size is CharaThumbType.ICON_L or CharaThumbType.ICON_S
            ? $"{ItemModel.GetPrefix((int)ItemType.Equip, (int)(size == CharaThumbType.ICON_S ? ItemThumbType.S : ItemThumbType.L))}{illustId}.png"
            : "";
}

/*
 * Builds the options of the filters. From numbers the labels in sequence, and the filters test
 * units against that number, so the first number and the order of the labels must match the units'
 * values. Each property builds its list anew on every read, so Texts looks up its labels at that
 * time.
 */
namespace VEM.Character;

/// <summary>The options in the filters for characters, which all lists share.</summary>
public static class UnitFilterChoices
{
    public static FilterChoice[] Rarities => From(1, _ => "Kit/Star", "1", "2", "3", "4", "5");
    public static FilterChoice[] Attributes => From(1, flag => $"Kit/Attribute{flag}", "炎", "水", "雷", "光", "闇");
    public static FilterChoice[] Roles => From(1, flag => $"Kit/Role{flag}", "アタック", "スピード", "ディフェンス", "サポート", "ヒール");
    public static FilterChoice[] AttackTypes => From(1, flag => $"Kit/EquipType{flag}", "魔法", "斬撃", "打撃");
    public static FilterChoice[] CoreLevels => From(0, flag => flag > 0 ? $"Kit/CoreLv{flag}" : null, "LV0", "LV1", "LV2", "LV3");
    /// <summary>
    /// The number is an index into the array from UnitListUtiility.StrengthenFlags, so both must
    /// keep the same order.
    /// </summary>
    public static FilterChoice[] Steps => From(0, _ => null, "EXスキル強化", "LV上限解放", "限界突破", "コア強化");

    public static FilterChoice[] Camps =>
        From(1, flag => $"Kit/Camp{flag}", Texts(TextType.CAMP_HUMAN, TextType.CAMP_ANGEL, TextType.CAMP_DEMON));

    public static FilterChoice[] Affiliations =>
        From(0, _ => null, ["無所属", .. Texts(TextType.AFFILIATION_SHINSEI, TextType.AFFILIATION_RYUSEI, TextType.AFFILIATION_NEMULA)]);

    static string[] Texts(params TextType[] types) => [.. types.Select(type => TextManager.GetText(type))];

    /// <summary>
    /// If first is 1, the third label gets 3, both as its value and for its picture.
    /// </summary>
    static FilterChoice[] From(int first, Func<int, string?> picture, params string[] labels) =>
        [.. labels.Select((label, place) => new FilterChoice(first + place, label, picture(first + place)))];
}

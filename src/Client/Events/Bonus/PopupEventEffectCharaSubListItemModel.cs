/*
 * Turns units with a bonus into the rows of a clickable list. ListOf numbers the units from 0 in
 * the order given and passes one type to them all, so characters and sisters need separate calls.
 */
namespace VEM.Events;

/// <summary>A character or sister in the list of those with a bonus.</summary>
public sealed class PopupEventEffectCharaSubListItemModel(int index, UnitType type, int illustId, string unitName, string characterName)
    : PlainListItemModel(index)
{
    public override int Type => (int)type;
    public string Label => $"【{unitName}】{characterName}";

    /// <summary>
    /// Worked out once, when the row is created. The type picks the source: sisters get a large
    /// battle icon from TeamSisterUtility, and any other type goes through a character reward that
    /// carries the illustration id as text.
    /// </summary>
    public string IconPath { get; } =
        type == UnitType.Sister
            ? TeamSisterUtility.GetPath(illustId, CharaThumbType.ICON_L, CharaViewType.Battle, CharaThumbPattern.Default)
            : new RewardDetail(RewardType.Chara, illustId) { IllustId = $"{illustId}", IsTransformed = true }.GetPath();

    public required bool IsHave { get; init; }
    public required string EffectText { get; init; }
    public IReadOnlyList<EventEffectItemEntity> EffectItems { get; init; } = [];

    public static ListModel ListOf(IEnumerable<QuestEventEffectUnitData> units, UnitType type) =>
        ListModel.OfClickable(
            units.Select(
                (unit, index) =>
                    new PopupEventEffectCharaSubListItemModel(index, type, unit.UnitIllustId, unit.UnitName, unit.CharacterName)
                    {
                        IsHave = unit.IsPossession,
                        EffectText = unit.EffectRateText,
                        EffectItems = unit.ItemEffectData,
                    }
            )
        );
}

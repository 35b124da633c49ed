namespace VEM.Equipment;

/// <summary>The conditions of the automatic choice. Each opening begins without any.</summary>
public sealed class PopupEquipSellAutoSelectModel : PopupQuestionModel
{
    public FilterFlags FilterValues { get; set; } = EquipListUtility.NoSellFilter;
}

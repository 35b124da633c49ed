namespace VEM.Equipment;

public sealed class PopupEquipEnchantCheckBoxModel(string text) : PopupQuestionModel
{
    public string Text => text;

    /// <summary>The player does not want to be asked again today.</summary>
    public bool IsTicked { get; set; }
}

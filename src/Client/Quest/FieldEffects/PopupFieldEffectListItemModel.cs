namespace VEM.Quest;

/// <summary>One field effect as a row.</summary>
/// <param name="waves">The waves in which the effect applies.</param>
/// <param name="isBottom">Whether there is a line between this row and the next one.</param>
public sealed class PopupFieldEffectListItemModel(FieldEffectListEntity effect, int[] waves, bool isBottom) : PlainListItemModel(0)
{
    public string Name => $"{effect.field_effect_name} WAVE {string.Join('・', waves)}";
    public string Condition => effect.condition_text;
    public string Detail => effect.detail;
    public int IconId => effect.icon_id;
    public bool IsBottom => isBottom;
}

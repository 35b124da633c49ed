namespace VEM.Quest;

/// <summary>One field effect as a row.</summary>
/// <param name="waves">The waves in which it holds.</param>
/// <param name="isBottom">Whether a line parts it from a next one.</param>
public sealed class PopupFieldEffectListItemModel(FieldEffectListEntity effect, int[] waves, bool isBottom) : PlainListItemModel(0)
{
    public string Name => $"{effect.field_effect_name} WAVE {string.Join('・', waves)}";
    public string Condition => effect.condition_text;
    public string Detail => effect.detail;
    public int IconId => effect.icon_id;
    public bool IsBottom => isBottom;
}

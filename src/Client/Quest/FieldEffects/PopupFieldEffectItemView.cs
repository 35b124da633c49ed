/*
 * Draws one field effect as a row, with its icon, its texts and the line that parts it from the
 * next row.
 */
namespace VEM.Quest;

[FromTemplate]
public sealed class PopupFieldEffectItemView : ListItemViewBase<PopupFieldEffectListItemModel>
{
    FieldEffectIconView icon = null!;
    VEMTextLabel nameText = null!;
    VEMTextLabel conditionText = null!;
    VEMTextLabel detailText = null!;
    SceneObject bottomLine = null!;

    protected override void Draw(PopupFieldEffectListItemModel effect)
    {
        // The icon loads without being awaited, so the texts appear even if the pictures come
        // later.
        icon.LoadIcon(effect.IconId).Forget();
        nameText.SetText(effect.Name);
        conditionText.SetText(effect.Condition);
        detailText.SetText(effect.Detail);
        bottomLine.SetActive(effect.IsBottom);
    }
}

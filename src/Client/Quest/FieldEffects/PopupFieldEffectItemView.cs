namespace VEM.Quest;

public sealed class PopupFieldEffectItemView : ListItemViewBase<PopupFieldEffectListItemModel>
{
    [FromTemplate]
    FieldEffectIconView icon = null!;

    [FromTemplate]
    VEMTextLabel nameText = null!;

    [FromTemplate]
    VEMTextLabel conditionText = null!;

    [FromTemplate]
    VEMTextLabel detailText = null!;

    [FromTemplate]
    SceneObject bottomLine = null!;

    protected override void Draw(PopupFieldEffectListItemModel effect)
    {
        icon.LoadIcon(effect.IconId).Forget();
        nameText.SetText(effect.Name);
        conditionText.SetText(effect.Condition);
        detailText.SetText(effect.Detail);
        bottomLine.SetActive(effect.IsBottom);
    }
}

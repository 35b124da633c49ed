namespace VEM.Quest;

/// <summary>A sister's row. Only its button can be touched.</summary>
public sealed class PopupDailySkipSisterSelectListItemView : ListItemViewBase<PopupDailySkipSisterSelectListItemModel>
{
    [FromTemplate]
    CommonIconView iconView = null!;

    [FromTemplate]
    VEMTextLabel sisterName = null!;

    [FromTemplate]
    VEMTextLabel skillText = null!;

    [FromTemplate]
    VEMTextLabel btnText = null!;

    [FromTemplate]
    SceneObject onMark = null!;

    [FromTemplate]
    SceneObject disablePanel = null!;

    protected override void Draw(PopupDailySkipSisterSelectListItemModel row)
    {
        iconView.ShowSister(row.Sister);
        sisterName.SetText(row.Sister.character_name);
        skillText.SetText(row.Sister.extra_support_skill_detail);
        btnText.SetText(row.BtnText);
        onMark.SetActive(row.IsApply);
        disablePanel.SetActive(row.BtnType != DailySkipSisterSelectBtnType.Apply);
    }
}

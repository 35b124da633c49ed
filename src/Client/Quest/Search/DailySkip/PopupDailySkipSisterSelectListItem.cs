namespace VEM.Quest;

public enum DailySkipSisterSelectBtnType
{
    Apply = 0,
    Enhance = 1,
    Shop = 2,
}

/// <summary>
/// A sister who can help with the daily skip, and whether the player can choose her, must improve her, or must get her first.
/// </summary>
public sealed class PopupDailySkipSisterSelectListItemModel(DailySkipSisterListEntity sister) : PlainListItemModel(sister.sister_unit_id)
{
    public DailySkipSisterListEntity Sister => sister;
    public bool IsApply { get; set; } = sister.is_apply.IsSet();

    public DailySkipSisterSelectBtnType BtnType =>
        sister.is_have < 1 ? DailySkipSisterSelectBtnType.Shop
        : sister.is_release_skill < 1 ? DailySkipSisterSelectBtnType.Enhance
        : DailySkipSisterSelectBtnType.Apply;

    public string BtnText =>
        BtnType switch
        {
            DailySkipSisterSelectBtnType.Shop => "交換所",
            DailySkipSisterSelectBtnType.Enhance => "能力強化",
            _ => "適用",
        };
}

/// <summary>A sister's row. Only its button can be touched.</summary>
[FromTemplate]
public sealed class PopupDailySkipSisterSelectListItemView : ListItemViewBase<PopupDailySkipSisterSelectListItemModel>
{
    CommonIconView iconView = null!;
    VEMTextLabel sisterName = null!;
    VEMTextLabel skillText = null!;
    VEMTextLabel btnText = null!;
    SceneObject onMark = null!;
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

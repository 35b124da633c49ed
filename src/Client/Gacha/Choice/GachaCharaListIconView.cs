namespace VEM.Gacha;

/// <summary>A character who can be chosen as a pick-up.</summary>
public sealed class GachaCharaListIconView : ListItemViewBase<UnitModel>
{
    [FromTemplate]
    CommonIconView icon = null!;

    [FromTemplate]
    VEMTextLabel nameText = null!;

    [FromTemplate]
    ChangeColorChildren changeColor = null!;

    [FromTemplate]
    SceneObject selectText = null!;

    protected override void Draw(UnitModel unit)
    {
        icon.ShowCandidate(unit);
        nameText.SetText(unit.Name);
        changeColor.GrayOut(unit.IsSelect);
        selectText.SetActive(unit.IsSelect);
    }
}

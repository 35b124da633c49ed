namespace VEM.Gacha;

/// <summary>A pick-up candidate in the list: her face and name, and whether the player has her already.</summary>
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

    [FromTemplate]
    SceneObject ownedMark = null!;

    protected override void Draw(UnitModel unit)
    {
        icon.ShowCandidate(unit);
        nameText.SetText(unit.Name);
        changeColor.GrayOut(unit.IsSelect);
        selectText.SetActive(unit.IsSelect);
        ownedMark.SetActive(unit is IMaybeOwned { IsHave: true });
    }
}

namespace VEM.Gacha;

/// <summary>A pick-up candidate in the list: the character's face and name, and whether the player already has her.</summary>
[FromTemplate]
public sealed class GachaCharaListIconView : ListItemViewBase<UnitModel>
{
    CommonIconView icon = null!;
    VEMTextLabel nameText = null!;
    ChangeColorChildren changeColor = null!;
    SceneObject selectText = null!;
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

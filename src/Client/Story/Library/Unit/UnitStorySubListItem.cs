namespace VEM.Story;

[FromTemplate]
public sealed class UnitStorySubListItem : ListItemViewBase<UnitStoryModel>
{
    SpriteView IconView = null!;
    SceneObject isNew = null!;
    VEMTextLabel UnitNameText = null!;
    SceneObject loveRoot = null!;
    VEMTextLabel loveText = null!;

    protected override void Draw(UnitStoryModel unit)
    {
        IconView.UpdateRender(unit.UnitIconPath).Forget();
        isNew.SetActive(unit.IsNew);
        UnitNameText.SetTextOrHide(unit.ShowsName ? unit.NameOnly : "");
        loveRoot.SetActive(!unit.ShowsName);
        loveText.SetText($"{unit.LoveLv}");
    }
}

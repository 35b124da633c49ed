namespace VEM.Story;

public sealed class UnitStorySubListItem : ListItemViewBase<UnitStoryModel>
{
    [FromTemplate]
    SpriteView IconView = null!;

    [FromTemplate]
    SceneObject isNew = null!;

    [FromTemplate]
    VEMTextLabel UnitNameText = null!;

    [FromTemplate]
    SceneObject loveRoot = null!;

    [FromTemplate]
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

namespace VEM.Gacha;

/// <summary>A gacha as a row of the banner list. The row's id is the gacha's index in the lineup.</summary>
public sealed class GachaSubListItemModel(GachaTopModel lineup, int index) : PlainListItemModel(index)
{
    public GachaModel Gacha { get; } = lineup.GachaDataList[index];
    public bool IsSelect => lineup.CurrentIndex == GetIdValue();
}

[FromTemplate]
public sealed class GachaListItemView : ListItemViewBase<GachaSubListItemModel>
{
    SpriteView banner = null!;
    SceneObject newIcon = null!;
    SceneObject selectCursor = null!;

    protected override void Draw(GachaSubListItemModel row)
    {
        banner.UpdateRender(row.Gacha.BannerPath).Forget();
        newIcon.SetActive(row.Gacha.IsNew);
        selectCursor.SetActive(row.IsSelect);
    }
}

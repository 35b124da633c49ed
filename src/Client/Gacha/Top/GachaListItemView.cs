namespace VEM.Gacha;

/// <summary>A gacha as a row of the banner list; its id is its place in the lineup.</summary>
public sealed class GachaSubListItemModel(GachaTopModel lineup, int index) : PlainListItemModel(index)
{
    public GachaModel Gacha { get; } = lineup.GachaDataList[index];
    public bool IsSelect => lineup.CurrentIndex == GetIdValue();
}

public sealed class GachaListItemView : ListItemViewBase<GachaSubListItemModel>
{
    [FromTemplate]
    SpriteView banner = null!;

    [FromTemplate]
    SceneObject newIcon = null!;

    [FromTemplate]
    SceneObject selectCursor = null!;

    protected override void Draw(GachaSubListItemModel row)
    {
        banner.UpdateRender(row.Gacha.BannerPath).Forget();
        newIcon.SetActive(row.Gacha.IsNew);
        selectCursor.SetActive(row.IsSelect);
    }
}

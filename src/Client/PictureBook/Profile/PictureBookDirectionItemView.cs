namespace VEM.PictureBook;

/// <summary>A direction, in the colours of her cut-ins.</summary>
[FromTemplate]
public sealed class PictureBookDirectionItemView : PictureBookUnitProfileListItemView
{
    SpriteView backdrop = null!;
    SpriteView crest = null!;
    Image icon = null!;

    /// <summary>By row.</summary>
    [FromTemplate]
    Sprite[] icons = [];

    protected override void Draw(PictureBookUnitProfileListItemModel row)
    {
        base.Draw(row);
        icon.Sprite = icons[Math.Min(row.GetIdValue(), icons.Length - 1)];
        Show(backdrop, CutinArt.PicturePath(row.CharacterId, "backdrop"));
        Show(crest, CutinArt.PicturePath(row.CharacterId, "crest"));
    }

    static void Show(SpriteView picture, string path)
    {
        if (AssetManager.AssetExists(path))
            picture.UpdateRender(path).Forget();
        else
            picture.UpdateToBlank();
    }
}

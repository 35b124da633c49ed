namespace VEM.PictureBook;

/// <summary>The row of a cut-in or a transformation, with the pictures that decorate the character's cut-ins.</summary>
[FromTemplate]
public sealed class PictureBookDirectionItemView : PictureBookUnitProfileListItemView
{
    SpriteView backdrop = null!;
    SpriteView crest = null!;
    Image icon = null!;

    /// <summary>The icons, by the index of the row.</summary>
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

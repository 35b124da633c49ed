/*
 * Fills its object with an instance of a template or an image of a sprite; any other asset, such
 * as null after a failed load, leaves it empty.
 */
namespace VEM.Novel;

/// <summary>Shows a picture, or a template such as falling snow.</summary>
sealed class PlainBody : GraphicBody
{
    public override void Draw(object? asset)
    {
        if (asset is Template template)
            template.Instantiate(Object);
        else if (asset is Sprite sprite)
            DrawPicture(sprite);
    }

    void DrawPicture(Sprite sprite)
    {
        var scene = new SceneObject("Picture", Object);
        scene.Add<Image>().Sprite = sprite;
        scene.Place.Size = sprite.Size;
        if (ParentObject.Layer.Type != LayerType.Bg)
            return;
        Vector2 needed = Place.Size / sprite.Size;
        // The larger ratio leaves no gap: 1000×500 in an area of 1920×1080 is scaled by 2.16, not
        // 1.92, to 2160×1080.
        scene.Place.Size *= Math.Max(needed.X, needed.Y);
        scene.Add<Occluder>();
    }
}

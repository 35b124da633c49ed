namespace VEM.Events;

/// <summary>One tag of a theme, in the colour of its type.</summary>
[FromTemplate]
public sealed class ThemeTagView : Component
{
    VEMTextLabel tagName = null!;
    SpriteView icon = null!;
    Shape plate = null!;

    /// <summary>The background colours, by <see cref="ThemeType"/>.</summary>
    [FromTemplate]
    SKColor[] typeColors = [];

    public Task Show(ThemeData tag)
    {
        plate.Color = typeColors[(int)tag.Type];
        tagName.SetText(tag.Name);
        return icon.UpdateRender(tag.IconPath);
    }
}

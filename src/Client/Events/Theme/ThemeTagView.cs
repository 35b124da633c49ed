namespace VEM.Events;

/// <summary>One tag of a theme, in the colour of its type.</summary>
public sealed class ThemeTagView : Component
{
    [FromTemplate]
    VEMTextLabel tagName = null!;

    [FromTemplate]
    SpriteView icon = null!;

    [FromTemplate]
    Shape plate = null!;

    /// <summary>By <see cref="ThemeType"/>.</summary>
    [FromTemplate]
    SKColor[] typeColors = [];

    public Task Show(ThemeData tag)
    {
        plate.Color = typeColors[(int)tag.Type];
        tagName.SetText(tag.Name);
        return icon.UpdateRender(tag.IconPath);
    }
}

namespace VEM.Widgets;

/// <summary>A row of the list that a <see cref="CustomDropdown"/> opens.</summary>
[FromTemplate]
public sealed class DropdownOptionView : ListItemViewBase<DropdownOption>
{
    VEMTextLabel text = null!;

    [FromTemplate(Optional = true)]
    SpriteView? picture;

    protected override void Draw(DropdownOption option)
    {
        text.SetText(option.Text);
        if (option.Picture.Length > 0)
            picture?.UpdateRender(option.Picture).Forget();
        else
            picture?.UpdateToBlank();
    }
}

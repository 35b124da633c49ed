namespace VEM.Widgets;

/// <summary>One choice of a <see cref="CustomDropdown"/>.</summary>
/// <param name="position">The index of the option, which is also its id.</param>
/// <param name="picture">The path of a small picture beside the text; "" for none.</param>
public sealed class DropdownOption(int position, string text, string picture = "") : PlainListItemModel(position)
{
    public string Text => text;
    public string Picture => picture;
}

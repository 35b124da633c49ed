namespace VEM.Popup;

/// <summary>One toggle of a filter, with a picture before its label if the choice has one.</summary>
[FromTemplate]
public sealed class FilterToggleButton : VEMToggleSwitchButton
{
    const float Gap = 5;

    Image mark = null!;

    public void Show(FilterChoice choice)
    {
        SetText(choice.Label);
        IsExclusive = choice.IsExclusive;
        mark.Object.SetActive(choice.Picture is not null);
        if (choice.Picture is null)
            return;
        mark.Picture = choice.Picture;
        Place label = text!.Place;
        float room = mark.Place.Size.X + Gap;
        label.SizeDelta -= new Vector2(room, 0);
        label.LocalPosition += new Vector3(room / 2, 0, 0);
    }
}

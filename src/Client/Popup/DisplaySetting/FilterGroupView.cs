namespace VEM.Popup;

/// <summary>A titled row of toggles that sets one group of a filter.</summary>
[FromTemplate]
public sealed class FilterGroupView : Component
{
    FilterGroup group = null!;

    VEMTextLabel title = null!;
    VEMToggleButtonGroup toggles = null!;

    [FromTemplate]
    Template toggleTemplate = null!;

    HorizontalLayout line = null!;

    /// <summary>Raised when the player has switched a toggle.</summary>
    public Observable<FilterGroupView> OnChange => toggles.OnSelectedChangedToggle.Select(_ => this);

    /// <summary>Creates the toggles. If there are many, they become narrower.</summary>
    public void Offer(FilterGroup group)
    {
        this.group = group;
        title.SetText(group.Title);
        float share = (line.Place.Size.X + line.Spacing) / group.Choices.Count - line.Spacing;
        foreach (FilterChoice choice in group.Choices)
        {
            var toggle = toggleTemplate.Instantiate<FilterToggleButton>(line.Object);
            toggle.Place.Size = toggle.Place.Size with { X = Math.Min(toggle.Place.Size.X, share) };
            toggle.Show(choice);
            toggles.Add(toggle);
        }
    }

    public void Show(FilterFlags filter) =>
        toggles.SetSelectedList([.. group.Choices.Select(choice => filter.IsSet(group.Index, choice.Flag) ? 1 : 0)]);

    /// <summary>Returns a copy of the filter with the flags that are set in this row.</summary>
    public FilterFlags Apply(FilterFlags filter)
    {
        List<int> isOn = toggles.GetCheckList();
        return filter.With(group.Index, group.Choices.Where((_, place) => isOn[place] > 0).Select(choice => choice.Flag));
    }
}

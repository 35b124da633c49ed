namespace VEM.Popup;

/// <summary>The sort orders and filters that the player can choose for a kind of list.</summary>
/// <param name="Sorts">The sort orders, in the order of their buttons.</param>
/// <param name="Groups">The groups of filters. If a group is left out, its flags don't change, and still filter the list.</param>
/// <param name="HasReset">Whether a button clears the flags of all groups.</param>
public sealed record DisplayChoices(IReadOnlyList<SortChoice> Sorts, IReadOnlyList<FilterGroup> Groups, bool HasReset = false)
{
    public DisplayChoices Without(int group) => this with { Groups = [.. Groups.Where(offered => offered.Index != group)] };

    /// <summary>Returns the label of a sort type; "" for an unknown type.</summary>
    public string TextOf(int sortType) => Sorts.FirstOrDefault(sort => sort.SortType == sortType)?.Label ?? "";
}

public record SortChoice(int SortType, string Label);

/// <summary>A group of filters, shown as a row of toggles.</summary>
/// <param name="Index">The group's index in <see cref="FilterFlags"/>.</param>
/// <param name="Choices">The toggles. Flags that mean nothing, such as the one for zero stars, have no toggle.</param>
public sealed record FilterGroup(int Index, string Title, params IReadOnlyList<FilterChoice> Choices);

/// <param name="Picture">A built-in picture that is shown before the label.</param>
/// <param name="IsExclusive">Whether the toggle can only be on alone in its group, such as "all".</param>
public sealed record FilterChoice(int Flag, string Label, string? Picture = null, bool IsExclusive = false);

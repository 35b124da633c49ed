namespace VEM.Popup;

/// <summary>What the display-setting popup offers for one kind of list.</summary>
/// <param name="Sorts">In the order of their buttons.</param>
/// <param name="Groups">A group that is left out is not shown; its flags stay as they are, and still filter.</param>
/// <param name="HasReset">Whether a button clears the flags of all groups.</param>
public sealed record DisplayChoices(IReadOnlyList<SortChoice> Sorts, IReadOnlyList<FilterGroup> Groups, bool HasReset = false)
{
    public DisplayChoices Without(int group) => this with { Groups = [.. Groups.Where(offered => offered.Index != group)] };

    /// <summary>The label of a sort type; "" for an unknown one.</summary>
    public string TextOf(int sortType) => Sorts.FirstOrDefault(sort => sort.SortType == sortType)?.Label ?? "";
}

public record SortChoice(int SortType, string Label);

/// <summary>A row of toggles.</summary>
/// <param name="Index">The group of the <see cref="FilterFlags"/> that it sets.</param>
/// <param name="Choices">A flag that stands for nothing, such as no stars, is left out.</param>
public sealed record FilterGroup(int Index, string Title, params IReadOnlyList<FilterChoice> Choices);

/// <param name="Picture">A built-in picture that stands before the label.</param>
/// <param name="IsExclusive">It is on alone in its group, such as "all".</param>
public sealed record FilterChoice(int Flag, string Label, string? Picture = null, bool IsExclusive = false);

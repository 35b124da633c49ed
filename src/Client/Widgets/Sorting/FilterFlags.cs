namespace VEM.Widgets;

/// <summary>
/// What a list is filtered by: groups of flags, in which flag k stands for the value k of what the group tests. A group
/// without a set flag lets everything pass, one set flag of a group is enough, and every group must be passed.
/// It never changes, so a popup can work on it without touching the list's own.
/// </summary>
public sealed class FilterFlags
{
    readonly int[] sizes;
    readonly int[] masks;

    /// <summary>Groups of these sizes with no flag set.</summary>
    public FilterFlags(params int[] sizes)
        : this(sizes, new int[sizes.Length]) { }

    FilterFlags(int[] sizes, int[] masks) => (this.sizes, this.masks) = (sizes, masks);

    public int GroupCount => sizes.Length;

    /// <summary>Whether any flag is set.</summary>
    public bool IsOn => masks.Any(mask => mask != 0);

    public FilterFlags Cleared => new(sizes);

    /// <summary>All groups end to end: bit n is the n-th flag.</summary>
    public int Packed => Enumerable.Range(0, GroupCount).Sum(group => masks[group] << Offset(group));

    public bool IsSet(int group, int flag) => flag >= 0 && flag < sizes[group] && (masks[group] >> flag & 1) != 0;

    /// <summary>A group as a number: bit k is flag k.</summary>
    public int GetMask(int group) => masks[group];

    /// <summary>Bits beyond the group's length are dropped.</summary>
    public FilterFlags WithMask(int group, int mask)
    {
        int[] changed = [.. masks];
        changed[group] = mask & ((1 << sizes[group]) - 1);
        return new FilterFlags(sizes, changed);
    }

    /// <summary>The group has exactly these flags set.</summary>
    public FilterFlags With(int group, params IEnumerable<int> flags) => WithMask(group, flags.Aggregate(0, (mask, k) => mask | 1 << k));

    /// <summary>Undoes <see cref="Packed"/>.</summary>
    public FilterFlags Unpack(int packed) =>
        Enumerable.Range(0, GroupCount).Aggregate(this, (flags, group) => flags.WithMask(group, packed >> Offset(group)));

    int Offset(int group) => sizes.Take(group).Sum();

    /// <summary>The items that pass every group, in their order.</summary>
    /// <param name="matches">Whether an item is what a flag of a group stands for: (item, group, flag).</param>
    public IEnumerable<T> Filter<T>(IEnumerable<T> items, Func<T, int, int, bool> matches)
    {
        return items.Where(item => Enumerable.Range(0, GroupCount).All(group => Passes(item, group)));

        bool Passes(T item, int group) =>
            masks[group] == 0 || Enumerable.Range(0, sizes[group]).Any(flag => IsSet(group, flag) && matches(item, group, flag));
    }
}

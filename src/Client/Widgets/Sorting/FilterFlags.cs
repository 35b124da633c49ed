namespace VEM.Widgets;

/// <summary>
/// The filter of a list: groups of flags, with one flag for each value that the player can choose. An item passes a group if it has one of
/// the chosen values, or if none is chosen. It must pass all groups. The filter is immutable, so that a popup can change a copy without
/// affecting the list.
/// </summary>
public sealed class FilterFlags
{
    readonly int[] sizes;
    readonly int[] masks;

    /// <summary>Creates groups of these sizes, with no flag set.</summary>
    public FilterFlags(params int[] sizes)
        : this(sizes, new int[sizes.Length]) { }

    FilterFlags(int[] sizes, int[] masks) => (this.sizes, this.masks) = (sizes, masks);

    public int GroupCount => sizes.Length;

    /// <summary>Whether any flag is set.</summary>
    public bool IsOn => masks.Any(mask => mask != 0);

    public FilterFlags Cleared => new(sizes);

    /// <summary>All groups in one number, in which bit n is the n-th flag.</summary>
    public int Packed => Enumerable.Range(0, GroupCount).Sum(group => masks[group] << Offset(group));

    public bool IsSet(int group, int flag) => flag >= 0 && flag < sizes[group] && (masks[group] >> flag & 1) != 0;

    /// <summary>Returns the flags of a group as a number, in which bit k is flag k.</summary>
    public int GetMask(int group) => masks[group];

    /// <summary>Returns a copy in which a group has this mask. Bits beyond the group's size are dropped.</summary>
    public FilterFlags WithMask(int group, int mask)
    {
        int[] changed = [.. masks];
        changed[group] = mask & ((1 << sizes[group]) - 1);
        return new FilterFlags(sizes, changed);
    }

    /// <summary>Returns a copy in which exactly these flags of a group are set.</summary>
    public FilterFlags With(int group, params IEnumerable<int> flags) => WithMask(group, flags.Aggregate(0, (mask, k) => mask | 1 << k));

    /// <summary>Returns a copy with the flags of a <see cref="Packed"/> number.</summary>
    public FilterFlags Unpack(int packed) =>
        Enumerable.Range(0, GroupCount).Aggregate(this, (flags, group) => flags.WithMask(group, packed >> Offset(group)));

    int Offset(int group) => sizes.Take(group).Sum();

    /// <summary>Returns the items that pass all groups, in their order.</summary>
    /// <param name="matches">Returns whether an item has the value of a flag. Its parameters are the item, the group and the flag.</param>
    public IEnumerable<T> Filter<T>(IEnumerable<T> items, Func<T, int, int, bool> matches)
    {
        return items.Where(item => Enumerable.Range(0, GroupCount).All(group => Passes(item, group)));

        bool Passes(T item, int group) =>
            masks[group] == 0 || Enumerable.Range(0, sizes[group]).Any(flag => IsSet(group, flag) && matches(item, group, flag));
    }
}

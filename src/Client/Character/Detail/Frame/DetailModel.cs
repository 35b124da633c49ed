namespace VEM.Character;

/// <summary>
/// The characters or sisters from the server's last answer, and which of them is shown. A preview has two entries for each: as she is when
/// she joins, and fully grown.
/// </summary>
public abstract class DetailModel<T> : ModelBase
    where T : RosterEntry, new()
{
    readonly T nobody = new();
    T[] entries = [];
    int shownId;

    /// <summary>Whether the character or sister is shown fully grown, if there is such an entry.</summary>
    public bool IsMax
    {
        get => field && Twins.Count() > 1;
        set;
    }

    /// <summary>The entry that is shown. After each answer of the server, it is a new object.</summary>
    public T Shown => Twins.ElementAtOrDefault(IsMax ? 1 : 0) ?? nobody;

    /// <summary>The ids of all entries, each once, in the server's order.</summary>
    public IReadOnlyList<int> Ids => [.. entries.Select(entry => entry.GetIdValue()).Distinct()];

    IEnumerable<T> Twins => entries.Where(entry => entry.GetIdValue() == shownId);

    /// <summary>Replaces all entries, and shows the first one.</summary>
    public void InjectData(params IEnumerable<T> told)
    {
        entries = [.. told];
        shownId = entries.FirstOrDefault()?.GetIdValue() ?? 0;
    }

    public void Select(int id) => shownId = id;
}

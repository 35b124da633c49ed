namespace VEM.Character;

/// <summary>
/// Those whom the server has told of, and which of them a detail shows. Somebody whom the player may not own is told of twice: as
/// she comes, and then fully grown.
/// </summary>
public abstract class DetailModel<T> : ModelBase
    where T : RosterEntry, new()
{
    readonly T nobody = new();
    T[] entries = [];
    int shownId;

    /// <summary>Her fully grown twin is shown, if she has one.</summary>
    public bool IsMax
    {
        get => field && Twins.Count() > 1;
        set;
    }

    /// <summary>Another object after each answer of the server.</summary>
    public T Shown => Twins.ElementAtOrDefault(IsMax ? 1 : 0) ?? nobody;

    /// <summary>Each once, in the server's order.</summary>
    public IReadOnlyList<int> Ids => [.. entries.Select(entry => entry.GetIdValue()).Distinct()];

    IEnumerable<T> Twins => entries.Where(entry => entry.GetIdValue() == shownId);

    /// <summary>Takes these in the place of those before, and shows the first.</summary>
    public void InjectData(params IEnumerable<T> told)
    {
        entries = [.. told];
        shownId = entries.FirstOrDefault()?.GetIdValue() ?? 0;
    }

    public void Select(int id) => shownId = id;
}

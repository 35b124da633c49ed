namespace VEM.Server;

/// <summary>A part of a document that begins afresh with every run of a calendar row: an event's progress, a week's stock.</summary>
public sealed class PerRun<T>
    where T : new()
{
    public int Number { get; set; }

    /// <summary>That of run <see cref="Number"/>; ask <see cref="In"/> for the present one.</summary>
    public T Value { get; set; } = new();

    /// <summary>A clock that is set back finds the later run's progress, so that nothing is earned twice.</summary>
    public T In(Run run)
    {
        if (run.Number > Number)
            (Number, Value) = (run.Number, new T());
        return Value;
    }
}

public static class PerRuns
{
    /// <summary>Of what a document keeps by ids, the share of one run.</summary>
    /// <param name="run">Null for what no calendar renews.</param>
    public static T Of<T>(this Dictionary<int, PerRun<T>> all, int id, Run? run)
        where T : new()
    {
        if (!all.TryGetValue(id, out PerRun<T>? kept))
            all[id] = kept = new PerRun<T>();
        return run is null ? kept.Value : kept.In(run);
    }
}

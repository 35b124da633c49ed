namespace VEM.Server;

/// <summary>A part of a document that is reset with every run of a calendar row, such as an event's progress or a weekly stock.</summary>
public sealed class PerRun<T>
    where T : new()
{
    public int Number { get; set; }

    /// <summary>The value in run <see cref="Number"/>; use <see cref="In"/> for the current one.</summary>
    public T Value { get; set; } = new();

    /// <summary>When the clock is set back, the later run's value is kept, so that nothing can be earned twice.</summary>
    public T In(Run run)
    {
        if (run.Number > Number)
            (Number, Value) = (run.Number, new T());
        return Value;
    }
}

public static class PerRuns
{
    /// <summary>The value for an id in the current run.</summary>
    /// <param name="run">Null for something that is never reset.</param>
    public static T Of<T>(this Dictionary<int, PerRun<T>> all, int id, Run? run)
        where T : new()
    {
        if (!all.TryGetValue(id, out PerRun<T>? kept))
            all[id] = kept = new PerRun<T>();
        return run is null ? kept.Value : kept.In(run);
    }
}

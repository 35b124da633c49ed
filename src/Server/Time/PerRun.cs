namespace VEM.Server;

/// <summary>A part of a document that is reset with every run of a calendar row, such as an event's progress or a weekly stock.</summary>
public sealed class PerRun<T>
    where T : new()
{
    public sealed record Other(int Number, T Value);

    public int Number { get; set; }

    /// <summary>The value in run <see cref="Number"/>; use <see cref="In"/> for the current one.</summary>
    public T Value { get; set; } = new();

    /// <summary>The value of the run before, in case the clock is set back or was wrong.</summary>
    public Other? Before { get; set; }

    /// <summary>
    /// For <see cref="IRunEnd"/>: the last run, and the one before it, whose end may have failed to be settled before the last one began.
    /// </summary>
    internal IEnumerable<Other> Latest() => Before is null ? [new(Number, Value)] : [Before, new(Number, Value)];

    public T In(Run run, DateOnly today)
    {
        bool isKnown = Before?.Number == run.Number;
        if (run.Number != Number && (isKnown || run.Replaces(Number, today)))
            (Number, Value, Before) = (run.Number, isKnown ? Before!.Value : new T(), new Other(Number, Value));
        return Value;
    }
}

public static class PerRuns
{
    /// <inheritdoc cref="PerRun{T}.Latest"/>
    internal static IEnumerable<PerRun<T>.Other> Latest<T>(this Dictionary<int, PerRun<T>> all, int id)
        where T : new() => all.GetValueOrDefault(id)?.Latest() ?? [];

    /// <summary>The value for an id in the current run.</summary>
    /// <param name="run">Null for something that is never reset.</param>
    public static T Of<T>(this Dictionary<int, PerRun<T>> all, int id, Run? run, DateOnly today)
        where T : new()
    {
        if (!all.TryGetValue(id, out PerRun<T>? kept))
            all[id] = kept = new PerRun<T> { Number = run?.Number ?? 0 };
        return run is null ? kept.Value : kept.In(run, today);
    }
}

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

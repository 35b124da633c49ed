namespace VEM.Tests;

/// <summary>Replaces a value of a table until the test ends, for cases that the real table doesn't contain.</summary>
sealed class Swap<T> : IDisposable
{
    readonly T[] rows;
    readonly int place;
    readonly T old;

    public Swap(T[] rows, int place, T other)
    {
        (this.rows, this.place, old) = (rows, place, rows[place]);
        rows[place] = other;
    }

    public void Dispose() => rows[place] = old;
}

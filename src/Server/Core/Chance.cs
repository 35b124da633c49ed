namespace VEM.Server;

/// <summary>The world's only random number generator. With a seed, the same requests give the same draws and drops.</summary>
public sealed class Chance(int? seed)
{
    /// <summary>The rate of something that always happens; other rates are parts of it.</summary>
    public const int Certain = 10_000;

    readonly Random random = seed is { } number ? new Random(number) : new Random();

    /// <summary>A number from <paramref name="least"/> to <paramref name="most"/>, both included.</summary>
    public int Between(int least, int most) => (int)random.NextInt64(least, most + 1L);

    /// <param name="rate">Parts of <see cref="Certain"/>.</param>
    public bool Happens(int rate) => random.Next(Certain) < rate;

    /// <summary>A seed for another random number generator, such as a battle's.</summary>
    public int NewSeed() => Between(1, int.MaxValue);

    public T Pick<T>(IReadOnlyList<T> choices) => choices[random.Next(choices.Count)];

    /// <summary>Picks a choice with a probability in proportion to its weight. One with weight 0 is never picked.</summary>
    public T Pick<T>(IReadOnlyList<T> choices, Func<T, int> weight)
    {
        long drawn = random.NextInt64(choices.Sum(choice => (long)weight(choice)));
        foreach (T choice in choices)
        {
            drawn -= weight(choice);
            if (drawn < 0)
                return choice;
        }
        throw new InvalidOperationException("No choice has a weight.");
    }

    public T[] Shuffled<T>(IEnumerable<T> things)
    {
        T[] all = [.. things];
        random.Shuffle(all);
        return all;
    }
}

namespace VEM.Server;

/// <summary>The world's one source of luck. With a seed, the same requests bring the same draws and drops.</summary>
public sealed class Chance(int? seed)
{
    /// <summary>Rates are parts of this.</summary>
    public const int Certain = 10_000;

    readonly Random random = seed is { } number ? new Random(number) : new Random();

    /// <summary>Both ends included.</summary>
    public int Between(int least, int most) => (int)random.NextInt64(least, most + 1L);

    /// <param name="rate">Parts of <see cref="Certain"/>.</param>
    public bool Happens(int rate) => random.Next(Certain) < rate;

    /// <summary>For a generator elsewhere, such as a battle's.</summary>
    public int NewSeed() => Between(1, int.MaxValue);

    public T Pick<T>(IReadOnlyList<T> choices) => choices[random.Next(choices.Count)];

    /// <summary>Each choice is as likely as its weight says; one of weight 0 never comes.</summary>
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

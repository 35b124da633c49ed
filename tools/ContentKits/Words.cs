namespace VEM.ContentBuilding;

/// <summary>The words that a recipe can use for something, each with its meaning.</summary>
/// <param name="kind">What they name, for the message about an unknown word.</param>
sealed class Words<T>(string kind)
{
    readonly Dictionary<string, T> all = [];

    public IEnumerable<string> Names => all.Keys;

    public T this[string word]
    {
        get =>
            all.TryGetValue(word, out T? found)
                ? found
                : throw new InvalidDataException($"No {kind} is called '{word}'. There are: {string.Join(", ", all.Keys)}.");
        set => all.Add(word, value);
    }
}

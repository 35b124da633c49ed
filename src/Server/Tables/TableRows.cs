using System.Collections;
using System.Diagnostics.CodeAnalysis;

namespace VEM.Server;

/// <summary>The rows of a folder by their keys. Whoever asks for a missing one is told which folder lacks it.</summary>
sealed class TableRows<TKey, TRow>(string folder, Dictionary<TKey, TRow> rows) : IReadOnlyDictionary<TKey, TRow>
    where TKey : notnull
{
    public TRow this[TKey key] =>
        rows.TryGetValue(key, out TRow? row) ? row : throw new KeyNotFoundException($"There is no {key} in {folder}.");

    public IEnumerable<TKey> Keys => rows.Keys;
    public IEnumerable<TRow> Values => rows.Values;
    public int Count => rows.Count;

    public bool ContainsKey(TKey key) => rows.ContainsKey(key);

    public bool TryGetValue(TKey key, [MaybeNullWhen(false)] out TRow value) => rows.TryGetValue(key, out value);

    public IEnumerator<KeyValuePair<TKey, TRow>> GetEnumerator() => rows.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}

using System.Text.Json.Serialization;
using System.Text.RegularExpressions;

namespace VEM.Server;

/// <summary>
/// A word of one of the battle's vocabularies with its values, such as <c>AtkUpType(rate 3..7%, Water)</c>. The vocabulary's file in
/// <c>content/World/Battle/Glossary</c> says which values the word takes and how it reads, so numbers and text cannot disagree.
/// </summary>
[JsonConverter(typeof(WrittenConverter))]
public sealed class Term<TWord> : IWritten<Term<TWord>>
    where TWord : struct, Enum
{
    static readonly Dictionary<TWord, string> glossary = Tables.Read<Dictionary<TWord, string>>(
        $"World/Battle/Glossary/{typeof(TWord).Name}"
    );

    readonly Wording wording;

    Term(TWord word, Wording wording) => (Word, this.wording) = (word, wording);

    public TWord Word { get; }

    /// <summary>The word's number on the wire.</summary>
    public int Number => (int)(object)Word;

    public static Term<TWord> Parse(string line)
    {
        Match match = Wording.Call().Match(line);
        string name = match.Groups["word"].Value;
        if (!Enum.TryParse(name, out TWord word) || !glossary.TryGetValue(word, out string? text))
            throw new FormatException($"The glossary has no {typeof(TWord).Name} {(match.Success ? name : line)}.");
        return new Term<TWord>(word, new Wording(text, match.Groups["values"].Value));
    }

    public Reading At(Strength strength) => wording.At(strength);

    /// <summary>For a term that does not grow.</summary>
    public Reading Read() => At(Strength.Fixed);
}

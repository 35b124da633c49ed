using System.Text.Json.Serialization;
using System.Text.RegularExpressions;

namespace VEM.Server;

/// <summary>
/// A member of one of the battle's enums with its values, such as <c>AtkUpType(rate 3..7%, Water)</c>. The enum's file in
/// <c>content/World/Battle/Glossary</c> defines the values and the text, so that numbers and texts always match.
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

    /// <summary>The number of the enum's member in the protocol.</summary>
    public int Number => (int)(object)Word;

    public static Term<TWord> Parse(string line)
    {
        Match match = Wording.Call().Match(line);
        string name = match.Groups["word"].Value;
        if (!Enum.TryParse(name, out TWord word) || !glossary.TryGetValue(word, out string? text))
            throw new FormatException($"The glossary has no {typeof(TWord).Name} {(match.Success ? name : line)}.");
        return new Term<TWord>(word, new Wording(text, match.Groups["values"].Value));
    }

    public TermValues At(Strength strength) => wording.At(strength);

    /// <summary>For terms without levels.</summary>
    public TermValues Read() => At(Strength.Fixed);
}

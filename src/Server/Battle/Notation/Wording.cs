using System.Text.RegularExpressions;

namespace VEM.Server;

/// <summary>A glossary's text with the values from a row.</summary>
sealed partial class Wording
{
    readonly Blank[] blanks;
    readonly Func<Strength, Value>[] values;
    readonly string format;

    /// <param name="text">Parts in [brackets] are left out unless the row specifies a value in them.</param>
    /// <param name="written">Such as <c>rate 3..7%, Water</c>.</param>
    public Wording(string text, string written)
    {
        blanks = [.. Blank.Shape().Matches(text).Select(Blank.Of).DistinctBy(blank => blank.Name)];
        Dictionary<string, string> given = Assign(written);
        values = [.. blanks.Select(blank => blank.Read(given.GetValueOrDefault(blank.Name)))];

        string shown = Optional().Replace(text, part => Blank.Shape().Matches(part.Value).Any(IsGiven) ? part.Groups[1].Value : "");
        format = Blank.Shape().Replace(shown, match => $"{{{Array.FindIndex(blanks, blank => blank.Name == Blank.Of(match).Name)}}}");
        format = format.Replace(Effect.TargetMark, $"{{{Effect.TargetMark}}}");

        bool IsGiven(Match blank) => given.ContainsKey(Blank.Of(blank).Name);
    }

    public TermValues At(Strength strength)
    {
        int[] numbers = new int[TermValues.Slots + 1];
        object[] texts = new object[blanks.Length];
        foreach (var (index, blank) in blanks.Index())
        {
            Value value = values[index](strength);
            blank.Fill(numbers, value);
            texts[index] = value.Text;
        }
        return new TermValues(numbers, string.Format(format, texts));
    }

    /// <summary>
    /// Assigns values without a name to the first free placeholder of the right type, words or number. Placeholders with a default come
    /// last.
    /// </summary>
    Dictionary<string, string> Assign(string written)
    {
        var given = new Dictionary<string, string>();
        foreach (string[] parts in written.Split(", ", StringSplitOptions.RemoveEmptyEntries).Select(value => value.Split(' ', 2)))
        {
            bool Fits(Blank blank) => parts.Length > 1 ? blank.Name == parts[0] : blank.TakesWords == char.IsLetter(parts[0][0]);
            Blank? place = blanks
                .OrderBy(blank => blank.Default is not null)
                .FirstOrDefault(blank => !given.ContainsKey(blank.Name) && Fits(blank));
            given[place?.Name ?? throw new FormatException($"It has no place for {parts[0]}; it takes {Names()}.")] = parts[^1];
        }
        return given;
    }

    string Names() => blanks.Length == 0 ? "nothing" : string.Join(", ", blanks.Select(blank => blank.Name));

    [GeneratedRegex(@"^(?<word>[A-Za-z]\w*)(\((?<values>[^()]+)\))?$")]
    public static partial Regex Call();

    [GeneratedRegex(@"\[(.*?)\]")]
    private static partial Regex Optional();
}

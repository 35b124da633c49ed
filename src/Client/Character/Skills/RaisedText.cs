/*
 * Compares two descriptions sentence by sentence and colours what differs in the later one. A
 * sentence that also occurs in the earlier text stays plain, one that differs only in its numbers
 * gets just those coloured, and one without a counterpart is coloured whole.
 */
using System.Text.RegularExpressions;

namespace VEM.Character;

/// <summary>Formats the description of a skill at a higher level: everything that changes is coloured.</summary>
public static partial class RaisedText
{
    const char SentenceEnd = '。';

    public static string Of(string now, string after)
    {
        string[] known = now.Split(SentenceEnd);
        return string.Join(SentenceEnd, after.Split(SentenceEnd).Select(Mark));

        string Mark(string sentence)
        {
            // The piece after a closing 。 is empty and must not get colour tags.
            if (sentence.Length == 0 || known.Contains(sentence))
                return sentence;
            if (known.FirstOrDefault(old => Figure.Replace(old, "") == Figure.Replace(sentence, "")) is not { } before)
                return Colored(sentence);
            // Numbers are compared by position: 10%、2回 becoming 15%、2回 colours only 15.
            string[] figures = [.. Figure.Matches(before).Select(match => match.Value)];
            int place = 0;
            return Figure.Replace(sentence, match => match.Value == figures[place++] ? match.Value : Colored(match.Value));
        }
    }

    static string Colored(string text) => $"<color={StatusChange.GainColor}>{text}</color>";

    [GeneratedRegex(@"[+-]?\d+(\.\d+)?")]
    private static partial Regex Figure { get; }
}

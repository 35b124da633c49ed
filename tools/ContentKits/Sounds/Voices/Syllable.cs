/*
 * Reads phrases from text into syllables for Throat, which turns step, length, strength and glide
 * into pitch, time and loudness.
 */
namespace VEM.ContentBuilding.Sounds;

/// <summary>A syllable such as <c>na4~</c>: an optional consonant, a vowel, semitones above the speaker's pitch, and marks.</summary>
readonly record struct Syllable(char Consonant, char Vowel, int Step, double Length, double Strength, int Glide)
{
    const string Vowels = "aiueonm";

    /// <exception cref="FormatException">A syllable is not valid.</exception>
    public static Syllable[] Read(string phrase) => [.. phrase.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(ReadOne)];

    static Syllable ReadOne(string text)
    {
        // A rest: Throat recognizes it by the blank vowel.
        if (text == ".")
            return new Syllable(' ', ' ', 0, 0.7, 0, 0);
        // A second letter makes the first one a consonant. In "n0" a digit follows, so n itself is
        // the vowel.
        int at = text.Length > 1 && char.IsAsciiLetter(text[1]) ? 1 : 0;
        char consonant = at == 1 ? text[0] : ' ';
        char vowel = text[at];
        string rest = text[(at + 1)..];
        // For "na4~" the rest is "4~", the marks are "~" and the step is 4. A missing number is an
        // error, even for step 0.
        string marks = rest.TrimStart('-', '0', '1', '2', '3', '4', '5', '6', '7', '8', '9');
        if (!Vowels.Contains(vowel) || !int.TryParse(rest[..^marks.Length], out int step))
            throw new FormatException($"The syllable {text} cannot be said.");
        // Each ~ counts, but ' only once: "~~'" gives 1 + 1.8 - 0.4 = 2.4.
        double length = 1 + marks.Count(mark => mark == '~') * 0.9 - (marks.Contains('\'') ? 0.4 : 0);
        int glide =
            marks.Contains('/') ? 4
            : marks.Contains('\\') ? -5
            : 0;
        return new Syllable(consonant, vowel, step, length, marks.Contains('!') ? 1.3 : 1, glide);
    }
}

namespace VEM.Widgets;

/// <summary>
/// The order of a Japanese dictionary, which the program has no culture for. Readings are compared by their plain
/// syllables first: katakana counts as hiragana, a voiced or small kana as its base, a long mark as the vowel before it.
/// Only then plain goes before voiced, and small before large.
/// </summary>
public sealed class Syllabary : IComparer<string?>
{
    const string Marked = "ぁぃぅぇぉゔゕゖがぎぐげござじずぜぞだぢっづでどばびぶべぼぱぴぷぺぽゃゅょゎ";
    const string Plain = "あいうえおうかけかきくけこさしすせそたちつつてとはひふへほはひふへほやゆよわ";

    /// <summary>The syllables of each vowel, which stands first.</summary>
    static readonly string[] vowels =
    [
        "あかさたなはまやらわ",
        "いきしちにひみりゐ",
        "うくすつぬふむゆる",
        "えけせてねへめれゑ",
        "おこそとのほもよろを",
    ];

    Syllabary() { }

    public static Syllabary Order { get; } = new();

    public int Compare(string? x, string? y)
    {
        (string a, string b) = (Hiragana(x), Hiragana(y));
        int bySyllables = string.CompareOrdinal(Syllables(a), Syllables(b));
        return bySyllables != 0 ? bySyllables : string.CompareOrdinal(a, b);
    }

    /// <summary>Spaces and dots between the parts of a name are not read.</summary>
    static string Hiragana(string? reading) =>
        string.Concat(
            (reading ?? "")
                .Where(c => !char.IsWhiteSpace(c) && c != '・')
                .Select(c => c is >= 'ァ' and <= 'ヶ' ? (char)(c - 'ァ' + 'ぁ') : c)
        );

    static string Syllables(string hiragana)
    {
        char[] syllables = [.. hiragana];
        for (int i = 0; i < syllables.Length; i++)
        {
            if (Marked.IndexOf(syllables[i]) is >= 0 and var place)
                syllables[i] = Plain[place];
            else if (syllables[i] == 'ー' && i > 0)
                syllables[i] = VowelOf(syllables[i - 1]);
        }
        return new string(syllables);
    }

    static char VowelOf(char syllable) => Array.Find(vowels, row => row.Contains(syllable))?[0] ?? syllable;
}

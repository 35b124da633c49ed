namespace VEM.Widgets;

/// <summary>
/// Compares Japanese readings in the order of a dictionary. .NET can't do this here, because the program is built without culture data.
/// First the plain syllables are compared: katakana counts as hiragana, a voiced or small kana as its base, and a long mark as the vowel
/// before it. If they are equal, plain comes before voiced, and small before large.
/// </summary>
public sealed class Syllabary : IComparer<string?>
{
    const string Marked = "ぁぃぅぇぉゔゕゖがぎぐげござじずぜぞだぢっづでどばびぶべぼぱぴぷぺぽゃゅょゎ";
    const string Plain = "あいうえおうかけかきくけこさしすせそたちつつてとはひふへほはひふへほやゆよわ";

    /// <summary>The syllables that end in each vowel. The vowel itself comes first.</summary>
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

    /// <summary>Converts a reading to hiragana, without the spaces and dots between the parts of a name.</summary>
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

namespace VEM.Server;

/// <summary>Words for numbers, such as <c>Fire</c>: <c>content/World/Battle/Glossary/Nouns.json</c>.</summary>
static class Nouns
{
    sealed record Noun(string Word, int Number, string Text);

    const string Group = "group";
    const string Everybody = "Anyone";

    /// <summary>The properties by which units can be grouped, in the order of the protocol's numbers for them.</summary>
    static readonly string[] groupings = ["attribute", "camp", "kind", "school"];
    static readonly Dictionary<string, Noun[]> lists = Tables.Read<Dictionary<string, Noun[]>>("World/Battle/Glossary/Nouns");

    public static bool IsGroup(string name) => Singular(name) == Group;

    /// <summary>Whether a value with this name is written as words instead of a number.</summary>
    public static bool IsWord(string name) => IsGroup(name) || lists.ContainsKey(Singular(name));

    /// <param name="name">
    /// The name of the value. <c>attribute</c> needs one word, <c>attributes</c> several, which become a bit mask.
    /// </param>
    public static Value Read(string name, string words)
    {
        bool isSet = name.EndsWith('s');
        if (!IsGroup(name))
            return Find(lists[Singular(name)], words, isSet) ?? throw new FormatException($"{words} is no {name}.");
        if (words == Everybody)
            return new Value(0, "");
        foreach (var (index, grouping) in groupings.Index())
        {
            if (Find(lists[grouping], words, isSet) is { } found)
                return found with { Text = $"{found.Text}の", Grouping = index + 1 };
        }
        throw new FormatException($"{words} is no {name}.");
    }

    static Value? Find(Noun[] list, string words, bool isSet)
    {
        string[] wanted = isSet ? words.Split('+') : [words];
        Noun[] found = Array.FindAll(list, noun => wanted.Contains(noun.Word));
        if (found.Length != wanted.Length)
            return null;
        string text = found.Length == list.Length ? "すべて" : string.Join("・", found.Select(noun => noun.Text));
        return new Value(isSet ? found.Sum(noun => 1 << (noun.Number - 1)) : found[0].Number, text);
    }

    /// <summary>The second attribute of a term is named <c>attribute2</c>.</summary>
    static string Singular(string name) => name.TrimEnd('2', 's');
}

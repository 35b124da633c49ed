using System.Text.RegularExpressions;
using VEM.Assets;
using VEM.Novel;
using VEM.Sound;
using VEM.Story;

namespace VEM.Harness;

/// <summary>Reads the chapters as they are in <c>content</c> now.</summary>
public static partial class Chapters
{
    const string Ending = ".chapter";
    const string Master = "Master";

    /// <summary>How much text a page holds: the number of lines, and of full-width letters in each.</summary>
    const int PageLines = 3,
        LineLetters = 35;

    static string Folder => Path.Combine(Project.Content, "Assets/AssetBundles/Adventure");

    /// <returns>The chapters by their keys, such as <c>MainScenario/MainScenario0000</c>. The master chapter is included.</returns>
    public static Dictionary<string, ChapterFile> All()
    {
        ChapterFile master = Read(Master, master: null);
        return Directory
            .EnumerateFiles(Folder, "*" + Ending, SearchOption.AllDirectories)
            .Select(file => Path.GetRelativePath(Folder, file).Replace('\\', '/')[..^Ending.Length])
            .Order(StringComparer.Ordinal)
            .ToDictionary(key => key, key => key == Master ? master : Read(key, master));
    }

    static string TextOf(string key) => File.ReadAllText(Path.Combine(Folder, key + Ending));

    static ChapterFile Read(string key, ChapterFile? master) =>
        ChapterReader.Read(key + Ending, TextOf(key), AdventureView.Commands(), master);

    /// <summary>
    /// Finds rows that can't be read, texts that are too long for a page, files that don't exist, and labels that two chapters have. The
    /// content must be open.
    /// </summary>
    public static List<string> Check()
    {
        var problems = new List<string>();
        var owners = new Dictionary<string, string>(StringComparer.OrdinalIgnoreCase);
        foreach ((string key, ChapterFile chapter) in All())
        {
            problems.AddRange(chapter.Errors);
            problems.AddRange(LongTexts(TextOf(key)).Select(text => $"{key}{Ending}:{text}"));
            IEnumerable<string> files = chapter.Files.Union(chapter.Voices).Union(key == Master ? chapter.Definitions.Files : []);
            problems.AddRange(
                files.Where(file => !Exists(file)).Select(file => $"{key}{Ending}: there is no file {ScenarioCatalog.GetAdress(file)}")
            );
            foreach (string label in chapter.Scenarios.Keys.Where(label => !owners.TryAdd(label, key)))
                problems.Add($"{key}{Ending}: {owners[label]} has the scenario {label} too");
        }
        return problems;
    }

    /// <returns>For each text that is too long: the number of its row, and what is wrong.</returns>
    public static IEnumerable<string> LongTexts(string chapter) =>
        from row in chapter.Split('\n').Select((line, index) => ScenarioRow.Parse(line, index + 1)).OfType<ScenarioRow>()
        where row.Command == ScenarioRow.Speech
        let lines = Tag().Replace(row.Text, "").Split('\n').Sum(LinesFor)
        where lines > PageLines
        select $"{row.Line}: the text needs {lines} lines, but a page holds {PageLines} of {LineLetters} letters";

    static int LinesFor(string text) => Math.Max(1, (int)Math.Ceiling(text.Sum(letter => char.IsAscii(letter) ? 0.5 : 1) / LineLetters));

    [GeneratedRegex("<[^>]*>")]
    private static partial Regex Tag();

    static bool Exists(string file) =>
        AssetManager.AssetExists(ScenarioCatalog.GetAdress(file))
        || (file.StartsWith("Sound/Se/") && SoundData.GetSe(Path.GetFileNameWithoutExtension(file)) is not null);
}

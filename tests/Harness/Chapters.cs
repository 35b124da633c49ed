using VEM.Assets;
using VEM.Novel;
using VEM.Sound;
using VEM.Story;

namespace VEM.Harness;

/// <summary>Reads the chapters as they are in <c>content</c> now.</summary>
public static class Chapters
{
    const string Ending = ".chapter";
    const string Master = "Master";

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

    static ChapterFile Read(string key, ChapterFile? master) =>
        ChapterReader.Read(key + Ending, File.ReadAllText(Path.Combine(Folder, key + Ending)), AdventureView.Commands(), master);

    /// <summary>
    /// Finds rows that can't be read, files that don't exist, and labels that two chapters have. The content must be open.
    /// </summary>
    public static List<string> Check()
    {
        var problems = new List<string>();
        var owners = new Dictionary<string, string>(StringComparer.OrdinalIgnoreCase);
        foreach ((string key, ChapterFile chapter) in All())
        {
            problems.AddRange(chapter.Errors);
            IEnumerable<string> files = chapter.Files.Union(chapter.Voices).Union(key == Master ? chapter.Definitions.Files : []);
            problems.AddRange(
                files.Where(file => !Exists(file)).Select(file => $"{key}{Ending}: there is no file {ScenarioCatalog.GetAdress(file)}")
            );
            foreach (string label in chapter.Scenarios.Keys.Where(label => !owners.TryAdd(label, key)))
                problems.Add($"{key}{Ending}: {owners[label]} has the scenario {label} too");
        }
        return problems;
    }

    static bool Exists(string file) =>
        AssetManager.AssetExists(ScenarioCatalog.GetAdress(file))
        || (file.StartsWith("Sound/Se/") && SoundData.GetSe(Path.GetFileNameWithoutExtension(file)) is not null);
}

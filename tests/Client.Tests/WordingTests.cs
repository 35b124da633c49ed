/*
 * Searches the texts of the content folder and of src for each wrong name and fails with one line
 * per file and name. This list is not found itself, because it lies below tests.
 */
namespace VEM.Tests;

/// <summary>Tests that wrong names for things don't come back. Only stories may use them.</summary>
public sealed class WordingTests
{
    static readonly string[] endings = [".cs", ".xml", ".json", ".html", ".txt"];

    /// <summary>
    /// Each wrong name is searched for as plain text. The last pair holds only the beginning of a
    /// phrase, so its inflected forms are found too.
    /// </summary>
    static readonly (string Wrong, string Right)[] names =
    [
        ("アクセサリー", "装飾品"),
        ("ウィークゲージ", "弱点ゲージ"),
        ("鍵をかけ", "ロックす"),
    ];

    [Fact]
    public void No_second_name_comes_back()
    {
        string[] found =
        [
            .. from folder in new[] { Project.Content, Path.Combine(Project.Root, "src") }
            from file in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories)
            where endings.Contains(Path.GetExtension(file)) && !file.Contains("Adventure")
            let text = File.ReadAllText(file)
            from name in names
            where text.Contains(name.Wrong)
            select $"{Path.GetRelativePath(Project.Root, file)} says {name.Wrong} instead of {name.Right}",
        ];
        Assert.True(found.Length == 0, string.Join('\n', found));
    }
}

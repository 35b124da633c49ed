using System.Text.RegularExpressions;
using VEM.Harness;
using Xunit;

namespace VEM.ContentBuilding.Tests;

/// <summary>Tests that what the README and the docs name is still there.</summary>
public sealed partial class DocsTests
{
    static readonly string[] pages =
    [
        Path.Combine(Project.Root, "README.md"),
        .. Directory.GetFiles(Path.Combine(Project.Root, "docs"), "*.md"),
        .. Directory.GetFiles(Project.Content, "*.md", SearchOption.AllDirectories),
    ];

    [GeneratedRegex(@"\]\((?!\w+:)([^)#]*)#?([^)]*)\)")]
    private static partial Regex Link { get; }

    [GeneratedRegex(@"^#+ (.+)$", RegexOptions.Multiline)]
    private static partial Regex Heading { get; }

    [GeneratedRegex(@"(?<![\w./])(?:\./|(?=scripts/))([\w/-]+(?:\.sh)?)")]
    private static partial Regex Command { get; }

    [GeneratedRegex(@"^ *participant \w+ as (.+)$", RegexOptions.Multiline)]
    private static partial Regex DrawnClass { get; }

    [Fact]
    public void Links_lead_to_pages_and_their_headings() =>
        ExpectNone(
            from page in pages
            from link in Link.Matches(File.ReadAllText(page))
            let target = link.Groups[1].Value is "" ? page : Path.Combine(Path.GetDirectoryName(page)!, link.Groups[1].Value)
            let heading = link.Groups[2].Value
            where !Path.Exists(target) || (heading != "" && !Anchors(target).Contains(heading))
            select (page, link.Value)
        );

    [Fact]
    public void Commands_exist() =>
        ExpectNone(
            from page in pages
            from command in Command.Matches(File.ReadAllText(page))
            where !File.Exists(Path.Combine(Project.Root, command.Groups[1].Value))
            select (page, command.Value)
        );

    [Fact]
    public void Drawn_classes_exist()
    {
        HashSet<string?> files =
        [
            .. Directory
                .GetFiles(Path.Combine(Project.Root, "src"), "*.cs", SearchOption.AllDirectories)
                .Select(Path.GetFileNameWithoutExtension),
        ];
        ExpectNone(
            from page in pages
            from drawn in DrawnClass.Matches(File.ReadAllText(page))
            let name = drawn.Groups[1].Value.Replace("<br/>", "").Trim()
            where !files.Contains(name)
            select (page, name)
        );
    }

    static void ExpectNone(IEnumerable<(string Page, string Name)> missing) =>
        Assert.Equal("", string.Join("\n", missing.Select(each => $"{Path.GetRelativePath(Project.Root, each.Page)} names {each.Name}")));

    /// <summary>Returns the names by which links find the headings of a page: in small letters, with hyphens, and without other signs.</summary>
    static IEnumerable<string> Anchors(string page) =>
        Heading
            .Matches(File.ReadAllText(page))
            .Select(heading => Regex.Replace(heading.Groups[1].Value.Trim().ToLowerInvariant(), @"[^\w -]", "").Replace(' ', '-'));
}

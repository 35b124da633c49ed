using System.Text.RegularExpressions;

namespace VEM.Tests;

public partial class TemplateTests : ClientTest
{
    /// <summary>Every template names only components, attributes and ids that exist, and fills all that must be filled.</summary>
    [Fact]
    public void All_templates_can_be_built()
    {
        // Kept off the stage, so that nothing starts to run.
        var nowhere = new SceneObject("Nowhere");
        HashSet<string> parts =
        [
            .. SourceContent
                .AllTemplates()
                .SelectMany(path => UsedTemplate().Matches(Templates.Source(path)!))
                .Select(use => use.Groups[1].Value),
        ];
        string[] problems = [.. SourceContent.AllTemplates().SelectMany(Check).Distinct()];
        Assert.True(problems.Length == 0, string.Join("\n", problems));

        List<string> Check(string path)
        {
            SourceContent.Template(Host, path);
            return TemplateCheck.Run(path, nowhere, path.StartsWith("Kit/") || parts.Contains(path));
        }
    }

    [GeneratedRegex("<Use template=\"([^\"]+)\"")]
    private static partial Regex UsedTemplate();
}

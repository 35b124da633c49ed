using System.Text.RegularExpressions;
using VEM.Automation;

namespace VEM.Tests;

public sealed partial class TemplateTests : ClientTestBase
{
    /// <summary>
    /// Every template may only use components, attributes, pictures and ids that exist, and must set everything that is required.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void All_templates_can_be_built(bool withSamples)
    {
        Templates.WithSamples = withSamples;
        // Build the templates outside of the stage, so that nothing starts to run.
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
            bool isPart = path.StartsWith("Kit/") || parts.Contains(path);
            List<string> found = TemplateCheck.Run(path, nowhere, isPart);
            // Ignore missing pictures in a part: the template that uses the part may set them.
            if (!isPart)
                found.AddRange(Host.Faults.Select(fault => fault.Message));
            Host.Excuse<MissingPictureException>();
            return found;
        }
    }

    /// <summary>
    /// A template must mark the preview of a character with "sample.". Otherwise the game itself would load this portrait of 13 MB, and
    /// might show it instead of the right one.
    /// </summary>
    [Fact]
    public void Only_samples_preview_a_character()
    {
        IEnumerable<string> played = SourceContent.AllTemplates().Where(path => !path.StartsWith("Gallery/"));
        Assert.DoesNotContain(played, path => PlainPreview().IsMatch(Templates.Source(path)!));
    }

    [GeneratedRegex("\\spreview=\"[1-9]")]
    private static partial Regex PlainPreview();

    public static TheoryData<string> Screens() =>
        [.. SourceContent.AllTemplates().Where(path => Enum.TryParse(ScreenTemplate().Match(path).Groups[1].Value, out Presenter _))];

    [Theory]
    [MemberData(nameof(Screens))]
    public void Every_screen_can_be_drawn_alone(string path)
    {
        TemplatePicture.Stand(Host, path);
        Host.Run(0.5);
        Host.Picture(320, 180).Dispose();
        Assert.Empty(Host.Faults);
    }

    /// <summary>Templates, and folders of templates, whose samples show states that the game never shows together.</summary>
    static readonly string[] withSeveralStates =
    [
        "Battle/Stage",
        "Popup/Equip/Wearing/PopupEquipListDetail",
        "Popup/Quest/Tower/PopupExFinisTeamUseView",
        "View/Popuplarity/PopuplarityListItem",
        "View/Quest/Event/",
        "View/Team/TeamListView",
    ];

    [Fact]
    public void Nothing_lies_over_a_text_or_a_button()
    {
        List<string> found = [];
        foreach (
            string path in SourceContent.AllTemplates().Where(path => path.StartsWith("Assets/") && !withSeveralStates.Any(path.Contains))
        )
        {
            TemplatePicture.Stand(Host, path);
            Host.Run(0.4);
            found.AddRange(Overlaps.On(Host.Loop.Stage).Select(each => $"{path}: {each}"));
            foreach (SceneObject shown in Host.Loop.Stage.Root.Children.ToArray())
                shown.DestroyNow();
        }
        Host.Excuse<Exception>();
        Assert.True(found.Count == 0, string.Join('\n', found));
    }

    [GeneratedRegex(@"/(?:Presenter|Scenes)/(\w+)(?:\.prefab)?$")]
    private static partial Regex ScreenTemplate();

    [GeneratedRegex("<Use template=\"([^\"]+)\"")]
    private static partial Regex UsedTemplate();
}

using System.Numerics;
using SkiaSharp;
using Xunit;

namespace VEM.Engine.Tests;

public sealed class SampleView : Component
{
    [FromTemplate]
    public Label title = null!;

    [FromTemplate]
    public List<SampleRow> rows = null!;

    [FromTemplate(Optional = true)]
    public CanvasGroup? group;

    [FromTemplate(Optional = true)]
    public SceneObject? part;

    public int Count { get; set; }
}

public sealed class SampleRow : Component
{
    [FromTemplate]
    public Label text = null!;
}

public sealed class TemplateTests : GameTestBase
{
    readonly Dictionary<string, string> files = [];

    public TemplateTests()
    {
        ComponentTypes.Add(typeof(SampleView).Assembly);
        VEM.Engine.Templates.Forget();
        VEM.Engine.Templates.Source = path => files.GetValueOrDefault(path);
    }

    public override void Dispose()
    {
        VEM.Engine.Templates.Forget();
        VEM.Engine.Templates.Source = _ => null;
        base.Dispose();
    }

    /// <summary>An overflow of the stack would end the game, and no exception could be caught.</summary>
    [Fact]
    public void Elements_that_are_nested_without_end_are_an_error() =>
        Assert.Throws<TemplateException>(() => VEM.Engine.Templates.Read("Deep", string.Concat(Enumerable.Repeat("<Group>", 1_000_000))));

    [Fact]
    public void Ids_fill_the_nearest_component_above_and_used_templates_take_values()
    {
        files["Kit/Styles"] = """<Styles><Heading fontSize="40" color="#ffcc00"/></Styles>""";
        files["Row"] = """<SampleRow size="200 40" id="rows"><Label id="text" text="{label:none}"/></SampleRow>""";
        files["View"] = """
            <SampleView size="400 300" count="3">
              <With.CanvasGroup id="group" alpha="0.5"/>
              <Label id="title" style="Heading" fontSize="30" text="題"/>
              <Use template="Row" label="one" at="0 50"/>
              <Use template="Row"/>
              <Group id="part"><With.CanvasGroup/></Group>
            </SampleView>
            """;
        Assert.Empty(TemplateCheck.Run("View", Root));
        SampleView view = VEM.Engine.Templates.Get("View")!.Instantiate<SampleView>(Root);
        Assert.Equal("View(Clone)", view.Object.Name);
        Assert.NotNull(view.part);
        Assert.Equal((3, 0.5f), (view.Count, view.group!.Alpha));
        Assert.Equal((30, new SKColor(255, 204, 0)), (view.title.FontSize, view.title.Color));
        Assert.Equal(["one", "none"], view.rows.Select(row => row.text.Text));
        Assert.Equal(new Vector2(0, 50), view.rows[0].Place.AnchoredPosition);
        Assert.Equal(2, VEM.Engine.Templates.Get("View")!.Instantiate<SampleView>(Root).rows.Count);
    }

    [Fact]
    public void Elements_and_attributes_may_depend_on_a_parameter()
    {
        files["Kit/Styles"] = """<Styles><Small fontSize="18"/></Styles>""";
        files["Tag"] = """
            <SampleRow size="200 40">
              <Label id="text" if="{icon}" text="beside {icon}"/>
              <Label id="text" if="!{icon}" style="Small" fontSize="{large}" text="alone"/>
            </SampleRow>
            """;
        files["View"] = """
            <Group>
              <Use template="Tag" icon="star"/>
              <Use template="Tag"/>
              <Use template="Tag" large="30"/>
            </Group>
            """;
        Assert.Empty(TemplateCheck.Run("View", Root));
        List<SampleRow> rows = VEM.Engine.Templates.Get("View")!.Instantiate(Root).GetAllInChildren<SampleRow>();
        Assert.Equal([("beside star", 24f), ("alone", 18f), ("alone", 30f)], rows.Select(row => (row.text.Text, row.text.FontSize)));
    }

    [Theory]
    [InlineData("<SampleView>\n<Lable/></SampleView>", "Bad:2: There is no component Lable.")]
    [InlineData("<SampleView>\n<Label id=\"title\" colour=\"#fff\"/></SampleView>", "Bad:2: Label has no colour.")]
    [InlineData("<SampleView>\n<Label id=\"title\" color=\"red\"/></SampleView>", "Bad:2: color=\"red\": red is no colour.")]
    [InlineData("<Group>\n<Label id=\"heading\"/></Group>", "Bad:2: Nothing above takes the id heading.")]
    [InlineData("<SampleRow/>", "Bad:1: nothing fills text of SampleRow.")]
    [InlineData("<Group><Use template=\"Gone\"/></Group>", "Bad:1: There is no template Gone.")]
    public void The_check_tells_what_is_wrong_and_where(string xml, string problem)
    {
        files["Bad"] = xml;
        Assert.Equal([problem], TemplateCheck.Run("Bad", Root));
    }

    [Fact]
    public void Samples_are_built_for_pictures_only()
    {
        files["View"] = """<Group><Label text="" sample.text="星"/><Label sample="true" text="extra"/></Group>""";
        Assert.Single(VEM.Engine.Templates.Get("View")!.Instantiate(Root).Children);
        VEM.Engine.Templates.Forget();
        VEM.Engine.Templates.WithSamples = true;
        SceneObject scene = VEM.Engine.Templates.Get("View")!.Instantiate(Root);
        VEM.Engine.Templates.WithSamples = false;
        Assert.Equal(["星", "extra"], scene.GetAllInChildren<Label>().Select(label => label.Text));
    }

    [Fact]
    public void The_assets_of_a_text_are_all_that_its_attributes_name_but_for_samples()
    {
        const string xml = """
            <Image sprite="Assets/A/one.png" sprites="Assets/A/two.png Assets/A/three.png" sample.sprite="Assets/A/sample.png">
              <Use template="Assets/B/limit up.prefab" picture="Kit/Window"/>
              <Use template="Assets/A/one.png" icon="Assets/A/{icon}.png" plate="{plate:Assets/A/default.png}"/>
            </Image>
            """;
        Assert.Equal(
            ["Assets/A/one.png", "Assets/A/two.png", "Assets/A/three.png", "Assets/B/limit up.prefab", "Assets/A/default.png"],
            VEM.Engine.Templates.AssetsIn(xml)
        );
    }
}
